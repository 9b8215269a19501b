/*
 * Edits an amount as a string of digits from the first value to the callbacks, which therefore
 * receive text and not a number. The initial amount is cut to its whole part once, and the field's
 * changes replace the digits in state. Saving needs digits that are there, differ from the initial
 * ones and fit the maximum length.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { EditorPage } from 'app/components/EditorPage/EditorPage';
import { SCALES, Typography } from 'app/components/Typography/Typography';
import type { Navigation } from 'app/services/navigation/types';
import { Layout } from 'app/utils/layout';
import { Theming } from 'app/utils/theming';

import { FinancialTextInput } from './FinancialTextInput';

type Props = {
  navigation: Navigation<
    | 'EditImprovementIdeaCostReductionProperty'
    | 'EditImprovementIdeaRevenueProperty'
    | 'EditImprovementIdeaInvestmentProperty'
    | 'EditQuickActionCostReductionProperty'
    | 'EditQuickActionInvestmentProperty'
  >;
};

/** A whole amount of money, in the currency of its item. */
export function EditFinancialProperty({ navigation }: Props) {
  const { title, mainActionText, label, description, suffix, ...params } = navigation.state.params;
  // The length counts bare digits, without the separators that the field shows. A change beyond it
  // is dropped as a whole and the previous digits stay; without a maximum, Infinity lets each
  // length pass.
  const { prefix = '$', maxLength = Infinity } = params;
  // Kept from the first render, so that canSave goes on comparing with the amount the editor was
  // opened with.
  const [initial] = useState(() => wholeDigits(params.initialValue));
  const [digits, setDigits] = useState(initial);

  return (
    <EditorPage
      title={title}
      mainActionText={mainActionText}
      canSave={digits !== '' && digits !== initial && digits.length <= maxLength}
      onSave={() => params.mainActionOnPress(digits)}
      onSaveAndClose={() => params.onSave(digits)}
      onClose={params.onClose}
    >
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
        <Remark text={label} />
        <FinancialTextInput
          label={label}
          prefix={prefix}
          suffix={suffix}
          value={digits}
          onChange={(next) => next.length <= maxLength && setDigits(next)}
        />
        <Remark text={typeof description === 'function' ? description(digits) : description} />
      </ScrollView>
    </EditorPage>
  );
}

/** Fractions are neither shown nor edited. */
function wholeDigits(amount: number | null | undefined): string {
  // Null and undefined give an empty field, whereas zero is an amount: 0 becomes '0', and 1234.9
  // becomes '1234'.
  return amount === null || amount === undefined ? '' : String(Math.trunc(amount));
}

function Remark({ text }: { text: string | null | undefined }) {
  if (!text) return null;
  return (
    <Typography scale={SCALES.BODY3} color={Theming.color.ui[600]}>
      {text}
    </Typography>
  );
}

const styles = StyleSheet.create({
  content: { padding: Layout.scalableHeight(16), gap: Layout.scalableHeight(8) },
});
