// What people entered in a story, and whether the back end holds just that.
import type { Finding } from 'app/data/findings/types';
import type { Category, Id } from 'app/utils/types';

import type { Database } from '../../../backend/database';
import { notesIn } from './notes';
import { markOf } from './words';

export type Kind = 'quickAction' | 'improvementIdea' | 'routine';

interface EnteredFinding {
  /** The marks of all texts that the item has had, the present one last. No mark occurs twice. */
  texts: string[];
  photos: string[];
  assignees: Id[];
  dueDate: string | null;
  teskType: Finding['teskType'];
  /** Somebody has made an item of it, or tried to. */
  isAddressed: boolean | 'perhaps';
  /** It was raised with another device. */
  isElsewhere?: boolean;
}

export const newFinding = (text: string, photos: string[] = []): EnteredFinding => ({
  texts: [markOf(text)],
  photos,
  assignees: [],
  dueDate: null,
  teskType: 'QuickAction',
  isAddressed: false,
});

/** An item of somebody with the phone, with what colleagues added to it. */
export interface Entered {
  owner: string;
  kind: Kind;
  id: Id; // as the device first knew it
  serverId: Id | null; // as the device learnt it
  twins: Entered[]; // all that were entered under this name, itself included
  name: string;
  text: string; // not of a routine
  notes: string[]; // the marks of her lines in them
  result: string;
  team: Id[]; // those whom she called, and colleagues
  benefits: Category[]; // those of colleagues too
  photos: string[]; // file names, in their order
  findings: EnteredFinding[]; // those of colleagues too
  /** What somebody has deleted may still be on a screen. */
  deletedFindings: EnteredFinding[];
  isCompleted: boolean;
  challenge: Id | null;
  /** What somebody who judges items has said last, as far as it is known to have arrived. */
  isValidated: boolean | 'perhaps';
  answer: string | null; // to the one question of a routine's checklist that takes a text
  colleague: {
    notes: string[];
    photos: string[];
    count: number | null; // the answer to the one question that takes a number
  };
  /** A colleague has deleted it: nothing that is entered from then on has a place to go to. */
  isDeleted: boolean;
}

export const newItem = (
  owner: string,
  kind: Kind,
  name: string,
  challenge: Id | null,
): Entered => ({
  owner,
  kind,
  id: '',
  serverId: null,
  twins: [],
  name,
  text: '',
  notes: [],
  result: '',
  team: [],
  benefits: [],
  photos: [],
  findings: [],
  deletedFindings: [],
  isCompleted: false,
  challenge,
  isValidated: false,
  answer: null,
  colleague: { notes: [], photos: [], count: null },
  isDeleted: false,
});

const tableOf = (db: Database, kind: Kind) =>
  ({ quickAction: db.quickActions, improvementIdea: db.ideas, routine: db.routines })[kind];

const idsByName = (db: Database, { kind, name }: Entered): Id[] =>
  tableOf(db, kind)
    .all()
    .filter((record) => markOf(record.name) === markOf(name))
    .map(({ id }) => id);

/** The ids that the item can have on the back end. */
export function idsOf(db: Database, item: Entered): Id[] {
  const isIts = (id: Id) =>
    item.serverId ? id === item.serverId : item.twins.every(({ serverId }) => serverId !== id);
  return idsByName(db, item).filter(isIts);
}

export const isTooOften = (db: Database, item: Entered) =>
  idsByName(db, item).length > item.twins.length;

export const nameOfPhoto = (db: Database, id: Id) => db.media.get(id).originalFileName;

const nameOf = (db: Database, account: Id) => db.accounts.get(account).email.split('@')[0]!;

const isColleagues = (name: string) => name.startsWith('colleague');

