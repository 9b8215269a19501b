/**
 * What people read in a text: its letters and digits, or its signs where there is nothing else. Back ends tidy
 * up what they get: they cut off blanks, write "&amp;" for "&", and take accents and quotation marks apart.
 */
export function readingOf(text: string): string {
  const plain = text.includes('&') ? unescaped(text) : text;
  return lettersOf(plain) || plain.replace(/\s+/g, '');
}

/** Whether the back end's copy of a text reads like the sent one. Some back ends can't store emoji. */
export function readsAs(copy: string, sent: string): boolean {
  if (copy === sent) return true;
  const [there, typed] = [readingOf(copy), readingOf(sent)];
  const isReplaced = /^[!-/:-@[-`{-~\uFFFD]+$/.test(there) && /[^ -~]/.test(typed);
  return there === typed || (isReplaced && !lettersOf(typed));
}

/**
 * A text without accents, and without the signs that give an emoji its colour. Marks of other languages stay, and
 * a point wherever signs or blanks part two digits: "1-2" is not 12.
 */
const lettersOf = (text: string) =>
  text
    .normalize('NFKD')
    .replace(/(\d)[^\p{L}\p{M}\p{N}]+(?=\d)/gu, '$1.')
    .replace(/(\d\.)(?=\d)|[\u0300-\u036F\u20D0-\u20FF\uFE00-\uFE0F]|[^\p{L}\p{M}\p{N}]/gu, '$1');

/** A text with plain signs in place of those that are written as in web pages, such as "&amp;". */
const unescaped = (text: string) =>
  text
    .replace(/&(?:amp;)+/g, '&')
    .replace(/&#(\d{1,6}|x[\da-f]{1,5});/gi, (_, code) => String.fromCodePoint(Number(`0${code}`)))
    .replace(/&([a-z])(?:acute|grave|circ|uml|tilde|cedil|ring|caron);/gi, '$1')
    .replace(/&[a-z]+;/gi, ' ');
