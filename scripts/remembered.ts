import { randomBytes } from 'node:crypto';
import { mkdirSync, readFileSync, writeFileSync } from 'node:fs';

import type { Sessions } from '../backend/server';

const FILE = '.cache/start.json';

interface Remembered {
  password: string;
  sessions: Sessions;
}

/** What the last `npm start` left: the password is the same, and whoever was signed in still is. */
export function recall(): Remembered {
  try {
    return JSON.parse(readFileSync(FILE, 'utf8')) as Remembered;
  } catch {
    return { password: randomBytes(6).toString('base64url'), sessions: [] };
  }
}

export function remember({ password, sessions }: Remembered): void {
  mkdirSync('.cache', { recursive: true });
  writeFileSync(FILE, JSON.stringify({ password, sessions: [...sessions] }), { mode: 0o600 });
}
