import { randomBytes } from 'node:crypto';
import type { Id, Time } from 'app/utils/types';

export const newId = (): Id => randomBytes(12).toString('hex');

export const now = (): Time => new Date().toISOString();
