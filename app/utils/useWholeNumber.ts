import { useRef } from 'react';
import { useIntl } from 'react-intl';

import { decimalSign, digitsOf } from './digits';

/**
 * Reads what is typed into the field of a whole number, which shows no decimals. Those typed key by
 * key are left out as pasted ones are: 1.5 hours may become one hour, but never fifteen.
 */
export function useWholeNumber() {
  const intl = useIntl();
  const isAtDecimals = useRef(false);
  return (typed: string, shown: string): string => {
    const goesOn = typed.length > shown.length && typed.startsWith(shown);
    if (goesOn && isAtDecimals.current) return digitsOf(shown, intl);
    isAtDecimals.current = goesOn && typed.includes(decimalSign(intl));
    return digitsOf(typed, intl) || (isAtDecimals.current ? '0' : '');
  };
}
