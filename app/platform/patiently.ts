import { untilInFront } from './lifecycle';

const PAUSES = [100, 400, 1500];

/** For what the phone may not give out at this moment, such as a secret. Fails when it never does. */
export async function patiently<Result>(attempt: () => Promise<Result>): Promise<Result> {
  for (const ms of PAUSES) {
    try {
      return await attempt();
    } catch {
      await pause(ms);
    }
  }
  // A push may have started the app on a phone that gives out nothing before it is unlocked.
  await untilInFront();
  return attempt();
}

export const pause = (ms: number) => new Promise((resolve) => setTimeout(resolve, ms));
