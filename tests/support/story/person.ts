// What a person does with the app. Each function does one thing and says in words what it was.
import { idsOf, type Given } from 'app/data/framework';
import * as quickActions from 'app/data/quickActions/actions';
import { quickActionById } from 'app/data/quickActions/selectors';
import type { QuickAction } from 'app/data/quickActions/types';
import * as routines from 'app/data/routines/actions';
import { routineById } from 'app/data/routines/selectors';
import type { Routine } from 'app/data/routines/types';
import * as ideas from 'app/data/tesks/actions';
import { improvementIdeaById } from 'app/data/tesks/selectors';
import type { ImprovementIdea } from 'app/data/tesks/types';
import {
  fetchTeskStream,
  setActiveImprovementIdea,
  setActiveQuickAction,
  setActiveRoutine,
} from 'app/state/appState/actions';
import type { AppAction, RootState, Thunk } from 'app/state/store';
import type { Category, Id } from 'app/utils/types';

import { seedId, seedIds } from '../../../backend/seed/ids';
import type { Dice } from './dice';
import { newItem, type Entered } from './entered';
import { editNotes } from './notes';
import { nameOf, pathOf, photosOf, takePhotos, withPhotos, type Photo } from './photos';
import { correctFinding, editRoutine } from './walk';
import { markOf } from './words';

/**
 * The three kinds share no single shape, so photosOf, teamOf and the editors below cast a copy and
 * go by the fields that are there.
 */
export type Copy = Given<QuickAction> | Given<ImprovementIdea> | Given<Routine>;

/** What is on the screen: an item as it was when the person opened it, with what she did since. */
export interface Screen {
  /**
   * The record of what she herself did, kept apart from `copy`, which also shows what others did.
   */
  item: Entered;
  id: Id;
  /**
   * What her next edit builds on. changeTesk replaces it after each change, and nothing refreshes
   * it from the store until show runs again, so it may lag behind what colleagues have done
   * meanwhile.
   */
  copy: Copy;
}

export interface Person {
  owner: string;
  /** She has two rounds to walk and does nothing else. */
  onlyWalks: boolean;
  /**
   * Filled by enter, repeats included.
   */
  entered: Entered[];
  screen: Screen | null;
  /** Tells a text or a file from all others. */
  mark(): string;
  /** A text that occurs once. */
  words(): string;
  mine(): Entered[];
  /** The id under which the app shows the item. */
  idOf(item: Entered): Id;
  state(): RootState;
  dispatch(action: AppAction): void;
  run<Result>(thunk: Thunk<Result>): Result;
  /** Called before something is changed past `dispatch`. */
  changes(): void;
}

/**
 * Every round is started from this one definition.
 */
const DEFINITION = seedId('routineDefinition', 1);
/** Whom she puts on a team; colleagues choose others. */
const HELPERS = seedIds('account', 14, 15);
/** What she hopes for; colleagues hope for other things. */
const BENEFITS: Category[] = ['waste', 'quality'];
/**
 * The null lets her pick no challenge at all, both at creation and when she edits.
 */
const CHALLENGES = [...seedIds('challenge', 2, 3), null];

/**
 * The photos are set before enter runs, because enter reads them from the item for the images of
 * the create action. A routine gets neither photos nor a challenge, as its create action has no
 * field for them.
 */
export function create(person: Person, dice: Dice): string {
  const { pick, below } = dice;
  const kinds = ['quickAction', 'improvementIdea', 'routine'] as const;
  const kind = person.onlyWalks ? 'routine' : pick(kinds);
  const name = `${kind} ${person.words()}`;
  const item = newItem(person.owner, kind, name, kind === 'routine' ? null : pick(CHALLENGES));
  if (kind !== 'routine') item.photos = takePhotos(person, below(3));
  return enter(person, item);
}

