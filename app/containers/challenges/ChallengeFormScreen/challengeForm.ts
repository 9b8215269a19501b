import type { currentAccountSelector } from 'app/data/accounts/selectors';
import { orNull } from 'app/data/challenges/payload';
import type { CurrentChallenge } from 'app/data/challenges/selectors';
import type { ChallengePayload } from 'app/data/challenges/types';
import { idOf, idsOf, recordOf, recordsOf, type Related } from 'app/data/framework';
import type { Tag } from 'app/data/siteAttributes/tags';
import type { MultiLocationSelection, Named } from 'app/services/navigation/editorParams';
import { joinForms } from 'app/services/navigation/joinDraft';
import type { Draft } from 'app/state/drafts/types';
import { invalidCharacter } from 'app/utils/invalidCharacter';
import { isSame } from 'app/utils/isSame';
import type { Category, Id, Time } from 'app/utils/types';

type Account = ReturnType<typeof currentAccountSelector>;
type Place = { _id: string; name: string };

/** What is written into the form, whatever shape the stored challenge has; plain data, to be kept. */
export interface ChallengeForm {
  name: string;
  kpi: string;
  description: string;
  rewards: string;
  categories: Category[];
  objectives: Named[];
  tags: Tag[];
  startDate: Time;
  finishDate: Time | null;
  attributes: Partial<MultiLocationSelection> &
    Pick<MultiLocationSelection, 'selectedCountries' | 'selectedSites'>;
}

/** A new challenge takes place where its maker works. */
export function formOf(
  challenge: Partial<CurrentChallenge> | null,
  tags: Tag[],
  { businessUnit, country, site }: Account,
): ChallengeForm {
  return {
    name: challenge?.name ?? '',
    kpi: challenge?.KPIs ?? '',
    description: challenge?.description ?? '',
    rewards: challenge?.rewardsText ?? '',
    categories: challenge?.categories ?? [],
    objectives: namedOf(challenge?.objectives),
    tags,
    startDate: timeOf(challenge?.startAt) ?? new Date().toISOString(),
    finishDate: timeOf(challenge?.endAt),
    attributes: {
      selectedBusinessUnit: namedOf([challenge?.businessUnit ?? businessUnit])[0],
      selectedCountries: namedOf(challenge?.countries ?? [country]),
      selectedSites: namedOf(challenge?.sites ?? [site]),
    },
  };
}

/** What somebody goes on with, beside what colleagues and the calendar have changed since. */
export function joinChallenges(
  newest: ChallengeForm,
  draft: Draft<ChallengeForm>,
): Draft<ChallengeForm> {
  const { value, seen } = joinForms<ChallengeForm>('description', 'rewards')(newest, draft);
  return { value: { ...value, finishDate: endAfter(value.startDate, value.finishDate) }, seen };
}

/** What would end before it starts has no end yet. */
export const endAfter = (start: Time, end: Time | null): Time | null =>
  end && end < start ? null : end;

/** What the back end wants to know. A colleague's challenge stays the colleague's. */
export function payloadOf(
  form: ChallengeForm,
  challenge: Partial<CurrentChallenge> | null,
  account: Account,
): Partial<ChallengePayload> {
  const { selectedBusinessUnit, selectedCountries, selectedSites } = form.attributes;
  const organization = recordOf(account.organization);
  return {
    businessUnit: selectedBusinessUnit?.id,
    countries: withUnknown(selectedCountries, challenge?.countries),
    sites: withUnknown(selectedSites, challenge?.sites),
    name: form.name,
    owner: idOf(challenge?.account) ?? idOf(account as { _id: string }),
    // With its places it would be many times as large as the challenge.
    organization: organization && { ...organization, businessUnits: undefined },
    categories: form.categories,
    description: form.description,
    KPIs: form.kpi,
    objectives: orNull(withUnknown(form.objectives, challenge?.objectives)),
    rewardsText: form.rewards,
    startAt: form.startDate,
    endAt: form.finishDate ?? undefined,
    siteAttributes: orNull(withUnknown(form.tags, challenge?.siteAttributes)),
  };
}

/** What of a stored challenge goes out: a colleague may have changed the rest since it was read. */
export function changesIn(
  payload: Partial<ChallengePayload>,
  versions: Partial<ChallengePayload>[],
): Partial<ChallengePayload> {
  const { owner, organization, ...fields } = payload;
  const changed = Object.entries(fields).filter(([field, value]) =>
    versions.some((version) => !isSame(value, version[field as keyof ChallengePayload])),
  );
  return { owner, organization, ...Object.fromEntries(changed) };
}

export const isComplete = ({ name, kpi, description, rewards, finishDate }: ChallengeForm) =>
  name !== '' &&
  description !== '' &&
  finishDate !== null &&
  ![name, kpi, description, rewards].some(invalidCharacter);

/** What this device knows by its id only was never shown, so nobody has taken it away. */
const withUnknown = (chosen: Named[], stored: Related<Place>[] | null = []): Id[] => [
  ...idsOf(chosen),
  ...idsOf(stored?.filter((one) => !recordOf(one))),
];

export const namedOf = (list: (Related<Place> | null | undefined)[] | null | undefined): Named[] =>
  recordsOf(list?.flatMap((one) => one ?? [])).map(({ _id: id, name }) => ({ id, name }));

function timeOf(time: Time | null | undefined): Time | null {
  const date = new Date(time ?? '');
  return Number.isNaN(date.getTime()) ? null : date.toISOString();
}
