/*
 * Connects action types to the workflows that answer them. At the start, rootSaga walks through
 * two tables and sets up a watcher for each entry, wrapped in isolated so that an error does not
 * reach the root. Entries of the first table also pass through untilPurge, which replaces outdated
 * local ids in the action and then races the workflow against PURGE; those of the session table
 * skip both steps. One further watcher goes by the payload instead of the type. Setting up a
 * watcher does not block, so the loops finish at once, while the watchers live on as forks
 * attached to rootSaga.
 */
import type { SagaIterator } from 'redux-saga';
import { call, race, take, takeEvery } from 'redux-saga/effects';

import * as accounts from 'app/data/accounts/constants';
import * as challenges from 'app/data/challenges/constants';
import * as comments from 'app/data/comments/constants';
import { SEND_LOST } from 'app/data/comments/outbox';
import * as findings from 'app/data/findings/constants';
import * as groups from 'app/data/groups/constants';
import * as notifications from 'app/data/notifications/constants';
import * as quickActions from 'app/data/quickActions/constants';
import * as routineDefinitions from 'app/data/routineDefinitions/constants';
import * as routines from 'app/data/routines/constants';
import * as teams from 'app/data/teams/constants';
import * as tesks from 'app/data/tesks/constants';
import { init as initMedia } from 'app/media/operations';
import { GIVE_UP } from 'app/queue/constants';
import { presentId } from 'app/queue/selectors';
import { forgetReplaced } from 'app/services/openRounds';
import * as appState from 'app/state/appState/constants';
import { isolated } from 'app/state/isolate';
import { NETWORK_STATUS_ONLINE } from 'app/state/network/constants';
import { retryNow } from 'app/state/network/retries';
import { PURGE } from 'app/state/persistence/constants';
import { read } from 'app/state/read';
import * as session from 'app/state/session/constants';
import type { AppAction, RootState } from 'app/state/store';

import { fetchAccountListSaga, updateAccount, updateProfileImage } from './accounts';
import * as challengeSagas from './challenges';
import * as commentSagas from './comments';
import { createImprovementIdeaSaga, createQuickActionSaga } from './createTesk';
import { deleteQuickActionSaga } from './deleteQuickAction';
import { fetchSingleImprovementIdea, fetchSingleQuickAction } from './fetchSingleTesk';
import { forgetDrafts } from './forgetDrafts';
import { giveUpSaga } from './giveUp';
import * as likes from './likes';
import { logoutSaga } from './logout';
import { fetchNotificationsSaga, readAllNotificationsSaga } from './notifications';
import * as organization from './organization';
import { register } from './registration';
import * as routineFetches from './routineFetches';
import { createFindingSaga, createRoutineSaga, updateRoutineSaga } from './routines';
import { SHARE_TESK, shareTeskSaga } from './shareTesk';
import * as signIn from './signIn';
import { loginWithAzure } from './signInWithAzure';
import { fetchSimilarImprovementIdeasSaga } from './similarImprovementIdeas';
import { fetchSituationTypesSaga } from './situationTypes';
import { fetchSingleTeamSaga, fetchTeamListSaga, updateTeamMembersSaga } from './teams';
import { fetchTeskStreamSaga } from './teskStream';
import { translateImprovementIdeaSaga, translateQuickActionSaga } from './translations';
import { updateImprovementIdeaSaga, updateQuickActionSaga } from './updateTesk';
import { fetchTesksForValidations, setTeskHighlight, setTeskValidation } from './validations';

/** Whenever the back end can be reached again, asks for what was missed and readies the media client. */
export function* initMediaWhenOnlineSaga(): SagaIterator<void> {
  // The result is not waited for, so the start of the media client does not depend on how the
  // repeated requests fare. The call effect below, in contrast, waits if initMedia gives a
  // promise.
  retryNow();
  yield call(initMedia);
}

