/*
 * Seeds the routines in four layers: a checklist with one filled-in response, the definitions of
 * recurring routines, single runs of them, and the findings made during runs. Definitions and runs
 * point to the checklist by seed number, whereas findings read their run back from the database
 * and copy fields from it. That makes the order of the last two layers binding. Some findings also
 * link to ideas and quick actions that other seeders create.
 */
import type {
  ChecklistItemRecord,
  Database,
  FindingRecord,
  RoutineDefinitionRecord,
  RoutineRecord,
} from '../database';
import { ALDER, inDays, seedId, seedIds } from './ids';

/**
 * Default place of definitions, runs and findings. A finding takes it from here and not from its
 * run.
 */
const hamburg = {
  organization: ALDER,
  businessUnit: seedId('businessUnit', 1),
  country: seedId('country', 1),
  site: seedId('site', 1),
};

export function seedRoutines(db: Database): void {
  seedChecklists(db);
  seedDefinitions(db);
  seedRuns(db);
  // Must come after the runs, because it fetches them from `db.routines`.
  seedFindings(db);
}

/**
 * The ids come from the position: in `options('Clean', 'Dusty', 'Dirty')`, “Dusty” is `option-2`.
 * Reordering the names would change what the stored answers mean.
 */
const options = (...names: string[]) => names.map((name, i) => ({ id: `option-${i + 1}`, name }));

/**
 * One item of each type. `ANSWERS` runs parallel to this list, so a new or moved item needs the
 * same change there.
 */
const WALK: Omit<ChecklistItemRecord, 'id'>[] = [
  { type: 'separator', name: 'Sort', referenceMedia: [] },
  {
    type: 'text',
    name: 'What lies around?',
    description: 'Name each thing that nobody has used this week.',
    referenceMedia: [],
  },
  {
    type: 'select',
    name: 'How clean is the floor?',
    options: options('Clean', 'Dusty', 'Dirty'),
    referenceMedia: seedIds('media', 24, 25),
  },
  {
    type: 'checkboxes',
    name: 'Which markings are missing?',
    options: options('Walkways', 'Shelves', 'Bins'),
    referenceMedia: [],
  },
  {
    type: 'radios',
    name: 'Is the tool board full?',
    options: options('Yes', 'No'),
    referenceMedia: [],
  },
  { type: 'number', name: 'Tools missing', referenceMedia: [] },
  { type: 'scale', name: 'Overall impression', min: 0, max: 10, steps: 1, referenceMedia: [] },
];
/**
 * The shape follows the item type: nothing for the separator, a text, one option id, a list of
 * option ids, one option id, and two numbers. Read against `WALK`, the floor is dusty, walkways
 * and bins lack markings, the tool board is not full, three tools are missing and the impression
 * is 7 out of 10.
 */
const ANSWERS = [null, 'Two old pallets', 'option-2', ['option-1', 'option-3'], 'option-2', 3, 7];

function seedChecklists(db: Database): void {
  // Built once and used for both records, so `item-1` to `item-7` mean the same question in the
  // checklist and in the response.
  const items = WALK.map((item, i) => ({ id: `item-${i + 1}`, ...item }));
  db.checklists.add({ id: seedId('checklist', 1), organization: ALDER, items });
  // Copies the items in full and adds the answers, so the response can be read without the
  // checklist. Its id is of the `checklist` kind too, hence number 2; run 2 refers to it. An item
  // without an answer would get null.
  db.checklistResponses.add({
    id: seedId('checklist', 2),
    organization: ALDER,
    items: items.map((item, i) => ({ ...item, response: ANSWERS[i] ?? null })),
  });
}

function seedDefinitions(db: Database): void {
  // The description is made from the name unless `own` has one: “What to look at: Grease the
  // presses.” The number also sets the age, so definition 1 is 61 days old.
  const add = (number: number, name: string, own: Partial<RoutineDefinitionRecord>) =>
    db.routineDefinitions.add({
      id: seedId('routineDefinition', number),
      ...hamburg,
      name,
      description: `What to look at: ${name}.`,
      isActive: true,
      isDeleted: false,
      categories: [],
      presetTags: [],
      assignees: seedIds('account', 1, 2),
      createdBy: seedId('account', 3),
      checklist: null,
      createdAt: inDays(-60 - number),
      ...own,
    });

  // Account 11 among the assignees has been invited but has not registered yet.
  add(1, '5S walk', {
    type: '5s_audit',
    frequency: 'weekly',
    categories: ['work_environment'],
    presetTags: seedIds('siteAttribute', 1, 2),
    assignees: seedIds('account', 1, 2, 11),
    checklist: seedId('checklist', 1),
  });
  add(2, 'Grease the presses', { type: 'maintenance', frequency: 'daily' });
  // Inactive but not deleted, in contrast to number 6.
  add(3, 'Walk with the management', {
    type: 'gemba',
    frequency: 'monthly',
    isActive: false,
    description:
      'The managers of the plant, of quality and of maintenance go through the hall together, from the goods received to the loading ramp. They ask what hinders people today, and take nothing with them that could be settled on the spot.',
    categories: ['employee_engagement', 'health_and_safety', 'behavioral_based_safety'],
    assignees: seedIds('account', 1, 2, 3, 14, 15, 16),
  });
  // Country and site change together; the business unit stays at 1, to which both countries
  // belong.
  add(4, 'Measure ten gearboxes', {
    type: 'quality_control',
    frequency: 'weekly',
    country: seedId('country', 2),
    site: seedId('site', 3),
    assignees: seedIds('account', 1),
  });
  // Has no frequency, and number 6 has no type either, so readers of definitions must cope with
  // both being absent.
  add(5, 'Talk at the start of the shift', {
    type: 'communication',
    assignees: seedIds('account', 2),
  });
  add(6, 'Check of the old building', { isDeleted: true });
}

