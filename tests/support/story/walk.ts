// What a person does on a round: its findings, from the first word to the item made of one.
import { randomUUID } from 'node:crypto';

import { checklistResponseOf } from 'app/containers/routines/RoutineDetailScreen/Checklist/responses';
import { create as createFinding } from 'app/data/findings/actions';
import { findingsByRoutineId } from 'app/data/findings/selectors';
import type { Finding } from 'app/data/findings/types';
import { idsOf, recordOf, recordsOf, type Given, type Read } from 'app/data/framework';
import type { MediaObject } from 'app/data/photos/types';
import type { Routine } from 'app/data/routines/types';
import { entitySyncStatus } from 'app/queue/selectors';
import { itemsOf, withAnswer, type Answers } from 'app/services/ownAnswers';
import { isOffline } from 'app/state/network/selectors';
import type { Id } from 'app/utils/types';

import type { Dice } from './dice';
import { newFinding } from './entered';
import { editNotes } from './notes';
import type { Person, Screen } from './person';
import { pathOf, photosOf, takePhotos, withPhotos } from './photos';
import { markOf } from './words';

/** The app's own module, as the run of the app that is going on has it. */
const services = () =>
  jest.requireActual<typeof import('app/services/updateRoutine')>('app/services/updateRoutine');

const COLLEAGUES = ['5eed01000000000000000014', '5eed01000000000000000015'];

export function editRoutine(person: Person, screen: Screen, dice: Dice): string {
  const { below, pick, happens } = dice;
  const { item } = screen;
  const routine = screen.copy as Read<Routine>;
  const { updateRoutine, updateFinding, deleteFinding } = services();
  const change = (changes: Given<Routine>) => {
    screen.copy = { ...routine, ...changes };
    person.changes();
    updateRoutine(routine, changes);
  };
  const findings = recordsOf(routine.findings);
  const all = [...item.findings, ...item.deletedFindings];
  const enteredAs = ({ situation }: Read<Finding>) =>
    all.find(({ texts }) => texts.includes(markOf(situation)));
  const finding = pick(findings.filter(enteredAs));
  const entered = finding && enteredAs(finding);
  const does = pick([
    ...['notes', 'photo', 'answer', 'finding', 'finding', 'finding'],
    ...['otherWords', 'assignee', 'kind', 'lessFindings', 'morePhotos'],
  ]);
  const changeFinding = (changes: Given<Finding>) => {
    const after = { ...finding, ...changes } as Read<Finding>;
    screen.copy = {
      ...routine,
      findings: findings.map((one) => (one === finding ? after : one)),
    };
    person.changes();
    updateFinding(finding, changes);
  };
  switch (does) {
    case 'photo': {
      const added = takePhotos(person, 1);
      item.photos.push(...added);
      change({ media: [...photosOf(routine), ...added.map(pathOf)] as MediaObject[] });
      return `adds ${added.join(', ')}`;
    }
    case 'answer':
      // After a crash they come with the list of definitions.
      if (!recordOf(routine.checklist)) return 'finds no questions';
      item.answer = person.words();
      item.isCompleted ||= happens(0.3);
      change({
        checklistResponse: answered(routine, item.answer),
        ...(item.isCompleted && { status: 'completed' }),
      });
      return `answers "${item.answer}"${item.isCompleted ? ' and completes the routine' : ''}`;
    case 'finding': {
      const text = person.words();
      const photos = takePhotos(person, below(2));
      item.findings.push(newFinding(text, photos));
      const raised = raisedFinding(routine, text, photos);
      person.dispatch(createFinding(raised));
      screen.copy = { ...routine, findings: [...findings, raised] };
      return `raises the finding "${text}"${withPhotos(photos)}`;
    }
    case 'notes': {
      const edit = editNotes(routine.notes, item.notes, person.words(), dice);
      item.notes = edit.own;
      change({ notes: edit.notes });
      return edit.does;
    }
  }
  if (!finding || !entered) return 'looks around';
  const named = `the finding "${finding.situation}"`;
  switch (does) {
    case 'otherWords': {
      const text = person.words();
      entered.texts.push(markOf(text));
      changeFinding({ situation: text });
      return `turns ${named} into "${text}"`;
    }
    case 'morePhotos': {
      const added = takePhotos(person, 1);
      entered.photos.push(...added);
      changeFinding({ media: [...finding.media, ...added.map(pathOf)] as MediaObject[] });
      return `adds ${added.join()} to ${named}`;
    }
    case 'assignee': {
      const who = pick(COLLEAGUES);
      const assignees = idsOf(finding.assignees);
      if (assignees.includes(who)) {
        entered.assignees = entered.assignees.filter((one) => one !== who);
        changeFinding({ assignees: assignees.filter((one) => one !== who) });
      } else {
        if (!entered.assignees.includes(who)) entered.assignees.push(who);
        changeFinding({ assignees: [...assignees, who] as never });
      }
      return `assigns ${named} to ${who}`;
    }
    case 'kind':
      if (finding.teskId) return 'looks around';
      entered.teskType = pick(['QuickAction', 'ImprovementIdea']);
      changeFinding({ teskType: entered.teskType });
      return `makes ${named} one for the ${entered.teskType}`;
    default:
      item.findings = item.findings.filter((one) => one !== entered);
      item.deletedFindings.push(entered);
      screen.copy = { ...routine, findings: findings.filter((one) => one !== finding) };
      person.changes();
      deleteFinding(finding);
      return `deletes ${named}`;
  }
}

