import { applyTextChange, findTextChange } from 'app/queue/textChanges';
import type { Draft } from 'app/state/drafts/types';
import { isSame } from 'app/utils/isSame';

/** A text that was begun earlier, joined with lines that a colleague has added to the same text since. */
export const joinTexts = (newest: string, { value, seen }: Draft<string>): Draft<string> => ({
  value: applyTextChange(newest, findTextChange(seen, value)),
  seen: newest,
});

/**
 * A form that was begun earlier: fields that its writer hadn't changed show the present values. Of the changed
 * fields only the `texts` are joined with these here; lists are joined as the form is saved.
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
