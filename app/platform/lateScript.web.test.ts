import { lateScript } from './lateScript.web';
import { replaceOldPage } from './updates.web';

jest.mock('./updates.web', () => ({ replaceOldPage: jest.fn(async () => undefined) }));
jest.useFakeTimers();

it('is asked for once, and again only while it can’t be had', async () => {
  jest.mocked(replaceOldPage).mockRejectedValueOnce(new Error('No network'));
  const fetch = jest.fn().mockResolvedValue('part').mockRejectedValueOnce(new Error('No network'));
  const script = lateScript<string>(fetch);
  const loads = [script.load(), script.load()];
  await jest.advanceTimersByTimeAsync(1000);
  expect(script.get()).toBeUndefined();
  await jest.advanceTimersByTimeAsync(1000);
  expect(await Promise.all([...loads, script.load()])).toEqual(['part', 'part', 'part']);
  expect(script.get()).toBe('part');
  expect(fetch).toHaveBeenCalledTimes(2);
  expect(replaceOldPage).toHaveBeenCalledTimes(1);
});
