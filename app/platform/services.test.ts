import Bugsnag from '@bugsnag/expo';
import Intercom from '@intercom/intercom-react-native';
import { GoogleSignin, statusCodes } from '@react-native-google-signin/google-signin';
import Survicate from '@survicate/react-native-survicate';
import { Mixpanel } from 'mixpanel-react-native';

import * as analytics from './analytics';
import * as chat from './chat';
import * as crashReports from './crashReports';
import { serviceKeys } from './serviceKeys';
import * as google from './signIn/googleSignIn';
import * as surveys from './surveys';

jest.mock('@bugsnag/expo', () => ({ start: jest.fn(), notify: jest.fn(), setUser: jest.fn() }));
jest.mock('@survicate/react-native-survicate', () => ({
  __esModule: true,
  default: { initializeSdk: jest.fn(), setUserId: jest.fn(), invokeEvent: jest.fn() },
}));
jest.mock('@intercom/intercom-react-native', () => ({
  __esModule: true,
  default: {
    fetchLoggedInUserAttributes: jest.fn(),
    initialize: jest.fn(),
    isUserLoggedIn: jest.fn(async () => false),
    loginUnidentifiedUser: jest.fn(),
    loginUserWithUserAttributes: jest.fn(async () => true),
    logout: jest.fn(),
    presentSpace: jest.fn(),
    updateUser: jest.fn(),
  },
  Space: { helpCenter: 'HELP_CENTER', messages: 'MESSAGES' },
}));
jest.mock('mixpanel-react-native', () => ({ Mixpanel: jest.fn() }));

beforeEach(() => jest.clearAllMocks());

it('calls nobody without keys, and fails nothing', async () => {
  crashReports.startCrashReports({ apiKey: '', appVersion: '1', releaseStage: 'production' });
  crashReports.setCrashUser({ id: 'ann' });
  crashReports.notifyCrash(new Error('crash'));
  await analytics.startAnalytics('');
  await analytics.identify('ann');
  await analytics.sendEvent('tesk.Create');
  await analytics.resetAnalytics();
  await chat.updateChatUser({ name: 'Ann' });
  await chat.logoutChatUser();
  await chat.reachChat();
  await surveys.startSurveys();
  await surveys.setSurveyUser('ann');
  await surveys.invokeSurveyEvent('createChallenge');

  const services = [Bugsnag, Intercom, Survicate].flatMap((service) => Object.values(service));
  for (const operation of [...services, Mixpanel]) expect(operation).not.toHaveBeenCalled();
});

it('starts without crash reports on a phone whose key store fails', () => {
  jest.mocked(Bugsnag.start).mockImplementationOnce(() => {
    throw new Error('Could not read the value from the keychain');
  });
  crashReports.startCrashReports({ apiKey: 'key', appVersion: '1', releaseStage: 'production' });
  crashReports.notifyCrash(new Error('crash'));
  expect(Bugsnag.start).toHaveBeenCalled();
  expect(Bugsnag.notify).not.toHaveBeenCalled();
});

it('sends the chat every attribute that its native side can take', async () => {
  jest.replaceProperty(serviceKeys, 'chatAppId', 'app');
  jest.replaceProperty(serviceKeys, 'chatApiKey', 'key');
  await chat.updateChatUser({
    name: 'Ann',
    email: null,
    user_id: '1',
    companies: [{ company_id: 'org' }],
    tovima: 12,
    displayname: undefined,
    custom_attributes: { is_coach: true },
  });
  expect(Intercom.updateUser).toHaveBeenCalledWith({
    name: 'Ann',
    userId: '1',
    companies: [{ id: 'org' }],
    customAttributes: { tovima: 12, is_coach: true },
  });
});

it('reaches the chat also for someone whom nobody has registered', async () => {
  jest.replaceProperty(serviceKeys, 'chatAppId', 'app');
  jest.replaceProperty(serviceKeys, 'chatApiKey', 'key');
  expect(await chat.reachChat()).toBe(true);
  expect(Intercom.loginUnidentifiedUser).toHaveBeenCalled();
});

