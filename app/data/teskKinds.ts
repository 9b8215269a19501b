import {
  Entity,
  idOf,
  idsOf,
  type Caller,
  type DataAction,
  type Given,
  type Read,
  type Related,
} from 'app/data/framework';
import { entity as quickActionEntity } from 'app/data/quickActions/entity';
import { entity as ideaEntity } from 'app/data/tesks/entity';
import { setActiveImprovementIdea, setActiveQuickAction } from 'app/state/appState/actions';
import { activeImprovementIdeaId, activeQuickActionId } from 'app/state/appState/selectors';
import type { FetchOutcome, RequestAction } from 'app/state/network/types';
import type { AppAction, RootState } from 'app/state/store';
import { valueAt } from 'app/utils/paths';
import type { Id } from 'app/utils/types';

import type { Account } from './accounts/types';
import { linesOf, pathsTo, type Field } from './framework/fields';
import type { Organization } from './organizations/types';
import * as quickActions from './quickActions/actions';
import {
  FETCH_SINGLE_REMOTE as FETCH_QUICK_ACTION,
  TRANSLATE_QUICK_ACTION,
} from './quickActions/constants';
import { fields as quickActionFields } from './quickActions/fields';
import { quickActionById } from './quickActions/selectors';
import type { QuickAction } from './quickActions/types';
import type { Site } from './sites/types';
import type { StreamItem } from './streamItems/types';
import * as ideas from './tesks/actions';
import { FETCH_SINGLE_REMOTE as FETCH_IDEA, TRANSLATE_IMPROVEMENT_IDEA } from './tesks/constants';
import { fields as ideaFields } from './tesks/fields';
import { improvementIdeaById } from './tesks/selectors';
import type { ImprovementIdea } from './tesks/types';

export type TeskType = StreamItem['type'];
export type Tesk = Read<ImprovementIdea> | Read<QuickAction>;

/** Fields that both kinds have under one name. */
type Changes = Given<ImprovementIdea> & Given<QuickAction>;

/** What may be said of an item that was done: that it was, what it was worth, and that it stands out. */
export type Judgement = 'implementation' | 'financial' | 'highlight';

/**
 * All that tells the two kinds of Tesk apart, for code that deals with both: `teskKinds[teskType]`.
 * What differs besides gets a line here, not an `if` where it is needed.
 */
export interface TeskKind {
  type: TeskType;
  entity: Entity<ImprovementIdea> | Entity<QuickAction>;
  fields: object; // the table of its fields

  path: string; // on the back end, below the organisation's own
  judgementPath: string; // the same for validations and highlights
  sharedAs: 'Tesk' | 'QuickAction';
  view: 'TeskView' | 'QuickActionView';
  viewedAs: 'ImprovementIdeaView' | 'QuickActionView'; // in analytics
  commentsView: 'ImprovementIdeaComments' | 'QuickActionComments';
  shareView: 'ImprovementIdeaShare' | 'QuickActionShare';
  settingsView: 'TeskSettings' | 'QuickActionSettings';
  teamView: 'AddImprovementIdeaTeam' | 'AddQuickActionTeam';
  validationView: 'ImprovementIdeaValidation' | 'QuickActionValidation';
  challengesView: 'ImprovementIdeaSettingsChallenges' | 'QuickActionSettingsChallenges';

  activeId(state: RootState): Id; // of the one that the view shows
  setActive(id: Id): AppAction;

  // Methods, so that each may take a record of its own kind alone.
  byId(state: RootState, id: Id): Tesk | undefined;
  ownerOf(item: Tesk): Related<Account>;
  siteOf(item: Tesk): Related<Site> | undefined;
  organizationOf(item: Tesk): Related<Organization> | undefined;
  statusOf(item: Tesk): string;
  stageOf(item: Tesk): string; // as analytics know it
  judgementsOf(item: Tesk): Record<Judgement, boolean>; // given so far
  figuresOf(item: Tesk): number[]; // on which the financial one rests
  pictureOf(item: Tesk): Id | undefined; // for cards and headers; one not yet uploaded is a path
  commentsField: 'commentsTotal' | 'totalComments';
  hasFlatJudgements: boolean; // `validations__financial__isValidated` and the like, or records

