/** @jest-environment jsdom */
import { showAlert } from './alert';
import * as backButton from './backButton';
import { isMeant } from './presses';

beforeAll(() => {
  // jsdom has the element, but can't open it. Browsers tell of its end only after the press: too late for
  // Safari to let an answer open a window.
  HTMLDialogElement.prototype.showModal = function () {
    this.open = true;
    // Browsers focus the `autofocus` element when a dialog opens; the tests on focus rely on this.
    this.querySelector<HTMLElement>('[autofocus]')!.focus();
  };
  HTMLDialogElement.prototype.close = function () {
    this.open = false;
    // Later, as in browsers: by then an answered dialog has left the page, and the listener for
    // `close` doesn't show it again.
    setTimeout(() => this.dispatchEvent(new Event('close')));
  };
});

const dialog = () => document.querySelector('dialog');
const title = () => dialog()?.querySelector('h2')?.textContent;
const press = (text: string) =>
  [...dialog()!.querySelectorAll('button')].find((button) => button.textContent === text)!.click();

it('shows one alert after another, also when a handler fails', () => {
  const onPress = jest.fn(() => {
    throw new Error('handler');
  });
  const failures: unknown[] = [];
  // An error thrown in a click listener doesn't reach `press`; it is reported on the window.
  // Cancelling that event keeps it out of the test's output.
  window.addEventListener('error', (event) => {
    event.preventDefault();
    failures.push(event.error.message);
  });
  showAlert('First', '<b>5 < 6</b>', [{ text: 'No' }, { text: 'Yes', onPress }]);
  showAlert('Second');
  expect(document.querySelectorAll('dialog')).toHaveLength(1);
  expect(dialog()!.textContent).toContain('<b>5 < 6</b>');

  press('Yes');
  expect(onPress).toHaveBeenCalledTimes(1);
  expect(failures).toEqual(['handler']);
  expect(title()).toBe('Second');
  press('OK');
  expect(dialog()).toBeNull();
});

it('stays until a button is pressed', async () => {
  // Stands in for the history, so that the test can ask the listeners itself and see that the
  // answer removes them.
  const listeners = new Set<() => boolean>();
  jest.spyOn(backButton, 'onBackButton').mockImplementation((listener) => {
    listeners.add(listener);
    return () => void listeners.delete(listener);
  });
  const goBack = () => [...listeners].map((listener) => listener());

  showAlert('Stay');
  expect(goBack()).toEqual([true]); // else the screen below would close
  const escape = new Event('cancel', { cancelable: true });
  dialog()!.dispatchEvent(escape);
  expect(escape.defaultPrevented).toBe(true);
  dialog()!.click();
  // Closes the dialog without an answer, as a browser does at a second Escape. It is still in the
  // page, so its `close` event, one timer later, opens it again.
  dialog()!.close();
  await new Promise((resolve) => setTimeout(resolve));
  expect(title()).toBe('Stay');
  expect(dialog()!.open).toBe(true);
  press('OK');
  expect(dialog()).toBeNull();
  expect(listeners.size).toBe(0);
});

// The gaps decide: 150 ms after the last tap at the same spot a press is ignored, 600 ms after it
// the press answers.
it('a second tap answers neither the question that the first one asks nor the next', () => {
  jest.useFakeTimers();
  const spot = () => ({ pageX: 100, pageY: 90, timeStamp: Date.now() });
  const tap = (text: string, after: number) => {
    jest.advanceTimersByTime(after);
    const click = new MouseEvent('click', { bubbles: true, detail: 1 });
    // These properties are read-only on an event, so they are defined on the object itself. The
    // time comes from the fake clock, the one that the dialog's `since` uses too.
    for (const [key, value] of Object.entries(spot())) Object.defineProperty(click, key, { value });
    [...dialog()!.querySelectorAll('button')]
      .find((button) => button.textContent === text)!
      .dispatchEvent(click);
    return title();
  };
  isMeant(spot(), 'the screen');
  showAlert('First', '', [{ text: 'Delete' }]);
  showAlert('Second');
  expect(tap('Delete', 150)).toBe('First');
  expect(tap('Delete', 600)).toBe('Second');
  expect(tap('OK', 150)).toBe('Second');
  expect(tap('OK', 600)).toBeUndefined();
  // The tap that closed the last alert is remembered, so the same spot at the same moment doesn't
  // press the screen below either.
  expect(isMeant(spot(), 'the screen')).toBe(false);
  jest.useRealTimers();
});

it('no key that somebody types or holds answers a question that comes up meanwhile', () => {
  const field = document.body.appendChild(document.createElement('textarea'));
  field.focus();
  showAlert('Your session has expired');
  expect(document.activeElement).toBe(dialog());
  press('OK');
  // With the field gone nobody is typing, and the focus stays on the button.
  field.remove();
  showAlert('Your session has expired');
  expect(document.activeElement!.textContent).toBe('OK');
  const enter = { key: 'Enter', bubbles: true, cancelable: true };
  // `dispatchEvent` returns false once a listener has prevented the default, which here would be
  // pressing the button.
  const isTaken = (isHeld: boolean) =>
    document.activeElement!.dispatchEvent(
      new KeyboardEvent('keydown', { ...enter, repeat: isHeld }),
    );
  expect([isTaken(true), isTaken(false)]).toEqual([false, true]);
  press('OK');
});

// With "Delete" there, one of two buttons is harmful and the cancel button gets the focus. With
// "Save" none is, and the last one gets it.
it.each([
  [['Cancel', 'cancel'], ['Delete', 'destructive'], 'Cancel'],
  [['Cancel', 'cancel'], ['Save', 'default'], 'Save'],
] as const)('focuses the button that does no harm (%s, %s)', (one, two, expected) => {
  showAlert(
    'Sure?',
    '',
    [one, two].map(([text, style]) => ({ text, style })),
  );
  expect(dialog()!.querySelector('[autofocus]')!.textContent).toBe(expected);
  press(expected);
});
