import { runSaga, type SagaIterator } from 'redux-saga';
import { call } from 'redux-saga/effects';

import { normalizedCurrentAccount } from 'app/data/accounts/selectors';
import { oneOf } from 'app/data/answers';
import { findSent, isInDoubt, sendNow, type Capture, type Sighting } from 'app/data/arrivals';
import { dataAction, Entity, idOf, idsOf, isLocal, tableOf, type Read } from 'app/data/framework';
import {
  organizationClient,
  type OrganizationClient,
} from 'app/data/organizations/organizationClient';
import type { MediaObject } from 'app/data/photos/types';
import { saveSingle as saveQuickAction } from 'app/data/quickActions/actions';
import { entity as quickAction } from 'app/data/quickActions/entity';
import type { QuickAction } from 'app/data/quickActions/types';
import { saveSingle as saveImprovementIdea } from 'app/data/tesks/actions';
import type { StreamItem } from 'app/data/streamItems/types';
import { entity as improvementIdea } from 'app/data/tesks/entity';
import type { ImprovementIdea } from 'app/data/tesks/types';
import { alertFailure } from 'app/state/network/alertFailure';
import { isNotFound, unlessNotFound } from 'app/state/network/failures';
import { passedMoment } from 'app/state/network/serverClock';
import { getPersistor } from 'app/state/persistence/persistor';
import type { AppDispatch, Hubs, RootState, Thunk } from 'app/state/store';
import { AppValues } from 'app/utils/appValues';
import { IntlService } from 'app/utils/intlService';
import { messageScope } from 'app/utils/messages';
import { FINDING_ADDRESS, Reporter } from 'app/utils/reporter';
import { sharedMessages } from 'app/utils/sharedMessages';
import type { Id, Time } from 'app/utils/types';

import { DELETE_SINGLE, FETCH_SINGLE } from './constants';
import { deletedMessages } from './deletedMessages';
import { entity } from './entity';
import { isUnfinished, itemIdOf, itemOfFinding, situationOf } from './itemsOfFindings';
import { normalizedFindingById } from './selectors';
import { trackedFields } from './trackedFields';
import type { Finding } from './types';

export interface FindingAddressRequest {
  finding: Read<Finding>;
  /** Only for a quick action; a photo not yet uploaded is the path of its file. */
  solution?: { description: string; media?: (MediaObject | string)[] };
}

const messages = messageScope('tovima.actions.addressFinding', {
  addressFindingError:
    'There was an error addressing your finding, please try again.\n\n Details: {details}',
  fasterTitle: 'A colleague was faster',
  fasterMessage: 'This Finding is already being dealt with.',
  unfinishedMessage: 'What you made of this Finding is saved, but not complete yet.',
  ownTeskMessage:
    'This Finding is already being dealt with. What you made of it stays as a Tesk of your own.',
});

const ALERT_DELAY = 500;

/** With the finding as the back end has it by now. */
type Request = FindingAddressRequest & { finding: Finding };

type Addressing = Thunk<Promise<QuickAction | ImprovementIdea | undefined>>;

/** By person and finding: who leaves the screen too early and presses again waits for the same item. */
const underWay = new Map<string, ReturnType<Addressing>>();

/**
 * Makes an item out of a finding and gives it, once the back end has all of it. Never fails: without
 * an item in the result, the person has been told why, or the stored finding names one that she has made
 * of it earlier. Where a colleague was faster, theirs stays the finding's, and hers is one like all others.
 */
export const addressFinding =
  (request: FindingAddressRequest): Addressing =>
  (dispatch, getState) => {
    const key = `${normalizedCurrentAccount(getState())?._id} ${request.finding.id}`;
    const running = underWay.get(key);
    if (running) return running;
    const item = dispatch(address(request)).finally(() => underWay.delete(key));
    underWay.set(key, item);
    return item;
  };

