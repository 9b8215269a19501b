import { spawn } from 'node:child_process';

/** Expo asks its maker's servers for nothing: everything that it needs is in `node_modules`. */
export const OFFLINE = { EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', EXPO_NO_UPDATE_CHECK: '1' };

/** The environment without a developer's own settings, so that tests see the same app everywhere. */
export function defaultSettings(): NodeJS.ProcessEnv {
  const kept = Object.entries(process.env).filter(([name]) => !/^(EXPO_PUBLIC|TOVIMA)_/.test(name));
  return { ...Object.fromEntries(kept), EXPO_NO_DOTENV: '1' } as unknown as NodeJS.ProcessEnv;
}

/** Runs Expo's command line to its end; fails with all that it printed. */
export function runExpo(args: string[], env: NodeJS.ProcessEnv = process.env, cwd = process.cwd()) {
  return new Promise<void>((resolve, reject) => {
    const expo = spawn(process.execPath, [require.resolve('expo/bin/cli'), ...args], {
      cwd,
      env: { ...env, ...OFFLINE, CI: '1' },
      stdio: ['ignore', 'pipe', 'pipe'],
    });
    let output = '';
    expo.stdout.on('data', (text) => (output += text));
    expo.stderr.on('data', (text) => (output += text));
    expo.on('error', reject);
    expo.on('close', (code) =>
      code === 0 ? resolve() : reject(new Error(`expo ${args.join(' ')} failed.\n${output}`)),
    );
  });
}
