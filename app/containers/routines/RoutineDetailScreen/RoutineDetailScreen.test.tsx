import { act, fireEvent, screen, within } from '@testing-library/react-native';

import { fetchList as fetchDefinitions } from 'app/data/routineDefinitions/actions';
import * as routines from 'app/data/routines/actions';
import { writeText } from 'app/platform/files';
import { pickImage } from 'app/platform/imageLibrary';
import { openPhotoEditor } from 'app/platform/photoEditor';
import { hasPendingJobs, presentId } from 'app/queue/selectors';
import { NavigationService } from 'app/services/navigation/navigationService';
import { PushNotification } from 'app/services/pushNotification';
import { setActiveRoutine } from 'app/state/appState/actions';
import { hasDrafts } from 'app/state/drafts/reducer';
import { Reporter } from 'app/utils/reporter';

import { seedId, seedIds } from 'app/../backend/seed/ids';
import { alerts, answerAlert } from '../../../../tests/support/app';
import { openScreen } from '../../../../tests/support/openScreen';
import { chooseIn } from '../../../../tests/support/picker';
import { GONE } from '../../../../tests/support/world';

import * as cards from './Checklist/ChecklistItemCard';
import * as aboutTab from './RoutineAboutTab';
import * as findingsTab from './RoutineFindingsTab';

jest.mock('app/platform/alert');
jest.mock('app/platform/imageLibrary');
jest.mock('app/platform/photoEditor');
jest.mock('app/platform/files', () => jest.requireActual('../../../../tests/support/memoryFiles'));

const [walk, doneWalk, , legacy] = seedIds('routine', 1, 2, 3, 4);

/** A routine of the back end, as a list of routines opens it. */
async function open(id = walk!, as = 'anna@example.com') {
  const track = jest.spyOn(Reporter, 'track').mockResolvedValue();
  const app = await openScreen('RoutineDetail', undefined, {
    as,
    async first({ run }) {
      await run(fetchDefinitions({ relations: ['checklist'] }));
      await run(routines.fetchSingle(id));
      await run(setActiveRoutine(id));
    },
  });
  track.mockClear();
  const { db } = app.world;
  return {
    ...app,
    onServer: (of = id) => db.routines.get(of),
    answers: (of = id) =>
      Object.fromEntries(
        db.checklistResponses
          .get(db.routines.get(of).checklistResponse!)
          .items.map((item) => [item.name, item.response]),
      ),
    events: (name: string) =>
      track.mock.calls.flatMap(([event, properties]) => (event === name ? [properties] : [])),
    /** As far as the page on which it is reviewed. */
    async pickPhoto(name: string) {
      await writeText(`gallery/${name}`, name);
      const asset = { uri: `gallery/${name}`, path: `gallery/${name}` };
      jest.mocked(pickImage).mockResolvedValue({ didCancel: false, assets: [asset] });
      fireEvent.press(screen.getByText('Select from gallery'));
      await app.wait(200);
    },
    async savePhotos() {
      fireEvent.press(screen.getByText('Save'));
      await app.wait(400);
    },
    async sync() {
      await app.wait(60_000);
      expect(hasPendingJobs(app.state())).toBe(false);
    },
  };
}

const press = (name: string) => fireEvent.press(screen.getAllByRole('button', { name })[0]!);
const write = (field: string, text: string) =>
  fireEvent.changeText(screen.getByLabelText(field), text);
const closeDialog = () => fireEvent.press(screen.getByText('Close'));
const turnTo = (name: string) => fireEvent.press(screen.getByRole('tab', { name }));
/** Both pages have a composer; only one can be reached. */
const composer = () => screen.getAllByPlaceholderText("What's going on?")[0]!;

