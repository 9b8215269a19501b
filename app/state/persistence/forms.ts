import { fromPlain } from './plainForm';

type Fields = Record<string, unknown>;

/** Makes of a state in one form that in the next. */
export type Step = (state: Fields) => Fields;

/**
 * The form of what is saved has a number: an update opens what any version before it has left. Each step
 * raises the number. The first release has form 1; before that, records were plain text.
 *
 * A field stands in the records of `data`, in the changes that wait in `queue`, and in `drafts`:
 * `tests/support/savedForms` shows how.
 *
 * A step stays as it is while the code around it changes, so it uses none of that. An update that brought
 * one can't be taken back, only followed by the next: an older version leaves the new form alone, and
 * opens nothing.
 */
export const STEPS: Step[] = [fromPlain];
