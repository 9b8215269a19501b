import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { EditorPage } from 'app/components/EditorPage/EditorPage';
import type { EditFinancialParams } from 'app/services/navigation/editorParams';
import type { Navigation, RoutesWith } from 'app/services/navigation/types';
import { Layout } from 'app/utils/layout';

import { FinancialTextInput } from './FinancialTextInput';

type Props = {
  navigation: Navigation<RoutesWith<EditFinancialParams>>;
};

/** A whole amount of money, in the currency of its item. */
export function EditFinancialProperty({ navigation }: Props) {
  const { title, mainActionText, label, description, suffix, ...params } = navigation.state.params;
  const { prefix = '$', maxLength = Infinity } = params;
  const [initial] = useState(() => wholeDigits(params.initialValue));
  const [digits, setDigits] = useState(initial);
  const canSave = digits !== '' && digits !== initial;
  const save = () => params.mainActionOnPress(digits);

  return (
    <EditorPage
      title={title}
      mainActionText={mainActionText}
      canSave={canSave}
      onSave={save}
      onSaveAndClose={() => params.onSave(digits)}
      onClose={params.onClose}
    >
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
        <FinancialTextInput
          label={label}
          description={typeof description === 'function' ? description(digits) : description}
          prefix={prefix}
          suffix={suffix}
          value={digits}
          maxLength={maxLength}
          onChange={setDigits}
          onSubmit={() => canSave && navigation.isFocused() && save()}
        />
      </ScrollView>
    </EditorPage>
  );
}

/** Fractions are neither shown nor edited. */
function wholeDigits(amount: number | null | undefined): string {
  return amount === null || amount === undefined ? '' : String(Math.trunc(amount));
}

const styles = StyleSheet.create({ content: { padding: Layout.scalableHeight(16) } });
