/** @jest-environment jsdom */
import { act } from 'react';
import { createRoot } from 'react-dom/client';

import { Slider } from './slider.web';

Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: true });

/** What the slider says while the browser tells this: events of a finger at a place, or a new value. */
function play(...steps: ([event: string, x: number, y?: number] | number)[]): number[] {
  const onChange = jest.fn<void, [number]>();
  const page = document.body.appendChild(document.createElement('div'));
  const root = createRoot(page);
  const scale = { minimum: 0, maximum: 10, color: 'blue', accessibilityLabel: 'Order' };
  const show = (value: number) =>
    root.render(<Slider {...scale} value={value} onChange={onChange.mockImplementation(show)} />);
  act(() => show(0));
  const input = page.querySelector('input')!;
  const setValue = Object.getOwnPropertyDescriptor(HTMLInputElement.prototype, 'value')!.set!;
  for (const step of steps) {
    act(() => {
      if (typeof step === 'number') {
        setValue.call(input, String(step));
        input.dispatchEvent(new Event('input', { bubbles: true }));
        return;
      }
      const [name, clientX, clientY] = step;
      const event = new MouseEvent(name, { bubbles: true, clientX, clientY });
      input.dispatchEvent(Object.assign(event, { pointerType: 'touch' }));
    });
  }
  return onChange.mock.calls.flat();
}

it.each<[string, Parameters<typeof play>, number[]]>([
  [
    'a finger that scrolls the page sets nothing',
    [['pointerdown', 60], 6, ['pointermove', 61], ['pointercancel', 61], 6],
    [],
  ],
  [
    'nor does one that tries to where nothing can be scrolled',
    [
      ['pointerdown', 60],
      6,
      ['pointermove', 63, 40],
      7,
      ['pointermove', 90, 80],
      8,
      ['pointerup', 90],
    ],
    [],
  ],
  [
    'one that slides is followed',
    [['pointerdown', 60], 6, ['pointermove', 70], 7, 8, ['pointerup', 80]],
    [6, 7, 8, 8],
  ],
  ['a tap counts once it is over', [['pointerdown', 60], 6, ['pointerup', 60]], [6]],
  ['so do the keys', [1, 2], [1, 2]],
])('%s', (_, steps, expected) => {
  expect(play(...steps)).toEqual(expected);
});
