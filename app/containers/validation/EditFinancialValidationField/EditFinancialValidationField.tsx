import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useIntl } from 'react-intl';

import { EditorPage } from 'app/components/EditorPage/EditorPage';
import type { Navigation } from 'app/services/navigation/types';
import { Layout } from 'app/utils/layout';
import { convert, formatMoney } from 'app/utils/money';

import { InputFinancial } from './InputFinancial';

/** An amount as its validator corrects it, with what it means for the organisation. */
export function EditFinancialValidationField({
  navigation,
}: {
  navigation: Navigation<'EditFinancialValidationField'>;
}) {
  const intl = useIntl();
  const [params] = useState(navigation.state.params);
  const { currency, organizationCurrency, initialValue = 0 } = params;
  const [initial] = useState(() => String(initialValue));
  const [text, setText] = useState(initial);
  const amount = numberIn(text);
  const canSave = text !== initial && amount !== undefined;
  const save = () => amount !== undefined && params.mainActionTextOnPress(amount);
  const converted = convert(amount ?? 0, {
    currency,
    globalCurrency: organizationCurrency,
    exchangeRate: params.exchangeRateFromGlobal ?? 1,
  });

  return (
    <EditorPage
      title={params.title}
      mainActionText={params.mainActionText}
      canSave={canSave}
      asksFirst={text !== initial}
      onSave={save}
    >
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
        <InputFinancial
          name={params.title}
          label={params.descriptionText}
          value={text}
          isWrong={amount === undefined}
          onChangeText={setText}
          onSubmit={() => canSave && navigation.isFocused() && save()}
          currencyInput={currency}
          valueWithExchangeRate={
            converted === undefined ? '' : formatMoney(intl, converted, organizationCurrency)
          }
          isMonthlyValue={params.isMonthly ?? true}
        />
      </ScrollView>
    </EditorPage>
  );
}

const DECIMAL = /^[+-]?(\d+\.?\d*|\.\d+)(e[+-]?\d+)?$/i;

/** Nothing in place of what is no number; an empty field counts as 0. */
function numberIn(text: string): number | undefined {
  const typed = text.trim();
  if (typed === '') return 0;
  const number = DECIMAL.test(typed) ? Number(typed) : NaN;
  return Number.isFinite(number) ? number : undefined;
}

const styles = StyleSheet.create({ content: { padding: Layout.scalableHeight(16) } });
