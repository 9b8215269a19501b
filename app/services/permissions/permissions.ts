import { createSelector } from 'reselect';

import { isAdministratorOf, mayValidate } from 'app/data/accounts/roles';
import { currentAccountSelector } from 'app/data/accounts/selectors';
import { isSameRecord, recordsOf, type Read, type Related } from 'app/data/framework';
import { activeQuickAction } from 'app/data/quickActions/selectors';
import type { QuickAction } from 'app/data/quickActions/types';
import { currentTeskSelector } from 'app/data/tesks/selectors';
import type { ImprovementIdea } from 'app/data/tesks/types';
import { isSame } from 'app/utils/isSame';

/** What the signed-in person may do with an item. */
export interface TeskPermissions {
  view: boolean;
  edit: boolean;
  delete: boolean;
  skipCoachValidation: boolean; // complete the item without a coach on its team
  validateImplementation: boolean;
  validateFinancial: boolean;
}

type CurrentAccount = ReturnType<typeof currentAccountSelector>;

type Other = Related<object> | null;

/** What the rights to an item of either kind depend on. */
interface Item {
  owner?: Other;
  coach?: Other;
  site?: Other;
  businessUnit?: Other;
  organization?: Other;
  isCollaborator: boolean;
  isImplementationValidated: boolean;
  isFinanciallyValidated: boolean;
  needsNoCoachOfCoaches: boolean; // an owner who is a coach needs no other
}

/** Of the improvement idea that is open. */
export const improvementIdeaPermissions = createSelector(
  [currentAccountSelector, currentTeskSelector],
  (account, idea) => permissionsOf(account, idea ? ideaItem(idea, account) : NO_ITEM),
  { memoizeOptions: { resultEqualityCheck: isSame } },
);

/** Of the quick action that is open. */
export const quickActionPermissions = createSelector(
  [currentAccountSelector, activeQuickAction],
  (account, item) => permissionsOf(account, item ? quickActionItem(item, account) : NO_ITEM),
  { memoizeOptions: { resultEqualityCheck: isSame } },
);

const NO_ITEM: Item = {
  isCollaborator: false,
  isImplementationValidated: false,
  isFinanciallyValidated: false,
  needsNoCoachOfCoaches: false,
};

const ideaItem = (idea: Read<ImprovementIdea>, { email }: CurrentAccount): Item => ({
  ...idea,
  isCollaborator:
    Boolean(email) && recordsOf(idea.collaborators).some((one) => one.email === email),
  isImplementationValidated: Boolean(idea.validations__implementation__isValidated),
  isFinanciallyValidated: Boolean(idea.validations__financial__isValidated),
  needsNoCoachOfCoaches: true,
});

const quickActionItem = (
  { team, location, ...item }: Read<QuickAction>,
  account: CurrentAccount,
): Item => ({
  ...team,
  ...location,
  isCollaborator: team.collaborators.some((one) => isSameRecord(one, account)),
  isImplementationValidated: Boolean(item.hasImplementationValidation),
  isFinanciallyValidated: Boolean(item.hasFinancialValidation),
  needsNoCoachOfCoaches: false,
});

function permissionsOf(account: CurrentAccount, item: Item): TeskPermissions {
  const isOwner = isSameRecord(item.owner, account);
  const isCoachingOwner = isOwner && Boolean(account.isCoach);
  const isItsCoach = isSameRecord(item.coach, account);
  const isInCharge = isItsCoach || isAdministratorOf(account, item);

  let edit = isInCharge || isOwner || item.isCollaborator;
  if (item.isImplementationValidated) edit = isInCharge || isCoachingOwner;
  if (item.isFinanciallyValidated) edit = false;

  return {
    view: true,
    edit,
    delete: isInCharge || isOwner,
    skipCoachValidation: isInCharge || (isCoachingOwner && item.needsNoCoachOfCoaches),
    validateImplementation: isItsCoach || mayValidate(account, 'implementation', item),
    validateFinancial: mayValidate(account, 'financial', item),
  };
}
