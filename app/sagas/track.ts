import { spawn } from 'redux-saga/effects';

import { isolated } from 'app/state/isolate';
import { Reporter } from 'app/utils/reporter';

/** Sends an analytics event beside the workflow, which neither waits for it nor fails with it. */
export const track = (...event: Parameters<typeof Reporter.track>) =>
  spawn(isolated(Reporter.track), ...event);
