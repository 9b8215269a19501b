/* eslint-disable @typescript-eslint/no-require-imports -- a fresh copy each time, as after a restart */
import * as analytics from 'app/platform/analytics';
import { notifyCrash } from 'app/platform/crashReports';

import { analyticsTracker, Reporter } from '.';

// Jest lifts these calls above the imports, so the reporter already gets the mocks when it loads.
jest.mock('app/platform/analytics');
jest.mock('app/platform/crashReports');

const toggles = { logToConsole: true, mixpanel: true };
jest.mock('../config', () => ({
  AppConfig: { mixpanelToken: 'project' },
  // The factory runs while the imports load, before `toggles` has its value. The getter puts the
  // read off until a toggle is asked for, and hands out the same object, so a test can switch a
  // toggle in place.
  get FeatureToggles() {
    return toggles;
  },
}));

/**
 * The same secret word sits in the query, the fragment, the headers, the body and the response, so
 * that one search of the output covers them all. The function's name matters as well: a test below
 * looks for it in the stack.
 */
const httpError = () =>
  Object.assign(new Error('Request failed with status code 401'), {
    config: {
      url: 'https://api.example/v1/login?key=s3cret#s3cret',
      headers: { Authorization: 's3cret' },
      data: { email: 'a@b.c', password: 's3cret' },
    },
    response: { status: 401, data: { message: 'No', echo: 's3cret' } },
  });

/** What the parser says, quotes included. */
function unreadable(text: string): string {
  // The wording of the message depends on the JavaScript engine, so it is taken from a real
  // failure and not written down here.
  try {
    return JSON.parse(text);
  } catch (error) {
    return (error as Error).message;
  }
}

/**
 * The message and stack of an error are not enumerable, and JSON.stringify alone would miss them;
 * it contributes added fields such as `status` and `url`. Errors are objects too, so they have to
 * be asked for first.
 */
const everythingIn = (value: unknown): string =>
  value instanceof Error
    ? `${value.name} ${value.message} ${value.stack} ${JSON.stringify(value)}`
    : Array.isArray(value)
      ? value.map(everythingIn).join()
      : value && typeof value === 'object'
        ? Object.values(value).map(everythingIn).join()
        : String(value);

describe('logs', () => {
  let written: Record<'warn' | 'error' | 'debug', jest.SpyInstance>;
  beforeEach(() => {
    const silence = (level: 'warn' | 'error' | 'debug') =>
      jest.spyOn(console, level).mockImplementation(() => undefined);
    written = { warn: silence('warn'), error: silence('error'), debug: silence('debug') };
    // The last test of this group turns the toggle off.
    toggles.logToConsole = true;
  });
  afterEach(() => jest.restoreAllMocks());

  it.each([
    ['an HTTP error', httpError()],
    [
      'an HTTP error that is no Error',
      { ...httpError(), message: 'x', config: httpError().config },
    ],
    ['a failure action', { type: 'X_FAILURE', payload: { token: 's3cret' }, meta: httpError() }],
    ['credentials', [{ user: { password: 's3cret', accessToken: 's3cret' } }]],
    ['an address', 'Download of https://storage.example/photo.jpg?sig=s3cret failed'],
    ['a sign-in that was refused', "User account 'anna.s3cret@firma.example' does not exist"],
    ['a saved text that was cut off', new SyntaxError(unreadable('{"comment": "a" s3cret, "b"}'))],
  ])('show no secret of %s', (_, value) => {
    // The two calls take different ways: a warning goes through `redact`, an error through
    // `reduceError`.
    Reporter.warn('Details: ', value);
    Reporter.error(value);
    const out = everythingIn([
      written.warn.mock.calls,
      written.error.mock.calls,
      jest.mocked(notifyCrash).mock.calls,
    ]);
    // Shows that output was caught at all. With nothing written, the next check would pass without
    // proving anything.
    expect(out).toContain('Details: ');
    expect(out).not.toContain('s3cret');
  });

  // None of these has a text as its message: the object becomes "[object Object]", null becomes
  // "null", and the symbol "Symbol(odd)".
  it.each([[{ message: { code: 7 } }], [null], [Symbol('odd')]])(
    'bear %p as an error',
    (thrown) => {
      expect(() => Reporter.error(thrown)).not.toThrow();
    },
  );

  it('keep what helps to find the fault', () => {
    Reporter.error(httpError());
    const [reported] = jest.mocked(notifyCrash).mock.lastCall!;
    expect(reported).toMatchObject({
      name: 'Error',
      message: 'Request failed with status code 401',
      status: 401,
      url: 'https://api.example/v1/login',
    });
    expect((reported as Error).stack).toContain('reporter.test');
    Reporter.error(new Error('The queue stumbled', { cause: httpError() }));
    const [{ cause }] = jest.mocked(notifyCrash).mock.lastCall as [Error];
    expect(cause).toMatchObject({ message: 'Request failed with status code 401', status: 401 });
    // This frame can only come from the original error, as the reduced one is made after
    // `httpError` has returned.
    expect(everythingIn(cause)).toContain('at httpError');
    expect(everythingIn(cause)).not.toContain('s3cret');
  });

  it('are silent in a production build, errors excepted', () => {
    // Only the writers made for the log levels look at this toggle; `error` writes without asking
    // it.
    toggles.logToConsole = false;
    Reporter.debug('a');
    Reporter.warn('a');
    Reporter.error(new Error('b'));
    expect(written.debug).not.toHaveBeenCalled();
    expect(written.warn).not.toHaveBeenCalled();
    expect(written.error).toHaveBeenCalledTimes(1);
  });
});

