import type { Id, Time } from 'app/utils/types';
import type { BusinessUnit } from 'app/data/businessUnits/types';
import type { Country } from 'app/data/countries/types';
import type { Ref } from 'app/data/framework';
import type { Organization } from 'app/data/organizations/types';
import type { MediaObject } from 'app/data/photos/types';
import type { SiteAttribute } from 'app/data/siteAttributes/types';
import type { Site } from 'app/data/sites/types';

export interface AccountStatus {
  email: string;
  displayname: string | null;
  familyname: string | null; // null: the company has entered none
  status: string; // "joined": ask for the password; anything else: sign-up form
  isDeleted: boolean; // true: treated as not registered
  authenticationType?: string; // contains "azure", "google" or "auth0": that provider; tested in this order
}

export interface Account {
  _id: Id;
  email: string;
  displayname: string;
  familyname: string; // first and family name; "" = unknown, the e-mail shows instead
  nickname?: string;
  name?: string; // the whole name, of some owners of quick actions
  position?: string;
  employeeId?: string;
  skills: string[];
  phoneCountryCode?: string;
  phoneISOCountryCode?: string;
  phoneNumber?: string;
  googleId?: string;
  birthday?: string;
  gender?: string; // never shown
  photo: Ref<MediaObject> | null;
  language?: string; // "en", "uk-UA"; absent: the organisation's
  status: 'created' | 'pending' | 'joined'; // the first two: not activated, drawn faded
  isDeleted: boolean; // always sent: pickers keep only exactly false
  tocsHasAccepted: boolean; // not true: the terms dialog covers the app
  isCoach: boolean;
  isSiteAdmin: boolean;
  isBusinessUnitAdmin: boolean;
  isOrganizationAdmin: boolean;
  isAdmin: boolean;
  canDoFinancialValidation: boolean;
  receiveEmailNotifications: boolean;
  receiveEmailReports: boolean;
  receivePushNotifications: boolean;
  shareAnalytics: boolean;
  organization: Ref<Organization> | Id; // a record only in the own account
  businessUnit: Ref<BusinessUnit> | Id | null;
  country: Ref<Country> | Id | null;
  site: Ref<Site> | Id | null; // null: not chosen yet
  siteAttributes: Ref<SiteAttribute>[] | Id[]; // the person's tags
  teams: Id[]; // teams led or joined
  loadBalance?: Load & { forCoach?: Load }; // coach load; the pickers read forCoach
  tovima: number; // the score
  joinedAt: Time | null;
  createdAt: Time;
}

export interface Load {
  enabled: boolean;
  currentLoad: number;
  maxLoad: number;
}

/** Who somebody is, in a record that keeps it as it came. */
export type Person = Pick<Account, '_id' | 'displayname' | 'familyname' | 'email'>;
