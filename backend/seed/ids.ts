import type { Id, Time } from 'app/utils/types';

const KINDS = {
  account: '01',
  organization: '02',
  businessUnit: '03',
  country: '04',
  site: '05',
  attribute: '06',
  siteAttribute: '07',
  objective: '08',
  media: '09',
  idea: '10',
  quickAction: '11',
  challenge: '12',
  comment: '13',
  routineDefinition: '14',
  checklist: '15',
  routine: '16',
  finding: '17',
  team: '18',
  group: '19',
  notification: '20',
};

/** The id of a seed record: it can be told from the record's kind and number. */
export const seedId = (kind: keyof typeof KINDS, number: number): Id =>
  `5eed${KINDS[kind]}${String(number).padStart(18, '0')}`;

export const seedIds = (kind: keyof typeof KINDS, ...numbers: number[]): Id[] =>
  numbers.map((number) => seedId(kind, number));

/** A moment some days from now (negative: ago), so that "soon" and "last week" stay true. */
export const inDays = (days: number): Time =>
  new Date(Date.now() + days * 24 * 60 * 60 * 1000).toISOString();

export const range = (first: number, last: number): number[] =>
  Array.from({ length: last - first + 1 }, (_, i) => first + i);

export const ALDER = seedId('organization', 1);
export const BIRCH = seedId('organization', 2);
export const CEDAR = seedId('organization', 3);
