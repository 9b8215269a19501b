import { notifyCrash } from 'app/platform/crashReports';

import { FeatureToggles } from '../config';

import { analyticsTracker } from './analyticsTracker';
import * as events from './events';
import { redact, reduceError } from './redact';
import { calculateTeskEventProperties } from './teskEventProperties';

export * from './events';
export { analyticsTracker } from './analyticsTracker';

export const logLevels = ['debug', 'info', 'warn'] as const;

/** The one way out for logs, crash reports and analytics events. No secret passes it. */
export const Reporter = {
  debug: writer('debug'),
  info: writer('info'),
  warn: writer('warn'),
  error(thrown: unknown): void {
    const error = reduceError(thrown);
    write('error', [error]);
    try {
      notifyCrash(error);
    } catch {
      // Reporting a failure must not become the next one.
    }
  },
  track: analyticsTracker.track,
  constants: Object.freeze({ ...events }),
  calculateTeskEventProperties,
};

function writer(level: (typeof logLevels)[number]) {
  return (...details: unknown[]): void => {
    if (FeatureToggles.logToConsole)
      write(
        level,
        details.map((detail) => redact(detail)),
      );
  };
}

function write(level: (typeof logLevels)[number] | 'error', details: unknown[]): void {
  // eslint-disable-next-line no-console
  console[level](...details);
}
