import { applyTextChange, findTextChange } from 'app/queue/textChanges';
import type { Draft } from 'app/state/drafts/types';
import { isSame } from 'app/utils/isSame';

/** Whoever goes on with a text sees also what a colleague has written there since. */
export const joinTexts = (newest: string, { value, seen }: Draft<string>): Draft<string> => ({
  value: applyTextChange(newest, findTextChange(seen, value)),
  seen: newest,
});

/**
 * A form is as it stands there by now, but for the fields that its writer had changed. Of these only
 * the `texts` are joined here: a list is when it is saved, by what its writer did to the one they saw.
 */
export const joinForms =
  <Form extends object>(...texts: (keyof Form)[]) =>
  (newest: Form, draft: Draft<Form>): Draft<Form> => {
    const joined = { value: { ...newest }, seen: { ...newest } };
    for (const field in newest) {
      const [value, seen] = [draft.value[field], draft.seen[field]];
      if (isSame(value, seen)) continue;
      const change = { value, seen };
      const { value: own, seen: before } = texts.includes(field)
        ? (joinTexts(newest[field] as string, change as Draft<string>) as typeof change)
        : change;
      joined.value[field] = own;
      joined.seen[field] = before;
    }
    return joined;
  };
