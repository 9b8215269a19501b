/** `npm start`: the stand-in back end and the app, ready to be used and changed. */
import { spawn } from 'node:child_process';
import { randomBytes } from 'node:crypto';
import { existsSync } from 'node:fs';
import { createServer } from 'node:net';

import { startServer } from '../backend/server';
import { QUIET } from './expo';
import { checkSettings } from './settings';

async function main() {
  for (const file of ['.env.local', '.env']) if (existsSync(file)) process.loadEnvFile(file);
  checkSettings(process.env);

  const ownBackend = process.env.EXPO_PUBLIC_API_URL;
  const password = randomBytes(6).toString('base64url');
  const backend = ownBackend
    ? undefined
    : await startServer({ port: await freePort(4100), seedPassword: password });
  if (backend) {
    process.env.EXPO_PUBLIC_API_URL = `${backend.url}/api/v1`;
    process.env.EXPO_PUBLIC_NETWORK_STATUS_CHECK_URL = `${backend.url}/`;
  }

  const port = await freePort(8081);
  const address = `http://localhost:${port}`;
  console.log('The app is being built; the first time takes a little longer.');
  const expo = spawn(
    process.execPath,
    [require.resolve('expo/bin/cli'), 'start', '--localhost', '--port', String(port)],
    { env: { ...process.env, ...QUIET }, stdio: ['ignore', 'pipe', 'inherit'] },
  );
  expo.stdout.pipe(process.stdout);
  const end = () => expo.kill('SIGINT');
  process.on('SIGINT', end).on('SIGTERM', end).on('SIGHUP', end);
  expo.on('exit', (code) => void backend?.close().then(() => process.exit(code ?? 0)));

  await firstBuild(address);
  console.log(`
  Tovima runs at   ${address}
${
  backend
    ? `  E-mail           anna@example.com
  Password         ${password}`
    : `  Back end         ${ownBackend}`
}

  On an Android phone with USB debugging, or an emulator (needs the Android SDK):
    ${backend ? `adb reverse tcp:${backend.port} tcp:${backend.port} && ` : ''}npx expo run:android --no-bundler --port ${port}
  On the iOS simulator (needs Xcode):
    npx expo run:ios --no-bundler --port ${port}

  Ctrl-C ends everything.
`);
}

/** Fetches the page and its script once, so that the app is there when somebody opens it. */
async function firstBuild(address: string) {
  const end = Date.now() + 120_000;
  for (;;) {
    try {
      const page = await (await fetch(address)).text();
      const script = /<script src="([^"]+)"/.exec(page)?.[1];
      if (script) await (await fetch(new URL(script.replaceAll('&amp;', '&'), address))).text();
      return;
    } catch (error) {
      if (Date.now() > end) throw error;
      await new Promise((resolve) => setTimeout(resolve, 200));
    }
  }
}

/** The given port, or the next one that nobody uses. */
async function freePort(port: number): Promise<number> {
  const isFree = await new Promise<boolean>((resolve) => {
    const probe = createServer();
    probe.once('error', () => resolve(false));
    // Without a host: a server that listens on any address of this machine counts.
    probe.listen(port, () => probe.close(() => resolve(true)));
  });
  if (isFree) return port;
  console.log(`Port ${port} is in use, so the next one is taken.`);
  return freePort(port + 1);
}

main().catch((error: Error) => {
  console.error(error.message);
  process.exit(1);
});