  fetchSingle(id: Id, onEnd?: (outcome: FetchOutcome) => void): AppAction;
  fetchRequestId: string; // under which the request's status is kept
  translate(id: Id): AppAction;
  translateRequestId: string;

  like(id: Id): AppAction;
  unlike(id: Id): AppAction;

  // These change what is stored here and tell nobody.
  saveSingle(item: Given<ImprovementIdea> | Given<QuickAction>): DataAction;
  updateLocal(id: Id, changes: Changes): AppAction;
  updateCounts(id: Id, changes: Changes): AppAction;
  deleteLocal(id: Id): AppAction;
  likeLocal(id: Id): AppAction;
  unlikeLocal(id: Id): AppAction;

  likeRemote(like: Caller & { id: Id }): RequestAction;
  unlikeRemote(like: Caller & { id: Id }): RequestAction;
}

export const improvementIdeaKind = {
  type: 'improvementIdea',
  entity: ideaEntity,
  fields: ideaFields,
  path: 'tesks',
  judgementPath: 'improvement-ideas',
  sharedAs: 'Tesk',
  view: 'TeskView',
  viewedAs: 'ImprovementIdeaView',
  commentsView: 'ImprovementIdeaComments',
  shareView: 'ImprovementIdeaShare',
  settingsView: 'TeskSettings',
  teamView: 'AddImprovementIdeaTeam',
  validationView: 'ImprovementIdeaValidation',
  challengesView: 'ImprovementIdeaSettingsChallenges',
  activeId: activeImprovementIdeaId,
  setActive: setActiveImprovementIdea,
  byId: improvementIdeaById,
  ownerOf: (idea: Read<ImprovementIdea>) => idea.owner,
  siteOf: (idea: Read<ImprovementIdea>) => idea.site,
  organizationOf: (idea: Read<ImprovementIdea>) => idea.organization,
  statusOf: (idea: Read<ImprovementIdea>) => idea.teskCondition,
  stageOf: (idea: Read<ImprovementIdea>) => idea.teskState,
  judgementsOf: (idea: Read<ImprovementIdea>) => ({
    implementation: Boolean(idea.validations__implementation__isValidated),
    financial: Boolean(idea.validations__financial__isValidated),
    highlight: Boolean(idea.highlight__isHighlighted),
  }),
  figuresOf({ cycle }: Read<ImprovementIdea>) {
    const captured = cycle.financialInformationCaptured;
    return [
      captured?.reviewCostReductionPerMonth?.value,
      captured?.reviewNewRevenuePerMonth?.value,
      captured?.reviewTotalInvestmentMade?.value,
      cycle.reviewTimeReductionByMonth,
      cycle.reviewTimeInvested,
    ].map((figure) => Number(figure ?? 0));
  },
  pictureOf: ({ localImage, cycle }: Read<ImprovementIdea>) =>
    localImage || idOf(cycle.relatePhoto) || idOf(cycle.relatePhotos[0]),
  commentsField: 'commentsTotal',
  hasFlatJudgements: true,
  fetchSingle: ideas.fetchSingle,
  fetchRequestId: FETCH_IDEA,
  translate: ideas.translateImprovementIdea,
  translateRequestId: TRANSLATE_IMPROVEMENT_IDEA,
  like: ideas.like,
  unlike: ideas.unlike,
  saveSingle: ideas.saveSingle,
  updateLocal: ideas.updateLocal,
  updateCounts: ideas.updateTesk,
  deleteLocal: ideas.deleteTeskLocal,
  likeLocal: ideas.likeLocal,
  unlikeLocal: ideas.unlikeLocal,
  likeRemote: ideas.likeRemote,
  unlikeRemote: ideas.unlikeRemote,
} satisfies TeskKind;

