/*
 * Lays the ground the other records stand on: three organisations, their business units, countries
 * and sites, and for Alder the objectives and tags too. Rows refer to one another by seed number,
 * from country to unit and from site to country, and nothing checks that the target exists.
 * People, routines and quick actions use the same numbers for their places, so a changed number
 * has to be changed there as well.
 */
import type { SiteAttribute } from 'app/data/siteAttributes/types';
import type { Category, Id } from 'app/utils/types';
import type { Database, OrganizationRecord, SiteRecord } from '../database';
import { ALDER, BIRCH, CEDAR, inDays, seedId, seedIds } from './ids';

export function seedPlaces(db: Database): void {
  // `sitesAvailable` equals the four sites that `seedSites` gives Alder; the other two
  // organisations have one each and keep the default of 1.
  addOrganization(db, ALDER, {
    name: 'Alder Works',
    language: 'en',
    currency: 'EUR',
    authenticationType: 'password',
    cycleContext: 'pdca',
    mobileLogo: seedId('media', 1),
    privacyPolicyURL: 'https://example.com/privacy',
    sitesAvailable: 4,
  });
  // Quick actions are off here while ideas stay on by default. Cedar is the reverse, so both
  // one-sided settings exist.
  addOrganization(db, BIRCH, {
    name: 'Birch Works',
    language: 'zu',
    currency: 'USD',
    authenticationType: 'azure',
    featuresEnabled__quickAction: false,
    featuresEnabled__translation: false,
    hasIntercomDisabled: true,
    mediaProvider: 'EXTERNAL_AZURE_STORAGE_SERVICE',
    storageContainer: 'birch',
  });
  addOrganization(db, CEDAR, {
    name: 'Cedar Works',
    language: 'es',
    currency: 'USD',
    authenticationType: 'google',
    featuresEnabled__improvementIdea: false,
    mediaProvider: 'EXTERNAL_MINIO',
  });

  // Number, organisation and name. Unit 3 has no country below it.
  const units: [number, Id, string][] = [
    [1, ALDER, 'Manufacturing'],
    [2, ALDER, 'Logistics'],
    [3, ALDER, 'New Ventures'],
    [4, BIRCH, 'Birch Production'],
    [5, CEDAR, 'Cedar Production'],
  ];
  for (const [number, organization, name] of units) {
    db.businessUnits.add({ id: seedId('businessUnit', number), organization, name });
  }

  // Number, organisation, number of the business unit, country code and name. Poland hangs under
  // unit 2, the other two Alder countries under unit 1.
  const countries: [number, Id, number, string, string][] = [
    [1, ALDER, 1, 'DE', 'Germany'],
    [2, ALDER, 1, 'UA', 'Ukraine'],
    [3, ALDER, 2, 'PL', 'Poland'],
    [4, BIRCH, 4, 'ZA', 'South Africa'],
    [5, CEDAR, 5, 'MX', 'Mexico'],
  ];
  for (const [number, organization, unit, code, name] of countries) {
    const businessUnit = seedId('businessUnit', unit);
    db.countries.add({ id: seedId('country', number), organization, businessUnit, code, name });
  }

  seedSites(db);
  seedTags(db);

  // Objectives 1 and 3 carry the same name but are separate records: Hamburg uses 1 and 2, Lviv
  // uses 3. A name is therefore no key to an objective.
  ['Fewer accidents', 'Shorter changeovers', 'Fewer accidents'].forEach((name, i) =>
    db.objectives.add({
      id: seedId('objective', i + 1),
      organization: ALDER,
      name,
      createdAt: inDays(-300),
      updatedAt: inDays(-300),
    }),
  );
}

/**
 * The type forces each caller to give the four fields without a default; the rest is optional and
 * overrides what stands here.
 */
function addOrganization(
  db: Database,
  id: Id,
  own: Pick<OrganizationRecord, 'name' | 'language' | 'currency' | 'authenticationType'> &
    Partial<OrganizationRecord>,
): void {
  // An organisation belongs to itself, so its id is also its `organization`.
  db.organizations.add({
    id,
    organization: id,
    type: 'customer',
    featuresEnabled__quickAction: true,
    featuresEnabled__improvementIdea: true,
    featuresEnabled__problemSolving: false,
    featuresEnabled__translation: true,
    mobileLogo: null,
    hasIntercomDisabled: false,
    mediaProvider: 'AWS_S3',
    sitesAvailable: 1,
    canBeDeleted: false,
    isDeleted: false,
    isEnabled: true,
    ...own,
  });
}

