import { createSelector, weakMapMemoize } from 'reselect';
import {
  createByIdSelector,
  createListSelector,
  KEEP_SAME_LIST,
  type Read,
  type Stored,
  tableOf,
} from 'app/data/framework';
import { activeImprovementIdeaId } from 'app/state/appState/selectors';
import type { RootState } from 'app/state/store';
import type { Id } from 'app/utils/types';
import { entity } from './entity';
import type { ImprovementIdea } from './types';

type Idea = Read<ImprovementIdea>;
type IdeaWithId = Idea & { id: Id };

export const tesksSelector = tableOf('tesks');

const storedCurrentTesk = (state: RootState): Stored<ImprovementIdea> | undefined =>
  tesksSelector(state)[activeImprovementIdeaId(state)];

/** A copy that its reader may change. */
export const normalizedCurrentTeskSelector = createSelector(
  storedCurrentTesk,
  (idea) => idea && (JSON.parse(JSON.stringify(idea)) as Stored<ImprovementIdea>),
);

const readById = createByIdSelector(entity);

const copyWithId = weakMapMemoize((idea: Idea): IdeaWithId => ({ ...idea, id: idea._id }));

/** Screens handle ideas beside quick actions, which have `id` only; ideas made here have `_id` only. */
const withId = (idea: Idea): IdeaWithId =>
  idea.id === idea._id ? (idea as IdeaWithId) : copyWithId(idea);

export const teskListSelector = createSelector(
  createListSelector(entity),
  (ideas) => ideas.map(withId),
  KEEP_SAME_LIST,
);

export const improvementIdeaById = (state: RootState, id: Id): IdeaWithId | undefined => {
  const idea = readById(state, id);
  return idea && withId(idea);
};

export const improvementIdeaByIdFactory = () => (state: RootState, id: Id) =>
  improvementIdeaById(state, id);

export const currentTeskSelector = (state: RootState) =>
  improvementIdeaById(state, activeImprovementIdeaId(state));

/** The idea that the idea view shows. */
export const activeImprovementIdea = currentTeskSelector;

export const sessionTokenSelector = (state: RootState) => state.session?.current;

const HOUR = 60 * 60 * 1000;

/** What analytics events about the active idea carry along; null when there is none. */
export const mixpanelSelector = (state: RootState) => {
  const idea = currentTeskSelector(state);
  if (!idea) return null;
  return summaryOf(idea, Math.trunc((Date.now() - Date.parse(idea.createdAt)) / HOUR));
};

const summaryOf = weakMapMemoize((idea: Idea, durationInHours: number) => {
  const { cycle } = idea;
  return {
    durationInDays: Math.trunc(durationInHours / 24),
    durationInHours,
    implemented: cycle.reviewImplemented === 2,
    verified: Boolean(cycle.verify),
    benefits: [...new Set(idea.categories)],
    costReduction: cycle.reviewCostReductionPerMonth ?? 0,
    revenueGenerated: cycle.reviewNewRevenuePerMonth ?? 0,
    investmentMade: cycle.reviewTotalInvestmentMade ?? 0,
    isValidatedForImplementation: Boolean(idea.validations__implementation__isValidated),
    isHighlighted: Boolean(idea.highlight__isHighlighted),
    isValidatedForFinance: Boolean(idea.validations__financial__isValidated),
  };
});
