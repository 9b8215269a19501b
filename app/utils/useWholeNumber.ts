import { useRef } from 'react';
import { useIntl } from 'react-intl';

import { digitsOf, numberIn } from './digits';

/**
 * Reads what is typed into the field of a whole number, which shows no decimals. Those typed key by
 * key are left out as pasted ones are: 1.5 hours may become one hour, but never fifteen.
 */
export function useWholeNumber() {
  const intl = useIntl();
  /** All of the number since a key that began its decimals, or the next three digits. */
  const begun = useRef('');
  return (typed: string, shown: string): string => {
    const goesOn = typed.length > shown.length && typed.startsWith(shown);
    const added = typed.slice(shown.length);
    if (!goesOn) begun.current = '';
    else if (begun.current || /[.,]/.test(added)) begun.current = (begun.current || shown) + added;
    if (!begun.current) return digitsOf(typed, intl);

    const number = numberIn(begun.current, intl);
    const before = digitsOf(shown, intl);
    if (number === null) return added.length > 1 ? digitsOf(typed, intl) : before || '0';
    const digits = String(Math.trunc(Math.abs(number)));
    if (digits !== before && Number.isInteger(number)) begun.current = ''; // three digits have come
    return digits;
  };
}
