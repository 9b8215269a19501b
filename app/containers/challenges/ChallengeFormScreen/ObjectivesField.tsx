import { StyleSheet, View } from 'react-native';
import { useIntl } from 'react-intl';

import { FieldLabel } from 'app/components/TextField/fieldParts';
import { TextField } from 'app/components/TextField/TextField';
import { SCALES, Typography } from 'app/components/Typography/Typography';
import type { Named } from 'app/services/navigation/editorParams';
import { useNavigation } from 'app/services/navigation/useNavigation';
import { useShallowEqualSelector } from 'app/state/hooks';
import { Layout } from 'app/utils/layout';
import { Theming } from 'app/utils/theming';
import type { Id } from 'app/utils/types';

import { messages } from './messages';
import { objectivesOf } from './selectors';
import { useSummary } from './useSummary';

interface Props {
  siteIds: Id[];
  value: Named[];
  onChange: (changes: { objectives: Named[] }) => void;
}

/** What the challenge serves, out of what its sites aim at. */
export function ObjectivesField({ siteIds, value, onChange }: Props) {
  const { formatMessage } = useIntl();
  const summary = useSummary();
  const navigation = useNavigation();
  const offered = useShallowEqualSelector((state) => objectivesOf(state, siteIds));

  if (offered.length === 0) {
    return (
      <View>
        <FieldLabel text={formatMessage(messages.emptyStateObjectivesLabelText)} />
        <View style={styles.box}>
          <Typography scale={SCALES.BODY3} color={Theming.color.ui[700]} textAlign="center">
            {formatMessage(messages.emptyStateObjectivesText)}
          </Typography>
        </View>
      </View>
    );
  }

  const choose = () =>
    navigation.navigate('ChallengeSettingsObjectives', {
      title: formatMessage(messages.objective),
      leftIconName: 'arrow-back',
      leftIconOnPress: () => navigation.pop(),
      saveOnPress: false,
      multiple: true,
      mainActionText: formatMessage(messages.save),
      options: offered.map((objective, i) => ({
        key: `${objective.id} ${i}`, // two sites may share one
        text: objective.name,
        callbackValue: objective,
        checked: value.some(({ id }) => id === objective.id),
      })),
      onMainActionPress(chosen: Named[]) {
        const byId = new Map(chosen.map((objective) => [objective.id, objective]));
        onChange({ objectives: [...byId.values()] });
        navigation.pop();
      },
    });

  return (
    <TextField
      label={formatMessage(messages.objective)}
      value={summary(value.map(({ name }) => name))}
      onPress={choose}
    />
  );
}

const styles = StyleSheet.create({
  box: {
    padding: Layout.scalableHeight(16),
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: Theming.color.ui[400],
    borderRadius: Layout.scalableHeight(4),
  },
});
