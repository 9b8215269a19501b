import { StyleSheet } from 'react-native';
import { useIntl } from 'react-intl';

import { TextField } from 'app/components/TextField/TextField';
import { SCALES, Typography } from 'app/components/Typography/Typography';
import { decimalSign, withSign } from 'app/utils/digits';
import { Layout } from 'app/utils/layout';
import { messageScope } from 'app/utils/messages';
import { Theming } from 'app/utils/theming';

const messages = messageScope('tovima.components.InputFinancial', {
  monthlyLabel: { id: 'status.monthlyLabel', text: '/ Month' },
});

interface Props {
  value: string;
  /** It stands for no amount. */
  isWrong: boolean;
  onChangeText: (text: string) => void;
  onSubmit: () => void;
  /** For screen readers, where no label stands above the field. */
  name?: string;
  label?: string;
  currencyInput: string;
  /** Formatted; empty when the organisation counts in the same currency. */
  valueWithExchangeRate: string;
  isMonthlyValue?: boolean;
}

/** An amount with its currency, and below it the same in that of the organisation. */
export function InputFinancial({
  name,
  label,
  value,
  isWrong,
  onChangeText,
  currencyInput,
  valueWithExchangeRate,
  isMonthlyValue = false,
  onSubmit,
}: Props) {
  const intl = useIntl();
  const period = isMonthlyValue ? ` ${intl.formatMessage(messages.monthlyLabel)}` : '';

  function change(text: string) {
    // The field opens with a 0: whoever types a 1 behind that means "1", not "01".
    const typed = text.length > value.length ? text.replace(/^0+(?=[-\p{Nd}])/u, '') : text;
    onChangeText(withSign(decimalSign(intl), typed, value));
  }

  return (
    <TextField
      value={value}
      passwordError={isWrong}
      onChangeText={change}
      autoFocus
      contextMenuHidden
      aria-label={label || name}
      label={label}
      placeholder="0"
      keyboardType="numeric"
      inputMode="decimal"
      returnKeyType="go"
      onSubmitEditing={onSubmit}
      helperText={valueWithExchangeRate && valueWithExchangeRate + period}
      rightComponent={
        <Typography scale={SCALES.BODY2} color={Theming.color.ui[700]} style={styles.currency}>
          {currencyInput + period}
        </Typography>
      }
    />
  );
}

const styles = StyleSheet.create({ currency: { marginRight: Layout.scalableHeight(16) } });
