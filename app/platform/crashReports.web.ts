import type * as Native from './crashReports';
import { crashRules } from './crashRules';

type Bugsnag = typeof import('@bugsnag/js').default;

let starting: Promise<Bugsnag> | undefined;

export const startCrashReports: typeof Native.startCrashReports = (settings) => {
  if (!settings.apiKey || starting) return;
  starting = import('@bugsnag/js').then(({ default: bugsnag }) => {
    bugsnag.start({
      ...settings,
      ...crashRules,
      trackInlineScripts: false, // it sends pieces of the page along
    });
    return bugsnag;
  });
};

export const notifyCrash: typeof Native.notifyCrash = (error) => {
  whenStarted((bugsnag) => bugsnag.notify(error as Error));
};

export const setCrashUser: typeof Native.setCrashUser = (user) => {
  whenStarted((bugsnag) => bugsnag.setUser(user?.id, user?.email, user?.name));
};

function whenStarted(action: (bugsnag: Bugsnag) => void): void {
  // Reporting a crash must not cause another: without the network there is no reporter.
  starting?.then(action).catch(() => undefined);
}
