import { randomUUID } from 'expo-crypto';

/** A new UUID, version 4. */
export function randomId(): string {
  return randomUUID();
}
