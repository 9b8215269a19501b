/*
 * Shows a string of digits with separators and reports edits as bare digits again. The parent owns
 * the digits; this component keeps only the caret. Since regrouping can add or remove separators,
 * each edit counts the digits behind the caret in the typed text and looks for the same place in
 * the regrouped one. That selection is imposed until the input reports its next one.
 */
import { useRef, useState } from 'react';
import { StyleSheet, TextInput, View } from 'react-native';
import { useIntl } from 'react-intl';

import { SCALES, Typography } from 'app/components/Typography/Typography';
import { digitsOf } from 'app/utils/digits';
import { Layout } from 'app/utils/layout';
import { Regex } from 'app/utils/regex';
import { Theming } from 'app/utils/theming';

interface Props {
  /** Digits only. */
  value: string;
  onChange: (digits: string) => void;
  prefix?: string;
  suffix?: string;
  label?: string;
}

/** A whole amount, shown grouped as the user's language does it. */
export function FinancialTextInput({ value, onChange, prefix, suffix, label }: Props) {
  const intl = useIntl();
  // The end of the selection last reported, which change() takes for the caret's place before the
  // edit. A ref is enough, as nothing drawn depends on it.
  const caret = useRef(0);
  const [selection, setSelection] = useState<Selection>();
  const shown = grouped(value);

  function grouped(digits: string) {
    // Number('') is 0, so without this line an emptied field would show a zero.
    if (digits === '') return '';
    const amount = intl.formatNumber(Number(digits), { style: 'currency', currency: 'USD' });
    return Regex.cleanCurrency(amount).trim();
  }

  function change(text: string) {
    const digits = digitsOf(text, intl);
    onChange(digits);
    // Other separators move the digits: the caret stays before the same ones, or it would jump to the end.
    const at = caret.current + text.length - shown.length;
    // If 1234 is shown as 1,234 and a 9 is typed behind the 2, the caret was at 3 and the text
    // grows from 5 to 6, so at is 4 and the two digits of '34' follow. In 12,934 the caret then
    // goes to 4, again before '34'. The clamp matters because slice would count a negative index
    // from the end.
    const after = digitsOf(text.slice(Math.max(at, 0)), intl).length;
    if (after > 0) setSelection(caretBefore(after, grouped(digits)));
  }

  return (
    <View style={styles.row}>
      {!!prefix && <Typography scale={SCALES.BODY2}>{prefix}</Typography>}
      <TextInput
        autoFocus
        contextMenuHidden
        testID="financial-input"
        aria-label={label}
        keyboardType="number-pad"
        inputMode="numeric"
        value={shown}
        selection={selection}
        onChangeText={change}
        onSelectionChange={({ nativeEvent }) => {
          caret.current = nativeEvent.selection.end;
          // Gives the caret back to the input; a selection that stayed set would hold it in place
          // when the user moves it.
          setSelection(undefined);
        }}
        style={styles.input}
      />
      {!!suffix && (
        <Typography scale={SCALES.BODY2} color={Theming.color.ui[600]}>
          {suffix}
        </Typography>
      )}
    </View>
  );
}

interface Selection {
  start: number;
  end: number;
}

/**
 * Walks back from the end until it has passed the given number of digits, skipping separators, and
 * stops at the start if there are too few.
 */
function caretBefore(digits: number, text: string): Selection {
  let at = text.length;
  for (let left = digits; left > 0 && at > 0; at--) if (/\d/.test(text[at - 1]!)) left--;
  return { start: at, end: at };
}

const styles = StyleSheet.create({
  row: {
    minHeight: Layout.scalableHeight(56),
    paddingHorizontal: Layout.scalableHeight(16),
    flexDirection: 'row',
    alignItems: 'center',
    gap: Layout.scalableHeight(8),
    borderWidth: 1,
    borderColor: Theming.color.ui[400],
    borderRadius: Layout.scalableHeight(4),
  },
  input: {
    flex: 1,
    minWidth: 0,
    alignSelf: 'stretch',
    padding: 0,
    outlineStyle: 'solid',
    outlineWidth: 0,
    fontFamily: 'Inter-Regular',
    fontSize: Layout.scalableHeight(16),
    color: Theming.color.ui[800],
  },
});
