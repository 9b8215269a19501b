import type { CommentDraft } from 'app/data/comments/actions';
import type { Id } from 'app/utils/types';

/** A text that is being written, with the places where it names colleagues: "@" and the name. */
export interface MentionText {
  text: string;
  mentions: Mention[]; // in the order of the text
}

interface Mention {
  start: number;
  id: Id;
  name: string;
}

export type Person = Omit<Mention, 'start'>;

export const EMPTY: MentionText = { text: '', mentions: [] };

const endOf = ({ start, name }: Mention) => start + 1 + name.length;

/** The text after somebody has typed. A mention that was changed is plain text from then on. */
export function edited({ text: before, mentions }: MentionText, text: string): MentionText {
  const growth = text.length - before.length;
  const sameStart = sharedStart(before, text);
  const sameEnd = sharedEnd(before, text);
  const left: Mention[] = [];
  for (const mention of mentions) {
    const isBefore = endOf(mention) <= sameStart;
    if (!isBefore && mention.start < before.length - sameEnd) continue;
    const start = isBefore ? mention.start : mention.start + growth;
    // Of two alike, side by side, either may be the one that was deleted.
    const last = left.at(-1);
    if (!last || start >= endOf(last)) left.push({ ...mention, start });
  }
  return { text, mentions: left };
}

/** Where the caret stands after that edit, until the field says it. */
export function caretAfter(before: string, text: string): number {
  const changed = Math.min(before.length, text.length) - sharedStart(before, text);
  return text.length - Math.min(sharedEnd(before, text), changed);
}

function sharedStart(a: string, b: string): number {
  let length = 0;
  while (length < Math.min(a.length, b.length) && a[length] === b[length]) length += 1;
  return length;
}

function sharedEnd(a: string, b: string): number {
  let length = 0;
  while (length < Math.min(a.length, b.length) && a.at(-1 - length) === b.at(-1 - length)) {
    length += 1;
  }
  return length;
}

/**
 * An "@", at times a wide one, that stands in no e-mail address. After it a name, up to the caret and with
 * at most one blank, or somebody's address.
 */
const MENTION_BEGUN =
  /(?<![\w.%+-])[@＠]([^\s@＠]+[ \u3000][^\s@＠]*|[\w.%+-]+@[^\s@＠]*|[^\s@＠]*)$/;

/** What has been typed of a name after "@"; nothing when the caret is elsewhere. */
export function keywordAt({ text, mentions }: MentionText, caret: number): string | undefined {
  const begun = MENTION_BEGUN.exec(text.slice(0, caret));
  const isNew = begun && !mentions.some(({ start }) => start === begun.index);
  return isNew ? begun[1] : undefined;
}

/** Puts the person in place of what stands between the two; gives the new caret too. */
export function mention({ text, mentions }: MentionText, start: number, end: number, who: Person) {
  const inserted = `@${who.name} `;
  const caret = start + inserted.length;
  const value: MentionText = {
    text: text.slice(0, start) + inserted + text.slice(end),
    mentions: [
      ...mentions.filter((other) => other.start < start),
      { ...who, start },
      ...mentions
        .filter((other) => other.start >= end)
        .map((other) => ({ ...other, start: other.start + caret - end })),
    ],
  };
  return { value, caret };
}

/** The text as runs: those between the mentions, and the mentions with their people. */
export function runsOf({ text, mentions }: MentionText): { text: string; id?: Id }[] {
  const runs = mentions.flatMap((it, i) => {
    const previous = mentions[i - 1];
    return [
      { text: text.slice(previous ? endOf(previous) : 0, it.start) },
      { text: text.slice(it.start, endOf(it)), id: it.id },
    ];
  });
  const last = mentions.at(-1);
  return [...runs, { text: text.slice(last ? endOf(last) : 0) }].filter((run) => run.text !== '');
}

/** The comment as the back end takes it. */
export const draftOf = (value: MentionText): CommentDraft => ({
  content: runsOf(value)
    .map(({ text, id }) => (id ? `@${id}` : text))
    .join('')
    .trim(),
  accounts: value.mentions.map(({ id }) => id),
});

/** The text from which a draft was made. */
export function textOf({ content, accounts }: CommentDraft, nameOf: (id: Id) => string) {
  const value: MentionText = { text: '', mentions: [] };
  let rest = content;
  for (const id of accounts) {
    const [before] = rest.split(`@${id}`, 1);
    value.text += before;
    value.mentions.push({ start: value.text.length, id, name: nameOf(id) });
    value.text += `@${nameOf(id)}`;
    rest = rest.slice(before!.length + 1 + id.length);
  }
  return { ...value, text: value.text + rest };
}
