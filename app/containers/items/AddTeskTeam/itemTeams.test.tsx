import { fireEvent, screen } from '@testing-library/react-native';

import { saveSingle as saveAccount } from 'app/data/accounts/actions';
import { accountsSelector } from 'app/data/accounts/selectors';
import { idOf, idsOf } from 'app/data/framework';
import { teskKinds, type TeskType } from 'app/data/teskKinds';
import { Reporter } from 'app/utils/reporter';
import type { Id } from 'app/utils/types';
import { seedId } from 'app/../backend/seed/ids';
import { openScreen } from '../../../../tests/support/openScreen';

const track = jest.spyOn(Reporter, 'track').mockResolvedValue();
const reported = () =>
  track.mock.calls.splice(0).map(([, properties]) => {
    const { change, isFirstInput, cycle } = properties as Record<string, unknown>;
    return [change, isFirstInput, cycle];
  });

const press = (text: string) => fireEvent.press(screen.getAllByText(text).at(-1)!);
const showCoaches = () => fireEvent.press(screen.getAllByText('Coach')[0]!);

const [bernd, carla] = [2, 3].map((number) => seedId('account', number)) as [Id, Id];

/** Opens the team picker of an item that Anna owns, first at its collaborators. */
async function open(
  type: TeskType,
  team: { coach: Id; collaborators: Id[] },
  isCoachNoMore = false,
) {
  const kind = teskKinds[type];
  const isIdea = type === 'improvementIdea';
  const id = seedId(isIdea ? 'idea' : 'quickAction', 2);
  const app = await openScreen(
    isIdea ? 'AddImprovementIdeaTeam' : 'AddQuickActionTeam',
    { tabIndex: 1 },
    {
      async first(loaded) {
        await loaded.loadItems();
        const { state, store } = loaded;
        store.dispatch(kind.updateLocal(id, isIdea ? team : { team }));
        store.dispatch(kind.setActive(id));
        const coach = accountsSelector(state())[team.coach];
        if (isCoachNoMore) store.dispatch(saveAccount({ payload: { ...coach!, isCoach: false } }));
      },
    },
  );
  track.mockClear();
  return {
    ...app,
    team() {
      const item = kind.byId(app.state(), id)!;
      const { coach, collaborators } = 'team' in item ? item.team : item;
      return [idOf(coach), idsOf(collaborators)];
    },
    /** What the back end is told. */
    async told() {
      await app.wait(6000);
      const bodies = app
        .sent()
        .flatMap(({ request, body }) => (body && request.includes(id) ? [body] : []));
      return bodies.map((body) => (isIdea ? body : (body as { team: object }).team));
    },
  };
}

describe.each(['improvementIdea', 'quickAction'] as const)('the team of an %s', (type) => {
  it('keeps people who are not known here when somebody joins', async () => {
    const { team, told, shown } = await open(type, { coach: 'stranger', collaborators: ['other'] });
    press('Carla Conti');
    press('Save');
    expect(team()).toEqual(['stranger', ['other', carla]]);
    expect(shown().routeName).toBe('Main');
    const [sent] = await told();
    expect(sent).toEqual({ collaborators: expect.arrayContaining([carla]) });
  });

  it('keeps whom a colleague has chosen meanwhile', async () => {
    const { world, team, told } = await open(type, { coach: bernd, collaborators: [] });
    const { ideas, quickActions } = world.db;
    const hugo = seedId('account', 8);
    const isIdea = type === 'improvementIdea';
    const held = isIdea
      ? ideas.get(seedId('idea', 2))
      : quickActions.get(seedId('quickAction', 2)).team;
    Object.assign(held, { coach: hugo, collaborators: [hugo] });
    press('Carla Conti');
    press('Save');
    await told();
    expect(team()).toEqual([hugo, [carla, hugo]]);
    expect(held).toMatchObject({ coach: hugo, collaborators: [carla, hugo] });
  });

  it('loses its coach, here and on the back end', async () => {
    const { team, told } = await open(type, { coach: bernd, collaborators: [carla] });
    showCoaches();
    fireEvent.press(screen.getByLabelText(/^Remove.*Bernd/));
    press('Save');
    expect(team()).toEqual(['', [carla]]);
    expect((await told()).at(-1)).toMatchObject({ coach: '' });
  });

  it('never takes the owner', async () => {
    await open(type, { coach: bernd, collaborators: [] });
    screen.getByText('Carla Conti');
    expect(screen.queryByText('Anna Albers')).toBeNull();
  });
});

it('reports each pick for an idea, whether it is saved or not', async () => {
  const { goBack, team } = await open('improvementIdea', { coach: bernd, collaborators: [] });
  press('Carla Conti');
  press('Carla Conti');
  showCoaches();
  press('Hugo Hansen');
  goBack();
  expect(reported()).toEqual([
    ['teamMember', true, 'captured'],
    ['removeTeamMember', false, 'captured'],
    ['coach', false, 'captured'],
  ]);
  expect(team()).toEqual([bernd, []]);
});

it('saves an idea without the coach who coaches no longer', async () => {
  const { team } = await open('improvementIdea', { coach: bernd, collaborators: [] }, true);
  press('Carla Conti');
  press('Save');
  expect(team()).toEqual(['', [carla]]);
});