/** Enters the same once more: the same words need not mean the same thing. */
export function repeat(person: Person, { pick }: Dice): string {
  // What the phone has forgotten with a sign-out would be taken for it within a minute.
  const { idMapping } = person.state().queue;
  // An item counts when the queue still maps its first id or when the phone holds a copy. Others
  // are left alone for the reason above.
  const mine = person.mine().filter((item) => item.id in idMapping || copyOf(person, item));
  if (mine.length === 0) return 'has nothing to repeat';
  const { kind, name, twins } = pick(mine);
  const item = newItem(person.owner, kind, name, null);
  // The list itself is shared, not copied. When enter pushes the new item, every earlier twin sees
  // it too, and checkNow can tell whether two of them ended up under one server id.
  item.twins = twins;
  return `${enter(person, item)} once more`;
}

/**
 * Dispatches the create action, learns the id that the app gave the item, and only then shows it.
 * That order matters: show looks the copy up by the item's id.
 */
function enter(person: Person, item: Entered): string {
  const { kind, name, challenge } = item;
  if (kind === 'routine') {
    person.dispatch(routines.create({ name, routineDefinition: DEFINITION, selectedTeam: null }));
  } else {
    const actions = kind === 'quickAction' ? quickActions : ideas;
    person.dispatch(actions.create({ name, images: item.photos.map(pathOf), challenge }));
  }
  // Read after the dispatch, since creating an item also makes it the active one of its kind.
  // Before the dispatch these would name the item that was active earlier.
  const { activeQuickActionId, activeImprovementIdeaId, activeRoutineId } = person.state().appState;
  item.id = {
    quickAction: activeQuickActionId,
    improvementIdea: activeImprovementIdeaId,
    routine: activeRoutineId,
  }[kind];
  person.entered.push(item);
  item.twins.push(item);
  show(person, item);
  return `creates "${name}"${withPhotos(item.photos)}`;
}

/** Opens an item, or goes on where an open screen was left. */
export function open(person: Person, { pick }: Dice): string {
  // She must have entered something before, as the kind of the picked item is read without a
  // check.
  const item = pick(person.mine());
  const id = person.idOf(item);
  const activate = {
    quickAction: setActiveQuickAction,
    improvementIdea: setActiveImprovementIdea,
    routine: setActiveRoutine,
  }[item.kind];
  // quickActions.updateSingle is handed no id of its own, unlike ideas.update, so which item is
  // active matters to later edits.
  person.dispatch(activate(id));
  show(person, item);
  return `opens "${item.name}", `;
}

/**
 * Takes a snapshot of the item. When the phone has no copy, the screen becomes null, whereupon
 * edit does nothing and look picks an item by chance.
 */
function show(person: Person, item: Entered): void {
  const copy = copyOf(person, item);
  person.screen = copy ? { item, id: person.idOf(item), copy } : null;
}

/** The item as the phone has it. */
function copyOf(person: Person, item: Entered): Copy | undefined {
  // Gives undefined when the selector finds nothing under the item's present id.
  const read = {
    quickAction: quickActionById,
    improvementIdea: improvementIdeaById,
    routine: routineById,
  }[item.kind];
  return read(person.state(), person.idOf(item));
}

/** Changes what the open screen shows. */
export function edit(person: Person, dice: Dice): string {
  const { screen } = person;
  if (!screen) return 'has nothing open';
  const { item } = screen;
  const does =
    item.kind === 'routine' ? editRoutine(person, screen, dice) : editTesk(person, screen, dice);
  return `${does} in "${item.name}"`;
}

/**
 * Each case changes two things in step: `item` gets what she alone did, for the later comparison
 * with the back end, and changeTesk gets the complete new value as her screen would show it, with
 * colleagues' parts in it.
 */
