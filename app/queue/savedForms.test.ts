import { existsSync, readdirSync, readFileSync, writeFileSync } from 'node:fs';
import path from 'node:path';

import type { ChecklistItem } from 'app/data/checklists/types';
import { draftSent, sendLostComments } from 'app/data/comments/outbox';
import { create as createFinding } from 'app/data/findings/actions';
import { fields as finding } from 'app/data/findings/fields';
import { recordOf, recordsOf } from 'app/data/framework';
import { linesOf } from 'app/data/framework/fields';
import {
  fetchSingle as fetchItem,
  updateSingle as updateItem,
} from 'app/data/quickActions/actions';
import { fields as quickAction } from 'app/data/quickActions/fields';
import { quickActionById } from 'app/data/quickActions/selectors';
import { fetchSingle as fetchRound, update as updateRound } from 'app/data/routines/actions';
import { fields as routine } from 'app/data/routines/fields';
import { routineById } from 'app/data/routines/selectors';
import {
  create as createIdea,
  fetchSingle as fetchIdea,
  update as updateIdea,
} from 'app/data/tesks/actions';
import { fields as improvementIdea } from 'app/data/tesks/fields';
import { improvementIdeaById } from 'app/data/tesks/selectors';
import { documentsFolder, writeText } from 'app/platform/files';
import { draftAt, keepDraft } from 'app/state/drafts/draftAt';
import { RECENT } from 'app/state/persistence/constants';
import { STEPS } from 'app/state/persistence/forms';
import { persistStorage } from 'app/state/persistence/persistStorage';
import { withValues } from 'app/utils/paths';

import { seedId } from '../../backend/seed/ids';
import { startApp, startSignedIn } from '../../tests/support/app';
import { newPhone } from '../../tests/support/process';

import { hasPendingJobs } from './selectors';

jest.mock('app/platform/alert');
jest.mock('app/platform/files', () => jest.requireActual('../../tests/support/memoryFiles'));

// What waited on somebody's phone, in each form that a release has saved, and the fields that changes were
// made of. `RECORD=1 npx jest savedForms` writes what is missing of the newest form, and changes nothing
// that is there: phones have it like that. As long as none outside has that form, delete its files first.
const FOLDER = path.join(__dirname, '../../tests/support/savedForms');
const present = `${STEPS.length}.txt`;
const isRecording = Boolean(process.env.RECORD);

/** The clock of these stories: some of what the phone keeps depends on the time. */
const NOW = Date.parse('2026-03-02T08:00:00Z');
const EMAIL = 'anna@example.com';
const [item, oldIdea, round, raised] = [
  seedId('quickAction', 1),
  seedId('idea', 1),
  seedId('routine', 1),
  seedId('finding', 1),
];
const PHOTOS = ['photo-of-item.jpg', 'photo-of-idea.jpg', 'photo-of-finding.jpg'];
const [ofItem, ofIdea, ofFinding] = PHOTOS.map((name) => documentsFolder + name) as never[];
const draft = { writer: seedId('account', 1), key: `notes ${item}` };

/** The app on a phone on which this was saved. */
async function open(saved?: string) {
  await startSignedIn(null);
  jest.setSystemTime(NOW);
  newPhone();
  for (const photo of PHOTOS) await writeText(documentsFolder + photo, photo);
  if (saved) await persistStorage.setItem(RECENT, [saved]);
  return startApp();
}

/** A change of every text that people write into such a record. */
const textsIn = (table: object) =>
  withValues(
    {},
    Object.fromEntries(
      linesOf(table).flatMap(([name, { is, isGiven }]) =>
        is === 'text' && !isGiven ? [[name, `Her ${name}`]] : [],
      ),
    ),
  );

/** Her answer to a question of each type. */
function answerTo({
  type,
  options = [],
}: Pick<ChecklistItem, 'type' | 'options'>): ChecklistItem['response'] {
  const last = options.at(-1)?.id ?? null;
  if (type === 'text') return 'An answer of hers';
  if (type === 'checkboxes') return [last!];
  return type === 'number' || type === 'scale' ? 4 : last;
}

