/*
 * Checks two promises of startBackend against real processes: each call gives a server of its own
 * that also answers under fake timers, and a server ends with the process that started it, even if
 * that one is killed outright.
 */
import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { get } from 'node:http';
import { startBackend } from './backend';

test('a test file has its own back end, also while time stands still', async () => {
  jest.useFakeTimers();
  const [backend, other] = await Promise.all([startBackend(), startBackend()]);
  expect(other.url).not.toBe(backend.url);
  await backend.control({ online: false });
  await expect(backend.control({ delay: -1 })).rejects.toThrow(/answered 400: .*delay/);
  await backend.stop();
  await expect(backend.control({})).rejects.toThrow('ECONNREFUSED');
  await other.control({ reset: true });
  await other.stop();
  jest.useRealTimers();
});

test('a back end ends with the process that forgot to stop it', async () => {
  // SIGKILL runs no exit handlers, so nothing here can call stop. The kill waits for the write's
  // callback, so that the address gets out first.
  const careless = `
    require('./tests/support/backend.ts').startBackend().then(({ url }) =>
      process.stdout.write(url, () => process.kill(process.pid, 'SIGKILL')))`;
  const tests = spawn(process.execPath, ['--import', 'tsx', '--eval', careless]);
  const [url] = await once(tests.stdout, 'data');
  const isAnswering = () =>
    new Promise<boolean>((answer) => {
      const request = get(String(url), (response) => answer(Boolean(response.resume())));
      request.once('error', () => answer(false));
    });
  // Without a limit of its own: a server that lives on fails the test through Jest's timeout.
  while (await isAnswering());
});
