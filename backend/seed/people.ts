/*
 * Creates accounts 1 to 41 by laying small bundles of fields over one set of defaults. Numbers 1
 * to 13 are written out and cover the roles and the stages of registration, 14 to 38 come from a
 * table of colleagues, and 39 to 41 belong to the other two organisations. The numbers are
 * positions that the other seeders use to name owners, coaches and assignees, so they have to stay
 * put.
 */
import type { AccountRecord, Database } from '../database';
import { BIRCH, CEDAR, ALDER, inDays, seedId, seedIds } from './ids';

type Own = Partial<AccountRecord>;

/**
 * The place everybody gets unless their own bundle says otherwise.
 */
const hamburg: Own = {
  organization: ALDER,
  businessUnit: seedId('businessUnit', 1),
  country: seedId('country', 1),
  site: seedId('site', 1),
};
/**
 * Same business unit and country as Hamburg, so replacing the site is enough; Lviv has to change
 * the country as well.
 */
const leipzig: Own = { ...hamburg, site: seedId('site', 2) };
const lviv: Own = { ...hamburg, country: seedId('country', 2), site: seedId('site', 3) };
const durban: Own = {
  organization: BIRCH,
  businessUnit: seedId('businessUnit', 4),
  country: seedId('country', 4),
  site: seedId('site', 5),
};
const puebla: Own = {
  organization: CEDAR,
  businessUnit: seedId('businessUnit', 5),
  country: seedId('country', 5),
  site: seedId('site', 6),
};
/**
 * The nulls must be spelled out, because leaving the fields away would let the Hamburg defaults
 * through.
 */
const nowhere: Own = { ...hamburg, businessUnit: null, country: null, site: null };

/**
 * Shifted by one because media 1 is the logo: account 1 gets media 2, account 8 gets media 9.
 */
const portrait = (number: number): Own => ({ photo: seedId('media', number + 1) });
/**
 * Blanks the names that `add` takes from its `name` argument; the address is still derived from
 * that argument.
 */
const nameless: Own = { displayname: '', familyname: '' };

/**
 * The position in this list gives the account number, starting at 14. A row put in the middle
 * would shift the people after it, whom other seeders address by number, and a 26th row would
 * reach 39, which is taken below. The Cyrillic name brings its own email because `plainLetters`
 * would leave nothing of it.
 */
const COLLEAGUES: [name: string, position: string, own?: Own][] = [
  ['Ayşe Yılmaz', 'Painter', { skills: ['Spray painting', 'Colour matching'], language: 'tr' }],
  ['Lena Vogt', 'Shift leader', { skills: ['Moderation', 'First aid'], language: 'de' }],
  ['Tomasz Wójcik', 'Maintenance technician', { skills: ['Hydraulics', 'PLC', 'Welding'] }],
  ['Magda Zielińska', 'Packer'],
  ['Sofia Marchetti', 'Line operator', { skills: ['Soldering'], language: 'it' }],
  ['João Pereira', 'Forklift driver', { language: 'pt' }],
  ['Ngozi Okafor', 'Safety officer', { skills: ['Risk assessment', 'Fire protection'] }],
  ['Per Lindqvist', 'Buyer'],
  ['Hannelore von der Heide-Kaltenbrunn', 'Head of production planning', { language: 'de' }],
  ['Yuki Tanaka', 'Toolmaker', { skills: ['Milling', 'Kaizen', 'CAD'], language: 'ja' }],
  ['Min-jun Park', 'Quality engineer', { skills: ['Six Sigma', 'Statistics'], language: 'ko' }],
  ['Élodie Lefèvre', 'Warehouse clerk', { language: 'fr' }],
  ['Rashid Al-Farsi', 'Press operator'],
  ['Katarzyna Nowak', 'Trainer', { skills: ['Teaching', 'Onboarding'] }],
  ['Sven Petersen', 'Electrician', { skills: ['High voltage'] }],
  ['Олена Коваленко', 'Інженерка', { email: 'olena@example.com', language: 'uk' }],
  ['Matteo Ricci', 'Line operator', { language: 'it' }],
  ['Ingrid Sørensen', 'Nurse', { skills: ['First aid', 'Ergonomics'] }],
  ['Ahmed Hassan', 'Welder', { skills: ['Welding', 'Photography'] }],
  ['Paula Schmidt', 'Apprentice', { language: 'de' }],
  ['Uwe Krause', 'Shift leader', { language: 'de' }],
  ['Jana Hofmann', 'Energy manager', { skills: ['Energy audits'], language: 'de' }],
  ['Mai Nguyen', 'Line operator'],
  ['Carlos Romero', 'Cleaner', { language: 'es' }],
  ['Friederike Lange', 'Works council', { skills: ['Listening'], language: 'de' }],
];