const address =
  (request: FindingAddressRequest): Addressing =>
  async (dispatch, getState, hubs) => {
    try {
      // The item could not be linked, and every further try would leave another one behind.
      if (isLocal(request.finding.id)) throw new Error('The finding is not uploaded yet.');
      const teskType = request.finding.teskType ?? AppValues.routines.defaultResolutionFlow;
      const flow = flows[teskType];
      if (!flow) return undefined;
      const me = normalizedCurrentAccount(getState())!._id;
      const client = organizationClient(getState(), hubs);
      const { id } = request.finding;
      const earlier = itemOfFinding(getState(), id);
      const isTaken = ({ teskId }: Pick<Finding, 'teskId'>) =>
        Boolean(teskId) && ![earlier, itemOfFinding(getState(), id)].includes(teskId);
      const context = { client, me, getState, dispatch, hubs, isTaken };
      const finding = await client.get(`/findings/${id}`, oneOf(entity)).catch((error: unknown) => {
        if (isNotFound(error)) dispatch({ type: DELETE_SINGLE, payload: { id } });
        throw error;
      });
      dispatch(dataAction('SAVE', finding, entity));
      const { teskId } = finding;
      if (isTaken(finding)) {
        // Her words and photos need a place all the same.
        if (!earlier && !request.solution) {
          tell(messages.fasterTitle, messages.fasterMessage);
          return undefined;
        }
      } else if (teskId && !isUnfinished(getState(), id, teskId)) return undefined;
      // What colleagues have added to the finding since it was read here belongs to its item.
      const item = await flow({ ...request, finding }, context);
      // After several presses only the item that has solved the finding is tracked.
      if (normalizedFindingById(getState(), id)?.teskId === idOf(item))
        Reporter.track(FINDING_ADDRESS, trackedFields({ ...request.finding, teskType }));
      // Only now does the back end count it as solved. Nobody has to wait until that shows.
      const onEnd = () => {
        const addressed = normalizedFindingById(getState(), id);
        if (addressed && isTaken(addressed)) tell(messages.fasterTitle, messages.ownTeskMessage);
      };
      dispatch({ type: FETCH_SINGLE, payload: { id }, meta: { onEnd } });
      return item;
    } catch (error) {
      const isDeleted = !(request.finding.id in tableOf('findings')(getState()));
      const { findingDeletedTitle, findingDeletedMessage } = deletedMessages;
      // Another try goes on with it.
      const isMade = itemOfFinding(getState(), request.finding.id) && !isNotFound(error);
      const { formatMessage } = IntlService.getIntl();
      const about = isMade ? formatMessage(messages.unfinishedMessage) : undefined;
      if (isDeleted) tell(findingDeletedTitle, findingDeletedMessage);
      else tell(sharedMessages.error, messages.addressFindingError, error, about);
      return undefined;
    }
  };

/** Once the screen has taken its progress indicator down. */
const tell = (...message: Parameters<typeof alertFailure>) =>
  setTimeout(() => alertFailure(...message), ALERT_DELAY);

interface Context {
  /** Whether a colleague has made an item of it. */
  isTaken(finding: Finding): boolean;
  client: OrganizationClient;
  me: Id;
  getState(): RootState;
  dispatch: AppDispatch;
  hubs: Hubs;
}

interface Creation<Item> {
  type: StreamItem['type'];
  of: Entity<Item>;
  path: string;
  body: { name: string } & Record<string, unknown>;
}

/** Makes the item, or goes on with the one that an earlier try has made. */
async function makeItem<Item extends QuickAction | ImprovementIdea>(
  finding: Finding,
  { client, me, getState, dispatch, hubs }: Context,
  { type, of, path, body }: Creation<Item>,
): Promise<Item> {
  const linked = itemOfFinding(getState(), finding.id);
  const earlier =
    linked && (await client.get(`${path}/${linked}`, oneOf(of)).catch(unlessNotFound));
  if (earlier) return earlier;

  const id = itemIdOf(finding.id);
  const { setIdMapValue } = hubs.Modules.Queue.actions;
  const capture: Capture = {
    id,
    since: isInDoubt(id) ? finding.createdAt! : passedMoment(),
    known: Object.values(tableOf('findings')(getState())).flatMap(({ teskId }) => teskId ?? []),
    texts: [finding.situation],
    photos: finding.media.map(({ originalFileName }) => `/${originalFileName}`),
    hasPhotos: finding.media.length > 0,
  };
  dispatch(setIdMapValue(id, null));
  // The app may end before the answer is there. On a full phone it goes out all the same.
  await getPersistor()
    ?.saved()
    .catch(() => undefined);
  const create = function* (): SagaIterator<Item> {
    return yield call(() => client.post(path, body, oneOf(of)));
  };
  const look = function* (): SagaIterator<Sighting<Item>[]> {
    const filters = { types: [type], owner: me };
    const own: StreamItem<Item>[] = yield call(() => client.newestItems(filters));
    return own.flatMap(({ metadata, createdAt }) => sightingOf(metadata!, createdAt));
  };
  const make = function* (): SagaIterator<Item> {
    return (yield* findSent(capture, look)) ?? (yield* sendNow(capture, create, look));
  };
  const item: Item = await runSaga({ onError: () => undefined }, make).toPromise();
  dispatch(setIdMapValue(id, idOf(item)));
  return item;
}

