import { currentAccountSelector } from 'app/data/accounts/selectors';
import { recordOf } from 'app/data/framework';
import {
  invokeSurveyEvent,
  setSurveyTraits,
  setSurveyUser,
  startSurveys,
} from 'app/platform/surveys';
import { getStore } from 'app/state/store';
import { dayjs } from 'app/utils/dates';
import { Reporter } from 'app/utils/reporter';

type CurrentAccount = ReturnType<typeof currentAccountSelector>;

const EVENTS = {
  CREATE_CHALLENGE: 'createChallenge',
  MARK_TESK_AS_IMPLEMENTED: 'markTeskAsImplemented',
  QUICK_ACTION_AFTER_STAGE_COMPLETED: 'quickActionAfterStageCompleted',
  LINKED_TESK_TO_CHALLENGE: 'linkedTeskToChallenge',
  ACTIVE_USER__4_MONTHS: 'activeUsersFourMonths',
} as const;

type SurveyEvent = (typeof EVENTS)[keyof typeof EVENTS];

/** An event without a rule is always sent. */
export const surveyRules: Partial<Record<SurveyEvent, (account: CurrentAccount) => boolean>> = {
  activeUsersFourMonths({ joinedAt, createdAt }) {
    const start = joinedAt || createdAt;
    return Boolean(start) && !dayjs(start).add(4, 'month').isAfter(dayjs());
  },
};

function triggerSurvey(event: SurveyEvent): void {
  const account = currentAccountSelector(getStore().getState());
  if (surveyRules[event]?.(account) === false) return;
  send(event, account).catch((error) =>
    Reporter.warn(`Error triggering the survey ${event}. Details: `, error),
  );
}

/** Tells the survey service what happened; it decides whether to ask something. */
export const Survicate = { triggerSurvey, EVENTS };

async function send(event: SurveyEvent, account: CurrentAccount): Promise<void> {
  await startSurveys();
  await setSurveyUser(account._id ?? '');
  await setSurveyTraits(surveyTraitsOf(account));
  await invokeSurveyEvent(event);
}

function surveyTraitsOf(account: CurrentAccount): Record<string, string> {
  return {
    firstName: account.displayname ?? '',
    lastName: account.familyname ?? '',
    organization: recordOf(account.organization)?.name ?? '',
    country: recordOf(account.country)?.name ?? '',
    email: account.email ?? '',
    language: account.language ?? '',
    isAdmin: String(Boolean(account.isAdmin)),
    isBusinessUnitAdmin: String(Boolean(account.isBusinessUnitAdmin)),
    isCoach: String(Boolean(account.isCoach)),
    isOrganizationAdmin: String(Boolean(account.isOrganizationAdmin)),
    isFinantialCoach: String(Boolean(account.canDoFinancialValidation)),
    isSiteAdmin: String(Boolean(account.isSiteAdmin)),
  };
}
