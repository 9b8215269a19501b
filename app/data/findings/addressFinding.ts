import { normalizedCurrentAccount } from 'app/data/accounts/selectors';
import { dataAction, idsOf, tableOf, type Read, isLocal } from 'app/data/framework';
import { organizationClient } from 'app/data/organizations/organizationClient';
import type { MediaObject } from 'app/data/photos/types';
import { saveSingle as saveQuickAction } from 'app/data/quickActions/actions';
import type { QuickAction } from 'app/data/quickActions/types';
import { saveSingle as saveImprovementIdea } from 'app/data/tesks/actions';
import type { ImprovementIdea } from 'app/data/tesks/types';
import { alertFailure } from 'app/state/network/alertFailure';
import type { HttpError } from 'app/state/network/types';
import type { AppDispatch, Hubs, RootState, Thunk } from 'app/state/store';
import { AppValues } from 'app/utils/appValues';
import { messageScope } from 'app/utils/messages';
import { sharedMessages } from 'app/utils/sharedMessages';
import type { Id } from 'app/utils/types';

import { DELETE_SINGLE } from './constants';
import { entity } from './entity';
import type { Finding } from './types';
import { createOnce, forgetIfGone, isUnfinished, unfinished } from './unfinishedItems';

export interface FindingAddressRequest {
  finding: Read<Finding>;
  /** Only for a quick action; a photo not yet uploaded is the path of its file. */
  solution?: { description: string; media?: (MediaObject | string)[] };
}

const messages = messageScope('tovima.actions.addressFinding', {
  addressFindingError:
    'There was an error addressing your finding, please try again.\n\n Details: {details}',
});

const ALERT_DELAY = 500; // the screen takes its progress indicator down first

type Addressing = Thunk<Promise<QuickAction | ImprovementIdea | undefined>>;

/** By person and finding: who leaves the screen too early and presses again waits for the same item. */
const underWay = new Map<string, ReturnType<Addressing>>();

/**
 * Makes an item out of a finding and gives it, once the back end has all of it. Never fails: without
 * an item in the result, the person has been told, or else the stored finding names the item that
 * somebody else has made of it meanwhile.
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
      const flow = flows[request.finding.teskType ?? AppValues.routines.defaultResolutionFlow];
      if (!flow) return undefined;
      const context = contextOf(getState(), hubs);
      const { id } = request.finding;
      const fetch = async () => {
        const finding = await context.client.get<Finding>(`/findings/${id}`);
        dispatch(dataAction('SAVE', finding, entity));
        return finding;
      };
      const finding = await fetch().catch((error: HttpError) => {
        if (error.response?.status === 404) dispatch({ type: DELETE_SINGLE, payload: { id } });
        throw error;
      });
      if (finding.teskId && !isUnfinished(finding.teskId)) return undefined;
      // What colleagues have added to the finding since it was read here belongs to its item.
      const item = await flow({ ...request, finding }, context, dispatch);
      // Only now does the back end count it as solved. It is addressed also when this can't be seen.
      await fetch().catch(() => undefined);
      return item;
    } catch (error) {
      setTimeout(
        () => alertFailure(sharedMessages.error, messages.addressFindingError, error),
        ALERT_DELAY,
      );
      return undefined;
    }
  };

type Context = ReturnType<typeof contextOf>;

function contextOf(state: RootState, hubs: Hubs) {
  const me = normalizedCurrentAccount(state)!._id;
  const taken = new Set(
    Object.values(tableOf('findings')(state)).flatMap(({ teskId }) => teskId ?? []),
  );
  const client = organizationClient(state, hubs);
  return { me, client, taken, upload: hubs.Modules.Media.uploadImage };
}

const flows = {
  async QuickAction(
    { finding, solution }: FindingAddressRequest,
    { me, client, taken, upload }: Context,
    dispatch: AppDispatch,
  ) {
    const { quickActions } = unfinished;
    const key = `${me} ${finding.id}`;
    const created = await createOnce(quickActions, key, {
      client,
      me,
      taken,
      type: 'quickAction',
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

    const linked = await client
      .patch<Finding>(`/findings/${finding.id}`, { teskId: created.id, teskType: 'QuickAction' })
      .catch(forgetIfGone(quickActions, key));
    const photos = await Promise.all(
      (solution?.media ?? []).map((photo) => (typeof photo === 'string' ? upload(photo) : photo)),
    );
    const completed = await client
      .patch<QuickAction>(`/quick-actions/${created.id}`, {
        afterPhase: { solution: solution?.description, media: uploadedIds(photos) },
      })
      .catch(forgetIfGone(quickActions, key, [404]));

    quickActions.delete(key);
    dispatch(saveQuickAction(completed));
    dispatch(dataAction('SAVE', linked, entity));
    return completed;
  },

  async ImprovementIdea(
    { finding }: FindingAddressRequest,
    { me, client, taken }: Context,
    dispatch: AppDispatch,
  ) {
    const { improvementIdeas } = unfinished;
    const key = `${me} ${finding.id}`;
    const created = await createOnce(improvementIdeas, key, {
      client,
      me,
      taken,
      type: 'improvementIdea',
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

    const linked = await client
      .patch<Finding>(`/findings/${finding.id}`, {
        teskId: created._id,
        teskType: 'ImprovementIdea',
      })
      .catch(forgetIfGone(improvementIdeas, key));

    improvementIdeas.delete(key);
    dispatch(saveImprovementIdea(created));
    dispatch(dataAction('SAVE', linked, entity));
    return created;
  },
};

/** Whole characters only: the first half of an emoji is none. */
const nameOf = ({ situation }: Pick<Finding, 'situation'>, maxLength: number) =>
  (situation ?? '').slice(0, maxLength).replace(/[\uD800-\uDBFF]$/, '');

/** A photo whose file is gone has not been uploaded. */
const uploadedIds = (photos: (MediaObject | string | undefined)[] = []): Id[] =>
  photos.flatMap((photo) => (typeof photo === 'object' ? photo.id : []));

/** All who are to deal with it, but for the person who does and the one who found it. */
const collaboratorsOf = ({ assignees, createdBy }: Read<Finding>, me: Id) =>
  idsOf(assignees).filter((id) => id !== me && id !== createdBy);
