// Everything the stand-in knows, in memory. Related records are kept as ids and put in when an
// answer is made (see embedding/), so that a record exists once.
import type { Account } from 'app/data/accounts/types';
import type { Challenge } from 'app/data/challenges/types';
import type { ChecklistItem } from 'app/data/checklists/types';
import type { Comment } from 'app/data/comments/types';
import type { Finding } from 'app/data/findings/types';
import type { Notification } from 'app/data/notifications/types';
import type { Organization } from 'app/data/organizations/types';
import type { MediaObject } from 'app/data/photos/types';
import type { QuickAction, SituationType, Validation } from 'app/data/quickActions/types';
import type { RoutineDefinition } from 'app/data/routineDefinitions/types';
import type { Routine } from 'app/data/routines/types';
import type { SiteAttribute } from 'app/data/siteAttributes/types';
import type { ImprovementIdea } from 'app/data/tesks/types';
import type { Category, Id, Time } from 'app/utils/types';
import { refuse } from './errors';

/** An item in an answer: only those made on a device lack fields. */
export type Sent<Item> = Required<Omit<Item, 'isTranslated' | 'localImage'>>;

type With<Whole, Changed> = Omit<Whole, keyof Changed> & Changed;

export interface Stored {
  id: Id;
  organization: Id;
}

export type OrganizationRecord = With<
  Omit<Organization, '_id' | 'providers__azure_storage_storageURL'>,
  Stored & { mobileLogo: Id | null; storageContainer?: string }
>;
interface BusinessUnitRecord extends Stored {
  name: string;
}
interface CountryRecord extends Stored {
  businessUnit: Id;
  code: string;
  name: string;
}
export interface SiteRecord extends Stored {
  country: Id;
  name: string;
  currency: string;
  language: string;
  timezone: string;
  objectives: Id[];
  categories: Category[];
  situationTypes: SituationType[];
}
interface AttributeRecord extends Stored {
  businessUnit: Id;
  name: string;
  type: SiteAttribute['type'];
}
interface SiteAttributeRecord extends Stored {
  site: Id;
  name: string;
  type: SiteAttribute['type'];
  parentAttribute: Id;
}
interface ObjectiveRecord extends Stored {
  name: string;
  createdAt: Time;
  updatedAt: Time;
}
export type MediaRecord = With<
  MediaObject,
  Stored & {
    url: string | null; // null: the stand-in keeps the file itself
    isPublic: boolean;
    content: Uint8Array<ArrayBuffer> | { drawing: number } | null; // drawing: made when asked for
  }
>;

export type AccountRecord = With<
  Omit<Account, '_id' | 'teams' | 'loadBalance' | 'tovima'>,
  Stored & {
    photo: Id | null;
    businessUnit: Id | null;
    country: Id | null;
    site: Id | null;
    siteAttributes: Id[];
    authenticationType?: string; // absent: the organisation's
    passwordHash: string | null;
    updatedAt: Time;
  }
>;

type ValidationRecord = Pick<Validation, 'id' | 'validatedAt'> & { auditor: Id | null };

/** What ideas and quick actions have in common beside their own fields. */
interface ItemRecord extends Stored {
  name: string;
  challenge: Id | null;
  likedBy: Id[];
  totalShares: number;
  validations: { implementation: ValidationRecord; financial: ValidationRecord };
  highlight: { highlightedAt: Time | null; highlightedBy: Id | null };
  createdAt: Time;
  updatedAt: Time;
}
type IdeaCycle = With<
  Omit<ImprovementIdea['cycle'], 'relatePhoto'>,
  { relatePhotos: Id[]; experimentPhotos: Id[] | null; expandPhotos: Id[] | null }
>;
export type IdeaRecord = ItemRecord &
  Pick<
    Sent<ImprovementIdea>,
    | 'notes'
    | 'lang'
    | 'categories'
    | 'priority'
    | 'dueDate'
    | 'teskCondition'
    | 'teskState'
    | 'private'
    | 'finishedAt'
    | 'implementedAt'
  > & {
    type: 'improvementIdea';
    owner: Id;
    coach: Id | null;
    collaborators: Id[];
    implementedBy: Id[];
    businessUnit: Id;
    country: Id;
    site: Id;
    siteAttributes: Id[];
    cycle: IdeaCycle;
  };
export type QuickActionRecord = ItemRecord &
  Pick<
    Sent<QuickAction>,
    | 'notes'
    | 'lang'
    | 'categories'
    | 'priority'
    | 'dueDate'
    | 'status'
    | 'currentPhase'
    | 'reviewPhase'
    | 'completedAt'
  > & {
    type: 'quickAction';
    author: Id;
    team: { owner: Id; coach: Id | null; collaborators: Id[] };
    location: { businessUnit: Id; country: Id; site: Id; tags: Id[] };
    beforePhase: { situation: string; situationTypes: SituationType[]; media: Id[] };
    afterPhase: { solution: string; media: Id[]; suggestedTags: Id[] };
    completedBy: Id | null;
  };
export type Item = IdeaRecord | QuickActionRecord;

