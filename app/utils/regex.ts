// Letters of the Basic Multilingual Plane, which holds every script that a money text may use.
const allUnicodeLetterCharacters = /(?![\u{10000}-\u{10FFFF}])\p{L}/gu;

const currencySymbols =
  /[$\u00A2-\u00A5\u058F\u060B\u09F2\u09F3\u09FB\u0AF1\u0BF9\u0E3F\u17DB\u20A0-\u20BD\uA838\uFDFC\uFE69\uFF04\uFFE0\uFFE1\uFFE5\uFFE6]/g;

/** A separator and all that follows it up to the end. */
const decimals = /\W+[\w\s]+$/;

/** The whole-number part of a formatted amount, with its grouping separators. */
function cleanCurrency(text = ''): string {
  return text
    .replace(allUnicodeLetterCharacters, '')
    .replace(currencySymbols, '')
    .replace(decimals, '');
}

export const Regex = Object.freeze({
  collections: { allUnicodeLetterCharacters, currencySymbols, decimals },
  cleanCurrency,
});
