import { fireEvent, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';

import { type TeskUpdatePatch, updateLocal } from 'app/data/tesks/actions';
import { fetchOrganizationTree, setActiveImprovementIdea } from 'app/state/appState/actions';
import { Reporter } from 'app/utils/reporter';

import type { IdeaRecord } from 'app/../backend/database';
import { seedId, seedIds } from 'app/../backend/seed/ids';
import { alerts, answerAlert } from '../../../../tests/support/app';
import { openElement } from '../../../../tests/support/openScreen';
import { AdjustTeskScreen } from './AdjustTeskScreen/AdjustTeskScreen';
import { CheckTeskScreen } from './CheckTeskScreen/CheckTeskScreen';
import { DoTeskScreen } from './DoTeskScreen/DoTeskScreen';
import { PlanStageTab } from './PlanStageTab/PlanStageTab';

const track = jest.spyOn(Reporter, 'track').mockResolvedValue();
const changeTab = jest.fn();

/** What was reported of changes since the last look. */
const reported = () =>
  track.mock.calls.splice(0).flatMap(([event, properties]) => {
    const { cycle, change, isNewCycleStep, isFirstInput } = { ...properties } as Record<
      string,
      unknown
    >;
    return event === 'tesk.Update' && change ? [[cycle, change, isNewCycleStep, isFirstInput]] : [];
  });

const IDEAS = { bare: 1, planned: 2, tried: 3, worked: 4, failed: 6, implemented: 7 };

/** A tab of a sample idea, after these changes of it. */
async function open(tab: ReactElement, idea: keyof typeof IDEAS, ...changes: TeskUpdatePatch[]) {
  const id = seedId('idea', IDEAS[idea]);
  const app = await openElement(tab, {
    async first(signedIn) {
      await signedIn.loadItems();
      await signedIn.run(fetchOrganizationTree());
      const { store } = signedIn;
      store.dispatch(setActiveImprovementIdea(id));
      for (const change of changes) store.dispatch(updateLocal(id, change));
    },
  });
  changeTab.mockClear();
  reported();
  return {
    ...app,
    stored: () => app.state().data.tesks[id]!,
    async press(text: string) {
      fireEvent.press(screen.getByText(text));
      await app.wait(300);
    },
    /** Answers the question in the editor. */
    async write(text: string, button: string) {
      fireEvent.changeText(screen.getByTestId('textInput'), text);
      fireEvent.press(screen.getByText(button));
      await app.wait(300);
    },
  };
}

const given = { readOnly: false, changeTab };
const PROBLEM = 'What’s the problem?';

describe('Plan', () => {
  it('asks its three questions in one editor, and is complete with a category', async () => {
    const { press, shown, stored, write } = await open(<PlanStageTab {...given} />, 'bare');
    await press(PROBLEM);
    await write('Nobody finds the key', 'Next');
    await write('A label', 'Next');
    await write('No search', 'Save');
    expect(shown().routeName).toBe('Main');
    const answers = {
      relateProblem: 'Nobody finds the key',
      relateIdea: 'A label',
      relateResult: 'No search',
    };
    expect(stored().cycle).toMatchObject(answers);
    expect(reported()).toEqual([
      ['relate', 'relateProblem', true, false],
      ['relate', 'relateIdea', false, false],
      ['relate', 'relateResult', false, false],
    ]);
    screen.getByText('In progress');

    await press('Choose categories');
    await press('Cost');
    await press('Save');
    expect(stored().categories).toEqual(['cost']);
    expect(shown().routeName).toBe('Main');
    screen.getByText('Stage complete');
  });

  it.each([
    ['"Save and close" on the way', 'bare', 'Save and close'],
    ['a change of an earlier answer', 'tried', 'Save'],
  ] as const)('saves and comes back after %s', async (_, idea, button) => {
    const { press, shown, stored, write } = await open(<PlanStageTab {...given} />, idea);
    await press(PROBLEM);
    if (button === 'Save') await write('New', button);
    else {
      fireEvent.changeText(screen.getByTestId('textInput'), 'New');
      fireEvent.press(screen.getByLabelText('Back'));
      await press(button);
    }
    expect(shown().routeName).toBe('Main');
    expect(stored().cycle.relateProblem).toBe('New');
  });

  it('goes on from what a colleague has answered meanwhile', async () => {
    const { press, run, stored, write } = await open(<PlanStageTab {...given} />, 'bare');
    await press(PROBLEM);
    await run(updateLocal(stored()._id, { cycle: { relateIdea: 'Theirs' } }));
    await write('Mine', 'Next');
    screen.getByDisplayValue('Theirs');
  });

  it('saves the photos that are left', async () => {
    const { stored } = await open(<PlanStageTab {...given} />, 'tried');
    const [first, second] = stored().cycle.relatePhotos;
    fireEvent.press(screen.getAllByLabelText(/^Delete: Photo/)[0]!);
    answerAlert('Delete');
    expect(first).toBeDefined();
    expect(stored().cycle.relatePhotos).toEqual([second]);
    expect(reported()).toEqual([['relate', 'relatePhotos', false, true]]);
  });

  it('can only be read when it is read-only', async () => {
    const { press, shown } = await open(<PlanStageTab {...given} readOnly />, 'planned');
    await press(PROBLEM);
    await press('Choose categories');
    expect(shown().routeName).toBe('Main');
    expect(screen.queryByTestId('media-strip__add')).toBeNull();
  });
});

describe('Do', () => {
  const coachless = { coach: null, hasCoach: false };
  const COACH = 'To begin this stage of the Tesk you need to add a Coach.';
  const FIELDS = /^Missing Fields/;

  it.each([
    ['a complete plan and a coach', {}, {}, []],
    ['no coach', coachless, {}, [COACH]],
    ['no coach where none is needed', coachless, { canSkipCoachValidation: true }, []],
    ['no category', { categories: [] }, {}, [FIELDS]],
    ['neither', { ...coachless, categories: [] }, {}, [COACH, FIELDS]],
    ['neither, read-only', { ...coachless, categories: [] }, { readOnly: true }, null],
  ])('with %s', async (_, change, props, banners) => {
    const tab = <DoTeskScreen {...given} canSkipCoachValidation={false} {...props} />;
    const { press, shown } = await open(tab, 'tried', change);
    const seen = [COACH, FIELDS].filter((text) => screen.queryByText(text));
    expect(seen).toEqual(banners ?? []);
    await press('What did you do?');
    const isOpen = banners?.length === 0;
    expect(shown().routeName).toBe(isOpen ? 'EditImprovementIdeaTextProperty' : 'Main');
  });

  it('leads to what is missing, and keeps what was tried', async () => {
    const tab = <DoTeskScreen {...given} canSkipCoachValidation={false} />;
    const { press, shown } = await open(tab, 'tried', { ...coachless, categories: [] });
    screen.getByText('Stage complete');
    await press('Review');
    expect(changeTab).toHaveBeenCalledWith(0);
    await press('Add Coach');
    expect(shown()).toMatchObject({ routeName: 'AddImprovementIdeaTeam', params: { tabIndex: 0 } });
  });
});

describe('Check', () => {
  const LEARN = 'What did you learn?';
  const QUESTION = 'Did the experiment work?';

  it('takes "No" at once while nothing is lost, and ends with what was learned', async () => {
    const { press, shown, stored, write } = await open(<CheckTeskScreen {...given} />, 'tried');
    await press(QUESTION);
    expect(stored().cycle.verify).toBeUndefined();
    await press('No');
    expect(alerts()).toEqual([]);
    expect(stored().cycle.verify).toBe(false);
    expect(reported()).toEqual([
      ['validate', 'verify', true, true],
      ['validate', 'experimentFailed', true, true],
    ]);
    expect(screen.queryByText('Finish Tesk')).toBeNull();
    await press(LEARN);
    await write('Smaller wheels', 'Save');
    screen.getByText('Stage complete');
    await press('Finish Tesk');
    expect(Date.now() - Date.parse(stored().finishedAt!)).toBeLessThan(1000);
    screen.getByText('Now you are wiser');
    fireEvent.press(screen.getAllByText('Yes').at(-1)!);
    expect(shown().routeName).toBe('CreateTesk');
  });

  const revenue = (value: number) => ({ reviewNewRevenuePerMonth: { value } });

  it.each<[string, Partial<IdeaRecord['cycle']>]>([
    ['a captured amount', { financialInformationCaptured: revenue(0) }],
    ['a photo', { expandPhotos: seedIds('media', 28) }],
    ['a solution', { expandSustain: 'A rule' }],
  ])('asks before "No" erases %s, also what a colleague has just entered', async (_, entered) => {
    const { press, stored, world } = await open(<CheckTeskScreen {...given} />, 'tried');
    Object.assign(world.db.ideas.get(seedId('idea', IDEAS.tried)).cycle, entered);
    await press('No');
    expect(alerts()).toEqual([expect.stringMatching(/^Mark as Learned\?/)]);
    expect(stored().cycle.verify).toBeUndefined();
  });

  it('leaves what a colleague has entered while "No" was said offline', async () => {
    const { press, setOffline, wait, world } = await open(<CheckTeskScreen {...given} />, 'worked');
    const { cycle } = world.db.ideas.get(seedId('idea', IDEAS.worked));
    await setOffline(true);
    await press('No');
    answerAlert('Proceed');
    Object.assign(cycle, {
      financialInformationCaptured: revenue(500),
      reviewComments: 'Counted',
    });
    await setOffline(false);
    await wait(60_000);
    expect(cycle).toMatchObject({
      verify: false,
      expandSustain: null,
      financialInformationCaptured: revenue(500),
      reviewComments: 'Counted',
    });
  });

  it('erases the later stages when that is confirmed, their photos and times apart', async () => {
    const { press, stored } = await open(<CheckTeskScreen {...given} />, 'implemented');
    const { expandPhotos, reviewTimeInvested } = stored().cycle;
    await press('No');
    answerAlert('Proceed');
    expect(stored().cycle).toMatchObject({
      verify: false,
      expandSustain: null,
      reviewImplemented: null,
      financialInformationCaptured: { reviewNewRevenuePerMonth: { value: '' } },
      expandPhotos,
      reviewTimeInvested,
    });
    expect(expandPhotos).toHaveLength(1);
  });

  it.each<[string, TeskUpdatePatch, number]>([
    ['nothing was tried', { cycle: { experimentDone: '' } }, 1],
    ['a question of the plan is open', { cycle: { relateIdea: '' } }, 0],
  ])('can not be answered while %s', async (_, change, banners) => {
    const { press, stored } = await open(<CheckTeskScreen {...given} />, 'tried', change);
    expect(screen.queryAllByText(/^Missing Fields/)).toHaveLength(banners);
    await press('Yes');
    expect(stored().cycle.verify).toBeUndefined();
  });
});

describe('Adjust', () => {
  const tag = seedId('siteAttribute', 1);
  const SWITCH = 'Mark this Tesk as completed';
  const unanswered = { cycle: { verify: null } } as unknown as TeskUpdatePatch;

  it.each<[string, TeskUpdatePatch, boolean, boolean, boolean]>([
    ['all is answered', {}, false, true, false],
    ['it is read-only', unanswered, true, false, false],
    ['the check is unanswered', unanswered, false, false, true],
    ['nothing was tried', { cycle: { experimentDone: '' } }, false, false, false],
  ])('when %s', async (_, change, readOnly, isOpen, hasBanner) => {
    await open(<AdjustTeskScreen {...given} readOnly={readOnly} />, 'worked', change);
    expect(screen.queryAllByText(/^Missing Fields/)).toHaveLength(hasBanner ? 1 : 0);
    expect(screen.queryAllByTestId('media-strip__add')).toHaveLength(isOpen ? 1 : 0);
    expect(screen.getByRole('switch', { name: SWITCH }).props.disabled).toBe(!isOpen);
  });

  it('celebrates an idea that is carried out, and leads on to its review', async () => {
    const { press, stored } = await open(<AdjustTeskScreen {...given} />, 'worked');
    const turn = (isOn: boolean) => fireEvent(screen.getByRole('switch'), 'valueChange', isOn);
    screen.getByText('In Progress');
    turn(true);
    expect(stored().cycle.reviewImplemented).toBe(2);
    screen.getByText('Stage complete');
    await press('Go to Review');
    expect(changeTab).toHaveBeenCalledWith(4);
    expect(screen.queryByText('Hooray!')).toBeNull();
    turn(false);
    expect(stored().cycle.reviewImplemented).toBeNull();
    expect(screen.queryByText('Hooray!')).toBeNull();
    expect(reported()).toEqual([]);
  });

  it('suggests the idea to other places', async () => {
    const { press, shown, stored } = await open(<AdjustTeskScreen {...given} />, 'worked', {
      cycle: { suggestedToSites: seedIds('site', 3), suggestedToAttributes: [tag] },
    });
    await press('Suggest this Tesk to another place');
    for (const remove of screen.getAllByLabelText(/^Remove/)) fireEvent.press(remove);
    await press('Save');
    expect(stored().cycle).toMatchObject({ suggestedToSites: [], suggestedToAttributes: [] });
    expect(reported().map(([, change]) => change)).toEqual(['changeTags', 'changeTags']);
    expect(shown().routeName).toBe('TeskView');
  });

  it('keeps suggestions that this phone has no name for', async () => {
    const elsewhere = seedId('siteAttribute', 7);
    const suggested = { suggestedToAttributes: [tag, elsewhere] };
    const { press, wait, world } = await open(<AdjustTeskScreen {...given} />, 'worked', {
      cycle: suggested,
    });
    const { cycle } = world.db.ideas.get(seedId('idea', IDEAS.worked));
    Object.assign(cycle, suggested);
    await press('Suggest this Tesk to another place');
    fireEvent.press(screen.getByLabelText('Remove Assembly line 1'));
    await press('Save');
    await wait(6_000);
    expect(cycle.suggestedToAttributes).toEqual([elsewhere]);
  });
});
