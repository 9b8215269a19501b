import type { MessageDescriptor } from './messages';

/** What a field must hold, and what the user is told when it doesn't. */
export interface Rule<Form> {
  holds: (value: string, form: Form) => boolean;
  message: MessageDescriptor;
}

export type FormRules<Form> = { [Field in keyof Form]?: Rule<Form>[] };

type FormErrors<Form> = { [Field in keyof Form]?: MessageDescriptor };

/** For each field that breaks a rule, the message of the first one that it breaks. */
export function findErrors<Form extends object>(
  form: Form,
  rules: FormRules<Form>,
): FormErrors<Form> {
  const errors: FormErrors<Form> = {};
  for (const field of Object.keys(rules) as (keyof Form)[]) {
    const value = String(form[field] ?? '');
    const broken = rules[field]?.find(({ holds }) => !holds(value, form));
    if (broken) errors[field] = broken.message;
  }
  return errors;
}

export const isFilled = (value: string) => value !== '';

/** Blanks at both ends don't matter: they are cut off before the address is sent. */
export const isEmail = (value: string) =>
  /^[^\s@,;<>"]+@[^\s@,;<>".]+(\.[^\s@,;<>".]+)+$/.test(value.trim());
