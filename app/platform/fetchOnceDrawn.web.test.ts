/** @jest-environment jsdom */
import { fetchOnceDrawn } from './fetchOnceDrawn';

const sent = jest.fn(async () => ({}) as Response);
let draw: FrameRequestCallback | undefined;

beforeEach(() => {
  jest.useFakeTimers({ doNotFake: ['requestAnimationFrame'] });
  globalThis.fetch = sent;
  sent.mockClear();
  window.requestAnimationFrame = globalThis.requestAnimationFrame = (callback) => {
    draw = callback;
    return 0;
  };
});

const hide = (isHidden: boolean) =>
  Object.defineProperty(document, 'hidden', { configurable: true, value: isHidden });

it('lets the next picture go before', async () => {
  hide(false);
  const answer = fetchOnceDrawn('/me');
  await jest.advanceTimersByTimeAsync(100);
  expect(sent).not.toHaveBeenCalled();
  draw!(0);
  await jest.advanceTimersByTimeAsync(1);
  await answer;
  expect(sent).toHaveBeenCalledWith('/me', { cache: 'no-store' });
});

it('waits for no picture of a hidden page', async () => {
  hide(true);
  await fetchOnceDrawn('/me');
  hide(false);
  const answer = fetchOnceDrawn('/stream'); // and is hidden a moment later
  await jest.advanceTimersByTimeAsync(1000);
  await answer;
  expect(sent).toHaveBeenCalledTimes(2);
});
