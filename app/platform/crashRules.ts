import type { Config } from '@bugsnag/core';

import { impersonal } from './impersonal';

/** What leaves the device with a crash, those that nobody reports by hand included. */
export const crashRules = {
  // The reporter's other notes hold what people write, search for and press, and the console's whatever a
  // library says there.
  enabledBreadcrumbTypes: ['state', 'error'],
  onError({ errors }) {
    for (const error of errors) error.errorMessage = impersonal(error.errorMessage);
  },
} satisfies Partial<Config>;
