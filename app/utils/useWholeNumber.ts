import { useRef } from 'react';
import { useIntl } from 'react-intl';

import { addedTo, digitsOf, narrow, numberIn } from './digits';

/**
 * Reads what is typed into the field of a whole number, which shows no decimals. Those typed key by
 * key are left out as pasted ones are: 1.5 hours may become one hour, but never fifteen.
 */
export function useWholeNumber() {
  const intl = useIntl();
  /** The whole typed number, once a key has begun its decimals or its next three digits. */
  const begun = useRef('');
  /** The text after the last key. As the next key comes, phones may still have this in the field, not `shown`. */
  const last = useRef('');
  const onFocus = () => {
    begun.current = ''; // whoever comes back goes on with what the field shows
  };

  function digitsIn(text: string, shown: string): string {
    const typed = narrow(text);
    const goesOnBehind = (start: string) => start && start !== typed && typed.startsWith(start);
    const longestFirst = [shown, last.current].sort((a, b) => b.length - a.length);
    const before = longestFirst.find(goesOnBehind) ?? shown;
    const added = addedTo(before, typed);
    const isDeletion = !begun.current && typed === last.current.slice(0, -1);
    last.current = typed;

    const digitsShown = digitsOf(shown, intl);
    const isPasted = !isDeletion && added.length > 1 && /\D/.test(added);
    const isGroupFull = /\d{3}$/.test(begun.current) && allDigits(begun.current) === digitsShown;
    if (/^[.,]$/.test(typed)) {
      begun.current = '0.'; // also in place of what was selected
    } else if (isPasted || typed !== before + added || (isGroupFull && /\d/.test(added))) {
      begun.current = '';
    } else if (begun.current || /[.,]/.test(added)) {
      begun.current = (begun.current || before) + added;
    }
    const whole = isPasted ? sumIn(typed) : begun.current;
    if (!whole) return digitsOf(typed, intl);

    const number = numberIn(whole, intl);
    if (number === null) return isPasted ? digitsOf(whole, intl) : digitsShown;
    return String(Math.trunc(Math.abs(number)));
  }

  return { digitsIn, onFocus };
}

const allDigits = (text: string) => text.replace(/\D/g, '');

/** "1'500.00" of "CHF 1'500.00". A point behind a letter belongs to the letter: "Rs.500". */
function sumIn(text: string): string {
  const found = /(?:^|[\s\p{Sc}])([.,]\d+)|\d(?:[\d.,'’\s]*\d)?/u.exec(text);
  return found?.[1] ?? found?.[0] ?? '';
}
