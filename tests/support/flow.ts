/** Browser flows: what a user does from opening the app on, told in the steps of `phone.ts`. */
import {
  checkForUncaughtErrors,
  keepEvidence,
  putPhonesAway,
  startHouse,
  stopHouse,
  takePhone,
  theBackend,
} from './phone';

export * from './phone';

beforeAll(startHouse);
afterAll(stopHouse);

/** One flow, on a new phone and with the back end's first data. */
export function flow(name: string, steps: () => Promise<void>) {
  test(name, async () => {
    await theBackend().control({ reset: true });
    await takePhone();
    try {
      await steps();
      checkForUncaughtErrors();
    } catch (error) {
      await keepEvidence(name.replace(/[^\w-]+/g, '-'));
      throw error;
    } finally {
      await putPhonesAway();
    }
  });
}
