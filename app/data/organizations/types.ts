import type { Id } from 'app/utils/types';
import type { Attribute } from 'app/data/attributes/types';
import type { BusinessUnit } from 'app/data/businessUnits/types';
import type { Country } from 'app/data/countries/types';
import type { Ref } from 'app/data/framework';
import type { MediaObject } from 'app/data/photos/types';
import type { SiteAttribute } from 'app/data/siteAttributes/types';
import type { Site } from 'app/data/sites/types';

export interface Organization {
  _id: Id;
  name: string;
  type: string; // type: for analytics and flags
  language: string;
  currency: string; // "en"; "EUR"
  authenticationType: string; // contains "google" or "azure": no password change in the app
  cycleContext?: 'pdca'; // stage titles Plan, Do, Check, Adjust, Review; absent: the other set
  featuresEnabled__quickAction: boolean;
  featuresEnabled__improvementIdea: boolean;
  featuresEnabled__problemSolving: boolean; // not read
  featuresEnabled__translation: boolean;
  mobileLogo: Ref<MediaObject> | null;
  privacyPolicyURL?: string;
  hasIntercomDisabled: boolean; // true: no support chat
  mediaProvider: 'AWS_S3' | 'EXTERNAL_MINIO' | 'EXTERNAL_AZURE_STORAGE_SERVICE';
  providers__azure_storage_storageURL?: string; // container address, no closing slash; Azure only
  sitesAvailable: number;
  canBeDeleted: boolean;
  isDeleted: boolean;
  isEnabled: boolean; // not read
  businessUnits?: Ref<BusinessUnit>[]; // only in the tree
}

export interface OrganizationTree extends Omit<Organization, 'businessUnits'> {
  // every list present, empty ones too
  businessUnits: (Omit<BusinessUnit, 'countries'> &
    ByType<Attribute> & {
      countries: (Omit<Country, 'sites'> & {
        sites: (Omit<Site, 'siteAttributes'> & { siteAttributes: ByType<SiteAttribute> })[];
      })[];
    })[];
}

export interface ByType<T> {
  areas: T[];
  products: T[];
  others: T[];
}
