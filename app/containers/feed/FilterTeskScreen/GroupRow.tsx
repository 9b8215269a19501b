import { StyleSheet, View } from 'react-native';
import { useIntl } from 'react-intl';

import { Icon } from 'app/components/Icon/Icon';
import { RadioButton } from 'app/components/RadioButton/RadioButton';
import { Touchable } from 'app/components/Touchable/Touchable';
import { Layout } from 'app/utils/layout';
import { messageScope } from 'app/utils/messages';
import { Theming } from 'app/utils/theming';
import type { Id } from 'app/utils/types';

/** For screen readers, to whom the chevron says nothing. */
const messages = messageScope('tovima.containers.FilterTeskScreen.GroupRow', {
  details: 'Details of {title}',
});

interface Props {
  id: Id;
  title: string;
  checked: boolean;
  onSelect: (id: Id) => void;
  onShowGroupDetails: () => void;
}

/** The name chooses the group, the rest of the row opens it. */
export function GroupRow({ id, title, checked, onSelect, onShowGroupDetails }: Props) {
  const { formatMessage } = useIntl();
  return (
    <View style={styles.row}>
      <View style={styles.choice}>
        <RadioButton id={id} text={title} checked={checked} onChange={onSelect} />
      </View>
      <Touchable
        withFeedback
        aria-label={formatMessage(messages.details, { title })}
        onPress={onShowGroupDetails}
        style={styles.details}
      >
        <Icon name="chevron-right" size={24} color={Theming.color.ui[500]} />
      </Touchable>
    </View>
  );
}

const gap = Layout.scalableHeight(16);

const styles = StyleSheet.create({
  row: {
    paddingLeft: gap,
    flexDirection: 'row',
    borderBottomWidth: 1,
    borderBottomColor: Theming.color.ui[300],
  },
  choice: { flexShrink: 1 },
  details: {
    flexGrow: 1,
    minWidth: Layout.scalableHeight(56),
    paddingRight: gap,
    alignItems: 'flex-end',
    justifyContent: 'center',
  },
});
