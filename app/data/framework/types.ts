import type { Id } from 'app/utils/types';
import type { AccountProfile } from 'app/data/accountProfiles/types';
import type { Account } from 'app/data/accounts/types';
import type { Attribute } from 'app/data/attributes/types';
import type { BusinessUnit } from 'app/data/businessUnits/types';
import type { Challenge } from 'app/data/challenges/types';
import type { RoutineChecklist } from 'app/data/checklists/types';
import type { Comment } from 'app/data/comments/types';
import type { Country } from 'app/data/countries/types';
import type { Finding } from 'app/data/findings/types';
import type { Group } from 'app/data/groups/types';
import type { Notification } from 'app/data/notifications/types';
import type { Objective } from 'app/data/objectives/types';
import type { Organization } from 'app/data/organizations/types';
import type { MediaObject } from 'app/data/photos/types';
import type { QuickAction } from 'app/data/quickActions/types';
import type { RoutineDefinition } from 'app/data/routineDefinitions/types';
import type { Routine } from 'app/data/routines/types';
import type { SignInSession } from 'app/data/sessions/types';
import type { SiteAttribute } from 'app/data/siteAttributes/types';
import type { Site } from 'app/data/sites/types';
import type { StreamItem } from 'app/data/streamItems/types';
import type { Team } from 'app/data/teams/types';
import type { ImprovementIdea } from 'app/data/tesks/types';

/** Every table of the `data` slice with the record that it keeps, as the server sends it. */
export interface Records {
  accountProfiles: AccountProfile;
  accounts: Account;
  attributes: Attribute;
  businessUnits: BusinessUnit;
  challenges: Challenge;
  checklists: RoutineChecklist;
  comments: Comment;
  countries: Country;
  findings: Finding;
  groups: Group;
  notifications: Notification;
  objectives: Objective;
  organizations: Organization;
  photos: MediaObject;
  quickActions: QuickAction;
  routineDefinitions: RoutineDefinition;
  routines: Routine;
  sessions: SignInSession;
  siteAttributes: SiteAttribute;
  sites: Site;
  streamItems: StreamItem;
  teams: Team;
  tesks: ImprovementIdea;
}

export type ResourceKey = keyof Records;

export type Table<R> = Record<Id, R>;
export type DataState = { [K in ResourceKey]: Table<Stored<Records[K]>> };

/** What selectors read: the whole state, or a test's state with only this slice. */
export interface StateWithData {
  data: DataState;
}

declare const to: unique symbol;
declare const keptAs: unique symbol;

/**
 * Marks a relation in a record type: `owner: Ref<Account>`. The server sends the record, the table
 * keeps its id. What isn't marked stays in its parent as it came.
 */
export type Ref<T, Kept = Id> = T & { readonly [to]?: T; readonly [keptAs]?: Kept };

/** The record that a marked field relates to, and what the table keeps of it; else never. */
export type RelatedTo<V> = typeof to extends keyof V ? NonNullable<V[typeof to]> : never;
export type KeptOf<V> = typeof keptAs extends keyof V ? NonNullable<V[typeof keptAs]> : never;

type Plain = string | number | boolean | null | undefined;

type StoredField<V> = V extends Plain ? V : typeof to extends keyof V ? KeptOf<V> : Stored<V>;

/** The record as its table keeps it: an id in place of each related record. */
export type Stored<T> = { [K in keyof T]: StoredField<T[K]> };

/**
 * A related record as selectors give it: its bare id when it isn't stored here. `recordOf` and `idOf`
 * ask which. A photo not yet uploaded is the path of its file.
 */
export type Related<T> = Read<T> | Id;

type ReadField<V> = V extends Plain
  ? V
  : typeof to extends keyof V
    ? Related<RelatedTo<V>>
    : Read<V>;

/** The record as selectors give it: with its related records in place of their ids. */
export type Read<T> = { [K in keyof T]: ReadField<T[K]> };

type GivenField<V> = V extends Plain
  ? V
  : typeof to extends keyof V
    ? Given<RelatedTo<V>> | Id
    : V extends readonly (infer E)[]
      ? GivenField<E>[]
      : Given<V>;

/**
 * A record, or changes of one, as workflows and screens hand it over: fields may be absent, and a
 * relation is the related record, its id, or the path of a photo not yet uploaded.
 */
export type Given<T> = { [K in keyof T]?: GivenField<T[K]> };
