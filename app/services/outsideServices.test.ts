/*
 * Checks what outside services learn about the signed-in user: analytics, chat, crash reports,
 * surveys and feature flags. The platform modules are mocked and the tracker's two switches are
 * spies, while the code between the app's state and these doors runs for real. Before each test
 * Ann is signed in; a test that needs somebody else replaces the state before it triggers
 * anything.
 */
import * as chat from 'app/platform/chat';
import { setCrashUser } from 'app/platform/crashReports';
import * as surveys from 'app/platform/surveys';
import { requestTracking, trackingStatus } from 'app/platform/trackingConsent';
import { AppConfig } from 'app/utils/config';
import { analyticsTracker } from 'app/utils/reporter';
import { appIsIn, stateOf } from '../../tests/support/signedIn';

import { Analytics } from './analytics';
import { flagUserOf } from './featureFlags';
import { currentAccountSelector } from 'app/data/accounts/selectors';
import { Survicate } from './survicate';

// Jest lifts these calls above the imports, so the modules under test load with the mocks in
// place.
jest.mock('app/platform/chat');
jest.mock('app/platform/crashReports');
jest.mock('app/platform/surveys');
jest.mock('app/platform/trackingConsent');
// Replaces `buildType` alone; the rest stays real, such as the `currentVersion` compared below.
jest.mock('app/utils/config', () => {
  const actual = jest.requireActual('app/utils/config');
  return { ...actual, AppConfig: { ...actual.AppConfig, buildType: 'staging' } };
});

const ann = {
  email: 'ann@example.com',
  displayname: 'Ann',
  familyname: 'Lee',
  isCoach: true,
  language: 'de',
  organization: { name: 'Works', type: 'customer', hasIntercomDisabled: true },
  site: { name: 'Hall 1' },
};

let enabled: jest.SpyInstance;
let disabled: jest.SpyInstance;

beforeEach(() => {
  // Clears recorded calls but keeps implementations, so the consent tests each set their own
  // `trackingStatus`.
  jest.clearAllMocks();
  for (const door of [...Object.values(chat), ...Object.values(surveys)]) {
    // An automatic mock returns plain `undefined`, which would break code that chains on a
    // promise. The check passes over exports that aren't functions.
    if (jest.isMockFunction(door)) door.mockResolvedValue(undefined);
  }
  enabled = jest.spyOn(analyticsTracker, 'enable').mockResolvedValue();
  disabled = jest.spyOn(analyticsTracker, 'disable').mockReturnValue();
  appIsIn(stateOf(ann));
});

describe('analytics', () => {
  it('knows the user by name after consent', async () => {
    jest.mocked(trackingStatus).mockResolvedValue('not-determined');
    jest.mocked(requestTracking).mockResolvedValue('authorized');
    await Analytics.enable();

    expect(requestTracking).toHaveBeenCalledTimes(1);
    expect(enabled).toHaveBeenCalledWith(
      expect.objectContaining({
        userId: 'me',
        organization: 'Works',
        siteName: 'Hall 1',
        jobTitle: null,
        joinedAt: null,
        isOnlyUser: false,
        version: AppConfig.currentVersion,
      }),
    );
    expect(chat.updateChatUser).toHaveBeenCalledWith(
      expect.objectContaining({
        name: 'Ann Lee',
        user_id: 'me',
        companies: [{ company_id: 'my organization' }],
        has_intercom_disabled: true,
      }),
    );
    expect(setCrashUser).toHaveBeenCalledWith({ id: 'me', email: ann.email, name: 'Ann Lee' });
  });

  it('names nobody without consent', async () => {
    jest.mocked(trackingStatus).mockResolvedValue('denied');
    await Analytics.enable();
    expect(requestTracking).not.toHaveBeenCalled();
    expect(chat.registerAnonymousChatUser).toHaveBeenCalled();
    expect(enabled).not.toHaveBeenCalled();
    expect(setCrashUser).not.toHaveBeenCalled();
  });

  it('follows an objection made while the consent was asked for', async () => {
    jest.mocked(trackingStatus).mockResolvedValue('authorized');
    // Not awaited on purpose: `disable` has to run while `enable` still waits for the status.
    const enabling = Analytics.enable();
    Analytics.disable();
    await enabling;
    expect(enabled).not.toHaveBeenCalled();
    expect(disabled).toHaveBeenCalled();
    expect(setCrashUser).toHaveBeenLastCalledWith(null);
  });
});

describe('surveys', () => {
  const { CREATE_CHALLENGE, ACTIVE_USER__4_MONTHS } = Survicate.EVENTS;
  // Lets the promises that `triggerSurvey` started run before the checks, as the tests don't await
  // the call itself.
  const settled = () => new Promise(process.nextTick);
  const now = new Date('2024-06-30T10:30:00.000Z');

  // `nextTick` stays real because `settled` waits for it; nobody advances the fake clock.
  beforeEach(() => jest.useFakeTimers({ now, doNotFake: ['nextTick'] }));
  afterEach(() => jest.useRealTimers());

  // Four months before 30 June would be 30 February, so the limit falls on the 29th: that moment
  // counts, 1 March is too late. In the third row `joinedAt`, two months back, outweighs the old
  // `createdAt`. Without dates nobody is asked.
  it.each([
    [{ joinedAt: null, createdAt: '2024-02-29T10:30:00.000Z' }, true],
    [{ joinedAt: null, createdAt: '2024-03-01T10:30:00.000Z' }, false],
    [{ joinedAt: '2024-05-01T10:30:00.000Z', createdAt: '2020-01-01T10:30:00.000Z' }, false],
    [{}, false],
  ])('greet a user of four months: %j %s', async (dates, isAsked) => {
    appIsIn(stateOf(dates));
    Survicate.triggerSurvey(ACTIVE_USER__4_MONTHS);
    await settled();
    expect(surveys.startSurveys).toHaveBeenCalledTimes(isAsked ? 1 : 0);
    expect(surveys.invokeSurveyEvent).toHaveBeenCalledTimes(isAsked ? 1 : 0);
  });

  it('know who is asked', async () => {
    // A missing first name becomes empty text, and the boolean `isCoach` becomes `'true'`.
    appIsIn(stateOf({ ...ann, displayname: undefined }));
    Survicate.triggerSurvey(CREATE_CHALLENGE);
    await settled();
    expect(surveys.setSurveyUser).toHaveBeenCalledWith('me');
    expect(surveys.setSurveyTraits).toHaveBeenCalledWith(
      expect.objectContaining({ firstName: '', organization: 'Works', isCoach: 'true' }),
    );
    expect(surveys.invokeSurveyEvent).toHaveBeenCalledWith('createChallenge');
  });
});

it('gives the flag service ids in place of records', () => {
  const state = stateOf({ ...ann, siteAttributes: ['a', 'b'] });
  const siteAttributes = { a: { _id: 'a' }, b: { _id: 'b' } };
  // The selector needs the tag records in the state to resolve the account's ids; `flagUserOf`
  // then turns the records back into `'a,b'`.
  const account = currentAccountSelector({
    ...state,
    data: { ...state.data, siteAttributes } as never,
  });
  expect(flagUserOf(account)).toMatchObject({
    id: 'me',
    attributes: {
      displayname: 'Ann',
      platform: 'mobile',
      organization: 'my organization',
      organizationType: 'customer',
      siteAttributes: 'a,b',
      businessUnit: undefined,
    },
  });
  // An account without tags gives empty text, not `undefined`.
  expect(flagUserOf({}).attributes.siteAttributes).toBe('');
});