export function seedPeople(db: Database, passwordHash: string): void {
  // Three layers, the later ones winning: the defaults, the Hamburg place, then `own`. That is how
  // `durban` can replace even the organisation. The address depends on the first name alone, so
  // two people who share one would get the same address.
  const add = (number: number, name: string, own: Own) => {
    // Only the first word is the display name: “Hannelore von der Heide-Kaltenbrunn” splits into
    // “Hannelore” and “von der Heide-Kaltenbrunn”. A single word such as “Lars” leaves the family
    // name empty.
    const [displayname = '', ...familyNames] = name.split(' ');
    // Higher numbers are older: account 1 dates from 201 days ago, account 41 from 241.
    const createdAt = inDays(-200 - number);
    db.accounts.add({
      id: seedId('account', number),
      organization: ALDER,
      email: `${plainLetters(displayname)}@example.com`,
      displayname,
      familyname: familyNames.join(' '),
      skills: [],
      photo: null,
      language: 'en',
      status: 'joined',
      isDeleted: false,
      tocsHasAccepted: true,
      isCoach: false,
      isSiteAdmin: false,
      isBusinessUnitAdmin: false,
      isOrganizationAdmin: false,
      isAdmin: false,
      canDoFinancialValidation: false,
      receiveEmailNotifications: true,
      receiveEmailReports: true,
      receivePushNotifications: true,
      shareAnalytics: true,
      businessUnit: null,
      country: null,
      site: null,
      siteAttributes: [],
      joinedAt: createdAt,
      createdAt,
      updatedAt: createdAt,
      passwordHash,
      ...hamburg,
      ...own,
    });
  };
  // Somebody who has not registered yet has no password.
  const invited: Own = { joinedAt: null, tocsHasAccepted: false, passwordHash: null };

  add(1, 'Anna Albers', {
    ...portrait(1),
    nickname: 'Annie',
    position: 'Line operator',
    employeeId: 'A-1001',
    skills: ['Welding', 'Kaizen', 'First aid'],
    phoneCountryCode: '49',
    phoneISOCountryCode: 'DE',
    phoneNumber: '401234567',
    siteAttributes: seedIds('siteAttribute', 1, 3),
  });
  add(2, 'Bernd Becker', {
    ...portrait(2),
    isCoach: true,
    language: 'de',
    position: 'Coach',
    skills: ['Moderation', 'A3', 'Konflikte lösen'],
    siteAttributes: seedIds('siteAttribute', 1),
  });
  add(3, 'Carla Conti', {
    ...portrait(3),
    isSiteAdmin: true,
    position: 'Site manager',
    skills: ['Gemba walks', 'Budgets'],
    siteAttributes: seedIds('siteAttribute', 1, 2, 4),
  });
  add(4, 'Dmytro Danylenko', {
    ...lviv,
    ...portrait(4),
    isBusinessUnitAdmin: true,
    language: 'uk-UA',
  });
  add(5, 'Erika Ebert', { ...leipzig, ...portrait(5), isOrganizationAdmin: true, language: 'de' });
  add(6, 'Farid Faez', { ...portrait(6), canDoFinancialValidation: true, position: 'Controller' });
  add(7, 'Gina Grant', { ...portrait(7), isAdmin: true, canDoFinancialValidation: true });
  add(8, 'Hugo Hansen', {
    ...portrait(8),
    isCoach: true,
    position: 'Coach',
    skills: ['5S', 'SMED'],
  });
  // Has joined, but belongs to no business unit, country or site.
  add(9, 'Iris Ivers', nowhere);
  add(10, 'Jan Jansen', { isDeleted: true });
  // Invited but still carrying a name and the Hamburg place; number 12 has neither.
  add(11, 'Kira Kern', { ...invited, status: 'pending' });
  add(12, 'Lars', { ...nowhere, ...invited, ...nameless, status: 'created' });
  // Joined without a name and without having accepted the terms. An explicit `undefined` still
  // overrides in a spread, so the default 'en' does not apply here.
  add(13, 'Mila', {
    ...nameless,
    tocsHasAccepted: false,
    shareAnalytics: false,
    language: undefined,
  });
  COLLEAGUES.forEach(([name, position, own], i) => {
    // Numbers 14 to 33, the first twenty rows, work in Hamburg, and 34 to 38 in Leipzig. `own`
    // follows the place and the position, so a row may override either.
    const number = 14 + i;
    add(number, name, { ...(number <= 33 ? hamburg : leipzig), position, ...own });
  });
  add(39, 'Nomsa Nkosi', { ...durban, language: 'en' });
  add(40, 'Olga Ortiz', { ...puebla, language: 'en' });
  add(41, 'Pavel Petrov', { ...puebla, isCoach: true, authenticationType: 'auth0' });
}

/** "Ayşe" has the address ayse@example.com. */
const plainLetters = (name: string): string =>
  name
    .toLowerCase()
    .normalize('NFD')
    .replace(/[^a-z]/g, '');
