import { ScrollView, StyleSheet, View } from 'react-native';
import { useIntl } from 'react-intl';

import { ChoiceSection } from 'app/components/ChoiceSection/ChoiceSection';
import { SwitchRow } from 'app/components/SwitchRow/SwitchRow';
import { SCALES, Typography } from 'app/components/Typography/Typography';
import { messages, useFilterTexts, type ChoiceFilter } from 'app/containers/feed/filterTexts';
import type { TeskLocalFilters } from 'app/state/appState/types';
import { Layout } from 'app/utils/layout';
import { Theming } from 'app/utils/theming';

import { WarningBanner } from './WarningBanner';

const SECTIONS: { filter: ChoiceFilter; title: keyof typeof messages }[] = [
  { filter: 'type', title: 'teskType' },
  { filter: 'area', title: 'area' },
  { filter: 'status', title: 'condition' },
  { filter: 'category', title: 'category' },
  { filter: 'myRole', title: 'myrole' },
];

interface Props {
  selectedFilters: TeskLocalFilters;
  setSelectedFilters: (filters: TeskLocalFilters) => void;
  isGroupApplied: boolean;
}

export function FiltersTab({ selectedFilters, setSelectedFilters, isGroupApplied }: Props) {
  const { formatMessage } = useIntl();
  const { textOf, valuesOf } = useFilterTexts();
  const set = (change: TeskLocalFilters) => setSelectedFilters({ ...selectedFilters, ...change });
  const myTeams = Boolean(selectedFilters.myTeams);
  const myTeamsTitle = formatMessage(messages.myTeams);

  return (
    <ScrollView>
      <WarningBanner
        showBanner={isGroupApplied}
        message={formatMessage(messages.alreadySelectedGroup)}
      />
      <View style={[styles.section, styles.switchRow]}>
        <Typography scale={SCALES.SUBTITLE1} style={styles.switchTitle}>
          {myTeamsTitle}
        </Typography>
        <SwitchRow
          name={myTeamsTitle}
          value={myTeams}
          onValueChange={() => set({ myTeams: !myTeams })}
        />
      </View>
      {SECTIONS.map(({ filter, title }) => (
        <ChoiceSection
          key={filter}
          title={formatMessage(messages[title])}
          options={valuesOf(filter).map((value) => ({ value, label: textOf(filter, value) }))}
          chosen={selectedFilters[filter]}
          onChoose={(value) => set({ [filter]: value })}
        />
      ))}
    </ScrollView>
  );
}

const gap = Layout.scalableHeight(16);

const styles = StyleSheet.create({
  section: { borderBottomWidth: 1, borderBottomColor: Theming.color.ui[300] },
  switchRow: {
    minHeight: Layout.scalableHeight(56),
    paddingHorizontal: gap,
    flexDirection: 'row',
    alignItems: 'center',
    gap,
  },
  switchTitle: { flex: 1 },
});