/** What has a solution already is not the item of a finding that still waits for one. */
function sightingOf<Item extends QuickAction | ImprovementIdea>(thing: Item, createdAt: Time) {
  const isSolved = 'afterPhase' in thing && Boolean(thing.afterPhase.solution);
  const photos = 'cycle' in thing ? thing.cycle.relatePhotos : thing.beforePhase.media;
  return isSolved ? [] : [{ thing, createdAt, photos, text: situationOf(thing) }];
}

const flows = {
  async QuickAction({ finding, solution }: Request, context: Context) {
    const { client, me, dispatch, hubs } = context;
    const created = await makeItem<QuickAction>(finding, context, {
      type: 'quickAction',
      of: quickAction,
      path: '/quick-actions',
      body: {
        author: me,
        name: nameOf(finding, AppValues.limits.quickAction.nameMaxLength),
        beforePhase: { situation: finding.situation, media: uploadedIds(finding.media) },
        currentPhase: 'before',
        status: 'inProgress',
        challenge: null,
        location: {
          organization: finding.organization,
          businessUnit: finding.businessUnit,
          site: finding.site,
          country: finding.country,
          tags: finding.siteAttributes,
        },
        team: { collaborators: collaboratorsOf(finding, me), owner: me },
        dueDate: finding.dueDate ?? null,
      },
    });

    const { uploadImage } = hubs.Modules.Media;
    const [linked, ...photos] = await Promise.all([
      link(context, finding, { teskId: created.id, teskType: 'QuickAction' }),
      ...(solution?.media ?? []).map((photo) =>
        typeof photo === 'string' ? uploadImage(photo) : photo,
      ),
    ]);
    const afterPhase = { solution: solution?.description, media: uploadedIds(photos) };
    const path = `/quick-actions/${created.id}`;
    const completed = await client.patch(path, { afterPhase }, oneOf(quickAction));
    dispatch(saveQuickAction(completed));
    dispatch(dataAction('SAVE', linked, entity));
    return completed;
  },

  async ImprovementIdea({ finding }: Request, context: Context) {
    const { me, dispatch } = context;
    const created = await makeItem<ImprovementIdea>(finding, context, {
      type: 'improvementIdea',
      of: improvementIdea,
      path: '/tesks',
      body: {
        name: nameOf(finding, AppValues.limits.improvementIdea.nameMaxLength),
        owner: me,
        collaborators: collaboratorsOf(finding, me),
        cycle: { relatePhotos: uploadedIds(finding.media), relateProblem: finding.situation },
        dueDate: finding.dueDate ?? null,
        organization: finding.organization,
        businessUnit: finding.businessUnit,
        country: finding.country,
        site: finding.site,
        siteAttributes: finding.siteAttributes,
      },
    });

    const linked = await link(context, finding, {
      teskId: created._id,
      teskType: 'ImprovementIdea',
    });
    dispatch(saveImprovementIdea(created));
    dispatch(dataAction('SAVE', linked, entity));
    return created;
  },
};

/** The first link holds. Between the first look at the finding and this one there may be hours. */
async function link(
  { client, isTaken }: Context,
  { id }: Finding,
  item: Pick<Finding, 'teskId' | 'teskType'>,
): Promise<Finding> {
  const path = `/findings/${id}`;
  const latest = await client.get(path, oneOf(entity));
  return isTaken(latest) ? latest : client.patch(path, item, oneOf(entity));
}

/** Whole characters only: the first half of an emoji is none. */
const nameOf = ({ situation }: Pick<Finding, 'situation'>, maxLength: number) =>
  situation.slice(0, maxLength).replace(/[\uD800-\uDBFF]$/, '');

/** A photo whose file is gone has not been uploaded. */
const uploadedIds = (photos: (MediaObject | string | undefined)[] = []): Id[] =>
  photos.flatMap((photo) => (typeof photo === 'object' ? photo.id : []));

/** All who are to deal with it, but for the person who does and the one who found it. */
const collaboratorsOf = ({ assignees, createdBy }: Read<Finding>, me: Id) =>
  idsOf(assignees).filter((id) => id !== me && id !== createdBy);
