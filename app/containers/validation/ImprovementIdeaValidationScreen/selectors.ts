import { createSelector } from 'reselect';

import { ideaImpacts } from 'app/containers/items/TeskReview/improvementIdea/selectors';
import type { ValidatedTesk } from 'app/containers/validation/TeskValidation/types';
import { teamMember } from 'app/data/accounts/teamMember';
import { recordOf } from 'app/data/framework';
import { improvementIdeaKind } from 'app/data/teskKinds';
import { currentTeskSelector } from 'app/data/tesks/selectors';
import { improvementIdeaPermissions } from 'app/services/permissions/permissions';
import { getUserFullName } from 'app/utils/getUserFullName';

/** The open idea, with nothing but the amounts that were captured for it. */
export const ideaToValidate = createSelector(
  [currentTeskSelector, ideaImpacts, improvementIdeaPermissions],
  (idea, impacts, permissions): ValidatedTesk | undefined => {
    if (!idea || !impacts) return undefined;
    const { coach, cycle, owner } = idea;
    const captured = cycle.financialInformationCaptured;
    return {
      ...impacts,
      costReduction: Number(captured?.reviewCostReductionPerMonth?.value ?? 0),
      revenue: Number(captured?.reviewNewRevenuePerMonth?.value ?? 0),
      investment: Number(captured?.reviewTotalInvestmentMade?.value ?? 0),
      header: {
        name: idea.name,
        image: improvementIdeaKind.pictureOf(idea),
        owner: teamMember(owner),
        coach: teamMember(coach),
        collaborators: idea.collaborators.map(teamMember),
      },
      points: idea.points ?? 0,
      problem: cycle.relateProblem ?? '',
      solution: cycle.expandSustain ?? '',
      given: improvementIdeaKind.judgementsOf(idea),
      validators: {
        implementation: getUserFullName(idea.validations__implementation__validatedBy),
        financial: getUserFullName(idea.validations__financial__validatedBy),
      },
      rights: {
        implementation: permissions.validateImplementation,
        financial: permissions.validateFinancial,
      },
      requiresCoach: !recordOf(coach)?.isCoach && !recordOf(owner)?.isCoach,
    };
  },
);
