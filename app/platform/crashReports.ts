import Bugsnag from '@bugsnag/expo';

import { crashRules } from './crashRules';

export type CrashReportSettings = { apiKey: string; appVersion: string; releaseStage: string };
export type CrashUser = { id?: string; email?: string; name?: string };

let isStarted = false;

export function startCrashReports({ apiKey, appVersion, releaseStage }: CrashReportSettings): void {
  if (!apiKey || isStarted) return;
  try {
    Bugsnag.start({ apiKey, appVersion, releaseStage, ...crashRules });
    isStarted = true;
  } catch {
    // It reads the phone's key store at once. Where that fails, the app goes without reports.
  }
}

export function notifyCrash(error: unknown): void {
  if (isStarted) Bugsnag.notify(error as Error);
}

export function setCrashUser(user: CrashUser | null): void {
  if (isStarted) Bugsnag.setUser(user?.id, user?.email, user?.name);
}
