import type { QuickAction, Validation } from 'app/data/quickActions/types';
import type { StreamItem } from 'app/data/streamItems/types';
import type { ImprovementIdea } from 'app/data/tesks/types';
import type { Id } from 'app/utils/types';
import { exchangeRate } from '../currencies';
import type { IdeaRecord, Item, QuickActionRecord, Sent } from '../database';
import {
  completedAtOf,
  isCompleted,
  photosOf,
  placeOf,
  pointsOf,
  statusOf,
  teamOf,
} from '../items';
import type { View } from '../view';
import { embedAccount, embedAccounts } from './accounts';
import { embedMedia, embedPhotos } from './media';
import { embedBusinessUnit, embedCountry, embedSite, embedSiteAttribute } from './places';

export function embedIdea(view: View, idea: IdeaRecord): Sent<ImprovementIdea> {
  const { id, type, likedBy, validations, highlight, cycle, ...own } = idea;
  const { implementation, financial } = validations;
  const { currentCurrency, exchangeRate: exchangeRateFromGlobal } = currencies(view, idea);
  const [firstPhoto] = cycle.relatePhotos;
  return {
    _id: id,
    id,
    ...own,
    ...embedTeam(view, idea),
    hasCoach: own.coach !== null,
    implementedBy: embedAccounts(view, own.implementedBy),
    likes: embedAccounts(view, likedBy),
    ...embedPlace(view, idea),
    attachments: [],
    ...counts(view, idea),
    commentsTotal: countComments(view, id),
    financialMetadata: { currency: currentCurrency, exchangeRateFromGlobal },
    highlight__isHighlighted: highlight.highlightedAt ? true : null,
    highlight__hasAnswer: highlight.highlightedAt !== null,
    highlight__highlightedAt: highlight.highlightedAt,
    highlight__highlightedBy: embedPerson(view, highlight.highlightedBy),
    validations__implementation__isValidated: implementation.validatedAt ? true : null,
    validations__implementation__hasAnswer: implementation.validatedAt !== null,
    validations__implementation__validatedAt: implementation.validatedAt,
    validations__implementation__validatedBy: embedPerson(view, implementation.auditor),
    validations__financial__isValidated: financial.validatedAt ? true : null,
    validations__financial__validatedAt: financial.validatedAt,
    validations__financial__validatedBy: embedPerson(view, financial.auditor),
    cycle: {
      ...cycle,
      relatePhotos: embedPhotos(view, cycle.relatePhotos),
      relatePhoto: firstPhoto ? embedMedia(view, firstPhoto) : null,
      experimentPhotos: cycle.experimentPhotos && embedPhotos(view, cycle.experimentPhotos),
      expandPhotos: cycle.expandPhotos && embedPhotos(view, cycle.expandPhotos),
    },
  };
}

export function embedQuickAction(view: View, quickAction: QuickActionRecord): Sent<QuickAction> {
  const { type, organization, likedBy, validations, highlight, location, ...own } = quickAction;
  const { siteAttributes: tags, ...place } = embedPlace(view, quickAction);
  return {
    ...own,
    author: embedAccount(view, own.author),
    team: embedTeam(view, quickAction),
    location: { organization, ...place, tags },
    beforePhase: { ...own.beforePhase, media: embedPhotos(view, own.beforePhase.media) },
    afterPhase: {
      ...own.afterPhase,
      media: embedPhotos(view, own.afterPhase.media),
      suggestedTags: own.afterPhase.suggestedTags.map((tag) => embedSiteAttribute(view, tag)),
    },
    completedBy: embedPerson(view, own.completedBy),
    currencyMetadata: currencies(view, quickAction),
    ...counts(view, quickAction),
    totalComments: countComments(view, own.id),
    ...embedAnswers(view, quickAction),
  };
}

export function embedStreamItem(view: View, item: Item): Sent<StreamItem> {
  const { id, type, name, organization, categories, challenge, createdAt, updatedAt } = item;
  const { points, totalLikes, totalShares } = counts(view, item);
  const [image] = photosOf(item);
  return {
    id,
    type,
    name,
    image: image ? embedMedia(view, image) : null,
    ...embedTeam(view, item),
    organization,
    ...embedPlace(view, item),
    attributes: [],
    status: statusOf(item),
    categories,
    points,
    totalLikes,
    totalComments: countComments(view, id),
    totalShares,
    challengeId: challenge,
    createdAt,
    updatedAt,
    implemented: isCompleted(item),
    completedAt: completedAtOf(item),
    ...embedAnswers(view, item),
    metadata: item.type === 'quickAction' ? embedQuickAction(view, item) : embedIdea(view, item),
  };
}

const embedPerson = (view: View, id: Id | null) => (id ? embedAccount(view, id) : null);

function embedTeam(view: View, item: Item) {
  const { owner, coach, collaborators } = teamOf(item);
  return {
    owner: embedAccount(view, owner),
    coach: embedPerson(view, coach),
    collaborators: embedAccounts(view, collaborators),
  };
}

function embedPlace(view: View, item: Item) {
  const { businessUnit, country, site, siteAttributes } = placeOf(item);
  return {
    businessUnit: embedBusinessUnit(view, businessUnit),
    country: embedCountry(view, country),
    site: embedSite(view, site),
    siteAttributes: siteAttributes.map((tag) => embedSiteAttribute(view, tag)),
  };
}

function embedAnswers(view: View, { validations, highlight }: Item) {
  const { implementation, financial } = validations;
  const embedValidation = (type: Validation['type']): Validation => ({
    ...validations[type],
    type,
    isValidated: validations[type].validatedAt !== null,
    auditor: embedPerson(view, validations[type].auditor),
  });
  return {
    hasImplementationValidation: implementation.validatedAt !== null,
    hasFinancialValidation: financial.validatedAt !== null,
    isHighlighted: highlight.highlightedAt !== null,
    validations: {
      implementation: embedValidation('implementation'),
      financial: embedValidation('financial'),
    },
    highlight: {
      highlightedAt: highlight.highlightedAt,
      highlightedBy: embedPerson(view, highlight.highlightedBy),
    },
  };
}

function counts({ caller }: View, item: Item) {
  return {
    likedByMe: item.likedBy.includes(caller.id),
    totalLikes: item.likedBy.length,
    totalShares: item.totalShares,
    points: pointsOf(item),
  };
}

function countComments({ db, caller }: View, commentable: Id): number {
  return db.comments
    .of(caller.organization)
    .filter((comment) => comment.commentable === commentable).length;
}

function currencies({ db }: View, item: Item) {
  const currentCurrency = db.sites.get(placeOf(item).site).currency;
  const globalCurrency = db.organizations.get(item.organization).currency;
  return {
    currentCurrency,
    globalCurrency,
    exchangeRate: exchangeRate(currentCurrency, globalCurrency),
  };
}
