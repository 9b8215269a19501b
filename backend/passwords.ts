import { randomBytes, scryptSync, timingSafeEqual } from 'node:crypto';

/** A hash remembers its cost; tests that sign in often ask for the lowest. */
export function hashPassword(password: string, cost = 16384): string {
  const salt = randomBytes(16);
  const key = scryptSync(password, salt, 32, { N: cost });
  return [salt.toString('hex'), key.toString('hex'), cost].join(':');
}

export function isPassword(password: string, hash: string | null): boolean {
  const [salt = '', key = '', cost] = (hash ?? '').split(':');
  if (!key) return false;
  return timingSafeEqual(
    scryptSync(password, Buffer.from(salt, 'hex'), 32, { N: Number(cost) }),
    Buffer.from(key, 'hex'),
  );
}
