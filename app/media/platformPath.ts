import { isAndroid } from 'app/platform/device';

/** The form in which the platform's image views take a local path. */
export const platformPath = (path: string) => (isAndroid ? `file://${path}` : path);
