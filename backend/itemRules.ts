// How a new idea or quick action starts, and what follows from its fields after each change.
import type { ImprovementIdea } from 'app/data/tesks/types';
import type { Id, Time } from 'app/utils/types';
import type { IdeaRecord, QuickActionRecord } from './database';
import { newId, now } from './ids';

interface NewItem {
  id?: Id;
  organization: Id;
  owner: Id;
  businessUnit: Id;
  country: Id;
  site: Id;
  lang: string;
  createdAt?: Time;
}

function startItem({ id = newId(), organization, createdAt = now() }: NewItem) {
  return {
    id,
    organization,
    name: '',
    notes: '',
    challenge: null,
    categories: [],
    priority: null,
    dueDate: null,
    likedBy: [],
    totalShares: 0,
    validations: {
      implementation: { id: newId(), validatedAt: null, auditor: null },
      financial: { id: newId(), validatedAt: null, auditor: null },
    },
    highlight: { highlightedAt: null, highlightedBy: null },
    createdAt,
    updatedAt: createdAt,
  };
}

export function startIdea(start: NewItem): IdeaRecord {
  const { owner, businessUnit, country, site, lang } = start;
  return {
    type: 'improvementIdea',
    ...startItem(start),
    lang,
    owner,
    coach: null,
    collaborators: [],
    implementedBy: [],
    businessUnit,
    country,
    site,
    siteAttributes: [],
    teskCondition: 'inProgress',
    teskState: 'captured',
    private: false,
    finishedAt: null,
    implementedAt: null,
    cycle: {
      relateProblem: '',
      relateIdea: '',
      relateResult: '',
      relatePhotos: [],
      experimentDone: '',
      experimentPhotos: null,
      expandLearn: null,
      expandSustain: null,
      expandPhotos: null,
      reviewNotImplementedExplanation: null,
      reviewImplemented: null,
      suggestedToSites: [],
      suggestedToAttributes: [],
      reviewComments: null,
      financialInformationCaptured: null,
      reviewCostReductionPerMonth: null,
      reviewNewRevenuePerMonth: null,
      reviewTotalInvestmentMade: null,
      reviewTimeReductionByMonth: null,
      reviewTimeInvested: null,
      relateVideos: [],
      experimentVideos: [],
      expandVideos: [],
      expandPhoto: null,
    },
  };
}

export function startQuickAction(start: NewItem): QuickActionRecord {
  const { owner, businessUnit, country, site, lang } = start;
  const nothingCaptured = () => ({ capturedValue: null, calculatedValue: null });
  return {
    type: 'quickAction',
    ...startItem(start),
    lang,
    author: owner,
    team: { owner, coach: null, collaborators: [] },
    location: { businessUnit, country, site, tags: [] },
    currentPhase: 'before',
    status: 'inProgress',
    beforePhase: { situation: '', situationTypes: [], media: [] },
    afterPhase: { solution: '', media: [], suggestedTags: [] },
    reviewPhase: {
      costReduction: nothingCaptured(),
      investment: nothingCaptured(),
      revenue: nothingCaptured(),
      estimationExplanation: '',
    },
    completedBy: null,
    completedAt: null,
  };
}

/** `finishedAt` is the client's to say only for an idea that failed. */
export function settleIdea(idea: IdeaRecord, finishedAt?: Time | null): void {
  const condition = conditionOf(idea);
  if (condition !== idea.teskCondition) {
    const finished = condition === 'implemented' ? now() : null;
    Object.assign(idea, {
      teskCondition: condition,
      finishedAt: finished,
      implementedAt: finished,
    });
  }
  if (condition === 'failed' && finishedAt !== undefined) idea.finishedAt = finishedAt;
}

function conditionOf({ cycle }: IdeaRecord): ImprovementIdea['teskCondition'] {
  if (cycle.reviewImplemented === 2) return 'implemented';
  if (cycle.reviewImplemented === -1) return 'notImplemented';
  return cycle.verify === false ? 'failed' : 'inProgress';
}

export function settleQuickAction(quickAction: QuickActionRecord): void {
  const situation = quickAction.beforePhase.situation.trim();
  const solution = quickAction.afterPhase.solution.trim();
  const isCompleted = Boolean(situation && solution);
  quickAction.currentPhase = !situation ? 'before' : !solution ? 'after' : 'review';
  quickAction.status = isCompleted ? 'completed' : 'inProgress';
  quickAction.completedAt = isCompleted ? (quickAction.completedAt ?? now()) : null;
}