/** Everything that matters of an item, as the back end holds it. */
function held(db: Database, item: Entered, id: Id) {
  const names = (ids: Id[] | null) => (ids ?? []).map((photo) => nameOfPhoto(db, photo));
  const sorted = (photos: string[]) => ({
    photos: photos.filter((name) => !isColleagues(name)),
    colleaguesPhotos: photos.filter(isColleagues).sort(),
  });
  if (item.kind !== 'routine') {
    const isIdea = item.kind === 'improvementIdea';
    const record = isIdea ? db.ideas.get(id) : db.quickActions.get(id);
    const [text, result, photos, team] =
      record.type === 'quickAction'
        ? [
            record.beforePhase.situation,
            record.afterPhase.solution,
            record.beforePhase.media,
            record.team.collaborators,
          ]
        : [
            record.cycle.relateProblem,
            record.cycle.experimentDone,
            record.cycle.relatePhotos,
            record.collaborators,
          ];
    const { notes, challenge } = record;
    const owner = record.type === 'quickAction' ? record.author : record.owner;
    return {
      owner: nameOf(db, owner),
      text: markOf(text ?? ''),
      result: markOf(result ?? ''),
      team: [...team].sort(),
      benefits: [...record.categories].sort(),
      ...sorted(names(photos)),
      challenge,
      notes: notesIn(notes),
    };
  }
  const routine = db.routines.get(id);
  const findings = db.findings.all().filter((finding) => finding.routine === id);
  const { checklistResponse } = routine;
  const answers = checklistResponse ? db.checklistResponses.get(checklistResponse).items : [];
  const answerTo = (type: string) => answers.find((one) => one.type === type)?.response ?? null;
  return {
    owner: nameOf(db, routine.createdBy),
    notes: notesIn(routine.notes),
    ...sorted(names(routine.media)),
    isCompleted: routine.status === 'completed',
    answer: markOf(String(answerTo('text') ?? '')),
    colleaguesAnswer: answerTo('number'),
    findings: findings
      .map(({ situation, media, teskId, ...own }) => {
        const entered = item.findings.find(({ texts }) => texts.includes(markOf(situation)));
        return inWords({
          texts: [markOf(situation)],
          photos: names(media),
          ...own,
          isAddressed: entered?.isAddressed === 'perhaps' ? 'perhaps' : teskId !== null,
        });
      })
      .sort(),
  };
}

/** From now on what the back end has of an idea or a quick action is all that is wanted of it. */
export function takeBack(db: Database, item: Entered): void {
  const { colleaguesPhotos: _, notes, ...kept } = held(db, item, idsOf(db, item)[0]!);
  const own = notes.filter((line) => !item.colleague.notes.includes(line));
  Object.assign(item, kept, { owner: item.owner, notes: own });
}

const inWords = (finding: EnteredFinding) =>
  [
    finding.texts.at(-1),
    finding.photos.join(),
    [...finding.assignees].sort().join(),
    finding.dueDate,
    finding.isAddressed || finding.teskType,
  ].join('; ');

function expected(item: Entered): ReturnType<typeof held> {
  const { owner, text, result, photos, challenge, colleague } = item;
  const notes = [...item.notes, ...colleague.notes].sort();
  const common = { owner, notes, photos, colleaguesPhotos: [...colleague.photos].sort() };
  if (item.kind !== 'routine') {
    const [team, benefits] = [[...item.team].sort(), [...item.benefits].sort()];
    const words = { text: markOf(text), result: markOf(result) };
    return { ...common, ...words, team, benefits, challenge };
  }
  return {
    ...common,
    isCompleted: item.isCompleted,
    answer: markOf(item.answer ?? ''),
    colleaguesAnswer: colleague.count,
    findings: item.findings.map(inWords).sort(),
  };
}

/** What is wrong with the item on the back end, if it is to hold all that was entered by now. */
export function findDifference(db: Database, item: Entered): string | undefined {
  const ids = idsOf(db, item);
  if (item.isDeleted) return undefined;
  if (ids.length !== 1) return `${item.name} is on the back end ${ids.length} times`;
  const is = held(db, item, ids[0]!) as Record<string, unknown>;
  for (const [field, value] of Object.entries(expected(item))) {
    const [found, wanted] = [JSON.stringify(is[field]), JSON.stringify(value)];
    if (found !== wanted) return `${item.name}: ${field} is ${found} and should be ${wanted}`;
  }
  return undefined;
}