/**
 * Sites that name no categories are handed this very array, while Hamburg and Lviv spread it into
 * longer lists of their own.
 */
const FEW_CATEGORIES: Category[] = ['waste', 'quality', 'cost'];

/**
 * Turns the pairs into objects. The empty-string defaults never take effect, since each row holds
 * two strings; they keep `undefined` out of the resulting type. The order matters because Lviv
 * takes a slice from the front.
 */
const SITUATION_TYPES = [
  ['5s', 'sort'],
  ['5s', 'set_in_order'],
  ['safety_hazard', 'minor'],
  ['safety_hazard', 'critical'],
  ['equipment_abnormality', 'minor_flaw'],
  ['equipment_abnormality', 'unsafe_place'],
  ['operations', 'quality_near_miss'],
  ['quality_defects', 'loose'],
  ['quality_defects', 'missing'],
].map(([type = '', situation = '']) => ({ type, situation }));

function seedSites(db: Database): void {
  // `country` is a seed number that is turned into an id here. A site that passes only the four
  // required fields ends up without objectives or situation types and with the short list of
  // categories, as Leipzig does.
  const add = (
    number: number,
    organization: Id,
    country: number,
    own: Pick<SiteRecord, 'name' | 'currency' | 'language' | 'timezone'> & Partial<SiteRecord>,
  ) =>
    db.sites.add({
      id: seedId('site', number),
      organization,
      country: seedId('country', country),
      objectives: [],
      categories: FEW_CATEGORIES,
      situationTypes: [],
      ...own,
    });

  add(1, ALDER, 1, {
    name: 'Hamburg',
    currency: 'EUR',
    language: 'de',
    timezone: 'Europe/Berlin',
    objectives: seedIds('objective', 1, 2),
    categories: [...FEW_CATEGORIES, 'efficiency_or_time', 'health_and_safety', 'sustainability'],
    situationTypes: SITUATION_TYPES,
  });
  add(2, ALDER, 1, {
    name: 'Leipzig',
    currency: 'EUR',
    language: 'de',
    timezone: 'Europe/Berlin',
  });
  // The slice keeps the first four pairs, the two of `5s` and the two of `safety_hazard`.
  add(3, ALDER, 2, {
    name: 'Lviv',
    currency: 'UAH',
    language: 'uk',
    timezone: 'Europe/Kyiv',
    objectives: seedIds('objective', 3),
    categories: [...FEW_CATEGORIES, 'security'],
    situationTypes: SITUATION_TYPES.slice(0, 4),
  });
  add(4, ALDER, 3, {
    name: 'Poznan',
    currency: 'PLN',
    language: 'pl',
    timezone: 'Europe/Warsaw',
  });
  add(5, BIRCH, 4, {
    name: 'Durban',
    currency: 'USD',
    language: 'zu',
    timezone: 'Africa/Johannesburg',
  });
  add(6, CEDAR, 5, {
    name: 'Puebla',
    currency: 'USD',
    language: 'es',
    timezone: 'America/Mexico_City',
    situationTypes: SITUATION_TYPES,
  });
}

/**
 * Tags have two levels: attributes belong to a business unit, and each site attribute ties one of
 * them to a site under a name of its own. Records elsewhere refer to the site attributes, numbered
 * 1 to 7 by their row.
 */
function seedTags(db: Database): void {
  const attributes: [SiteAttribute['type'], string][] = [
    ['area', 'Assembly'],
    ['area', 'Paint shop'],
    ['product', 'Gearboxes'],
    ['other', 'Night shift'],
  ];
  attributes.forEach(([type, name], i) =>
    db.attributes.add({
      id: seedId('attribute', i + 1),
      organization: ALDER,
      businessUnit: seedId('businessUnit', 1),
      type,
      name,
    }),
  );

  // Number of the parent attribute, of the site, and the tag's own name and type.
  const tags: [number, number, SiteAttribute['type'], string][] = [
    [1, 1, 'area', 'Assembly line 1'],
    [2, 1, 'area', 'Paint shop north'],
    [3, 1, 'product', 'Gearbox G4'],
    [4, 1, 'other', 'Night shift Hamburg'],
    [1, 3, 'area', 'Assembly Lviv'],
    [3, 3, 'product', 'Gearbox G2'],
    [4, 4, 'other', 'Night shift Poznan'],
  ];
  tags.forEach(([parent, site, type, name], i) =>
    db.siteAttributes.add({
      id: seedId('siteAttribute', i + 1),
      organization: ALDER,
      site: seedId('site', site),
      parentAttribute: seedId('attribute', parent),
      type,
      name,
    }),
  );
}