/** Which workflow answers which action. */
const workflows = {
  [appState.FETCH_TESK_STREAM]: fetchTeskStreamSaga,
  [appState.FETCH_PROFILE]: organization.fetchProfileSaga,
  [appState.FETCH_TESKS_FOR_VALIDATIONS]: fetchTesksForValidations,
  [appState.FETCH_ORGANIZATION_TREE]: organization.fetchOrganizationTreeSaga,
  [NETWORK_STATUS_ONLINE]: initMediaWhenOnlineSaga,

  [tesks.FETCH_SINGLE]: fetchSingleImprovementIdea,
  [tesks.CREATE]: createImprovementIdeaSaga,
  [tesks.UPDATE]: updateImprovementIdeaSaga,
  [tesks.LIKE_IMPROVEMENT_IDEA]: likes.likeImprovementIdeaSaga,
  [tesks.UNLIKE_IMPROVEMENT_IDEA]: likes.unlikeImprovementIdeaSaga,
  [tesks.FETCH_SIMILAR_IMPROVEMENT_IDEAS]: fetchSimilarImprovementIdeasSaga,
  [tesks.TRANSLATE_IMPROVEMENT_IDEA]: translateImprovementIdeaSaga,

  [quickActions.CREATE]: createQuickActionSaga,
  [quickActions.UPDATE_SINGLE]: updateQuickActionSaga,
  [quickActions.DELETE_SINGLE]: deleteQuickActionSaga,
  [quickActions.LIKE_QUICK_ACTION]: likes.likeQuickActionSaga,
  [quickActions.UNLIKE_QUICK_ACTION]: likes.unlikeQuickActionSaga,
  [quickActions.FETCH_SINGLE]: fetchSingleQuickAction,
  [appState.FETCH_SITUATION_TYPES]: fetchSituationTypesSaga,
  [quickActions.TRANSLATE_QUICK_ACTION]: translateQuickActionSaga,

  [groups.FETCH_GROUPS_LIST]: organization.fetchGroupsListSaga,

  [challenges.FETCH_CHALLENGES_LIST]: challengeSagas.fetchChallengesListSaga,
  [challenges.FETCH_SINGLE_CHALLENGE]: challengeSagas.fetchSingleChallenge,
  [challenges.FETCH_CHALLENGE_TESKS]: challengeSagas.fetchChallengeTesksSaga,
  [challenges.CREATE_CHALLENGE]: challengeSagas.createChallengeSaga,
  [challenges.UPDATE_CHALLENGE]: challengeSagas.updateChallengeSaga,
  [challenges.DELETE_CHALLENGE]: challengeSagas.deleteChallengeSaga,

  [comments.FETCH_CHALLENGE_COMMENTS]: commentSagas.fetchChallengeCommentsSaga,
  [comments.CREATE_CHALLENGE_COMMENT]: commentSagas.createChallengeCommentSaga,
  [commentSagas.FETCH_IMPROVEMENT_IDEA_COMMENTS]: commentSagas.fetchImprovementIdeaCommentsSaga,
  [commentSagas.CREATE_IMPROVEMENT_IDEA_COMMENT]: commentSagas.createImprovementIdeaCommentSaga,
  [commentSagas.FETCH_QUICK_ACTION_COMMENTS]: commentSagas.fetchQuickActionCommentsSaga,
  [commentSagas.CREATE_QUICK_ACTION_COMMENT]: commentSagas.createQuickActionCommentSaga,
  [appState.DELETE_COMMENT]: commentSagas.deleteCommentSaga,
  [SEND_LOST]: commentSagas.sendLostCommentsSaga,
  [comments.TRANSLATE_COMMENT]: commentSagas.translateCommentSaga,
  [comments.FETCH_SINGLE_COMMENT]: commentSagas.fetchSingleCommentSaga,

  [SHARE_TESK]: shareTeskSaga,
  [appState.FETCH_CURRENT_TESK_CATEGORIES]: organization.fetchTeskCategories,
  [appState.FETCH_ORGANIZATION_CATEGORIES]: organization.fetchOrganizationCategories,

  [accounts.FETCH_ACCOUNT_LIST]: fetchAccountListSaga,
  [accounts.UPDATE]: updateAccount,
  [accounts.UPDATE_PROFILE_IMAGE]: updateProfileImage,

  [appState.SET_TESK_VALIDATION]: setTeskValidation,
  [appState.SET_TESK_HIGHLIGHT]: setTeskHighlight,

  [routines.CREATE]: createRoutineSaga,
  [routines.UPDATE]: updateRoutineSaga,
  [routines.FETCH_LIST]: routineFetches.fetchRoutineListSaga,
  [routines.FETCH_SINGLE]: routineFetches.fetchSingleRoutineSaga,
  [findings.FETCH_LIST]: routineFetches.fetchFindingListSaga,
  [findings.FETCH_SINGLE]: routineFetches.fetchSingleFindingSaga,
  [findings.CREATE]: createFindingSaga,
  [routineDefinitions.FETCH_LIST]: routineFetches.fetchRoutineDefinitionListSaga,

  [routines.DELETE_SINGLE]: forgetDrafts,
  [findings.DELETE_SINGLE]: forgetDrafts,
  [findings.DELETE_MULTIPLE]: forgetDrafts,
  [challenges.DELETE_CHALLENGE_LOCAL]: forgetDrafts,
  [quickActions.DELETE_LOCAL]: forgetDrafts,
  [tesks.DELETE_TESK]: forgetDrafts,
  [GIVE_UP]: giveUpSaga,

  [notifications.FETCH_NOTIFICATIONS]: fetchNotificationsSaga,
  [notifications.READ_ALL_NOTIFICATIONS]: readAllNotificationsSaga,
  [teams.FETCH_LIST]: fetchTeamListSaga,
  [teams.FETCH_SINGLE]: fetchSingleTeamSaga,
  [teams.UPDATE_MEMBERS]: updateTeamMembersSaga,
};

