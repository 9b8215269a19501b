import { entity as account } from 'app/data/accounts/entity';
import { entity as checklist } from 'app/data/checklists/entity';
import { entity as finding } from 'app/data/findings/entity';
import { given, type FieldsOf } from 'app/data/framework/fields';
import { entity as mediaObject } from 'app/data/photos/entity';
import { entity as siteAttribute } from 'app/data/siteAttributes/entity';
import { entity as team } from 'app/data/teams/entity';

import type { Routine } from './types';

/** What each field of a routine is. Its findings and answers have fields of their own. */
const table = {
  id: given,
  name: { is: 'text' },
  description: given,
  notes: { is: 'text', isShared: true },
  routineDefinition: given,
  status: { is: 'value' },
  type: given,
  createdBy: { is: 'relation', of: account, isGiven: true },
  createdAt: given,
  completedAt: given,
  checklist: { is: 'relation', of: checklist, isGiven: true },
  checklistResponse: { is: 'relation', of: checklist, isGiven: true },
  findings: { is: 'list', of: finding, isGiven: true },
  media: { is: 'list', of: mediaObject, isShared: true },
  selectedTeam: { is: 'relation', of: team },
  siteAttributes: { is: 'list', of: siteAttribute, isShared: true },
  organization: given,
  businessUnit: given,
  country: given,
  site: given,
} satisfies FieldsOf<Routine>;

export const fields: FieldsOf<Routine> = table;

/** For the stand-in back end, whose schemas have to take what people change. */
export type Fields = typeof table;
