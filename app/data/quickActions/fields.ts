import { entity as account } from 'app/data/accounts/entity';
import { entity as businessUnit } from 'app/data/businessUnits/entity';
import { entity as challenge } from 'app/data/challenges/entity';
import { entity as country } from 'app/data/countries/entity';
import { given, type FieldsOf } from 'app/data/framework/fields';
import { entity as organization } from 'app/data/organizations/entity';
import { entity as mediaObject } from 'app/data/photos/entity';
import { entity as siteAttribute } from 'app/data/siteAttributes/entity';
import { entity as site } from 'app/data/sites/entity';

import type { QuickAction, Validation } from './types';

const validation = {
  id: given,
  type: given,
  isValidated: given,
  validatedAt: given,
  auditor: { is: 'relation', of: account, isGiven: true },
} satisfies FieldsOf<Validation>;

/** What each field of a quick action is. */
const table = {
  isTranslated: given,
  id: given,
  name: { is: 'text', translated: 1, entry: 'name' },
  notes: { is: 'text', isShared: true },
  lang: given,
  author: { is: 'relation', of: account, isGiven: true },
  team: {
    owner: { is: 'relation', of: account, entry: 'owner' },
    coach: { is: 'relation', of: account, entry: 'coach' },
    collaborators: { is: 'list', of: account, isShared: true, entry: 'collaborators' },
  },
  location: {
    organization: { is: 'relation', of: organization, isGiven: true },
    businessUnit: { is: 'relation', of: businessUnit, entry: 'businessUnit' },
    country: { is: 'relation', of: country, entry: 'country' },
    site: { is: 'relation', of: site, entry: 'site' },
    tags: { is: 'list', of: siteAttribute, isShared: true, entry: 'siteAttributes' },
  },
  challenge: { is: 'relation', of: challenge },
  categories: { is: 'list', isShared: true, entry: 'categories' },
  priority: { is: 'value' },
  dueDate: { is: 'value' },
  currentPhase: given,
  status: { is: 'value', isGiven: true, entry: 'status' },
  beforePhase: {
    situation: { is: 'text', translated: 3 },
    situationTypes: { is: 'list', isShared: false },
    media: { is: 'list', of: mediaObject, isShared: true },
  },
  afterPhase: {
    solution: { is: 'text', translated: 2 },
    media: { is: 'list', of: mediaObject, isShared: true },
    suggestedTags: { is: 'list', of: siteAttribute, isShared: true },
  },
  reviewPhase: {
    costReduction: { is: 'record' },
    investment: { is: 'record' },
    revenue: { is: 'record' },
    estimationExplanation: { is: 'text', translated: 4 },
    timeTracking: { is: 'record', isSentWhole: true },
  },
  completedBy: { is: 'relation', of: account },
  completedAt: given,
  currencyMetadata: { is: 'record', isGiven: true },
  likedByMe: given,
  totalLikes: given,
  totalComments: given,
  totalShares: given,
  points: given,
  hasImplementationValidation: given,
  hasFinancialValidation: given,
  isHighlighted: given,
  validations: { implementation: validation, financial: validation },
  highlight: {
    highlightedAt: given,
    highlightedBy: { is: 'relation', of: account, isGiven: true },
  },
  createdAt: given,
  updatedAt: given,
} satisfies FieldsOf<QuickAction>;

export const fields: FieldsOf<QuickAction> = table;

/** For the stand-in back end, whose schemas have to take what people change. */
export type Fields = typeof table;
