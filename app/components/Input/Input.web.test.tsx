/** @jest-environment jsdom */
import { act, useState } from 'react';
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

it('leaves alone what a Japanese keyboard composes until that is done', () => {
  function Sum() {
    const [sum, setSum] = useState('');
    return <Input value={sum} onChangeText={(text) => setSum(text.normalize('NFKC'))} />;
  }
  const page = document.body.appendChild(document.createElement('div'));
  act(() => createRoot(page).render(<Sum />));
  const field = page.querySelector('input')!;
  const setValue = Object.getOwnPropertyDescriptor(HTMLInputElement.prototype, 'value')!.set!;
  for (const text of ['１', '１５']) {
    setValue.call(field, text); // as its user does, unseen by React
    act(
      () => void field.dispatchEvent(new InputEvent('input', { bubbles: true, isComposing: true })),
    );
    expect(field.value).toBe(text);
  }
  act(() => void field.dispatchEvent(new CompositionEvent('compositionend', { bubbles: true })));
  expect(field.value).toBe('15');
});
