import ExpoCryptoAES from 'expo-crypto/build/aes/ExpoCryptoAES';

import { CipherError, makeKey, openText, sealText } from './cipher';

it('opens only what was sealed with the same key and not changed since', async () => {
  const text = JSON.stringify({ token: 'abc', name: 'Zoë 日本' });
  const key = await makeKey();
  const sealed = await sealText(text, key);
  expect(await openText(sealed, key)).toBe(text);
  expect(Buffer.from(sealed).toString('latin1')).not.toContain('token');
  expect(await sealText(text, key)).not.toEqual(sealed);

  const bound = await sealText(text, key, 'first');
  expect(await openText(bound, key, 'first')).toBe(text);
  await expect(openText(bound, key, 'second')).rejects.toThrow(CipherError);

  const changed = sealed.with(20, sealed[20]! ^ 1);
  await expect(openText(sealed, await makeKey())).rejects.toThrow(CipherError);
  await expect(openText(changed, key)).rejects.toThrow(CipherError);
  await expect(openText(new Uint8Array(3), key)).rejects.toThrow(CipherError);
  await expect(openText(sealed, 'not a key')).rejects.toThrow(CipherError);
});

it('gives the text alone where the device adds zeros to it, as older Android versions do', async () => {
  const key = await makeKey();
  const sealed = await sealText('{"token":"abc"}', key);
  const { decryptAsync } = ExpoCryptoAES;
  jest.spyOn(ExpoCryptoAES, 'decryptAsync').mockImplementation(async (...args) => {
    const text = (await decryptAsync.apply(ExpoCryptoAES, args)) as Uint8Array;
    return Uint8Array.from([...text, ...new Array(16).fill(0)]);
  });
  expect(await openText(sealed, key)).toBe('{"token":"abc"}');
});
