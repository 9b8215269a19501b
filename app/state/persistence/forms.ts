type Fields = Record<string, unknown>;

/** Makes of a state in one form that in the next. */
export type Step = (state: Fields) => Fields;

/**
 * The form of what is saved has a number: an update opens what was left by the version before it. The
 * first step begins with form 1, that of the first release, and each one raises the number.
 *
 * A step stays as it is while the code around it changes, so it uses none of that. It puts new records
 * in place of those that it changes: only these are saved again. An update that brought one can't be
 * taken back, only followed by the next: an older version leaves the new form alone, and opens nothing.
 */
export const STEPS: Step[] = [];

/** That of records in plain text, which are older than the numbers. */
export const PLAIN_FORM = 0;
