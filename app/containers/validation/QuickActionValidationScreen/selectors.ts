import { createSelector } from 'reselect';

import { quickActionImpacts } from 'app/containers/items/TeskReview/quickAction/selectors';
import type { ValidatedTesk } from 'app/containers/validation/TeskValidation/types';
import { teamMember } from 'app/data/accounts/teamMember';
import { activeQuickAction } from 'app/data/quickActions/selectors';
import { quickActionKind } from 'app/data/teskKinds';
import { quickActionPermissions } from 'app/services/permissions/permissions';
import { getUserFullName } from 'app/utils/getUserFullName';

export const quickActionToValidate = createSelector(
  [activeQuickAction, quickActionImpacts, quickActionPermissions],
  (quickAction, impacts, permissions): ValidatedTesk | undefined => {
    if (!quickAction || !impacts) return undefined;
    const { team, validations } = quickAction;
    return {
      ...impacts,
      costReduction: Number(impacts.costReduction ?? 0),
      investment: Number(impacts.investment ?? 0),
      header: {
        name: quickAction.name,
        image: quickActionKind.pictureOf(quickAction),
        owner: teamMember(team.owner),
        coach: teamMember(team.coach),
        collaborators: team.collaborators.map(teamMember),
      },
      points: quickAction.points ?? 0,
      problem: quickAction.beforePhase.situation,
      solution: quickAction.afterPhase.solution,
      given: quickActionKind.judgementsOf(quickAction),
      validators: {
        implementation: getUserFullName(validations?.implementation?.auditor),
        financial: getUserFullName(validations?.financial?.auditor),
      },
      validationIds: {
        implementation: validations?.implementation?.id,
        financial: validations?.financial?.id,
      },
      rights: {
        implementation: permissions.validateImplementation,
        financial: permissions.validateFinancial,
      },
      requiresCoach: false,
    };
  },
);
