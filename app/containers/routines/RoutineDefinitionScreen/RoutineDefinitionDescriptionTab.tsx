import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useIntl } from 'react-intl';

import { AccountChip } from 'app/components/AccountChip/AccountChip';
import { Banner } from 'app/components/Banner/Banner';
import { Button } from 'app/components/Button/Button';
import { Card } from 'app/components/Card/Card';
import { Chip } from 'app/components/Chip/Chip';
import { FootBar } from 'app/components/FootBar/FootBar';
import { SectionLabel } from 'app/components/SectionLabel/SectionLabel';
import { SCALES, Typography } from 'app/components/Typography/Typography';
import { tableOf } from 'app/data/framework';
import { checklistById } from 'app/data/checklists/selectors';
import type { ShownRoutineDefinition } from 'app/data/routineDefinitions/types';
import { typeface } from 'app/platform/fonts';
import { useNavigation } from 'app/services/navigation/useNavigation';
import { useRoutineDefinitionPermissions } from 'app/services/permissions/permissionHooks';
import { useShallowEqualSelector } from 'app/state/hooks';
import type { RootState } from 'app/state/store';
import { categoryText } from 'app/utils/categoryText';
import { Layout } from 'app/utils/layout';
import { sharedMessages } from 'app/utils/sharedMessages';
import { Theming } from 'app/utils/theming';

import { ChecklistPreview } from './ChecklistPreview';
import { messages } from './messages';

interface Props {
  routineDefinition: ShownRoutineDefinition;
}

export function RoutineDefinitionDescriptionTab({ routineDefinition }: Props) {
  const intl = useIntl();
  const { formatMessage } = intl;
  const navigation = useNavigation();
  const { id, name, description, isActive, categories = [], checklist: items } = routineDefinition;
  const checklist = useShallowEqualSelector((state: RootState) =>
    items ? checklistById(state, items) : null,
  );
  const { start } = useRoutineDefinitionPermissions(id);

  return (
    <View style={styles.tab}>
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        <Banner
          visible={!isActive}
          iconName="alert-circle-outline"
          badgeColor={Theming.color.yellow[300]}
          title={formatMessage(messages.inactiveRoutineTitle)}
          message={formatMessage(messages.inactiveRoutineMessage)}
        />
        <Card style={styles.card}>
          <Typography scale={SCALES.BODY1} style={styles.name}>
            {name}
          </Typography>
          <Typography scale={SCALES.BODY2}>{description}</Typography>
          {id !== null && <Location {...routineDefinition} />}
          {categories.length > 0 && (
            <Section title={formatMessage(sharedMessages.categories)}>
              {categories.map((category) => (
                <Label key={category} text={categoryText(category, intl)} />
              ))}
            </Section>
          )}
          <Assignees assignees={routineDefinition.assignees} />
        </Card>
        {checklist && <ChecklistPreview items={checklist.items} />}
      </ScrollView>
      {start && id !== null && (
        <FootBar style={styles.footer}>
          <Button
            fluid
            title={formatMessage(sharedMessages.start)}
            onPress={() =>
              navigation.navigate('RoutineExecutionStart', { routineDefinitionId: id })
            }
          />
        </FootBar>
      )}
    </View>
  );
}

function Location({ businessUnit, country, site }: Partial<ShownRoutineDefinition>) {
  const { formatMessage } = useIntl();
  const names = useShallowEqualSelector((state: RootState) => [
    tableOf('businessUnits')(state)[businessUnit ?? '']?.name,
    tableOf('countries')(state)[country ?? '']?.name,
    tableOf('sites')(state)[site ?? '']?.name,
  ]);
  return (
    <Section title={formatMessage(sharedMessages.location)}>
      {names.map((name, level) => (
        <Label key={level} text={name} />
      ))}
    </Section>
  );
}

function Assignees({ assignees = [] }: Pick<ShownRoutineDefinition, 'assignees'>) {
  const { formatMessage } = useIntl();
  const accounts = useShallowEqualSelector(tableOf('accounts'));
  if (assignees.length === 0) return null;
  return (
    <Section title={formatMessage(sharedMessages.assignees)}>
      {assignees.map((id) => accounts[id] && <AccountChip key={id} account={accounts[id]} />)}
    </Section>
  );
}

const Section = ({ title, children }: { title: string; children: ReactNode }) => (
  <>
    <SectionLabel marginTop={Layout.scalableHeight(20)}>{title}</SectionLabel>
    <View style={styles.chips}>{children}</View>
  </>
);

const Label = ({ text }: { text: string | undefined }) => (
  <Chip value={text} borderColor={Theming.color.ui[300]} />
);

const gap = Layout.scalableHeight(8);

const styles = StyleSheet.create({
  tab: { flex: 1 },
  content: { gap, padding: gap, paddingBottom: 10 * gap },
  card: { padding: 2 * gap },
  name: { marginBottom: gap, ...typeface('Inter-Bold') },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap },
  footer: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
  },
});
