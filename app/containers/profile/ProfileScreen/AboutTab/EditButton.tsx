import { useIntl } from 'react-intl';

import { Icon } from 'app/components/Icon/Icon';
import { Touchable } from 'app/components/Touchable/Touchable';
import { runIfOnline } from 'app/services/guards';
import { useNavigation } from 'app/services/navigation/useNavigation';
import { Layout } from 'app/utils/layout';
import { sharedMessages } from 'app/utils/sharedMessages';
import { Theming } from 'app/utils/theming';

interface Props {
  /** Of the card that it edits. */
  title: string;
  editor: 'EditProfileScreen' | 'EditSkillsScreen';
}

export function EditButton({ title, editor }: Props) {
  const { formatMessage } = useIntl();
  const navigation = useNavigation();
  return (
    <Touchable
      withFeedback
      accessibilityLabel={`${title}: ${formatMessage(sharedMessages.edit)}`}
      hitSlop={Layout.touchableHitSlop}
      onPress={() => runIfOnline(() => navigation.navigate(editor))}
    >
      <Icon name="edit" size={18} color={Theming.color.ui[500]} />
    </Touchable>
  );
}
