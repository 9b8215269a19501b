import { setStore, type AppStore } from '../store';
import { NETWORK_STATUS } from './constants';
import { sendInsistently } from './insistently';

test.each([
  [NETWORK_STATUS.ONLINE, 2],
  [NETWORK_STATUS.OFFLINE, 1],
])('a phone that is %s by the time a request is lost tries %d times', async (status, tries) => {
  setStore({ getState: () => ({ network: { status } }) } as AppStore);
  const send = jest.fn().mockRejectedValue(new Error('Network Error'));
  await expect(sendInsistently(send)).rejects.toThrow('Network Error');
  expect(send).toHaveBeenCalledTimes(tries);
});
