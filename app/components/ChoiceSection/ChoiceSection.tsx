/*
 * Folds a single choice into one row that opens to a group of radio buttons. Whether it is
 * unfolded is its own state, while the choice belongs to the parent, which gets the picked value
 * through `onChoose` and passes it back as `chosen`.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { OptionRow } from 'app/components/OptionRow/OptionRow';
import { RadioButton } from 'app/components/RadioButton/RadioButton';
import { Layout } from 'app/utils/layout';
import { Theming } from 'app/utils/theming';

interface Props<Value extends string> {
  title: string;
  /**
   * Values must be unique, as they serve as keys and as ids of the radio buttons.
   */
  options: { value: Value; label: string }[];
  chosen?: Value;
  onChoose: (value: Value) => void;
}

/** One filter of a list: folded it tells what is chosen, unfolded what there is to choose. */
export function ChoiceSection<Value extends string>({
  title,
  options,
  chosen,
  onChoose,
}: Props<Value>) {
  // Choosing does not change this, so the section stays open until its row is pressed again.
  const [isUnfolded, setUnfolded] = useState(false);
  // Undefined when nothing is chosen or the choice is no longer among the options; the folded row
  // then gets no value.
  const current = options.find(({ value }) => value === chosen);
  return (
    <View style={styles.section}>
      <OptionRow
        label={title}
        value={isUnfolded ? '' : current?.label}
        disabled={options.length === 0}
        isUnfolded={isUnfolded}
        onPress={() => setUnfolded(!isUnfolded)}
      />
      {isUnfolded && (
        <View role="radiogroup" aria-label={title} style={styles.options}>
          {options.map(({ value, label }) => (
            <RadioButton
              key={value}
              id={value}
              text={label}
              checked={value === chosen}
              onChange={() => onChoose(value)}
            />
          ))}
        </View>
      )}
    </View>
  );
}

const gap = Layout.scalableHeight(16);

const styles = StyleSheet.create({
  section: { borderBottomWidth: 1, borderBottomColor: Theming.color.ui[300] },
  options: { paddingHorizontal: gap, paddingBottom: gap / 2 },
});