/** One thing of each kind that can wait, done without a line; gives what the phone has saved of it. */
async function work(): Promise<string> {
  const { world, store, signIn } = await open();
  const { dispatch, getState, persistor } = store;
  await signIn(EMAIL);
  dispatch(fetchItem(item));
  dispatch(fetchIdea(oldIdea));
  dispatch(fetchRound(round));
  await world.pass(1000);
  // What the back end has is kept for a while too, in case a colleague's save takes it away.
  const first = routineById(getState(), round)!;
  dispatch(updateRound({ ...first, name: 'A name of hers' }, first));
  await world.pass(5000);
  world.isOffline = true;

  const seen = quickActionById(getState(), item)!;
  const media = [...seen.beforePhase.media, ofItem!];
  const lists = { categories: ['waste'], 'beforePhase.media': media };
  dispatch(updateItem(withValues(textsIn(quickAction), lists), seen));
  const idea = improvementIdeaById(getState(), oldIdea)!;
  dispatch(updateIdea(oldIdea, textsIn(improvementIdea), idea));
  dispatch(createIdea({ name: 'An idea of hers', images: [ofIdea!], challenge: null }));
  const before = routineById(getState(), round)!;
  const { organization, businessUnit, country, site } = before;
  const answers = recordOf(before.checklist)!.items.map((question) => ({
    ...question,
    response: answerTo(question),
  }));
  const findings = recordsOf(before.findings).map((one) =>
    one.id === raised ? { ...one, ...textsIn(finding) } : one,
  );
  const checklistResponse = { id: 'local-answers', items: answers };
  dispatch(updateRound({ ...before, ...textsIn(routine), findings, checklistResponse }, before));
  dispatch(
    createFinding({
      ...{ organization, businessUnit, country, site, siteAttributes: [] },
      ...{ id: 'local-finding', routine: round, situation: 'A finding of hers' },
      ...{ media: [ofFinding!], assignees: [], dueDate: null, teskType: 'QuickAction' },
    }),
  );
  const said = { content: 'A comment of hers', accounts: [] };
  const capture = { id: 'hers', since: new Date(NOW).toISOString() };
  dispatch(draftSent({ draft: said, commentable: item, on: 'quickAction', capture }));
  keepDraft(draft, { value: 'A draft of hers', seen: '' });

  const { data, drafts, outbox, queue } = getState();
  const unsent = { data: { sessions: data.sessions }, drafts, outbox, queue };
  await Promise.all([persistor.keepOnly(unsent), world.pass(1000)]);
  const text = await persistStorage.getItem(
    RECENT,
    (pieces) => pieces.join(''),
    () => undefined,
  );
  return text!;
}

const examples = readdirSync(FOLDER).filter((name) => /^\d+\.txt$/.test(name));

test.each([...new Set([...examples, present])])(
  'what waits in a state of the form %s still arrives',
  async (name) => {
    const file = path.join(FOLDER, name);
    if (isRecording && !existsSync(file)) writeFileSync(file, await work());

    const saved = readFileSync(file, 'utf8');
    await open(saved.split('\n', 1)[0]); // nothing waits there, and it opens all the same
    const { world, store, signIn } = await open(saved);
    expect(hasPendingJobs(store.getState())).toBe(true);
    await signIn(EMAIL);
    store.dispatch(sendLostComments());
    await world.pass(60_000);

    expect(hasPendingJobs(store.getState())).toBe(false);
    const { quickActions, ideas, routines, checklistResponses, findings, comments, media } =
      world.db;
    const namesOf = (ids: string[]) => ids.map((id) => media.get(id).originalFileName);
    const changed = quickActions.get(item);
    expect(changed.categories).toEqual(['waste']);
    expect(namesOf(changed.beforePhase.media)).toContain('photo-of-item.jpg');
    const idea = ideas.all().find((one) => one.name === 'An idea of hers')!;
    expect(namesOf(idea.cycle.relatePhotos)).toEqual(['photo-of-idea.jpg']);
    // Whatever its field is called by now.
    const there = JSON.stringify([quickActions, ideas, routines, findings].map((one) => one.all()));
    const texts = [...new Set(saved.match(/Her [\w.]+/g))];
    expect(texts.length).toBeGreaterThan(10);
    expect(texts.filter((text) => !there.includes(text))).toEqual([]);
    const { checklistResponse } = routines.get(round);
    const { items } = checklistResponses.get(checklistResponse!);
    expect(items.length).toBeGreaterThan(0);
    for (const one of items) expect(one.response ?? null).toEqual(answerTo(one));
    const found = findings.all().find(({ situation }) => situation === 'A finding of hers')!;
    expect([found.routine, namesOf(found.media)]).toEqual([round, ['photo-of-finding.jpg']]);
    expect(draftAt(draft)?.value).toBe('A draft of hers');
    const saying = { commentable: item, content: 'A comment of hers' };
    expect(comments.all()).toContainEqual(expect.objectContaining(saying));
  },
);

test('a field that changes are made of stays as it is, or a step knows what it was', () => {
  const tables = { quickAction, improvementIdea, routine, finding };
  const fields = Object.entries(tables).flatMap(([kind, table]) =>
    linesOf(table)
      .filter(([, { isGiven }]) => !isGiven)
      .map(([name, { is, isShared }]) => `${kind} ${name}: ${isShared ? 'shared ' : ''}${is}`),
  );
  const file = path.join(FOLDER, `${STEPS.length}.fields.txt`);
  const recorded = existsSync(file) ? readFileSync(file, 'utf8').trimEnd().split('\n') : [];
  const added = isRecording ? [] : fields.filter((line) => !recorded.includes(line));
  const changed = recorded.filter((line) => !fields.includes(line));
  expect([
    ...added.map((line) => `${line} is new: RECORD=1 npx jest savedForms notes it down`),
    ...changed.map((line) => `${line} needs a step in app/state/persistence/forms.ts`),
  ]).toEqual([]);
  if (isRecording) writeFileSync(file, `${fields.join('\n')}\n`);
});
