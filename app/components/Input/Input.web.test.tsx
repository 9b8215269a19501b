/** @jest-environment jsdom */
import { act } from 'react';
import { createRoot } from 'react-dom/client';

import { Input, type InputProps } from './Input';

// Its files are for browsers.
jest.mock('app/platform/fonts', () => ({ typeface: () => ({}) }));
Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: true });

it.each<InputProps>([{}, { multiline: true }, { autoFocus: true }])(
  'whoever goes on with a text writes behind it (%j)',
  (props) => {
    const page = document.body.appendChild(document.createElement('div'));
    act(() => createRoot(page).render(<Input value="Half a tit" {...props} />));
    const field = page.querySelector<HTMLInputElement>('input, textarea')!;
    field.focus();
    expect([field.value, field.selectionStart, field.selectionEnd]).toEqual(['Half a tit', 10, 10]);
  },
);
