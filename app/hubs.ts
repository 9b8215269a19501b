import { Data } from 'app/data';
import { activeQuickAction } from 'app/data/quickActions/selectors';
import { activeImprovementIdea } from 'app/data/tesks/selectors';
import { Media } from 'app/media';
import * as queueActions from 'app/queue/actions';
import * as queueConstants from 'app/queue/constants';
import { reducer as queueReducer } from 'app/queue/reducer';
import * as queueSelectors from 'app/queue/selectors';
import { Analytics } from 'app/services/analytics';
import { Auth0 } from 'app/services/auth0';
import { Azure } from 'app/services/azure';
import { FeatureFlags } from 'app/services/featureFlags';
import { runIfOnline, runIfSynced } from 'app/services/guards';
import { NavigationService } from 'app/services/navigation/navigationService';
import { PushNotification } from 'app/services/pushNotification';
import { Survicate } from 'app/services/survicate';
import * as appStateActions from 'app/state/appState/actions';
import * as appStateConstants from 'app/state/appState/constants';
import { appStateReducer } from 'app/state/appState/reducer';
import * as appStateSelectors from 'app/state/appState/selectors';
import * as ReduxHooks from 'app/state/hooks';
import { injectReducer } from 'app/state/injection/injectReducer';
import { injectSaga } from 'app/state/injection/injectSaga';
import { createRequestAction } from 'app/state/network/actions';
import * as networkConstants from 'app/state/network/constants';
import { HTTP } from 'app/state/network/http';
import { pingAPI } from 'app/state/network/pingAPI';
import * as networkSelectors from 'app/state/network/selectors';
import { sendRequest } from 'app/state/network/sendRequest';
import * as sessionActions from 'app/state/session/actions';
import * as sessionConstants from 'app/state/session/constants';
import { initialState as sessionInitialState, sessionReducer } from 'app/state/session/reducer';
import * as sessionSelectors from 'app/state/session/selectors';
import { AppValues } from 'app/utils/appValues';
import { AppConfig, FeatureToggles } from 'app/utils/config';
import { FS } from 'app/utils/fs';
import { getChallengeStatus } from 'app/utils/getChallengeStatus';
import { getErrorDetails } from 'app/utils/getErrorDetails';
import { getHumanizedDate } from 'app/utils/getHumanizedDate';
import { getListOfDiffFields } from 'app/utils/getListOfDiffFields';
import { getRoutineDefinitionForLegacyRecords } from 'app/utils/getRoutineDefinitionForLegacyRecords';
import { getUserFullName } from 'app/utils/getUserFullName';
import { IntlService } from 'app/utils/intlService';
import { Layout } from 'app/utils/layout';
import { openPrivacyPolicyPage, openTermsOfServicePage } from 'app/utils/legalPages';
import { openURL } from 'app/utils/openURL';
import { parseParams, serializeQueryParams } from 'app/utils/queryParams';
import { Regex } from 'app/utils/regex';
import { Reporter } from 'app/utils/reporter';
import { Theming } from 'app/utils/theming';
import { TimeImpact } from 'app/utils/timeImpact';
import { showToast } from 'app/utils/toast';
import { runIfValidBlur, runIfValidFocus } from 'app/utils/validFocus';

const Network = {
  selectors: networkSelectors,
  constants: networkConstants,
  pingAPI,
  sendRequest,
  HTTP,
};

/** Utilities and services without state of their own. */
export const Utils = Object.freeze({
  AppConfig,
  Data,
  Network,
  FeatureToggles,
  injectReducer,
  showToast,
  IntlService,
  injectSaga,
  Layout,
  Reporter,
  createRequestAction,
  Theming,
  AppValues,
  NavigationService,
  FS,
  Analytics,
  parseParams,
  Regex,
  Azure,
  Survicate,
  Auth0,
  openTermsOfServicePage,
  openPrivacyPolicyPage,
  openURL,
  runIfOnline,
  runIfSynced,
  serializeQueryParams,
  getHumanizedDate,
  runIfValidFocus,
  runIfValidBlur,
  getUserFullName,
  getErrorDetails,
  getChallengeStatus,
  getRoutineDefinitionForLegacyRecords,
  getListOfDiffFields,
  ReduxHooks,
  TimeImpact,
});

/** The modules that own state, actions or workflows. */
export const Modules = Object.freeze({
  AppState: {
    actions: appStateActions,
    // The two that need records stand beside those records.
    selectors: { ...appStateSelectors, activeImprovementIdea, activeQuickAction },
    constants: appStateConstants,
    reducer: appStateReducer,
  },
  PushNotification,
  Session: {
    actions: sessionActions,
    constants: sessionConstants,
    reducer: sessionReducer,
    selectors: sessionSelectors,
    initialState: sessionInitialState,
  },
  Media,
  Queue: {
    actions: queueActions,
    constants: queueConstants,
    reducer: queueReducer,
    selectors: queueSelectors,
  },
  FeatureFlags,
});
