import { StyleSheet, View } from 'react-native';
import { useIntl } from 'react-intl';

import { Card } from 'app/components/Card/Card';
import { Icon, type MaterialGlyph } from 'app/components/Icon/Icon';
import { TeskFeedCardContent } from 'app/components/TeskFeedCard/TeskFeedCardContent';
import { TeskFeedCardHeader } from 'app/components/TeskFeedCard/TeskFeedCardHeader';
import { Touchable } from 'app/components/Touchable/Touchable';
import { SCALES, Typography } from 'app/components/Typography/Typography';
import { useCardActions } from 'app/containers/feed/StreamItemCard/useCardActions';
import { idOf, recordOf } from 'app/data/framework';
import { streamItemById } from 'app/data/streamItems/selectors';
import { teskKinds } from 'app/data/teskKinds';
import { runIfOnline } from 'app/services/guards';
import { useNavigation } from 'app/services/navigation/useNavigation';
import { useActions, useShallowEqualSelector } from 'app/state/hooks';
import type { RootState } from 'app/state/store';
import { dayjs } from 'app/utils/dates';
import { getUserFullName } from 'app/utils/getUserFullName';
import { Layout } from 'app/utils/layout';
import { sharedMessages } from 'app/utils/sharedMessages';
import { Theming } from 'app/utils/theming';
import type { Id } from 'app/utils/types';

import { messages } from './messages';

/** An item that was done, with the way to say so. */
export function ValidationListItem({ id }: { id: Id }) {
  const { formatMessage } = useIntl();
  const { navigate } = useNavigation();
  const item = useShallowEqualSelector((state: RootState) => streamItemById(state, id));
  const kind = teskKinds[item.type ?? 'improvementIdea'];
  const { onOwnerPress, onPress } = useCardActions(kind, id);
  const setActive = useActions(kind.setActive, [kind]);
  const validate = () =>
    runIfOnline(() => {
      setActive(id);
      navigate(kind.validationView);
    });

  const completedAt = item.completedAt && dayjs(item.completedAt).format('ll');
  return (
    <Card style={styles.card}>
      <TeskFeedCardHeader
        ownerName={getUserFullName(item.owner)}
        ownerPhoto={recordOf(item.owner)?.photo}
        creationDate={completedAt ? `${formatMessage(messages.implemented)}: ${completedAt}` : ''}
        onOwnerPress={onOwnerPress}
      />
      <TeskFeedCardContent
        image={idOf(item.image)}
        teskTypeText={formatMessage(sharedMessages.teskTypes[kind.type])}
        title={item.name ?? ''}
        teskCondition={item.status ?? ''}
        status={formatMessage(
          item.hasImplementationValidation ? messages.validated : messages.completed,
        )}
        isValidated={item.hasImplementationValidation}
        isFinanciallyValidated={item.hasFinancialValidation}
        isHighlighted={item.isHighlighted}
      />
      <View style={styles.buttons}>
        <CardButton
          icon="assignment-turned-in"
          text={formatMessage(messages.viewTesk)}
          onPress={onPress}
        />
        <CardButton icon="assignment" text={formatMessage(messages.validate)} onPress={validate} />
      </View>
    </Card>
  );
}

interface CardButtonProps {
  icon: MaterialGlyph;
  text: string;
  onPress: () => void;
}

const CardButton = ({ icon, text, onPress }: CardButtonProps) => (
  <Touchable withFeedback role="button" style={styles.button} onPress={onPress}>
    <Icon name={icon} size={20} color={Theming.color.blue[300]} />
    <Typography scale={SCALES.BODY2} color={Theming.color.blue[300]} style={styles.buttonText}>
      {text}
    </Typography>
  </Touchable>
);

const gap = Layout.scalableHeight(8);

const styles = StyleSheet.create({
  card: { marginBottom: gap, overflow: 'hidden' },
  buttons: { flexDirection: 'row' },
  button: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap,
    minHeight: Layout.scalableHeight(48),
    padding: gap,
  },
  buttonText: { flexShrink: 1 },
});
