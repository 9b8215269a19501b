/** `npm start`: the stand-in back end and the app, ready to be used and changed. */
import { existsSync } from 'node:fs';

import { startServer } from '../backend/server';
import { freePort, startDevServer } from './devServer';
import { recall, remember } from './remembered';
import { checkSettings } from './settings';

async function main() {
  for (const file of ['.env.local', '.env']) if (existsSync(file)) process.loadEnvFile(file);
  checkSettings(process.env);

  const ownBackend = process.env.EXPO_PUBLIC_API_URL;
  const { password, sessions } = recall();
  const backend = ownBackend
    ? undefined
    : await startServer({ port: await freePort(4100), seedPassword: password, sessions });
  if (backend) {
    process.env.EXPO_PUBLIC_API_URL = `${backend.url}/api/v1`;
    process.env.EXPO_PUBLIC_NETWORK_STATUS_CHECK_URL = `${backend.url}/`;
    process.on('exit', () => remember({ password, sessions: backend.sessions }));
  }

  const { address, port } = await startDevServer({}, async () => backend?.close());
  console.log(`
  Tovima runs at   ${address}
${
  backend
    ? `  E-mail           anna@example.com
  Password         ${password}
  Or sign in as    gina@example.com    an administrator
                   bernd@example.com   whose app speaks German
                   iris@example.com    who has no location yet`
    : `  Back end         ${ownBackend}`
}

  On an Android phone with USB debugging, or an emulator (needs the Android SDK):
    ${backend ? `adb reverse tcp:${backend.port} tcp:${backend.port} && ` : ''}npx expo run:android --no-bundler --port ${port}
  On the iOS simulator (needs Xcode):
    npx expo run:ios --no-bundler --port ${port}

  Ctrl-C ends everything.
`);
}

main().catch((error: Error) => {
  console.error(error.message);
  process.exit(1);
});
