import { spawn } from 'node:child_process';

/** Expo asks nobody on the network, changes no file of ours and opens no window. */
export const QUIET = {
  EXPO_OFFLINE: '1',
  EXPO_NO_TELEMETRY: '1',
  EXPO_NO_DEPENDENCY_VALIDATION: '1',
  EXPO_NO_TYPESCRIPT_SETUP: '1',
  EXPO_UNSTABLE_HEADLESS: '1',
};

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
      env: { ...env, ...QUIET, CI: '1' },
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
