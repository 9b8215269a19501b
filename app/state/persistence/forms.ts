import { fromPlain } from './plainForm';

type Fields = Record<string, unknown>;

/** Brings a saved state from one form into the next. */
export type Step = (state: Fields) => Fields;

/**
 * The form of the saved state has a number, so that an update can open what any earlier version has saved. Each
 * step raises the number. The first release has form 1; before that, records were plain text.
 *
 * A field stands in the records of `data`, in the changes that wait in `queue`, and in `drafts`:
 * `tests/support/savedForms` shows how.
 *
 * A step must stay as it is while other code changes, so it uses none of the other code. An update with a new
 * step can't be taken back, only followed by another update: an older version doesn't open the new form.
 */
export const STEPS: Step[] = [fromPlain];