export const quickActionKind = {
  type: 'quickAction',
  entity: quickActionEntity,
  fields: quickActionFields,
  path: 'quick-actions',
  judgementPath: 'quick-actions',
  sharedAs: 'QuickAction',
  view: 'QuickActionView',
  viewedAs: 'QuickActionView',
  commentsView: 'QuickActionComments',
  shareView: 'QuickActionShare',
  settingsView: 'QuickActionSettings',
  teamView: 'AddQuickActionTeam',
  validationView: 'QuickActionValidation',
  challengesView: 'QuickActionSettingsChallenges',
  activeId: activeQuickActionId,
  setActive: setActiveQuickAction,
  byId: quickActionById,
  ownerOf: (quickAction: Read<QuickAction>) => quickAction.team.owner,
  siteOf: (quickAction: Read<QuickAction>) => quickAction.location.site,
  organizationOf: (quickAction: Read<QuickAction>) => quickAction.location.organization,
  statusOf: (quickAction: Read<QuickAction>) => quickAction.status,
  stageOf: (quickAction: Read<QuickAction>) => quickAction.currentPhase,
  judgementsOf: (quickAction: Read<QuickAction>) => ({
    implementation: Boolean(quickAction.hasImplementationValidation),
    financial: Boolean(quickAction.hasFinancialValidation),
    highlight: Boolean(quickAction.isHighlighted),
  }),
  figuresOf: ({ reviewPhase }: Read<QuickAction>) =>
    [
      reviewPhase.costReduction?.capturedValue,
      reviewPhase.investment?.capturedValue,
      reviewPhase.timeTracking?.timeReductionByMonth,
      reviewPhase.timeTracking?.timeInvested,
    ].map((figure) => Number(figure ?? 0)),
  pictureOf: (quickAction: Read<QuickAction>) => idOf(quickAction.beforePhase.media[0]),
  commentsField: 'totalComments',
  hasFlatJudgements: false,
  fetchSingle: quickActions.fetchSingle,
  fetchRequestId: FETCH_QUICK_ACTION,
  translate: quickActions.translateQuickAction,
  translateRequestId: TRANSLATE_QUICK_ACTION,
  like: quickActions.like,
  unlike: quickActions.unlike,
  saveSingle: quickActions.saveSingle,
  updateLocal: quickActions.updateLocal,
  updateCounts: quickActions.updateLocal,
  deleteLocal: quickActions.deleteLocal,
  likeLocal: quickActions.likeLocal,
  unlikeLocal: quickActions.unlikeLocal,
  likeRemote: quickActions.likeRemote,
  unlikeRemote: quickActions.unlikeRemote,
} satisfies TeskKind;

export const teskKinds: Record<TeskType, TeskKind> = {
  improvementIdea: improvementIdeaKind,
  quickAction: quickActionKind,
};

/**
 * What entries of the feed show of an item, and lists choose by. Its challenge and what others have
 * said on it come from elsewhere.
 */
export const shownInFeed = ({ fields }: TeskKind, item: Tesk): Given<StreamItem> =>
  Object.fromEntries(
    linesOf(fields).flatMap(([path, { is, of, entry }]) => {
      if (!entry) return [];
      const value = valueAt(item, path);
      if (is === 'relation') return [[entry, idOf(value as Id) || null]];
      return [[entry, is === 'list' && of ? idsOf(value as Id[]) : value]];
    }),
  );

/** Like `shownInFeed`, for the back end's own copy, which also tells when the item was changed last. */
export const toldToFeed = (kind: TeskKind, item: Tesk): Given<StreamItem> => ({
  ...shownInFeed(kind, item),
  updatedAt: item.updatedAt,
});

/** Where each kind of item has the fields that `test` picks. */
export const pathsInItems = (test: (field: Field) => unknown): Record<TeskType, string[]> => ({
  improvementIdea: pathsTo(ideaFields, test),
  quickAction: pathsTo(quickActionFields, test),
});

/** Where each kind of item has what entries of the feed show under this name. */
export const pathInItems = (name: keyof StreamItem): Record<TeskType, string> => {
  const { improvementIdea, quickAction } = pathsInItems(({ entry }) => entry === name);
  return { improvementIdea: improvementIdea[0]!, quickAction: quickAction[0]! };
};
