import { teskKinds, type TeskKind } from 'app/data/teskKinds';
import { configurePush, type PushRegistration } from 'app/platform/pushNotifications';
import { setActiveFinding, setChallengeId } from 'app/state/appState/actions';
import { sessionToken } from 'app/state/session/selectors';
import { getStore, type AppAction } from 'app/state/store';
import { AppConfig } from 'app/utils/config';
import { isRecord } from 'app/utils/isRecord';
import { Reporter } from 'app/utils/reporter';
import type { Id } from 'app/utils/types';

import { NavigationService } from './navigation/navigationService';

/** The item that a notification is about, as the back end sent it: any field may be missing. */
export interface NotificationTarget {
  type?: string;
  entities?: unknown;
  metadata?: unknown;
}

interface Reference {
  type?: string;
  id?: Id;
  _id?: Id;
}

interface Target {
  view: TeskKind['view'] | 'ChallengeView' | 'FindingDetail';
  commentsView?: TeskKind['commentsView'];
  setActive(id: Id): AppAction;
}

const NEW_COMMENT = 'commentCreated';

const targets = new Map<string | undefined, Target>([
  ...Object.entries(teskKinds),
  ['challenge', { view: 'ChallengeView', setActive: setChallengeId }],
  ['finding', { view: 'FindingDetail', setActive: setActiveFinding }],
]);

/** Turns notifications into navigation, tapped ones of the in-app list too. */
export const PushNotification = { configure, handleNotification };

function configure(onRegister: (registration: PushRegistration) => void): Promise<void> {
  return configurePush({
    senderId: AppConfig.notificationSenderId,
    onRegister,
    onNotification(notification) {
      const { type, entities, metadata } = notification.data ?? {};
      if (!notification.foreground) {
        // The app is still coming to the front.
        setTimeout(
          () => handleNotification({ type: type as string, entities: parse(entities), metadata }),
          500,
        );
      }
      Reporter.debug('onNotification', notification);
    },
  });
}

function handleNotification(target: NotificationTarget): void {
  const open = wayTo(target);
  if (!open || !canOpen()) return;
  // Unsaved input is asked about first, and the person may sign out in place of an answer: so check once more.
  NavigationService.afterInput(() => canOpen() && open());
}

/** Nobody gets into the app before they have a place in the organisation. */
const canOpen = () =>
  Boolean(sessionToken(getStore().getState())) &&
  !NavigationService.isShown('ConfirmAccountLocation', 'RegisterAccountLocation');

function wayTo(target: NotificationTarget): (() => void) | undefined {
  const entities: (Reference | null)[] = Array.isArray(target.entities) ? target.entities : [];
  const metadata = isRecord(target.metadata) ? target.metadata : {};
  const type = entities[0]?.type || typeIn(metadata);
  if (type === 'problemSolving')
    return () => NavigationService.navigate({ routeName: 'ProblemSolvingView' });

  const kind = targets.get(type);
  const id = entities[0]?.id || (type && idIn(metadata, type));
  if (!kind || !isId(id)) return undefined;
  return () => {
    getStore().dispatch(kind.setActive(id));
    if (target.type !== NEW_COMMENT || !kind.commentsView) {
      NavigationService.navigate({ routeName: kind.view });
      return;
    }
    const comment = entities.find((entity) => entity?.type === 'comment');
    openComments(kind.view, kind.commentsView, comment?.id ?? null);
  };
}

/** Back leads from the comments to the item, and from there to the notifications. */
function openComments(
  view: Target['view'],
  comments: TeskKind['commentsView'],
  highlightedCommentId: Id | null,
) {
  NavigationService.reset({
    index: 2,
    actions: [
      {
        routeName: 'Main',
        action: {
          type: 'navigate',
          routeName: 'Dashboard',
          action: { type: 'navigate', routeName: 'Notifications' },
        },
      },
      { routeName: view },
      { routeName: comments, params: { highlightedCommentId } },
    ],
  });
}

/** Ids become parts of addresses: other signs could lead a request elsewhere. */
const isId = (value: unknown): value is Id => typeof value === 'string' && /^[\w-]+$/.test(value);

function typeIn(metadata: Record<string, unknown>): string | undefined {
  if (metadata.challenge) return 'challenge';
  if (metadata.tesk) return 'improvementIdea';
  return metadata.quickAction ? 'quickAction' : undefined;
}

function idIn(metadata: Record<string, unknown>, type: string): Id | undefined {
  const isIdea = type === 'improvementIdea';
  const item = metadata[isIdea ? 'tesk' : type] as Reference | null | undefined;
  return isIdea ? item?._id || item?.id : (item?.id ?? item?._id);
}

/** Lists may arrive as their JSON text. */
function parse(entities: unknown): unknown {
  if (typeof entities !== 'string') return entities;
  try {
    return JSON.parse(entities);
  } catch {
    return [];
  }
}
