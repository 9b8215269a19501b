// What somebody may do by the roles of their account. Screens, menus and permissions ask here, so
// that one change of a rule reaches all of them.
import { idOf, isSameRecord, type Read, type Related } from 'app/data/framework';
import type { TeskValidation } from 'app/state/appState/types';

import type { Account } from './types';

type Person = Partial<Read<Account>>;
type Place = 'site' | 'businessUnit' | 'organization';
type Placed = { [Level in Place]?: Related<object> | null };

/** Administers something, wherever it is: may change teams and remove comments. */
export const isAdministrator = (person: Person): boolean =>
  Boolean(
    person.isAdmin ||
    person.isSiteAdmin ||
    person.isBusinessUnitAdmin ||
    person.isOrganizationAdmin,
  );

/** Administers the place where this item is. */
export const isAdministratorOf = (person: Person, item: Placed): boolean =>
  Boolean(
    person.isAdmin ||
    (person.isSiteAdmin && isSameRecord(item.site, person.site)) ||
    (person.isBusinessUnitAdmin && isSameRecord(item.businessUnit, person.businessUnit)) ||
    (person.isOrganizationAdmin && isSameRecord(item.organization, person.organization)),
  );

/** Creates challenges and routines, and changes the challenges of others. */
export const isManager = (person: Person): boolean =>
  isAdministrator(person) || Boolean(person.isCoach);

/** Has all rights to routines and findings: not who administers a business unit. */
export const isRoutineAdministrator = (person: Person): boolean =>
  Boolean(person.isAdmin || person.isSiteAdmin || person.isOrganizationAdmin);

/** Finds the routines in the menu, where others find what they have to address. */
export const overseesRoutines = (person: Person): boolean =>
  isManager(person) || Boolean(person.canDoFinancialValidation);

type ValidationType = TeskValidation['validationType'];

interface Validator {
  role: keyof Account;
  /** Whether they say that something was done, or what it was worth. */
  validates: ValidationType;
  /** Which items: those at their own place. */
  at: Place;
  /** Or all, though their list shows only those. */
  anywhere?: true;
  /** Their list shows only what they coach. */
  listsCoached?: true;
}

/** Who validates. Of several roles, the first says what the list of validations shows. */
const VALIDATORS: Validator[] = [
  { role: 'isBusinessUnitAdmin', validates: 'implementation', at: 'businessUnit' },
  { role: 'isAdmin', validates: 'implementation', at: 'businessUnit', anywhere: true },
  { role: 'isOrganizationAdmin', validates: 'implementation', at: 'organization' },
  { role: 'canDoFinancialValidation', validates: 'financial', at: 'organization', anywhere: true },
  { role: 'isSiteAdmin', validates: 'implementation', at: 'site' },
  { role: 'isCoach', validates: 'implementation', at: 'site', listsCoached: true },
];

const validatorsIn = (person: Person) => VALIDATORS.filter(({ role }) => person[role]);

/** Whether somebody validates items at all, or in this way. */
export const validates = (person: Person, type?: ValidationType): boolean =>
  validatorsIn(person).some((validator) => !type || validator.validates === type);

/** Whether their roles let somebody validate this very item. */
export const mayValidate = (person: Person, type: ValidationType, item: Placed): boolean =>
  validatorsIn(person).some(
    (validator) =>
      validator.validates === type &&
      (validator.anywhere || isSameRecord(item[validator.at], person[validator.at])),
  );

/** What the list of validations asks the back end for. */
export function validationScope(person: Person) {
  const [validator] = validatorsIn(person);
  if (!validator) return {};
  const { at, listsCoached } = validator;
  return { [at]: idOf(person[at]), ...(listsCoached && { coach: person._id }) };
}
