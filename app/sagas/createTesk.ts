/*
 * Puts a new quick action or improvement idea on the device before the back end has answered
 * anything. Both exported sagas read the current account, build a complete record from it and the
 * payload, and pass the two on to one shared routine. That routine queues the creation, stores the
 * record and opens its view, and enters it in the feed last. The order matters: the view needs the
 * stored record, and the feed entry needs the id that is valid by then.
 */
import type { SagaIterator } from 'redux-saga';
import { delay, put } from 'redux-saga/effects';

import { currentAccountSelector } from 'app/data/accounts/selectors';
import type { Account } from 'app/data/accounts/types';
import { idsNamed } from 'app/data/arrivals';
import { idOf, idsOf, recordOf, type Read, type Stored } from 'app/data/framework';
import type * as quickActions from 'app/data/quickActions/actions';
import type { QuickAction } from 'app/data/quickActions/types';
import { saveSingle as saveStreamItem } from 'app/data/streamItems/actions';
import { normalizedStreamItems } from 'app/data/streamItems/selectors';
import { improvementIdeaKind, quickActionKind, type TeskKind } from 'app/data/teskKinds';
import type * as ideas from 'app/data/tesks/actions';
import type { ImprovementIdea } from 'app/data/tesks/types';
import { randomId } from 'app/platform/randomId';
import { createTask, setIdMapValue } from 'app/queue/actions';
import { OPERATIONS } from 'app/queue/constants';
import { presentId } from 'app/queue/selectors';
import { NavigationService } from 'app/services/navigation/navigationService';
import { read } from 'app/state/read';

type Author = Read<Account>;

/** A new quick action is there at once, with or without a connection; the queue sends it later. */
export function* createQuickActionSaga({
  payload,
}: ReturnType<typeof quickActions.create>): SagaIterator<void> {
  // The cast takes for granted that somebody is signed in: the record is built from the account's
  // fields without a check.
  const author = (yield* read(currentAccountSelector)) as Author;
  yield* add(quickActionKind, newQuickAction(payload, author), payload, author);
}

export function* createImprovementIdeaSaga({
  payload,
}: ReturnType<typeof ideas.create>): SagaIterator<void> {
  const author = (yield* read(currentAccountSelector)) as Author;
  yield* add(improvementIdeaKind, newImprovementIdea(payload, author), payload, author);
}

/**
 * Takes the payload besides the finished item because the two kinds keep their photos in different
 * places, while name, images and challenge have the same form in both payloads.
 */
function* add(
  kind: TeskKind,
  item: Stored<QuickAction> | Stored<ImprovementIdea>,
  { name, images, challenge }: ideas.NewImprovementIdea,
  author: Author,
): SagaIterator<void> {
  // Quick actions carry their id as id, ideas as _id; idOf serves both.
  const id = idOf(item);
  // Read before the new entry joins the feed, so the item's own id can't be among those already
  // known under this name.
  const known = idsNamed(name, yield* read(normalizedStreamItems));
  // The task gets its own top-level copy of the record, but nested objects and lists are shared
  // with the stored one, so neither may be changed in place.
  yield put(createTask({ id, entity: kind.type, op: OPERATIONS.CREATE, data: { ...item }, known }));
  yield put(setIdMapValue(id, null));
  yield put(kind.saveSingle(item));
  yield put(kind.setActive(id));
  // Back from the new item leads to the tabs, not to the screen that made it.
  NavigationService.reset({
    index: 1,
    actions: [
      { routeName: 'Main', action: { type: 'navigate', routeName: 'Dashboard' } },
      { routeName: kind.view },
    ],
  });
  // The view of the new item opens first: redrawing the lists below would delay it.
  yield delay(0);
  // The id is looked up again because the queue may have got another one for the item during the
  // delay. The first photo stands for the item: of two images the first is taken, of none null.
  // Without a challenge the key challengeId is left out altogether.
  yield put(
    saveStreamItem({
      id: yield* read(presentId, id),
      name,
      type: kind.type,
      createdAt: item.createdAt,
      owner: author._id,
      image: images?.[0] ?? null,
      status: 'inProgress',
      ...(challenge && { challengeId: challenge }),
    }),
  );
}

/**
 * The photos belong to the phase before; the phase after starts empty. The default list replaces
 * only undefined images.
 */
function newQuickAction(
  { name, images = [], challenge }: quickActions.NewQuickAction,
  author: Author,
): Stored<QuickAction> {
  // One reading of the clock for both dates, so a new item counts as not updated since its
  // creation.
  const now = new Date().toISOString();
  // The three sums of the review share this one object: writing into it would change them all, so
  // replace it instead.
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
  // The feed entry copies createdAt from the record, so both carry the same time.
  const now = new Date().toISOString();
  // The currency comes from the organization if the account holds its whole record; with just an
  // id, or an empty currency, it is USD.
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