test('all kinds of questions are answered, and the round is completed once', async () => {
  const { answers, onServer, sync, events } = await open();
  write('What lies around?', ' Two pallets <old> ');
  chooseIn('How clean is the floor?', 'Dusty');
  for (const marking of ['Bins', 'Walkways', 'Shelves', 'Shelves']) {
    fireEvent.press(screen.getByRole('checkbox', { name: marking }));
  }
  fireEvent.press(screen.getByRole('radio', { name: 'No' }));
  write('Tools missing', '2.5');
  screen.getByText('Selected value: None');
  fireEvent(screen.getByLabelText('Overall impression'), 'valueChange', 0);
  screen.getByText('Selected value: 0');
  press('Complete Routine');

  screen.getByText('You have completed this routine');
  closeDialog();
  for (const answer of ['Dusty', 'No', '2.5', '0']) screen.getByText(answer);
  const markings = screen.getAllByText(/^(Bins|Walkways)$/).map((line) => line.props.children);
  expect(markings).toEqual(['Walkways', 'Bins']);
  await sync();
  expect(onServer().status).toBe('completed');
  expect(answers()).toMatchObject({
    'What lies around?': ' Two pallets <old> ',
    'How clean is the floor?': 'option-2',
    'Which markings are missing?': ['option-3', 'option-1'],
    'Is the tool board full?': 'option-2',
    'Tools missing': 2.5,
    'Overall impression': 0,
  });

  press('Edit responses');
  write('Tools missing', '');
  press('Save responses');
  expect(screen.queryByText('You have completed this routine')).toBeNull();
  await sync();
  expect(answers()).toMatchObject({ 'Tools missing': null, 'Overall impression': 0 });
  expect(events('routineExecution.Complete')).toHaveLength(2);
});

test.each([
  ['open', walk!, 'None', 'Complete Routine'],
  ['completed', doneWalk!, '7', 'Edit responses'],
])(
  'what was answered in a round that is %s is taken back as long as it is not saved',
  async (...round) => {
    const [, id, before, button] = round;
    const { wait, state } = await open(id);
    if (id === doneWalk) press('Edit responses');
    const options = () => fireEvent.press(screen.getByTestId('header__right'));
    options();
    expect(screen.queryByText('Discard changes')).toBeNull();
    fireEvent(screen.getByLabelText('Overall impression'), 'valueChange', 9);
    fireEvent.press(screen.getByRole('radio', { name: 'Yes' }));
    screen.getByText('Selected value: 9');

    fireEvent.press(screen.getByText('Discard changes'));
    answerAlert('Cancel');
    expect(hasDrafts(state())).toBe(true);
    options();
    fireEvent.press(screen.getByText('Discard changes'));
    answerAlert('Discard changes');
    await wait();
    expect(hasDrafts(state())).toBe(false);
    screen.getByRole('button', { name: button });
    screen.getByText(id === walk ? `Selected value: ${before}` : before);
    expect(screen.queryByRole('radio', { name: 'Yes', checked: true })).toBeNull();
  },
);

test('a round that gets its id while it is walked keeps what was typed', async () => {
  const { state, wait, world, run, answers, sync } = await open();
  world.isOffline = true;
  await run(routines.create({ routineDefinition: seedId('routineDefinition', 1), name: 'Night' }));
  const local = state().appState.activeRoutineId;
  write('What lies around?', 'A ladder');
  fireEvent.changeText(composer(), 'Half a fin');
  press('Options');
  fireEvent.press(screen.getByText('Delete'));
  await wait(10_000); // it finds out that it is offline
  expect(alerts()).toEqual([expect.stringMatching(/^Not available: Your data has to be uploaded/)]);

  world.isOffline = false;
  await wait(60_000);
  const id = presentId(state(), local);
  expect(state().appState.activeRoutineId).toBe(id);
  expect(id).not.toBe(local);
  expect(screen.getByLabelText('What lies around?').props.value).toBe('A ladder');
  expect(composer().props.value).toBe('Half a fin');

  press('Complete Routine');
  closeDialog();
  await sync();
  expect(answers(id)).toMatchObject({ 'What lies around?': 'A ladder' });
  // What is half written can still be sent.
  fireEvent.changeText(composer(), 'Half a fine');
  press('Send');
  await sync();
  const raised = world.db.findings.all().filter((finding) => finding.routine === id);
  expect(raised).toMatchObject([{ situation: 'Half a fine' }]);

  fireEvent.press(screen.getByText('Delete'));
  answerAlert('Delete');
  await sync();
  expect(world.db.routines.all().some((one) => one.id === id)).toBe(false);
});

