import { createStore, entries } from 'idb-keyval';

import * as secureStore from './secureStore';

it('gives secrets back after a reload and keeps them unreadable in the database', async () => {
  // Both calls find no key yet.
  await Promise.all([
    secureStore.setSecret('stateKey', 'c2VjcmV0'),
    secureStore.setSecret('other', 'more'),
  ]);
  await jest.isolateModulesAsync(async () => {
    const reloaded = jest.requireActual<typeof secureStore>('./secureStore');
    expect(await reloaded.getSecret('stateKey')).toBe('c2VjcmV0');
    expect(await reloaded.getSecret('other')).toBe('more');
  });

  const kept = await entries(createStore('tovima-secrets', 'secrets'));
  const keys = kept.map(([, value]) => value).filter((value) => value instanceof CryptoKey);
  expect(keys).toEqual([expect.objectContaining({ extractable: false })]);
  expect(kept.map(([, value]) => Buffer.from(value.data ?? '').toString()).join()).not.toMatch(
    /c2VjcmV0|more/,
  );

  await secureStore.deleteSecret('stateKey');
  expect(await secureStore.getSecret('stateKey')).toBeNull();
});
