import { spawn } from 'node:child_process';
import { connect } from 'node:net';

import { QUIET } from './expo';

/** Serves the app with every change at once, until Ctrl-C. Gives its address when it can be opened. */
export async function startDevServer(env: Record<string, string> = {}, atEnd = async () => {}) {
  const port = await freePort(8081);
  const address = `http://localhost:${port}`;
  console.log('The app is being built; the first time takes a little longer.');
  const expo = spawn(
    process.execPath,
    [require.resolve('expo/bin/cli'), 'start', '--localhost', '--port', String(port)],
    { env: { ...process.env, ...QUIET, ...env }, stdio: ['ignore', 'pipe', 'inherit'] },
  );
  expo.stdout.pipe(process.stdout);
  const end = () => expo.kill('SIGINT');
  process.on('SIGINT', end).on('SIGTERM', end).on('SIGHUP', end);
  expo.on('exit', (code) => void atEnd().then(() => process.exit(code ?? 0)));

  await firstBuild(address);
  return { address, port };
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

/** The given port, or the next one on which nobody answers. */
export async function freePort(port: number): Promise<number> {
  // Trying to listen on the port tells nothing on a Mac: two servers may share a port, on different addresses.
  const isFree = await new Promise<boolean>((resolve) => {
    const visit = connect({ port, host: 'localhost' });
    visit.once('error', () => resolve(true));
    visit.once('connect', () => {
      visit.destroy();
      resolve(false);
    });
  });
  if (isFree) return port;
  console.log(`Port ${port} is in use, so the next one is taken.`);
  return freePort(port + 1);
}
