/** @jest-environment jsdom */
import { act, type ComponentProps } from 'react';
import { createRoot } from 'react-dom/client';

import { DateTimePicker } from './dateTimePicker';

Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: true });

const value = new Date(2024, 2, 5, 23, 0);
const minimumDate = new Date(2024, 2, 4, 9, 30);

type Props = ComponentProps<typeof DateTimePicker>;

function choose(props: Pick<Props, 'mode' | 'minimumDate'>, text: string): Date | undefined {
  const onChange = jest.fn<void, Parameters<Props['onChange']>>();
  const page = document.body.appendChild(document.createElement('div'));
  act(() =>
    createRoot(page).render(<DateTimePicker value={value} onChange={onChange} {...props} />),
  );
  const field = page.querySelector('input')!;
  const setValue = Object.getOwnPropertyDescriptor(HTMLInputElement.prototype, 'value')!.set!;
  act(() => {
    setValue.call(field, text);
    field.dispatchEvent(new Event('input', { bubbles: true }));
  });
  return onChange.mock.lastCall?.[1];
}

it.each<[string, Pick<Props, 'mode' | 'minimumDate'>, string, Date | undefined]>([
  ['keeps the time of a new date', { mode: 'date' }, '2024-12-31', new Date(2024, 11, 31, 23, 0)],
  ['keeps the date of a new time', { mode: 'time' }, '07:05', new Date(2024, 2, 5, 7, 5)],
  ['waits for the whole year', { mode: 'date' }, '0020-12-31', undefined],
  ['waits while the field is empty', { mode: 'date' }, '', undefined],
  ['refuses a day before the earliest', { mode: 'date', minimumDate }, '2024-03-03', undefined],
  [
    'moves up to the earliest time',
    { mode: 'time', minimumDate: new Date(2024, 2, 5, 9, 30) },
    '08:00',
    new Date(2024, 2, 5, 9, 30),
  ],
])('%s', (_, props, text, expected) => {
  expect(choose(props, text)).toEqual(expected);
});
