import type { Id, Time } from 'app/utils/types';
import type { Account } from 'app/data/accounts/types';
import type { RoutineChecklist } from 'app/data/checklists/types';
import type { Finding } from 'app/data/findings/types';
import type { Ref } from 'app/data/framework';
import type { MediaObject } from 'app/data/photos/types';
import type { RoutineDefinition } from 'app/data/routineDefinitions/types';
import type { SiteAttribute } from 'app/data/siteAttributes/types';
import type { Team } from 'app/data/teams/types';

/** One started on this device lacks the optional fields until the back end's copy arrives. */
export interface Routine {
  // one execution
  id: Id;
  name: string;
  description?: string;
  notes: string;
  routineDefinition?: Id | null; // none: legacy routine
  status?: 'inProgress' | 'completed';
  type?: RoutineDefinition['type'];
  createdBy: Ref<Account>;
  createdAt?: Time;
  completedAt?: Time | null;
  checklist: Ref<RoutineChecklist> | null;
  checklistResponse?: Ref<RoutineChecklist> | null; // records with items
  findings: Ref<Finding>[];
  media: Ref<MediaObject>[];
  selectedTeam: Ref<Team> | null;
  siteAttributes: Ref<SiteAttribute>[];
  organization?: Id;
  businessUnit?: Id;
  country?: Id;
  site?: Id;
}
