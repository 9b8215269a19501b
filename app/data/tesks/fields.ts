import { entity as account } from 'app/data/accounts/entity';
import { entity as businessUnit } from 'app/data/businessUnits/entity';
import { entity as challenge } from 'app/data/challenges/entity';
import { entity as country } from 'app/data/countries/entity';
import { given, type FieldsOf } from 'app/data/framework/fields';
import { entity as organization } from 'app/data/organizations/entity';
import { entity as mediaObject } from 'app/data/photos/entity';
import { entity as siteAttribute } from 'app/data/siteAttributes/entity';
import { entity as site } from 'app/data/sites/entity';

import type { ImprovementIdea } from './types';

/** What each field of an improvement idea is. */
const table = {
  isTranslated: given,
  _id: given,
  id: given,
  name: { is: 'text', translated: 1, entry: 'name' },
  notes: { is: 'text', isShared: true },
  localImage: given,
  lang: given,
  owner: { is: 'relation', of: account, entry: 'owner' },
  coach: { is: 'relation', of: account, entry: 'coach' },
  hasCoach: given,
  collaborators: { is: 'list', of: account, isShared: true, entry: 'collaborators' },
  implementedBy: { is: 'list', of: account, isShared: false },
  likes: { is: 'list', of: account, isGiven: true },
  challenge: { is: 'relation', of: challenge },
  organization: { is: 'relation', of: organization, isGiven: true },
  businessUnit: { is: 'relation', of: businessUnit, entry: 'businessUnit' },
  country: { is: 'relation', of: country, entry: 'country' },
  site: { is: 'relation', of: site, entry: 'site' },
  siteAttributes: { is: 'list', of: siteAttribute, isShared: true, entry: 'siteAttributes' },
  categories: { is: 'list', isShared: true, entry: 'categories' },
  priority: { is: 'value' },
  dueDate: { is: 'value' },
  teskCondition: { is: 'value', isGiven: true, entry: 'status' },
  teskState: given,
  private: given,
  attachments: { is: 'list', isGiven: true },
  likedByMe: given,
  totalLikes: given,
  commentsTotal: given,
  totalShares: given,
  points: given,
  financialMetadata: { is: 'record', isGiven: true },
  createdAt: given,
  updatedAt: given,
  finishedAt: { is: 'value' },
  implementedAt: given,
  highlight__isHighlighted: given,
  highlight__hasAnswer: given,
  highlight__highlightedAt: given,
  highlight__highlightedBy: { is: 'record', isGiven: true },
  validations__implementation__isValidated: given,
  validations__implementation__hasAnswer: given,
  validations__implementation__validatedAt: given,
  validations__implementation__validatedBy: { is: 'record', isGiven: true },
  validations__financial__isValidated: given,
  validations__financial__validatedAt: given,
  validations__financial__validatedBy: { is: 'record', isGiven: true },
  cycle: {
    relateProblem: { is: 'text', isAnswer: true, translated: 2 },
    relateIdea: { is: 'text', isAnswer: true, translated: 3 },
    relateResult: { is: 'text', isAnswer: true, translated: 4 },
    relatePhotos: { is: 'list', of: mediaObject, isShared: true },
    relatePhoto: { is: 'record', isGiven: true },
    experimentDone: { is: 'text', isAnswer: true, translated: 7 },
    experimentPhotos: { is: 'list', of: mediaObject, isShared: true },
    verify: { is: 'value' },
    expandLearn: { is: 'text', isAnswer: true, translated: 5 },
    expandSustain: { is: 'text', isAnswer: true, translated: 6 },
    expandPhotos: { is: 'list', of: mediaObject, isShared: true },
    reviewNotImplementedExplanation: { is: 'text', isAnswer: true, translated: 9 },
    reviewImplemented: { is: 'value' },
    suggestedToSites: { is: 'list', isShared: true },
    suggestedToAttributes: { is: 'list', isShared: true },
    reviewComments: { is: 'text', isAnswer: true, translated: 8 },
    financialInformationCaptured: { is: 'record' },
    reviewCostReductionPerMonth: { is: 'value' },
    reviewNewRevenuePerMonth: { is: 'value' },
    reviewTotalInvestmentMade: { is: 'value' },
    reviewTimeReductionByMonth: { is: 'value' },
    reviewTimeInvested: { is: 'value' },
    relateVideos: { is: 'list', isGiven: true },
    experimentVideos: { is: 'list', isGiven: true },
    expandVideos: { is: 'list', isGiven: true },
    expandPhoto: given,
    expandImplement: given,
  },
} satisfies FieldsOf<ImprovementIdea>;

export const fields: FieldsOf<ImprovementIdea> = table;

/** For the stand-in back end, whose schemas have to take what people change. */
export type Fields = typeof table;