function editTesk(person: Person, screen: Screen, dice: Dice): string {
  const { below, pick } = dice;
  const { item } = screen;
  const shown = photosOf(screen.copy);
  // Of the twelve entries, those listed twice are twice as likely as the single ones. 'text' has
  // no case of its own and ends in the default branch.
  switch (
    pick([
      'text',
      'text',
      'notes',
      'notes',
      'photo',
      'photo',
      'lessPhotos',
      'challenge',
      'team',
      'team',
      'benefit',
      'result',
    ])
  ) {
    case 'photo': {
      // The item keeps bare file names while the screen and the app get paths. nameOf brings both
      // to the same form when they are compared.
      const added = takePhotos(person, 1 + below(2));
      item.photos.push(...added);
      changeTesk(person, screen, { photos: [...shown, ...added.map(pathOf)] });
      return `adds ${added.join(', ')}`;
    }
    case 'lessPhotos': {
      // She removes only photos that she took. Those of colleagues may be on the screen as well
      // but are not in item.photos.
      const own = shown.filter((photo) => item.photos.includes(nameOf(photo)));
      if (own.length === 0) return 'looks around';
      const gone = pick(own);
      item.photos = item.photos.filter((name) => name !== nameOf(gone));
      changeTesk(person, screen, { photos: shown.filter((photo) => photo !== gone) });
      return `removes ${nameOf(gone)}`;
    }
    case 'challenge':
      // A null goes through changeTesk as a real change and clears the challenge; only undefined
      // means untouched.
      item.challenge = pick(CHALLENGES);
      changeTesk(person, screen, { challenge: item.challenge });
      return `picks challenge ${item.challenge}`;
    case 'team': {
      const who = pick(HELPERS);
      const team = teamOf(screen.copy);
      const isThere = team.includes(who);
      // The screen decides whether this adds or removes, not item.team. Filtering first keeps a
      // helper from being listed twice.
      item.team = [...item.team.filter((one) => one !== who), ...(isThere ? [] : [who])];
      changeTesk(person, screen, {
        team: isThere ? team.filter((one) => one !== who) : [...team, who],
      });
      return `${isThere ? 'sends away' : 'calls'} ${who}`;
    }
    case 'benefit': {
      const benefit = pick(BENEFITS);
      const { categories = [] } = screen.copy as Given<QuickAction>;
      const others = categories.filter((one) => one !== benefit);
      // A shorter list means the benefit was ticked: with ['waste', 'quality'] and 'waste' picked,
      // `others` is ['quality'], 1 < 2, so 'waste' is taken away.
      const isThere = others.length < categories.length;
      item.benefits = [
        ...item.benefits.filter((one) => one !== benefit),
        ...(isThere ? [] : [benefit]),
      ];
      changeTesk(person, screen, { categories: isThere ? others : [...others, benefit] });
      return `${isThere ? 'takes away' : 'ticks'} ${benefit}`;
    }
    case 'notes': {
      // The text holds everybody's lines, so it is sent whole, while item.notes keeps only the
      // marks of her own.
      const { notes = '' } = screen.copy as Given<QuickAction>;
      const edit = editNotes(notes, item.notes, person.words(), dice);
      item.notes = edit.own;
      changeTesk(person, screen, { notes: edit.notes });
      return edit.does;
    }
    case 'result':
      item.result = person.words();
      changeTesk(person, screen, { result: item.result });
      return `reports "${item.result}"`;
    default:
      item.text = person.words();
      changeTesk(person, screen, { text: item.text });
      return `writes "${item.text}"`;
  }
}

/** Replaces the text with this mark, wherever it stands by now. */
export function correct(person: Person, word: string): string {
  const words = person.words();
  for (const item of person.mine()) {
    // Only the last of a finding's texts is current; earlier ones are words she has replaced
    // already.
    const finding = item.findings.find(({ texts }) => texts.at(-1) === word);
    const isText = markOf(item.text) === word;
    if (!finding && !isText && markOf(item.result) !== word) continue;
    // Takes a new snapshot first, because the correction must start from what the phone shows now
    // and not from the screen that was open before.
    show(person, item);
    const { screen } = person;
    if (!screen) return `can't find "${word}"`;
    if (finding) {
      if (!correctFinding(person, screen, word, words)) return `can't find "${word}"`;
      // Appended rather than replaced, so the finding keeps its former words and the next
      // correction finds the new ones at the end.
      finding.texts.push(markOf(words));
    } else {
      const change = isText ? { text: words } : { result: words };
      changeTesk(person, screen, change);
      // Works for both cases because `change` uses the item's own field names, text and result.
      Object.assign(item, change);
    }
    return `turns "${word}" into "${words}" in "${item.name}"`;
  }
  // Reached when no item of hers carries the mark as its current text any more.
  return `has thought better of "${word}" already`;
}

