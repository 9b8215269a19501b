import type { SagaIterator } from 'redux-saga';
import { put } from 'redux-saga/effects';

import { currentAccountSelector } from 'app/data/accounts/selectors';
import type { Account } from 'app/data/accounts/types';
import { idOf, idsOf, recordOf, type Read, type Stored } from 'app/data/framework';
import * as quickActions from 'app/data/quickActions/actions';
import type { QuickAction } from 'app/data/quickActions/types';
import { saveSingle as saveStreamItem } from 'app/data/streamItems/actions';
import * as ideas from 'app/data/tesks/actions';
import type { ImprovementIdea } from 'app/data/tesks/types';
import { randomId } from 'app/platform/randomId';
import { createTask, setIdMapValue } from 'app/queue/actions';
import { ENTITIES, OPERATIONS } from 'app/queue/constants';
import type { QueueEntity } from 'app/queue/types';
import { NavigationService } from 'app/services/navigation/navigationService';
import { setActiveImprovementIdea, setActiveQuickAction } from 'app/state/appState/actions';
import { read } from 'app/state/read';
import type { AppAction } from 'app/state/store';
import type { Id } from 'app/utils/types';

type Author = Read<Account>;

/** A new quick action is there at once, with or without a connection; the queue sends it later. */
export function* createQuickActionSaga({
  payload,
}: ReturnType<typeof quickActions.create>): SagaIterator<void> {
  const author = (yield* read(currentAccountSelector)) as Author;
  const item = newQuickAction(payload, author);
  yield* add(payload, {
    item,
    id: item.id!,
    owner: author._id,
    entity: ENTITIES.QUICK_ACTION,
    save: quickActions.saveSingle(item),
    activate: setActiveQuickAction(item.id!),
    view: 'QuickActionView',
  });
}

export function* createImprovementIdeaSaga({
  payload,
}: ReturnType<typeof ideas.create>): SagaIterator<void> {
  const author = (yield* read(currentAccountSelector)) as Author;
  const item = newImprovementIdea(payload, author);
  yield* add(payload, {
    item,
    id: item._id!,
    owner: author._id,
    entity: ENTITIES.IMPROVEMENT_IDEA,
    save: ideas.saveSingle(item),
    activate: setActiveImprovementIdea(item._id!),
    view: 'TeskView',
  });
}

interface NewItem {
  item: Stored<QuickAction> | Stored<ImprovementIdea>;
  id: Id;
  owner: Id | undefined;
  entity: Extract<QueueEntity, 'quickAction' | 'improvementIdea'>;
  save: AppAction;
  activate: AppAction;
  view: 'TeskView' | 'QuickActionView';
}

function* add({ name, images }: ideas.NewImprovementIdea, made: NewItem): SagaIterator<void> {
  const { item, id, owner, entity } = made;
  yield put(createTask({ id, entity, op: OPERATIONS.CREATE, data: { ...item } }));
  yield put(setIdMapValue(id, null));
  yield put(
    saveStreamItem({
      id,
      name,
      type: entity,
      createdAt: item.createdAt,
      owner,
      image: images?.[0] ?? null,
      status: 'inProgress',
    }),
  );
  yield put(made.save);
  yield put(made.activate);
  // Back from the new item leads to the tabs, not to the screen that made it.
  NavigationService.reset({
    index: 1,
    actions: [
      { routeName: 'Main', action: { type: 'navigate', routeName: 'Dashboard' } },
      { routeName: made.view },
    ],
  });
}

function newQuickAction(
  { name, images = [], challenge }: quickActions.NewQuickAction,
  author: Author,
): Stored<QuickAction> {
  const now = new Date().toISOString();
  const amount = { capturedValue: null, calculatedValue: null };
  return {
    id: randomId(),
    name,
    author: author._id,
    challenge,
    createdAt: now,
    updatedAt: now,
    currentPhase: 'before',
    status: 'inProgress',
    location: {
      organization: idOf(author.organization),
      businessUnit: idOf(author.businessUnit),
      site: idOf(author.site),
      country: idOf(author.country),
      tags: idsOf(author.siteAttributes),
    },
    beforePhase: { situation: '', media: images, situationTypes: [] },
    afterPhase: { solution: '', media: [], suggestedTags: [] },
    reviewPhase: {
      costReduction: amount,
      investment: amount,
      revenue: amount,
      estimationExplanation: '',
    },
    team: { coach: '', collaborators: [], owner: author._id },
    categories: [],
    currencyMetadata: {},
    notes: '',
    points: 0,
    likedByMe: false,
    totalComments: 0,
    totalLikes: 0,
    totalShares: 0,
  };
}

/** The back end gets this very record: nulls, empty lists and flat names are what it expects. */
function newImprovementIdea(
  { name, images = [], challenge }: ideas.NewImprovementIdea,
  author: Author,
): Stored<ImprovementIdea> {
  const now = new Date().toISOString();
  return {
    _id: randomId(),
    name,
    owner: author._id,
    challenge,
    businessUnit: idOf(author.businessUnit),
    country: idOf(author.country),
    site: idOf(author.site),
    siteAttributes: idsOf(author.siteAttributes),
    createdAt: now,
    updatedAt: now,
    teskCondition: 'inProgress',
    teskState: 'captured',
    private: false,
    cycle: {
      relatePhotos: images,
      relateProblem: '',
      relateVideos: [],
      experimentPhotos: null,
      experimentVideos: [],
      expandPhotos: null,
      expandVideos: [],
      reviewImplemented: null,
      suggestedToAttributes: [],
      suggestedToSites: [],
    },
    financialMetadata: {
      currency: recordOf(author.organization)?.currency || 'USD',
      exchangeRateFromGlobal: 1,
    },
    attachments: [],
    categories: [],
    collaborators: [],
    implementedBy: [],
    commentsTotal: 0,
    totalLikes: 0,
    points: 0,
    highlight__hasAnswer: false,
    highlight__isHighlighted: null,
    validations__implementation__hasAnswer: false,
    validations__implementation__isValidated: null,
    validations__financial__isValidated: null,
  };
}