/** Puts other words in place of those of a finding, if it is there. */
export function correctFinding(person: Person, screen: Screen, word: string, words: string) {
  const findings = findingsByRoutineId(person.state(), screen.id);
  const finding = findings.find(({ situation }) => markOf(situation) === word);
  person.changes();
  if (finding) services().updateFinding(finding, { situation: words });
  return finding !== undefined;
}

/** Makes an item of a finding, as long as the app allows it. */
export async function solve(
  person: Person,
  { pick }: Dice,
  pass: (ms: number) => Promise<void>,
): Promise<string> {
  const state = person.state();
  const isSynced = (id: Id) => entitySyncStatus(state, id) === 'synced';
  const choice = person.mine().flatMap((item) =>
    findingsByRoutineId(state, person.idOf(item)).flatMap((finding) => {
      const entered = item.findings.find(({ texts }) => texts.includes(markOf(finding.situation)));
      return entered && !finding.teskId ? { finding, entered } : [];
    }),
  );
  const chosen = pick(choice);
  if (!chosen || isOffline(state)) return 'looks around';
  const { finding, entered } = chosen;
  if (!isSynced(finding.id) || !isSynced(finding.routine)) return 'has to wait';
  const { addressFinding } = jest.requireActual<typeof import('app/data/findings/actions')>(
    'app/data/findings/actions',
  );
  let answer: object | undefined | null = null;
  const before = entered.isAddressed;
  if (before !== true) entered.isAddressed = 'perhaps';
  void person
    .run(addressFinding({ finding, solution: { description: 'Done' } }))
    .then((item) => (answer = item));
  for (let i = 0; answer === null && i < 300; i++) await pass(1_000);
  if (answer) entered.isAddressed = true;
  return `solves the finding "${finding.situation}", ${answer ? 'which works' : 'in vain'}`;
}

function raisedFinding(routine: Given<Routine>, text: string, photos: string[]): Given<Finding> {
  const { id, organization, businessUnit, country, site } = routine;
  return {
    id: `local-${randomUUID()}`,
    situation: text,
    dueDate: null,
    assignees: [],
    media: photos.map(pathOf),
    routine: id,
    organization,
    businessUnit,
    country,
    site,
    siteAttributes: [],
    teskType: 'QuickAction',
  };
}

/** The routine's answers with this one in place of each text, as its screen saves them. */
function answered(routine: Read<Routine>, answer: string) {
  const texts = itemsOf(routine).filter(({ type }) => type === 'text');
  const answers = texts.reduce<Answers>((all, one) => withAnswer(all, one, answer), {});
  return checklistResponseOf(routine, answers);
}
