/*
 * Lets the user narrow a list of tesks with one switch and a folding section of radio buttons for
 * each entry of SECTIONS. The chosen filters belong to the parent: every change is merged into a
 * new object and handed up through setSelectedFilters, and the tab draws whatever comes back as
 * selectedFilters. Only whether a section is unfolded is kept here, by each Section for itself.
 */
import { useState, type ReactNode } from 'react';
import { ScrollView, StyleSheet, Switch, View } from 'react-native';
import { useIntl } from 'react-intl';

import { OptionRow } from 'app/components/OptionRow/OptionRow';
import { RadioButton } from 'app/components/RadioButton/RadioButton';
import { SCALES, Typography } from 'app/components/Typography/Typography';
import type { TeskLocalFilters } from 'app/state/appState/types';
import { Layout } from 'app/utils/layout';
import { Theming } from 'app/utils/theming';

import { messages, useFilterTexts, type ChoiceFilter } from './filterTexts';
import { WarningBanner } from './WarningBanner';

/**
 * The order here is the order on the screen. Filter and title are separate keys because they can
 * differ: the filter 'status' stands under the message 'condition'.
 */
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
  /**
   * Only brings up the banner; the filters below it can still be changed.
   */
  isGroupApplied: boolean;
}

export function FiltersTab({ selectedFilters, setSelectedFilters, isGroupApplied }: Props) {
  const { formatMessage } = useIntl();
  const { textOf, valuesOf } = useFilterTexts();
  // The change is spread last, so it wins while the other filters stay: { type: 'a', area: 'b' }
  // with set({ area: 'c' }) gives { type: 'a', area: 'c' }.
  const set = (change: TeskLocalFilters) => setSelectedFilters({ ...selectedFilters, ...change });
  // A filter that was never set counts as off, so the switch gets a real boolean from the start.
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
        <Switch
          aria-label={myTeamsTitle}
          value={myTeams}
          onValueChange={() => set({ myTeams: !myTeams })}
          trackColor={{ true: Theming.color.blue[200], false: Theming.color.ui[400] }}
          thumbColor={myTeams ? Theming.color.blue[300] : Theming.color.white}
          {...{ activeThumbColor: Theming.color.blue[300] }}
          style={styles.switch}
        />
      </View>
      {SECTIONS.map(({ filter, title }) => {
        const chosen = selectedFilters[filter];
        // With no values there is nothing to unfold, so the section is passed on as disabled.
        const values = valuesOf(filter);
        return (
          <Section
            key={filter}
            title={formatMessage(messages[title])}
            value={chosen ? textOf(filter, chosen) : ''}
            disabled={values.length === 0}
          >
            {values.map((value) => (
              <RadioButton
                key={value}
                id={value}
                text={textOf(filter, value)}
                checked={value === chosen}
                onChange={() => set({ [filter]: value })}
              />
            ))}
          </Section>
        );
      })}
    </ScrollView>
  );
}

interface SectionProps {
  title: string;
  /** What is chosen inside, for those who see the section folded. */
  value: string;
  disabled: boolean;
  children: ReactNode;
}

/**
 * Starts folded. The buttons are mounted only while it is unfolded, and the chosen value is left
 * out of the row then, since the buttons show it themselves. The parent keys sections by filter,
 * so a new choice does not fold them again.
 */
function Section({ title, value, disabled, children }: SectionProps) {
  const [isUnfolded, setUnfolded] = useState(false);
  return (
    <View style={styles.section}>
      <OptionRow
        label={title}
        value={isUnfolded ? '' : value}
        disabled={disabled}
        isUnfolded={isUnfolded}
        onPress={() => setUnfolded(!isUnfolded)}
      />
      {isUnfolded && (
        <View role="radiogroup" aria-label={title} style={styles.options}>
          {children}
        </View>
      )}
    </View>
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
  switch: { transform: [{ scale: Layout.scalableHeight(1) }], transformOrigin: 'right' },
  options: { paddingHorizontal: gap, paddingBottom: gap / 2 },
});