test('the photo of a finding that is half written outlives the round', async () => {
  const { onServer, pickPhoto, run, savePhotos, sync, world } = await open();
  press('Add photo');
  await pickPhoto('leak.jpg');
  // While she looks at her first photo, a colleague completes the round.
  onServer().status = 'completed';
  await run(routines.fetchSingle(walk!));
  await savePhotos();
  closeDialog();
  fireEvent.changeText(composer(), 'A leak');
  press('Send');
  await sync();
  const raised = world.db.findings.all().filter((one) => one.situation === 'A leak');
  expect(raised).toMatchObject([{ routine: walk, media: [expect.any(String)] }]);
});

test('an edited photo takes the place of the former one; those of colleagues stay', async () => {
  const { onServer, pickPhoto, savePhotos, sync, wait } = await open();
  const [his] = seedIds('media', 28);
  turnTo('About');
  fireEvent.press(screen.getByTestId('media-strip__add'));
  await pickPhoto('floor.jpg');
  await savePhotos();
  await sync();
  const [former] = onServer().media;

  fireEvent.press(screen.getAllByTestId('media-strip__photo').at(-1)!);
  await wait(300);
  jest.mocked(openPhotoEditor).mockImplementation(async () => {
    await writeText('editor/result.jpg', 'edited');
    return { image: 'editor/result.jpg' };
  });
  press('Edit');
  await wait(100);
  onServer().media.push(his!);
  await savePhotos();
  await sync();
  const media = onServer().media;
  expect(media).toHaveLength(2);
  expect(media).toContain(his);
  expect(media).not.toContain(former);
});

test('somebody else completes the round: it stays open until the answers given here are saved', async () => {
  const { onServer, world, run, answers, sync } = await open();
  write('What lies around?', 'A ladder');
  fireEvent.press(screen.getByRole('radio', { name: 'No' }));
  const done = onServer(doneWalk);
  const stored = world.db.checklistResponses.get(done.checklistResponse!);
  stored.items.find(({ name }) => name === 'Is the tool board full?')!.response = null;
  Object.assign(onServer(), { status: 'completed', checklistResponse: done.checklistResponse });
  await run(routines.fetchSingle(walk!));
  expect(screen.queryByText('Well done')).toBeNull();
  expect(screen.queryByText('Complete Routine')).toBeNull();
  // What both have written stays.
  const both = 'Two old pallets\nA ladder';
  expect(screen.getByLabelText('What lies around?').props.value).toBe(both);
  write('Tools missing', '');
  write('Tools missing', '4');

  press('Save responses');
  screen.getByText('Edit responses');
  expect(screen.queryByText('Well done')).toBeNull();
  await sync();
  expect(answers()).toMatchObject({
    'What lies around?': both,
    'How clean is the floor?': 'option-2',
    'Is the tool board full?': 'option-2',
    'Tools missing': 4,
  });
  expect(world.db.checklistResponses.all()).toHaveLength(1);
});

test('a colleague who answers the same question takes nothing from under the fingers', async () => {
  const { onServer, run, answers, sync } = await open();
  const answer = () => screen.getByLabelText('What lies around?').props.value;
  write('What lies around?', 'A ladder, and two pal');
  const { checklistResponse } = onServer(doneWalk);
  Object.assign(onServer(), { status: 'completed', checklistResponse });
  await run(routines.fetchSingle(walk!));
  expect(screen.queryByText('Well done')).toBeNull();
  expect(answer()).toBe('A ladder, and two pal');
  write('What lies around?', 'A ladder, and two pallets');
  expect(answer()).toBe('A ladder, and two pallets');
  write('Tools missing', '4');
  const both = 'Two old pallets\nA ladder, and two pallets';
  expect(answer()).toBe(both);
  press('Save responses');
  await sync();
  expect(answers()).toMatchObject({ 'What lies around?': both });
});

test('an answer that a colleague’s has replaced is forgotten, the last one given is newer than his', async () => {
  const { onServer, world, run, state } = await open();
  const isChosen = (name: string) => screen.queryByRole('radio', { name, checked: true }) !== null;
  fireEvent.press(screen.getByRole('radio', { name: 'No' }));
  write('Tools missing', '4');
  const { checklistResponse } = onServer(doneWalk);
  const { items } = world.db.checklistResponses.get(checklistResponse!);
  const sheet = (board: string | null) => {
    items.find(({ name }) => name === 'Is the tool board full?')!.response = board;
    Object.assign(onServer(), { status: 'completed', checklistResponse });
    return run(routines.fetchSingle(walk!));
  };
  await sheet('option-1');
  expect([isChosen('Yes'), isChosen('No')]).toEqual([true, false]);
  await sheet(null);
  expect([isChosen('Yes'), isChosen('No')]).toEqual([false, false]);
  expect(screen.getByLabelText('Tools missing').props.value).toBe('4');
  expect(hasDrafts(state())).toBe(true);
});

