import { applyTextChange, findTextChange } from 'app/queue/textChanges';
import type { Draft } from 'app/state/drafts/types';
import { isSame } from 'app/utils/isSame';

/** Whoever goes on with a text sees also what a colleague has written there since. */
export const joinTexts = (newest: string, { value, seen }: Draft<string>): string =>
  applyTextChange(newest, findTextChange(seen, value));

/** A form is as it stands there by now, but for the fields that its writer had changed. */
export const joinForms =
  <Form extends object>(...texts: (keyof Form)[]) =>
  (newest: Form, { value, seen }: Draft<Form>): Form => {
    const joined = { ...newest };
    for (const field in value) {
      if (isSame(value[field], seen[field])) continue;
      joined[field] = value[field];
      if (!texts.includes(field)) continue;
      const [there, text, before] = [newest, value, seen].map((form) => String(form[field]));
      joined[field] = joinTexts(there!, {
        value: text!,
        seen: before!,
      }) as (typeof joined)[typeof field];
    }
    return joined;
  };
