import { recordOf } from 'app/data/framework';

import type { Idea } from './withIdea';

/** When the stages of an idea can be worked on, and when they are complete. */

/** All questions of Plan are answered; the later stages ask for no more. */
export const isRelateStepCompleted = ({ cycle }: Idea): boolean =>
  !!cycle.relateProblem && !!cycle.relateIdea && !!cycle.relateResult;

export const isPlanComplete = (idea: Idea): boolean =>
  isRelateStepCompleted(idea) && idea.categories.length > 0;

/** Who is a coach needs none. */
export const hasCoach = (idea: Idea): boolean =>
  !!idea.hasCoach || !!recordOf(idea.owner)?.isCoach || !!idea.coach;

/** What was tried is written down: the result can be checked. */
export const isReadyForCheckStage = ({ cycle }: Idea): boolean => !!cycle.experimentDone;

/** Whether the experiment worked, either way. */
export const isVerifyAnswered = ({ cycle }: Idea): boolean => (cycle.verify ?? null) !== null;

export const isCheckComplete = ({ cycle }: Idea): boolean => !!cycle.verify || !!cycle.expandLearn;

export const isReadyForAdjustStage = (idea: Idea): boolean =>
  isRelateStepCompleted(idea) && isReadyForCheckStage(idea) && isVerifyAnswered(idea);

/** Whether it was carried out is answered; "not implemented" is an answer, too. */
export const isAdjustComplete = (idea: Idea): boolean =>
  isReadyForAdjustStage(idea) && !!idea.cycle.expandSustain && !!idea.cycle.reviewImplemented;
