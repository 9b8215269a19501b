import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useIntl, type IntlShape } from 'react-intl';

import { EditorPage } from 'app/components/EditorPage/EditorPage';
import type { Navigation } from 'app/services/navigation/types';
import { numberIn, plainNumber } from 'app/utils/digits';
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
  const [initial] = useState(() => plainNumber(initialValue, intl));
  const [text, setText] = useState(initial);
  const amount = amountIn(text, intl);
  const canSave = text !== initial && amount !== null;
  const save = () => amount !== null && params.mainActionTextOnPress(amount);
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
          isWrong={amount === null}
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

/** The number in a text; null if there is none. An empty field counts as 0. */
function amountIn(text: string, intl: IntlShape): number | null {
  const typed = text.trim();
  if (typed === '') return 0;
  // An English text with a comma is marked as wrong: some mean 1500 by "1,500", and others 1.5.
  const number = intl.locale === 'en' ? null : numberIn(typed, intl);
  if (number !== null) return number;
  return DECIMAL.test(typed) && Number.isFinite(Number(typed)) ? Number(typed) : null;
}

const styles = StyleSheet.create({ content: { padding: Layout.scalableHeight(16) } });
