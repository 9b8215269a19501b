/** Browser flows: what a user does from opening the app on, told in the steps of `phone.ts`. */
import {
  keepEvidence,
  putPhonesAway,
  startHouse,
  stopHouse,
  takePhone,
  theBackend,
  uncaughtError,
} from './phone';

export * from './phone';

beforeAll(startHouse);
afterAll(stopHouse);

// A busy machine can be too slow for a person's patience: `npm test` names the flows that needed this.
jest.retryTimes(1, { logErrorsBeforeRetry: true });

/** The first failures of flows whose page had an uncaught error: a second try must not hide these. */
const crashes = new Map<string, unknown>();

/** One flow, on a new phone and with the back end's first data. */
export function flow(name: string, steps: () => Promise<void>) {
  let tries = 0;
  test(name, async () => {
    if (crashes.has(name)) throw crashes.get(name);
    tries += 1;
    await theBackend().control({ reset: true });
    await takePhone();
    try {
      await steps();
      const error = uncaughtError();
      if (error) throw error;
    } catch (error) {
      if (uncaughtError()) crashes.set(name, error);
      await keepEvidence(`${name.replace(/[^\w-]+/g, '-')}${tries > 1 ? '-again' : ''}`);
      throw error;
    } finally {
      await putPhonesAway();
    }
  });
}