it('knows by name also whom the chat has not heard of, because the line was gone', async () => {
  jest.replaceProperty(serviceKeys, 'chatAppId', 'app');
  jest.replaceProperty(serviceKeys, 'chatApiKey', 'key');
  const lost = new Error('The Internet connection appears to be offline.');
  jest.mocked(Intercom.loginUserWithUserAttributes).mockRejectedValueOnce(lost);
  jest.mocked(Intercom.updateUser).mockRejectedValueOnce(lost);
  const told = [chat.registerChatUser('ann'), chat.updateChatUser({ user_id: 'ann', name: 'Ann' })];
  await Promise.allSettled(told);
  await chat.reachChat();
  const ann = expect.objectContaining({ userId: 'ann', name: 'Ann' });
  expect(Intercom.loginUserWithUserAttributes).toHaveBeenLastCalledWith(ann);
  expect(Intercom.loginUnidentifiedUser).not.toHaveBeenCalled();
  await chat.logoutChatUser();
  await chat.reachChat();
  expect(Intercom.loginUnidentifiedUser).toHaveBeenCalled();
});

it('reaches the chat as a visitor if the service refuses the name', async () => {
  jest.replaceProperty(serviceKeys, 'chatAppId', 'app');
  jest.replaceProperty(serviceKeys, 'chatApiKey', 'key');
  const refusal = new Error('Identity verification is required.');
  jest.mocked(Intercom.loginUserWithUserAttributes).mockRejectedValue(refusal);
  await expect(chat.registerChatUser('ann')).rejects.toThrow(refusal);
  expect(await chat.reachChat()).toBe(true);
  expect(Intercom.loginUnidentifiedUser).toHaveBeenCalled();
});

it('has a visitor go on with the same conversations until the session ends', async () => {
  jest.replaceProperty(serviceKeys, 'chatAppId', 'app');
  jest.replaceProperty(serviceKeys, 'chatApiKey', 'key');
  jest.mocked(Intercom.isUserLoggedIn).mockResolvedValue(true);
  jest.mocked(Intercom.fetchLoggedInUserAttributes).mockResolvedValue({ email: 'for the answer' });
  await chat.logoutNamedChatUser();
  await chat.registerAnonymousChatUser();
  expect(Intercom.logout).not.toHaveBeenCalled();
  expect(Intercom.loginUnidentifiedUser).not.toHaveBeenCalled();
  await chat.logoutChatUser();
  expect(Intercom.logout).toHaveBeenCalledTimes(1);

  jest.mocked(Intercom.fetchLoggedInUserAttributes).mockResolvedValue({ userId: 'ann' });
  await chat.logoutNamedChatUser();
  expect(Intercom.logout).toHaveBeenCalledTimes(2);
});

it('names no former user in the first event after a reset', async () => {
  const order: string[] = [];
  const client = {
    token: 'token',
    init: jest.fn(),
    identify: jest.fn(),
    track: (name: string) => order.push(name),
    mixpanelImpl: {
      reset: async () => {
        await new Promise((resolve) => setImmediate(resolve));
        order.push('forgotten');
      },
    },
  };
  jest.mocked(Mixpanel).mockImplementation(() => client as unknown as Mixpanel);
  await analytics.startAnalytics('token');
  await analytics.identify('ann');
  await analytics.identify(null);
  await analytics.sendEvent('session.Close');
  expect(order).toEqual(['forgotten', 'session.Close']);
});

it('tells iOS which client of Google it is, and needs to know', async () => {
  const configure = jest.spyOn(GoogleSignin, 'configure');
  google.configureGoogleSignIn({ webClientId: 'web' });
  await expect(google.signInWithGoogle(question)).rejects.toMatchObject({ code: 'not_configured' });
  jest.replaceProperty(serviceKeys, 'googleIosClientId', 'ios');
  google.configureGoogleSignIn({ webClientId: 'web' });
  expect(configure.mock.calls).toEqual([[{ webClientId: 'web', iosClientId: 'ios' }]]);
});

const question = { title: '', message: '', cancel: '', open: '' };

it.each([
  [statusCodes.SIGN_IN_CANCELLED, 'cancelled'],
  [statusCodes.PLAY_SERVICES_NOT_AVAILABLE, 'play_services_unavailable'],
  ['10', '10'],
])('names Google’s error %s %s', async (theirs, ours) => {
  jest.replaceProperty(serviceKeys, 'googleIosClientId', 'ios');
  google.configureGoogleSignIn({ webClientId: 'id' });
  const error = Object.assign(new Error('No.'), { code: theirs });
  jest.spyOn(GoogleSignin, 'signIn').mockRejectedValueOnce(error);
  await expect(google.signInWithGoogle(question)).rejects.toMatchObject({ code: ours });
});