export type ChallengeRecord = With<
  Omit<Challenge, '_id' | 'tesksCount' | 'country' | 'site' | 'rewards' | 'results'>,
  Stored & {
    photo: Id | null;
    account: Id;
    businessUnit: Id;
    businessUnits: Id[];
    countries: Id[];
    sites: Id[];
    objectives: Id[];
    siteAttributes: Id[];
  }
>;
export type CommentRecord = With<
  Omit<Comment, '_id' | 'account' | 'tesk'>,
  Stored & { accounts: Id[]; createdBy: Id }
>;

export type ChecklistItemRecord = With<ChecklistItem, { referenceMedia: Id[] }>;
export interface ChecklistRecord extends Stored {
  items: ChecklistItemRecord[];
}
export type RoutineDefinitionRecord = With<
  RoutineDefinition,
  Stored & {
    assignees: Id[];
    createdBy: Id;
    businessUnit: Id;
    country: Id;
    site: Id;
    checklist: Id | null;
  }
>;
export type RoutineRecord = With<
  Required<Omit<Routine, 'findings' | 'type'>>,
  Stored & {
    type?: Routine['type'];
    createdBy: Id;
    checklist: Id | null;
    checklistResponse: Id | null;
    media: Id[];
    selectedTeam: Id | null;
    siteAttributes: Id[];
    updatedAt: Time;
  }
>;
export type FindingRecord = With<
  Required<Omit<Finding, 'status' | 'tesk'>>,
  Stored & { assignees: Id[]; media: Id[]; updatedAt: Time }
>;

export interface TeamRecord extends Stored {
  name: string;
  site: Id | null;
  leaders: Id[];
  members: Id[];
  createdAt: Time;
}
export interface GroupRecord extends Stored {
  name: string;
  businessUnits: Id[];
  countries: Id[];
  sites: Id[];
  siteAttributes: Id[];
}
export type NotificationRecord = Omit<Notification, '_id'> & Stored & { account: Id };

/** The records of one kind, in the order in which they were added. */
export class Table<Kept extends Stored> {
  private readonly records = new Map<Id, Kept>();

  constructor(readonly kind: string) {}

  add(record: Kept): Kept {
    this.records.set(record.id, record);
    return record;
  }

  has(id: Id): boolean {
    return this.records.has(id);
  }

  /** A record that another record names, and that therefore exists. */
  get(id: Id): Kept {
    const record = this.records.get(id);
    if (!record) throw new Error(`There is no ${this.kind} ${id}`);
    return record;
  }

  /** A record that a request names: refused when the organisation has none of that id. */
  find(id: Id, organization: Id): Kept {
    const record = this.records.get(id);
    if (record?.organization !== organization) refuse(404, `There is no ${this.kind} ${id}`);
    return record;
  }

  of(organization: Id): Kept[] {
    return [...this.records.values()].filter((record) => record.organization === organization);
  }

  all(): Kept[] {
    return [...this.records.values()];
  }

  remove(id: Id): void {
    this.records.delete(id);
  }

  clear(): void {
    this.records.clear();
  }
}

export class Database {
  readonly organizations = new Table<OrganizationRecord>('organisation');
  readonly businessUnits = new Table<BusinessUnitRecord>('business unit');
  readonly countries = new Table<CountryRecord>('country');
  readonly sites = new Table<SiteRecord>('site');
  readonly attributes = new Table<AttributeRecord>('attribute');
  readonly siteAttributes = new Table<SiteAttributeRecord>('site attribute');
  readonly objectives = new Table<ObjectiveRecord>('objective');
  readonly media = new Table<MediaRecord>('media object');
  readonly accounts = new Table<AccountRecord>('account');
  readonly ideas = new Table<IdeaRecord>('improvement idea');
  readonly quickActions = new Table<QuickActionRecord>('quick action');
  readonly challenges = new Table<ChallengeRecord>('challenge');
  readonly comments = new Table<CommentRecord>('comment');
  readonly routineDefinitions = new Table<RoutineDefinitionRecord>('routine definition');
  readonly checklists = new Table<ChecklistRecord>('checklist');
  readonly checklistResponses = new Table<ChecklistRecord>('checklist response');
  readonly routines = new Table<RoutineRecord>('routine');
  readonly findings = new Table<FindingRecord>('finding');
  readonly teams = new Table<TeamRecord>('team');
  readonly groups = new Table<GroupRecord>('group');
  readonly notifications = new Table<NotificationRecord>('notification');

  /** Session token → account. */
  readonly sessions = new Map<string, Id>();
  /** Id tokens of the identity provider for tests → e-mail address. */
  readonly idTokens = new Map<string, string>();
  /** Files in the simulated Azure storage, by "container/file name". */
  readonly blobs = new Map<string, { mimeType: string; content: Uint8Array<ArrayBuffer> }>();
  /** Times of the latest wrong passwords, by e-mail address. */
  readonly wrongPasswords = new Map<string, number[]>();

  clear(): void {
    for (const part of Object.values(this)) part.clear();
  }
}
