import { webAddress } from 'app/utils/openURL';
import type { Id } from 'app/utils/types';

const MENTION = /(@\s?[0-9a-fA-F]{24})/;

const SCHEME = '(?:https?|ftp)://';
/** Latin, Greek and Cyrillic: Asian text may go on right behind an address. */
const LETTERS = '\\w\\u00c0-\\u052f';

/**
 * How an address begins: with a scheme and a host, or with a domain that belongs to no e-mail address and
 * no path. The limits keep endless data from being tried in every way.
 */
const URL = new RegExp(
  `${SCHEME}[${LETTERS}][${LETTERS}.:@%~-]*|` +
    `(?<![${LETTERS}@.+/\\\\]-?)(?!-)(?:[${LETTERS}-]{1,63}\\.){1,9}[a-z]{2,}` +
    `(?![${LETTERS}\\\\]|[${LETTERS}.+-]*@)(?::\\d+)?`,
  'gi',
);

/** Texts such as "3.May", "IMG_0042.MOV" and "plan.docx", which only look like a domain. */
const NO_DOMAIN =
  /^(?:\d{1,2}\.\w+|[^/]*_[^/]*|[^/]+\.(?:docx?|xls[xm]?|pptx?|pdf|txt|csv|jpe?g|png|heic|zip|msg|dwg|dxf))$/i;

/** The part of an address after the host, bit by bit: brackets in pairs, and not the next address of a list. */
const SIGNS = `${LETTERS}\\-.~:/?#@!$&'*+=%`;
const BIT = new RegExp(
  `[${SIGNS}]+|[,;](?!${SCHEME})|\\([${SIGNS},;]*\\)|\\[[${SIGNS},;]*\\]`,
  'iy',
);

/** At the end of an address these signs belong to the sentence. */
const PUNCTUATION = ".,;:!?'";

/** A piece of a comment: plain, an address to open, or the account that it mentions. */
export interface Run {
  text: string;
  url?: string;
  mentioned?: Id;
}

/** Cuts a comment into its runs. Mentions first: an address may hold an "@", too. */
export const textRuns = (text: string): Run[] =>
  text
    .split(MENTION)
    .flatMap((piece, i) =>
      i % 2 === 1 ? { text: piece, mentioned: piece.slice(1).trim() } : runsWithin(piece),
    )
    .filter((run) => run.text !== '');

function runsWithin(text: string): Run[] {
  const runs: Run[] = [];
  let end = 0;
  for (const { 0: beginning, index: start } of text.matchAll(URL)) {
    if (start < end || NO_DOMAIN.test(beginning)) continue;
    const before = text.slice(end, start);
    end = endOfAddress(text, start + beginning.length);
    const address = text.slice(start, end);
    runs.push({ text: before }, { text: address, url: webAddress(address) });
  }
  return [...runs, { text: text.slice(end) }];
}

function endOfAddress(text: string, endOfHost: number): number {
  let end = endOfHost;
  if (/[/?#]/.test(text.charAt(end))) {
    for (BIT.lastIndex = end; BIT.test(text);) end = BIT.lastIndex;
  }
  while (PUNCTUATION.includes(text.charAt(end - 1))) end -= 1;
  return end;
}