/** Workflows that begin and end sessions: they go on when the state of the last user is wiped. */
const sessionWorkflows = {
  [session.CHECK_ACCOUNT_STATUS]: signIn.checkAccountStatus,
  [session.LOGIN_WITH_EMAIL]: signIn.loginWithEmail,
  [session.LOGIN_WITH_GOOGLE]: signIn.loginWithGoogle,
  [session.LOGIN_WITH_AZURE]: loginWithAzure,
  [session.LOGIN_WITH_SSO]: signIn.loginWithSSOI,
  [session.LOGOUT]: logoutSaga,
  [session.REGISTER]: register,
  [session.RECOVER_PASSWORD]: signIn.recoverPassword,
};

// Each workflow takes the actions of its own type, which is what the tables say.
type Workflow = (action: never) => unknown;

/** Starts a run of its own for every action of the tables. A run that fails ends alone. */
export function* rootSaga(): SagaIterator<void> {
  // The keys are plain strings at run time. Two constants with the same text would share one
  // entry, and the later workflow would silently take the place of the earlier one, so a new
  // action type has to differ from the others in its table.
  for (const [type, workflow] of Object.entries<Workflow>(workflows)) {
    // The order of the wrappers matters: isolated is outermost, so it also covers an error thrown
    // while the ids are looked up. Without it, an error would pass from the fork to rootSaga, and
    // redux-saga would then cancel the other watchers along with it.
    yield takeEvery(type, isolated(untilPurge(workflow)));
  }
  for (const [type, workflow] of Object.entries<Workflow>(sessionWorkflows)) {
    // Under untilPurge, a sign-in would be cancelled by a PURGE that comes up during its own run,
    // before the new session is stored. Leaving the wrapper out also means that these workflows
    // get the action just as it was dispatched, with no ids replaced.
    yield takeEvery(type, isolated(workflow));
  }
  // Object() turns a missing payload into an empty object, so an action without one gives false
  // instead of throwing. Any truthy value counts: a payload with an empty routines collection
  // matches as well.
  const bringsRounds = ({ payload }: AppAction) => Boolean(Object(payload).routines);
  // This watcher works beside the tables, so one action can start both its workflow and this run.
  // Redux-saga passes an action on after the reducers have had it, so the state already reflects
  // the action by then.
  yield takeEvery(bringsRounds, isolated(forgetReplaced));
}

/** Cancels the workflow when its user has signed out: the next one must not see its messages or its data. */
function untilPurge(workflow: Workflow) {
  // The wrapper is made once per table entry, but each action gets its own generator, so runs of
  // the same workflow share no progress and one can end while another goes on.
  return function* run(action: AppAction): SagaIterator<void> {
    // The ids are looked up once, before the workflow starts. If the back end gives an item its id
    // later during the run, the action in hand still carries the old one, and the workflow has to
    // look it up itself.
    const wanted = yield* read(withPresentIds, action);
    // Whichever ends first cancels the other. A PURGE stops the workflow together with the forks
    // attached to it, and its finally blocks still run. A workflow that ends by itself removes the
    // waiting take, and one that throws makes the race throw, which brings the error to isolated.
    yield race([call(workflow, wanted as never), take(PURGE)]);
  };
}

/** A screen may still know an item by its local id, although the back end has given it another one. */
function withPresentIds(state: RootState, action: AppAction): AppAction {
  // A missing payload becomes an empty object here, so both fields are undefined below and nothing
  // is renamed.
  const payload = Object(action.payload) as Record<string, unknown>;
  // These two fields are looked at on the top level of the payload only. Ids in nested objects or
  // under other names reach the workflow unchanged. A field without a new id adds an empty array,
  // which flatMap drops.
  const renamed = ['id', 'teskId'].flatMap((field) => {
    const id = payload[field];
    const present = typeof id === 'string' ? presentId(state, id) : id;
    // If id is 'local-1' and its present id is 'abc', this gives [['id', 'abc']]. A field that is
    // absent or no string is compared with itself and gives nothing.
    return present === id ? [] : [[field, present]];
  });
  // Returning the same object also keeps payloads that are no plain objects as they were:
  // spreading a missing or a text payload below would change its kind.
  if (renamed.length === 0) return action;
  // The new ids are spread last so that they win over the old ones. The dispatched action itself
  // is left untouched, because other watchers receive the same object.
  return { ...action, payload: { ...payload, ...Object.fromEntries(renamed) } };
}