test('a letter draws one question anew, of 70, and no other tab', async () => {
  const drawn = [
    jest.spyOn(cards, 'ChecklistItemCard'),
    jest.spyOn(findingsTab, 'RoutineFindingsTab'),
    jest.spyOn(aboutTab, 'RoutineAboutTab'),
  ];
  await open();
  for (const [field, text] of [
    ['What lies around?', 'A'],
    ['What lies around?', 'A l'],
    ['Tools missing', '2'],
  ] as const) {
    drawn.forEach((spy) => spy.mockClear());
    write(field, text);
    expect(drawn.map((spy) => spy.mock.calls.length)).toEqual([1, 0, 0]);
  }
});

test('nothing is deleted while a finding raised in it waits', async () => {
  const { setOffline, sync, world } = await open();
  await setOffline(true);
  fireEvent.changeText(composer(), 'A leak');
  press('Send');
  press('Options');
  fireEvent.press(screen.getByText('Delete'));
  expect(alerts()).toEqual([expect.stringMatching(/^Not available: Your data/)]);
  await setOffline(false);
  await sync();
  expect(world.db.findings.all().some((one) => one.situation === 'A leak')).toBe(true);
});

test('a finding that the back end refuses is seen on its round, and goes out on a retry', async () => {
  const { wait, world, sync } = await open();
  world.rule = ({ request }) =>
    request.startsWith('POST {o}/findings') ? { status: 400 } : undefined;
  fireEvent.changeText(composer(), 'A leak');
  press('Send');
  await wait(60_000);
  press('Something went wrong');
  expect(alerts()).toEqual([expect.stringContaining('Details: Refused')]);
  world.rule = () => undefined;
  press('Something went wrong');
  answerAlert('Retry');
  await sync();
  expect(screen.queryByLabelText('Something went wrong')).toBeNull();
  const raised = world.db.findings.all().filter((one) => one.situation === 'A leak');
  expect(raised).toMatchObject([{ routine: walk }]);
});

test('a refused finding is marked in the list, and goes with its round', async () => {
  const { wait, world, state } = await open();
  world.rule = ({ request }) => (request.startsWith('POST') ? { status: 400 } : undefined);
  fireEvent.changeText(composer(), 'A leak');
  press('Send');
  await wait(10_000);
  turnTo('Findings');
  expect(screen.getAllByLabelText('Something went wrong')).toHaveLength(2);
  press('Options');
  fireEvent.press(screen.getByText('Delete'));
  answerAlert('Delete');
  await wait(1_000);
  expect(world.db.routines.all().some(({ id }) => id === walk)).toBe(false);
  expect(hasPendingJobs(state())).toBe(false);
});

test('a round that a colleague has deleted first goes without a complaint', async () => {
  const { wait, world, state } = await open();
  press('Options');
  fireEvent.press(screen.getByText('Delete'));
  world.faults.push({ status: 404 });
  answerAlert('Delete');
  await wait(500);
  expect(alerts()).toEqual([expect.stringMatching(/^Delete Routine/)]);
  expect(state().data.routines[walk!]).toBeUndefined();
});

test('a finding takes the place of its routine, and no character that the back end refuses', async () => {
  const { state, events } = await open();
  fireEvent.changeText(composer(), ' a > b < c ');
  screen.getByText("Remove the '>' character to continue");
  press('Send');
  fireEvent.changeText(composer(), '  \n');
  press('Send');
  expect(events('finding.Create')).toEqual([]);
  fireEvent.changeText(composer(), ' A leak\n');
  press('Send');
  expect(composer().props.value).toBe('');
  const { site, siteAttributes } = state().data.routines[walk!]!;
  const made = Object.values(state().data.findings).find((one) => one.situation === 'A leak');
  expect(made).toMatchObject({ routine: walk, site, siteAttributes, teskType: 'QuickAction' });
  expect(events('finding.Create')).toEqual([
    expect.objectContaining({ situation: 'A leak', hasMedia: false }),
  ]);
});

