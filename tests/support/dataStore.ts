// A store with the data tables whose requests reach a stand-in back end: for tests of what the
// tables make of real answers.
import { applyMiddleware, combineReducers, legacy_createStore as createStore } from 'redux';
import { withExtraArgument } from 'redux-thunk';
import { dataReducer } from 'app/data';
import { save as saveSession } from 'app/data/sessions/actions';
import type { SignInSession } from 'app/data/sessions/types';
import * as queueActions from 'app/queue/actions';
import { reducer as queueReducer } from 'app/queue/reducer';
import { appStateReducer } from 'app/state/appState/reducer';
import { createHttpClient } from 'app/state/network/http';
import type { HttpClient, HttpMethod, RequestAction } from 'app/state/network/types';
import { setCurrent } from 'app/state/session/actions';
import { sessionReducer } from 'app/state/session/reducer';
import { setStore, type AppAction, type AppStore } from 'app/state/store';
import { AppConfig } from 'app/utils/config';
import type { TestBackend } from './backend';

export function createDataStore(backend?: TestBackend, Modules = {}) {
  const HTTP = clientOf(backend);
  const reducer = combineReducers({
    appState: appStateReducer,
    data: dataReducer,
    queue: queueReducer,
    session: sessionReducer,
  });
  const thunks = withExtraArgument({
    Utils: { Network: { HTTP } },
    Modules: { Queue: { actions: queueActions }, ...Modules },
  } as never);
  const store = createStore(reducer as never, applyMiddleware(thunks as never)) as AppStore;
  setStore(store);

  const at = (path: string) => `${AppConfig.apiURL}${path.replace('{o}', '/organizations/{org}')}`;
  const caller = { organizationId: '', token: '' };
  const ask = async <Body>(method: HttpMethod, path: string, data?: unknown) => {
    const url = at(path).replace('{org}', caller.organizationId);
    const headers = caller.token ? { Authorization: caller.token } : {};
    return (await HTTP.request<Body>({ url, method, data, headers })).data;
  };

  return {
    store,
    dispatch: store.dispatch,
    getState: store.getState,
    ask,
    /** What the back end answers to the action of a request creator. */
    send: async <Body>({ payload }: RequestAction<Body>) =>
      (await HTTP.request(payload.requestConfig)).data,
    /** Who is signed in, as request creators want it. */
    caller: () => ({ organizationId: caller.organizationId, sessionToken: caller.token }),
    /** Signs in one of the sample accounts, as the sign-in workflow does. */
    async signIn(email: string) {
      const session = await ask<SignInSession>('POST', '/login', {
        email,
        password: backend?.password,
      });
      caller.token = session._id;
      caller.organizationId = (session.account.organization as { _id: string })._id;
      store.dispatch(saveSession(session) as AppAction);
      store.dispatch(setCurrent(session._id));
      return session;
    },
  };
}

/** The app's client, sent to the stand-in in place of the configured address. */
function clientOf(backend?: TestBackend): HttpClient {
  const client = createHttpClient(5_000);
  const to = (url: string) => url.replace(AppConfig.apiURL, backend?.apiURL ?? 'http://nowhere');
  return {
    request: (config) => client.request({ ...config, url: to(config.url) }),
    get: (url, options) => client.get(to(url), options),
    post: (url, body, options) => client.post(to(url), body, options),
    patch: (url, body, options) => client.patch(to(url), body, options),
    delete: (url, options) => client.delete(to(url), options),
  };
}
