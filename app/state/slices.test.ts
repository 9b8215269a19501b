import * as appState from './appState/actions';
import { appStateReducer, initialState as initialAppState } from './appState/reducer';
import * as select from './appState/selectors';
import { changeLocale } from './language/actions';
import { languageReducer } from './language/reducer';
import { selectLanguage } from './language/selectors';
import * as network from './network/actions';
import { initialState as initialNetwork, networkReducer } from './network/reducer';
import { getRequestById } from './network/selectors';
import * as session from './session/actions';
import { initialState as initialSession, sessionReducer } from './session/reducer';
import * as selectSession from './session/selectors';
import type { RootState } from './store';

type AnyReducer<State> = (state: State, action: never) => State;

const after = <State>(reducer: AnyReducer<State>, state: State, ...actions: object[]) =>
  actions.reduce<State>((current, action) => reducer(current, action as never), state);

const stateWith = (slices: object) => slices as RootState;

describe('session', () => {
  const signedIn = {
    session: { accessToken: 'a' },
    user: { id: 'u' },
    storage: { accessToken: 's' },
  };
  const azure = (...actions: object[]) => after(sessionReducer, initialSession, ...actions).azure;

  test('renewed Azure tokens leave the user; a failure leaves nothing', () => {
    const signIn = [session.loginWithAzure(), session.loginWithAzureSuccess(signedIn)];
    const renewed = { session: { accessToken: 'b' }, storage: null };
    expect(azure(...signIn, session.loginWithAzureSuccess(renewed))).toEqual({
      ...signedIn,
      ...renewed,
      isPending: false,
      error: null,
    });
    expect(azure(...signIn, session.loginWithAzureFailure('no'))).toEqual({
      isPending: false,
      error: 'no',
      session: null,
      user: null,
      storage: null,
    });
  });

  test('signing out empties the token only', () => {
    const registered = {
      type: 'app/StartupHandler/REGISTER_TOKEN_SUCCESS',
      payload: { deviceToken: 'push' },
    };
    const actions = [session.setCurrent('token'), registered, session.setCurrent('')];
    expect(after(sessionReducer, initialSession, ...actions)).toEqual({
      ...initialSession,
      deviceToken: 'push',
    });
  });

  test('selectors give nothing where a step of the path is missing', () => {
    const state = stateWith({ session: initialSession });
    expect(selectSession.sessionToken(state)).toBe('');
    expect(selectSession.azureData(state)).toEqual({});
    expect(selectSession.azureSessionToken(state)).toBeUndefined();
    expect(selectSession.azureStorageToken(stateWith({}))).toBeUndefined();
  });

  test('requests carry the token where there is one, and the address as the back end knows it', () => {
    expect(session.logoutRemote({ deviceToken: 'push', sessionToken: 'token' }).payload).toEqual({
      requestId: 'app/session/LOGOUT_REMOTE',
      requestConfig: {
        url: expect.stringMatching(/\/api\/v1\/logout$/),
        method: 'POST',
        data: { deviceToken: 'push' },
        headers: { Authorization: 'token' },
      },
    });
    const { requestConfig } = session.loginAfterRegisterRemote({ email: '', password: '' }).payload;
    expect(requestConfig.url).toMatch(/\/login\/$/);
    expect(requestConfig).not.toHaveProperty('headers');
  });
});

describe('app state', () => {
  const reduce = (...actions: object[]) => after(appStateReducer, initialAppState, ...actions);

  test('a page counter that is not given keeps its value', () => {
    const first = reduce(
      appState.setChallengesLastFetchedPage(2),
      appState.setTesksLastFetchedPage(3),
    );
    expect(first.lastFetchedPages).toEqual({ tesks: 3, challenges: 2, accounts: 0 });
    const reset = after(appStateReducer, first, appState.setChallengesLastFetchedPage(0));
    expect(reset.lastFetchedPages).toEqual({ tesks: 3, challenges: 0, accounts: 0 });
  });

  test('a failed fetch of situation types leaves those of the site, and none of another', () => {
    const fetched = { type: 'app/state/FETCH_SITUATION_TYPES_REMOTE_SUCCESS', payload: [{}] };
    const failed = { type: 'app/state/FETCH_SITUATION_TYPES_REMOTE_FAILURE' };
    expect(reduce(fetched).quickAction.situationTypes).toHaveLength(1);
    expect(reduce(fetched, failed).quickAction.situationTypes).toHaveLength(1);
    const elsewhere = appState.resetSituationTypes('other');
    expect(reduce(fetched, elsewhere, failed).quickAction.situationTypes).toEqual([]);
  });

  test.each([
    [undefined, 'me'],
    ['', ''],
    ['other', 'other'],
  ])('the profile of %p is that of %p', (id, expected) => {
    const state = stateWith({
      appState: reduce(appState.setAccountIdForProfile(id)),
      data: { sessions: { token: { account: 'me' } } },
      session: { current: 'token' },
    });
    expect(select.profileAccountIdSelector(state)).toBe(expected);
  });

  test('category names keep their order and gaps', () => {
    const organizationCategories = [{ name: 'quality' }, {}];
    const state = stateWith({ appState: { ...initialAppState, organizationCategories } });
    expect(select.organizationCategoriesSelector(state)).toEqual(['quality', '']);
  });

  test.each(Object.entries(select))('%s bears a missing slice', (_, selector) => {
    expect(() => selector(stateWith({}))).not.toThrow();
  });
});

describe('network', () => {
  test('a new status replaces the old one of its id whole, and no other', () => {
    const data = { totalResults: 1 };
    const state = after(
      networkReducer,
      initialNetwork,
      network.updateRequestStatus({ id: 'a', data }),
      network.updateRequestStatus({ id: 'b', data: {} }),
      network.updateRequestStatus({ id: 'a', isPending: true }),
    );
    expect(state.requests).toEqual({
      a: { isPending: true, error: null, data: null },
      b: { isPending: false, error: null, data: {} },
    });
  });

  test('an id that was never sent has an empty status, always the same one', () => {
    const status = getRequestById(stateWith({ network: initialNetwork }), 'a');
    expect(status).toEqual({});
    expect(getRequestById(undefined, 'b')).toBe(status);
  });
});

test.each([
  ['ar', { locale: 'ar', isRTL: true }, 'ar'],
  ['pt-BR', { locale: 'pt-BR', isRTL: false }, 'pt'],
])('the language %s is kept as it comes and read without its region', (code, language, cut) => {
  const state = languageReducer(undefined, changeLocale(code));
  expect(state).toEqual(language);
  expect(selectLanguage(stateWith({ language: state })).locale).toBe(cut);
});
