import type { Id, Time } from 'app/utils/types';
import type { Account } from 'app/data/accounts/types';
import type { Ref } from 'app/data/framework';
import type { MediaObject } from 'app/data/photos/types';
import type { StreamItem, StreamItemReference } from 'app/data/streamItems/types';

/** One raised on this device lacks the optional fields until the back end's copy arrives. */
export interface Finding {
  id: Id;
  situation: string;
  status?: 'inProgress' | 'completed';
  dueDate?: Time | null;
  assignees?: Ref<Account>[];
  media: Ref<MediaObject>[];
  routine: Id; // only GET of the findings list: the Routine as a record that also has _id
  routineDefinition?: Id | null;
  teskType?: 'QuickAction' | 'ImprovementIdea' | null; // how it is to be addressed
  teskId?: Id | null; // the item made from it; set = addressed
  tesk?: Ref<StreamItem, StreamItemReference>; // never sent by the stand-in; not read
  createdBy?: Id;
  createdAt?: Time;
  organization?: Id;
  businessUnit?: Id;
  country?: Id;
  site?: Id;
  siteAttributes: Id[];
}