describe('analytics events', () => {
  const sent = jest.mocked(analytics.sendEvent);
  // This clears the recorded calls but not the implementations, and the tracker keeps its state
  // from test to test. The first test relies on a tracker that was never enabled or started.
  beforeEach(() => jest.clearAllMocks());

  it('go out from the agreement to the objection, under the identity of that time', async () => {
    await Reporter.track('tesk.View');
    expect(sent).not.toHaveBeenCalled();

    await analyticsTracker.enable({ userId: 'u1', isAdmin: true });
    await Reporter.track('tesk.View', { from: 'home' });
    expect(analytics.identify).toHaveBeenLastCalledWith('u1');
    expect(analytics.setSuperProperties).toHaveBeenLastCalledWith({ userId: 'u1', isAdmin: true });
    expect(sent).toHaveBeenLastCalledWith('tesk.View', { from: 'home' });

    await analyticsTracker.reset();
    await Reporter.track('session.Close');
    expect(analytics.identify).toHaveBeenLastCalledWith(null);
    expect(analytics.setSuperProperties).toHaveBeenLastCalledWith({});

    // Two events went out so far, one named and one anonymous. The count has to stay at 2 after
    // this.
    analyticsTracker.disable();
    await Reporter.track('tesk.View');
    expect(sent).toHaveBeenCalledTimes(2);
    expect(analytics.startAnalytics).toHaveBeenCalledTimes(1);
  });

  it('name the user whose session ends, though the next ones are anonymous', async () => {
    await analyticsTracker.enable({ userId: 'u1' });
    const identities: unknown[] = [];
    // Notes the identity at the moment of sending. Looked up afterwards, the last call of
    // `identify` would tell only about the last event.
    sent.mockImplementation(async (name) => {
      identities.push([name, jest.mocked(analytics.identify).mock.lastCall![0]]);
    });
    // Not awaited on purpose: `track` takes the identity before its first wait, so the reset in
    // the next line comes too late to change it.
    const tracking = Reporter.track('session.Close');
    await analyticsTracker.reset();
    await Promise.all([tracking, Reporter.track('tesk.View')]);
    expect(identities).toEqual([
      ['session.Close', 'u1'],
      ['tesk.View', null],
    ]);
    // The mocks are only cleared before each test, so this implementation would stay.
    sent.mockReset();
  });

  it('stop at an objection made while the service starts', async () => {
    // The service has already been started in the shared copy of the tracker. A fresh set of
    // modules has to start it again, which gives the test a start to hold up.
    await jest.isolateModulesAsync(async () => {
      const fresh: typeof import('.') = require('.');
      // The mock has to come from the same fresh set; the one imported at the top is not what the
      // fresh tracker calls.
      const service: typeof analytics = require('app/platform/analytics');
      let started = () => {};
      // A promise runs its function at once, so `started` is the resolver from here on, and the
      // start lasts until it is called.
      jest
        .mocked(service.startAnalytics)
        .mockReturnValue(new Promise((resolve) => (started = resolve)));
      const enabling = fresh.analyticsTracker.enable({ userId: 'u1' });
      const tracking = fresh.Reporter.track('tesk.View');
      // Tracking has passed its first check by now and waits for the start. The second check,
      // after the start, has to drop the event.
      fresh.analyticsTracker.disable();
      started();
      await Promise.all([enabling, tracking]);
      await fresh.Reporter.track('tesk.View');
      expect(service.sendEvent).not.toHaveBeenCalled();
    });
  });
});

it('tells how far an idea has come', () => {
  // From 10:30 on 3 March to 9:30 on 5 March are 47 hours, one short of two days, so the days are
  // cut to 1.
  jest.useFakeTimers({ now: new Date('2024-03-05T09:30:00.000Z') });
  const idea = {
    createdAt: '2024-03-03T10:30:00.000Z',
    categories: ['waste' as const],
    cycle: { reviewImplemented: 2, reviewCostReductionPerMonth: 10 },
  };
  expect(Reporter.calculateTeskEventProperties(idea, {})).toMatchObject({
    isFirstInput: true,
    durationInDays: 1,
    durationInHours: 47,
    implemented: true,
    verified: false,
    costReduction: 10,
  });
  expect(Reporter.calculateTeskEventProperties(idea, 'c1').isFirstInput).toBe(false);
  jest.useRealTimers();
});
