import { registerChatUser, showChatComposer } from './chat.web';
import { serviceKeys } from './serviceKeys';
import { replaceOldPage } from './updates.web';

jest.mock('./updates.web', () => ({ replaceOldPage: jest.fn(async () => true) }));
jest.mock('@intercom/messenger-js-sdk', () => {
  throw new Error('A new version has replaced it');
});

it('only who waits for the chat has an old page loaded anew', async () => {
  jest.replaceProperty(serviceKeys, 'chatAppId', 'app');
  await expect(registerChatUser('ann')).rejects.toThrow();
  expect(replaceOldPage).not.toHaveBeenCalled();
  expect(await showChatComposer()).toBe(true);
  expect(replaceOldPage).toHaveBeenCalledTimes(1);
});

it('a script that can’t be had is no version without a chat', async () => {
  jest.replaceProperty(serviceKeys, 'chatAppId', 'app');
  jest.mocked(replaceOldPage).mockResolvedValueOnce(false);
  await expect(showChatComposer()).rejects.toThrow();
});
