import { StyleSheet, View } from 'react-native';
import { useIntl } from 'react-intl';

import { AccountChip } from 'app/components/AccountChip/AccountChip';
import { Icon } from 'app/components/Icon/Icon';
import { FieldLabel, fieldStyles, Lock } from 'app/components/TextField/fieldParts';
import { Touchable } from 'app/components/Touchable/Touchable';
import { SCALES, Typography } from 'app/components/Typography/Typography';
import type { Account } from 'app/data/accounts/types';
import { recordsOf, type Related } from 'app/data/framework';
import { disc } from 'app/utils/disc';
import { Layout } from 'app/utils/layout';
import { sharedMessages } from 'app/utils/sharedMessages';
import { Theming } from 'app/utils/theming';

import { messages } from './messages';

interface Props {
  assignees: Related<Account>[];
  disabled: boolean;
  onPress: () => void;
}

const { ui } = Theming.color;

/** Whom a finding is assigned to; a press changes that. */
export function AssigneesField({ assignees, disabled, onPress }: Props) {
  const { formatMessage } = useIntl();
  const label = formatMessage(sharedMessages.assignees);
  return (
    <View>
      <FieldLabel text={label} />
      <Touchable
        withFeedback
        aria-label={label}
        disabled={disabled}
        onPress={onPress}
        style={[styles.field, disabled && [fieldStyles.box, fieldStyles.locked, styles.locked]]}
      >
        {assignees.length === 0 && (
          <>
            <View style={styles.disc}>
              <Icon name="person-add" size={18} color={ui[600]} />
            </View>
            <Typography scale={SCALES.BODY2} color={ui[700]}>
              {formatMessage(messages.selectOption)}
            </Typography>
          </>
        )}
        {recordsOf(assignees).map((account) => (
          <AccountChip key={account._id} account={account} />
        ))}
        {disabled && <Lock style={fieldStyles.lock} />}
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  field: {
    minHeight: Layout.scalableHeight(40),
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignContent: 'center',
    alignItems: 'center',
    gap: Layout.scalableHeight(8),
  },
  locked: { paddingLeft: Layout.scalableHeight(16), paddingVertical: Layout.scalableHeight(8) },
  disc: {
    ...disc(32),
    backgroundColor: ui[200],
  },
});
