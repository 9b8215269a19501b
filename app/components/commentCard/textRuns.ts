import { webAddress } from 'app/utils/openURL';
import type { Id } from 'app/utils/types';

const URL = /(?:(?:https?|ftp):\/\/)?[\w/\-?=%.]+\.[\w/\-&?=%#.]+/gim;
const MENTION = /@[0-9a-fA-F]{24}/g;
const SPACED_MENTION = /@\s[0-9a-fA-F]{24}/g;

/** A piece of a comment: plain, an address to open, or the account that it mentions. */
export interface Run {
  text: string;
  url?: string;
  mentioned?: Id;
}

/** No link or mention: to look for links in pasted data would take seconds. */
const ENDLESS = /(\S{1000,})/;

/** Cuts a comment into its runs. */
export const textRuns = (text: string): Run[] =>
  text
    .split(ENDLESS)
    .flatMap((piece, i) => (i % 2 === 1 ? { text: piece } : runsWithin(piece)))
    .filter((run) => run.text !== '');

/** Mentions first: with a dot and a word right behind it, an account's id would pass for a link. */
function runsWithin(text: string): Run[] {
  const mention = (found: string) => ({ mentioned: found.slice(1).trim() });
  const mentions = cut(cut([{ text }], MENTION, mention), SPACED_MENTION, mention);
  return cut(mentions, URL, (link) => ({ url: webAddress(link) }));
}

function cut(runs: Run[], pattern: RegExp, describe: (found: string) => Partial<Run>): Run[] {
  return runs.flatMap((run) => {
    if (run.url || run.mentioned) return run;
    const found = run.text.match(pattern) ?? [];
    // One piece more than was found: those before, between and after.
    return run.text.split(pattern).flatMap((text, i) => {
      const next = found[i];
      return next === undefined ? { text } : [{ text }, { text: next, ...describe(next) }];
    });
  });
}