function seedRuns(db: Database): void {
  // The number doubles as the age in days: run 2 began two days ago and was completed one day ago.
  const add = (number: number, own: Partial<RoutineRecord> & Pick<RoutineRecord, 'name'>) =>
    db.routines.add({
      id: seedId('routine', number),
      ...hamburg,
      description: '',
      notes: '',
      routineDefinition: null,
      status: 'inProgress',
      createdBy: seedId('account', 1),
      createdAt: inDays(-number),
      updatedAt: inDays(-number),
      completedAt: null,
      checklist: null,
      checklistResponse: null,
      media: [],
      selectedTeam: null,
      siteAttributes: [],
      ...own,
    });
  // Repeats name, type, checklist and tags of definition 1, since a run holds its own copies and
  // `add` does not fetch them. Runs 1 and 2 share it, one still open and one completed.
  const walk = {
    name: '5S walk',
    routineDefinition: seedId('routineDefinition', 1),
    type: '5s_audit',
    checklist: seedId('checklist', 1),
    siteAttributes: seedIds('siteAttribute', 1, 2),
  } as const;

  add(1, { ...walk, selectedTeam: seedId('team', 1) });
  add(2, {
    ...walk,
    status: 'completed',
    completedAt: inDays(-1),
    checklistResponse: seedId('checklist', 2),
    notes: 'Much better than last week.',
    media: seedIds('media', 30),
  });
  add(3, {
    name: 'Grease the presses',
    routineDefinition: seedId('routineDefinition', 2),
    type: 'maintenance',
    createdBy: seedId('account', 2),
  });
  // Has neither definition nor type nor tags. Finding 6 hangs on it and so gets a null definition
  // as well.
  add(4, { name: 'Old round through the hall' });
}

function seedFindings(db: Database): void {
  // `routine` is a run number and the run must already be stored. Definition, tags and creator are
  // copied from it, so finding 5 on run 3 counts as created by account 2. Each number makes a
  // finding a tenth of a day older.
  const add = (number: number, routine: number, situation: string, own: Partial<FindingRecord>) => {
    const place = db.routines.get(seedId('routine', routine));
    db.findings.add({
      id: seedId('finding', number),
      ...hamburg,
      routine: place.id,
      routineDefinition: place.routineDefinition,
      situation,
      dueDate: null,
      assignees: [],
      media: [],
      teskType: 'QuickAction',
      teskId: null,
      siteAttributes: place.siteAttributes,
      createdBy: place.createdBy,
      createdAt: inDays(-number / 10),
      updatedAt: inDays(-number / 10),
      ...own,
    });
  };
  const forAnna = { assignees: seedIds('account', 1) };

  add(1, 1, 'The emergency exit is blocked by a pallet', {
    ...forAnna,
    dueDate: inDays(1),
    media: seedIds('media', 28),
  });
  add(2, 1, 'Everybody sorts the screws differently', {
    assignees: seedIds('account', 1, 2, 3, 6, 14),
    dueDate: inDays(5),
    teskType: 'ImprovementIdea',
  });
  // A finding with a `teskId` has already led to an item, here quick action 8, whose situation
  // uses the same words. `teskType` keeps its default, which fits a quick action.
  add(3, 1, 'The extinguisher cannot be reached', { teskId: seedId('quickAction', 8) });
  add(4, 1, 'The belt is frayed', { teskId: seedId('quickAction', 9) });
  add(5, 3, 'Grease drips onto the floor', {});
  add(6, 4, 'The clock is wrong', forAnna);

  // The link goes to an idea, so `teskType` has to be set along with `teskId`; the default would
  // name the wrong kind. Finding 2 has the type without an id, as no idea exists for it yet.
  add(7, 2, 'The 13 mm key is missing again, and everybody borrows the one from line 2', {
    assignees: seedIds('account', 2),
    teskType: 'ImprovementIdea',
    teskId: seedId('idea', 3),
    media: seedIds('media', 63),
  });
  // Assigned to account 15, who is also the author of the linked quick action.
  add(8, 2, 'Am Blechregal steht eine scharfe Kante vor', {
    assignees: seedIds('account', 15),
    teskId: seedId('quickAction', 10),
  });
  add(
    9,
    2,
    'Two pallets with parts of the old gearbox have stood behind the paint shop since spring. Nobody knows whose they are, and the cleaners have to walk around them every day.',
    {
      assignees: seedIds('account', 3, 16),
      dueDate: inDays(-2),
      media: seedIds('media', 64, 30),
    },
  );
}
