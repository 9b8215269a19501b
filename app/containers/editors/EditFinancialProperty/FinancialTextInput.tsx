import { useRef, useState } from 'react';
import { StyleSheet, type TextInputChangeEvent } from 'react-native';
import { useIntl } from 'react-intl';

import { useLimit } from 'app/components/Input/useLimit';
import { TextField } from 'app/components/TextField/TextField';
import { SCALES, Typography } from 'app/components/Typography/Typography';
import { digitsOf } from 'app/utils/digits';
import { Layout } from 'app/utils/layout';
import { Regex } from 'app/utils/regex';
import { Theming } from 'app/utils/theming';
import { useWholeNumber } from 'app/utils/useWholeNumber';

interface Props {
  /** Digits only. */
  value: string;
  onChange: (digits: string) => void;
  onSubmit: () => void;
  maxLength: number;
  label?: string;
  description?: string | null;
  prefix: string;
  suffix?: string;
}

/** A whole amount, shown grouped as the user's language does it. */
export function FinancialTextInput({
  value,
  onChange,
  onSubmit,
  maxLength,
  prefix,
  suffix,
  ...texts
}: Props) {
  const intl = useIntl();
  const { digitsIn, onFocus } = useWholeNumber();
  const most = useLimit(value.length, maxLength);
  const caret = useRef<number>(undefined);
  const [selection, setSelection] = useState<Selection>();
  const shown = grouped(value);

  function grouped(digits: string) {
    if (digits === '') return '';
    const amount = intl.formatNumber(Number(digits), { style: 'currency', currency: 'USD' });
    return Regex.cleanCurrency(amount).trim();
  }

  function change(typed: string) {
    const wanted = digitsIn(typed, shown);
    const tooMany = wanted.length > most ? wanted.length - value.length : 0;
    const digits = tooMany > 0 ? value : wanted;
    onChange(digits);
    // Other separators move the digits: the caret stays behind the same ones, or it would jump to the end.
    const at = caret.current ?? typed.length;
    const before = digitsOf(typed.slice(0, at), intl).length - tooMany;
    setSelection(at < typed.length ? caretBehind(before, grouped(digits)) : undefined);
  }

  return (
    <TextField
      autoFocus
      contextMenuHidden
      testID="financial-input"
      label={texts.label}
      helperText={texts.description}
      keyboardType="number-pad"
      inputMode="numeric"
      returnKeyType="go"
      value={shown}
      selection={selection}
      // Comes before the text. Where the caret stood earlier says little of somebody who types fast.
      onChange={(event) => (caret.current = caretAfter(event))}
      onFocus={onFocus}
      onChangeText={change}
      onSubmitEditing={onSubmit}
      onSelectionChange={() => setSelection(undefined)}
      leftComponent={
        prefix !== '' && (
          <Typography scale={SCALES.BODY2} style={styles.prefix}>
            {prefix}
          </Typography>
        )
      }
      rightComponent={
        !!suffix && (
          <Typography scale={SCALES.BODY2} color={Theming.color.ui[700]} style={styles.suffix}>
            {suffix}
          </Typography>
        )
      }
      style={prefix !== '' && styles.besidePrefix}
    />
  );
}

interface Selection {
  start: number;
  end: number;
}

/** Phones say it themselves, of a browser's field its element does. */
function caretAfter({ nativeEvent, target }: TextInputChangeEvent): number | undefined {
  const { selection } = nativeEvent as { selection?: Selection };
  return selection?.end ?? (target as { selectionEnd?: number } | undefined)?.selectionEnd;
}

function caretBehind(digits: number, text: string): Selection {
  let at = 0;
  for (let left = digits; left > 0 && at < text.length; at++) if (/\d/.test(text[at]!)) left--;
  return { start: at, end: at };
}

const styles = StyleSheet.create({
  prefix: { marginLeft: Layout.scalableHeight(16) },
  besidePrefix: { paddingLeft: Layout.scalableHeight(8) },
  suffix: { marginRight: Layout.scalableHeight(16) },
});