/**
 * A field left undefined is not touched. Give text and photos in separate calls: each builds its
 * own beforePhase or cycle object in the patch, and the later one would replace the earlier.
 */
interface Changes {
  text?: string;
  notes?: string;
  result?: string;
  photos?: Photo[];
  challenge?: Id | null;
  team?: Id[];
  categories?: Category[];
}

/** Saves what one editor holds, as its screen does. */
function changeTesk(person: Person, screen: Screen, changes: Changes): void {
  const { text, notes, result, photos, challenge, team, categories } = changes;
  // These fields have the same name in both kinds. The comparison with undefined lets null and
  // empty notes through; an empty list is truthy and passes the shorter test.
  const common = {
    ...(challenge !== undefined && { challenge }),
    ...(notes !== undefined && { notes }),
    ...(categories && { categories }),
  };
  // The coach is sent along with the collaborators here because both sit in one team object.
  if (screen.item.kind === 'quickAction') {
    const seen = screen.copy as Given<QuickAction>;
    const patch: Given<QuickAction> = {
      ...common,
      ...(text !== undefined && { beforePhase: { situation: text } }),
      ...(photos && { beforePhase: { media: photos } }),
      ...(result !== undefined && { afterPhase: { solution: result } }),
      ...(team && { team: { coach: seen.team?.coach, collaborators: team } }),
    };
    // The app gets `seen` as it was before this edit, so the screen's copy may be replaced only
    // afterwards.
    person.dispatch(quickActions.updateSingle(patch, seen));
    // The phases and the team are merged one level deeper. A plain spread would drop the situation
    // from the copy whenever only the media change.
    screen.copy = {
      ...seen,
      ...patch,
      beforePhase: { ...seen.beforePhase, ...patch.beforePhase },
      afterPhase: { ...seen.afterPhase, ...patch.afterPhase },
      team: { ...seen.team, ...patch.team },
    };
  } else {
    const seen = screen.copy as Given<ImprovementIdea>;
    const patch: Given<ImprovementIdea> = {
      ...common,
      ...(text !== undefined && { cycle: { relateProblem: text } }),
      ...(photos && { cycle: { relatePhotos: photos } }),
      ...(result !== undefined && { cycle: { experimentDone: result } }),
      ...(team && { collaborators: team }),
    };
    person.dispatch(ideas.update(screen.id, patch, seen));
    screen.copy = { ...seen, ...patch, cycle: { ...seen.cycle, ...patch.cycle } };
  }
}

/**
 * A quick action keeps its collaborators inside `team`, an idea directly on itself.
 */
const teamOf = (copy: Copy): Id[] => {
  const { team, collaborators } = copy as Given<QuickAction & ImprovementIdea>;
  return idsOf(team?.collaborators ?? collaborators);
};

const tesksLocalFilters = { type: 'all', sites: 'all' } as const;

/** Looks for all that is hers, which may be gone from the phone. */
export function lookThrough(person: Person): void {
  person.dispatch(fetchTeskStream({ resetCache: true, tesksLocalFilters }));
  person.dispatch(routines.fetchList());
}

/** What the screens do when they open: they ask for fresh copies. */
export function look(person: Person, { pick, happens }: Dice): string {
  const { screen } = person;
  const item = screen?.item ?? pick(person.mine());
  // The id under which the screen was opened wins, even if the item has received another since.
  const id = screen?.id ?? person.idOf(item);
  const actions = { quickAction: quickActions, improvementIdea: ideas, routine: routines };
  // All three actions are built, and happens(0.5) is drawn, whichever one is picked; only the
  // picked one is dispatched.
  const [what, action] = pick([
    ['the feed', fetchTeskStream({ resetCache: happens(0.5), tesksLocalFilters })],
    ['the routines', routines.fetchList()],
    [`"${item.name}"`, actions[item.kind].fetchSingle(id)],
  ] as const);
  person.dispatch(action);
  return `asks for a fresh copy of ${what}`;
}