test('a decimal number as Germans write it, with either sign', async () => {
  const { answers, sync } = await open(walk, 'bernd@example.com');
  const field = () => screen.getByLabelText('Tools missing').props.value;
  for (const text of ['3', '3,', '3,5', '-', '', '3,5,', '2.25']) {
    write('Tools missing', text);
    expect(field()).toBe(text);
    expect(screen.getByLabelText('Tools missing').props['aria-invalid']).toBe(text === '3,5,');
  }
  fireEvent(screen.getByLabelText('Tools missing'), 'blur');
  expect(field()).toBe('2,25');
  press('Routine abschließen');
  screen.getByText('2,25');
  await sync();
  expect(answers()['Tools missing']).toBe(2.25);
});

test('answers and a half-written finding wait, whichever way the round is left', async () => {
  const { goBack, run, state, wait, world } = await open();
  const answer = () => screen.getByLabelText('What lies around?').props.value;
  const comeBack = async () => {
    await run(setActiveRoutine(walk!));
    act(() => NavigationService.navigate({ routeName: 'RoutineDetail' }));
    await wait(300);
  };
  write('What lies around?', 'A ladder');
  fireEvent.changeText(composer(), 'A leak');
  const entities = [{ type: 'improvementIdea', id: seedId('idea', 1) }];
  act(() => PushNotification.handleNotification({ type: 'commentCreated', entities }));
  await wait(300);
  await comeBack();
  expect([answer(), composer().props.value]).toEqual(['A ladder', 'A leak']);
  goBack();
  await comeBack();
  expect([answer(), composer().props.value]).toEqual(['A ladder', 'A leak']);

  world.faults.push(...GONE);
  await run(routines.fetchSingle(walk!));
  expect(hasDrafts(state())).toBe(false);
});

test('who has no part in a round only reads it', async () => {
  await open(doneWalk, 'hugo@example.com');
  screen.getByText('Two old pallets');
  for (const name of ['Options', 'Edit responses', 'Send', 'Add photo']) {
    expect(screen.queryByRole('button', { name })).toBeNull();
  }
  turnTo('About');
  screen.getByText('Much better than last week.');
});

test('who takes part no longer still finds the finding that is half written, and can only empty it', async () => {
  const { run, state, world } = await open(walk, 'hugo@example.com');
  const assign = (assignees: string[]) => {
    world.db.routineDefinitions.get(seedId('routineDefinition', 1)).assignees = assignees;
    return run(fetchDefinitions({ relations: ['checklist'] }));
  };
  await assign([seedId('account', 8)]);
  turnTo('Findings');
  fireEvent.changeText(composer(), 'A leak');
  await assign([]);
  expect(composer().props.value).toBe('A leak');
  expect(screen.getAllByRole('button', { name: 'Send' })[0]).toBeDisabled();
  fireEvent.changeText(composer(), '');
  expect(screen.queryByPlaceholderText("What's going on?")).toBeNull();
  expect(hasDrafts(state())).toBe(false);
});

test('a round without a checklist is described and completed on its own page', async () => {
  const { onServer, shown, sync, events, wait } = await open(legacy);
  expect(
    screen.getAllByRole('tab').map((tab) => within(tab).getByText(/./).props.children),
  ).toEqual(['Findings', 'About']);
  turnTo('About');
  press('Notes');
  expect(shown().routeName).toBe('RoutineNotes');
  write('Notes', 'All is well');
  onServer().name = 'Renamed meanwhile';
  fireEvent.press(screen.getByText('Save'));
  await wait(300);
  expect(shown().routeName).toBe('RoutineDetail');
  press('Complete Routine');
  screen.getByText('Well done');
  await sync();
  expect(onServer()).toMatchObject({
    notes: 'All is well',
    status: 'completed',
    name: 'Renamed meanwhile',
  });
  expect(events('routineExecution.Complete')).toMatchObject([
    { hasNotes: true, hasMedia: false, hasChecklist: false, hasChecklistResponse: false },
  ]);
});

test('a routine that is gone says so', async () => {
  const { run, world, shown } = await open();
  world.faults.push(...GONE);
  await run(routines.fetchSingle(walk!));
  screen.getByText('The Routine you are looking for has been removed.');
  press('Close');
  expect(shown().routeName).toBe('Main');
});
