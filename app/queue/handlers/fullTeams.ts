import { idsOf } from 'app/data/framework';
import { pathInItems, type Tesk, type TeskType } from 'app/data/teskKinds';
import { showAlert } from 'app/platform/alert';
import { AppConfig } from 'app/utils/config';
import { IntlService } from 'app/utils/intlService';
import { messageScope } from 'app/utils/messages';
import { valueAt, withValues } from 'app/utils/paths';
import type { Id } from 'app/utils/types';

import { addedIn } from '../sharedLists';
import type { TaskData } from '../types';

export const fullTeamMessages = messageScope('tovima.containers.AddTeskTeam', {
  collaboratorLimitMessage: 'You can add only 5 collaborators',
});

const COLLABORATORS = pathInItems('collaborators');

/**
 * Colleagues may have filled the team meanwhile. Then nobody else joins: the back end would refuse
 * them, and with them all that waits for the item.
 */
export function withinTeam(type: TeskType, there: object, body: TaskData): TaskData {
  const path = COLLABORATORS[type];
  const wanted = (valueAt(body, path) ?? []) as Id[];
  if (wanted.length <= AppConfig.maxTeskCollaborators) return body;
  const members = idsOf(valueAt(there, path) as Id[]).filter((id) => wanted.includes(id));
  const newcomers = wanted.filter((id) => !members.includes(id));
  const places = Math.max(AppConfig.maxTeskCollaborators - members.length, 0);
  return withValues(body, { [path]: [...members, ...newcomers.slice(0, places)] });
}

/** Tells the person when somebody whom she has chosen is not on the team that was saved. */
export function tellOfFullTeam(type: TeskType, changes: TaskData, saved: Tesk): void {
  const path = COLLABORATORS[type];
  const team = idsOf(valueAt(saved, path) as Id[]);
  const isFull = team.length >= AppConfig.maxTeskCollaborators;
  if (!isFull || addedIn(valueAt(changes, path)).every((id) => team.includes(id))) return;
  const { formatMessage } = IntlService.getIntl();
  showAlert(saved.name, formatMessage(fullTeamMessages.collaboratorLimitMessage));
}
