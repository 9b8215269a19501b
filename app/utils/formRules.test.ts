import { findErrors, isEmail, isFilled, type FormRules } from './formRules';
import { messageScope } from './messages';

interface Form {
  email: string;
  again?: string;
}

const { required, invalid, different } = messageScope('test', {
  required: 'Required',
  invalid: 'Invalid',
  different: 'Different',
});

const rules: FormRules<Form> = {
  email: [
    { holds: isFilled, message: required },
    { holds: isEmail, message: invalid },
  ],
  again: [{ holds: (value, { email }) => value === email, message: different }],
};

it.each<[Form, object]>([
  [{ email: '' }, { email: required }],
  [{ email: 'a', again: 'a' }, { email: invalid }],
  [{ email: 'a@b.c' }, { again: different }],
  [{ email: 'a@b.c', again: 'A@b.c' }, { again: different }],
  [{ email: 'a@b.c', again: 'a@b.c' }, {}],
])('tells the first broken rule of each field of %j', (form, errors) => {
  expect(findErrors(form, rules)).toEqual(errors);
});

it.each([
  ['anna@example.com', true],
  ['anna.albers+app@mail.example.co.uk', true],
  ["o'neil_1@example.com", true],
  ['jörg@müller.example', true],
  ['anna', false],
  ['anna@example', false],
  ['anna@example.', false],
  ['anna@.com', false],
  ['@example.com', false],
  ['anna@exam ple.com', false],
  [' anna@example.com ', true],
  ['a@b@example.com', false],
  ['Anna <anna@example.com>', false],
])('knows whether %j is an e-mail address', (value, answer) => {
  expect(isEmail(value)).toBe(answer);
});
