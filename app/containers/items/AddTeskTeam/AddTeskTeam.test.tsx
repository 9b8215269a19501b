import { act, fireEvent, screen } from '@testing-library/react-native';

import type { TeamCandidate } from 'app/data/teams/teamCandidates';
import { openAlone } from '../../../../tests/support/openAlone';

import { AddTeskTeam } from './AddTeskTeam';
import { FETCH_ACCOUNTS, SEARCH_ACCOUNTS, type searchAccounts } from './workflow';

type Search = ReturnType<typeof searchAccounts>;

const person = (name: string, more: Partial<TeamCandidate> = {}): TeamCandidate => ({
  id: name.toLowerCase(),
  name,
  displayname: name,
  familyname: '',
  email: `${name.toLowerCase()}@example.com`,
  photo: null,
  isCoach: false,
  status: 'joined',
  loadBalance: {},
  ...more,
});
const people = ['Ada', 'Ben', 'Cleo', 'Dan', 'Eve', 'Finn', 'Gus'].map((name) => person(name));
const coaches = [person('Ada', { isCoach: true }), person('Hal', { isCoach: true })];

function open(props: Partial<React.ComponentProps<typeof AddTeskTeam>> = {}) {
  const onSave = jest.fn();
  const opened = openAlone<'AddQuickActionTeam'>(
    () => (
      <AddTeskTeam
        organizationAvailableCoaches={coaches}
        organizationAvailableCollaborators={[...people, ...coaches.slice(1)]}
        siteAvailableCoaches={coaches}
        siteAvailableCollaborators={people}
        onSave={onSave}
        {...props}
      />
    ),
    { params: { tabIndex: 1 } },
  );
  return { ...opened, onSave };
}

const press = (...texts: string[]) =>
  texts.forEach((text) => fireEvent.press(screen.getAllByText(text).at(-1)!));
const pass = (ms: number) => act(() => jest.advanceTimersByTime(ms));
const isWarned = () => screen.queryByText('You can add only 5 collaborators') !== null;

it('refuses a sixth collaborator for two seconds, and lets one go for another', () => {
  const { onSave } = open();
  press('Ben', 'Cleo', 'Dan', 'Eve', 'Finn');
  expect(isWarned()).toBe(false);
  press('Gus');
  expect(isWarned()).toBe(true);
  pass(2000);
  expect(isWarned()).toBe(false);
  press('Ben', 'Gus', 'Save');
  expect(onSave).toHaveBeenCalledWith({
    coach: '',
    collaborators: ['cleo', 'dan', 'eve', 'finn', 'gus'],
  });
});

it('makes a collaborator the coach, who then is no collaborator', () => {
  const { onSave } = open({ selectedCollaboratorsIds: ['ada', 'ben'] });
  press('Coach', 'Ada', 'Save');
  expect(onSave).toHaveBeenCalledWith({ coach: 'ada', collaborators: ['ben'] });
});

it('has nothing to save when the same people are chosen in another order', () => {
  const { onSave } = open({ selectedCollaboratorsIds: ['ben', 'cleo'] });
  press('Ben', 'Ben', 'Save');
  expect(onSave).not.toHaveBeenCalled();
});

it('asks the back end once per pause, and shows what is known at once', () => {
  const { sent } = open({ myTeamsAvailableCollaborators: people.slice(0, 1) });
  const field = () => screen.getAllByTestId('addTeamSearchField').at(-1)!;
  expect(screen.queryByText('Finn')).toBeNull();
  fireEvent.changeText(field(), 'f');
  pass(400);
  fireEvent.changeText(field(), 'FINN@');
  screen.getByText('Finn');
  pass(500);
  fireEvent.changeText(field(), 'nobody');
  const searches = () => sent.filter(({ type }) => type !== FETCH_ACCOUNTS) as Search[];
  expect(searches()).toMatchObject([{ type: SEARCH_ACCOUNTS, payload: { terms: 'FINN@' } }]);
  pass(500);
  const notice = 'Sorry, we couldn’t find any result matching “nobody”.';
  expect(screen.queryByText(notice)).toBeNull();
  act(() => searches().at(-1)!.payload.onSuccess?.({ results: [] }));
  screen.getByText(notice);
});
