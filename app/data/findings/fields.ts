import { entity as account } from 'app/data/accounts/entity';
import { given, type FieldsOf } from 'app/data/framework/fields';
import { entity as mediaObject } from 'app/data/photos/entity';
import { entity as streamItem } from 'app/data/streamItems/entity';

import type { Finding } from './types';

/** What each field of a finding is. */
const table = {
  id: given,
  situation: { is: 'text' },
  status: given,
  dueDate: { is: 'value' },
  assignees: { is: 'list', of: account, isShared: true },
  media: { is: 'list', of: mediaObject, isShared: true },
  routine: given,
  routineDefinition: given,
  teskType: { is: 'value' },
  teskId: given,
  tesk: { is: 'relation', of: streamItem, isGiven: true },
  createdBy: given,
  createdAt: given,
  organization: given,
  businessUnit: given,
  country: given,
  site: given,
  siteAttributes: { is: 'list', isGiven: true },
} satisfies FieldsOf<Finding>;

export const fields: FieldsOf<Finding> = table;

/** For the stand-in back end, whose schemas have to take what people change. */
export type Fields = typeof table;
