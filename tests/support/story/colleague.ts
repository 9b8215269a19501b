// A colleague who works on the same items with a device of her own and a good line, or the person
// herself with her tablet.
import type { ChecklistItem } from 'app/data/checklists/types';
import type { Id } from 'app/utils/types';

import { seedId, seedIds } from '../../../backend/seed/ids';
import type { Dice } from './dice';
import { idsOf, nameOfPhoto, newFinding, type Entered } from './entered';
import { editNotes } from './notes';
import { markOf } from './words';
import type { World } from '../world';

/**
 * meddle() and deleteItem() enter this session anew on every visit, so the requests that follow do
 * not depend on what was left in the table.
 */
const TOKEN = 'the session of a colleague';
const ORGANIZATION = `/organizations/${seedId('organization', 1)}`;

interface Visit {
  world: World;
  item: Entered;
  words: string;
  dice: Dice;
  /** The account that she uses. */
  who: Id;
  /** Whether the phone has seen for sure that the back end has this finding. */
  isKnown: (id: Id) => boolean;
  /** Whether the phone still looks whether its changes of this item stand, and sends lost ones again. */
  isLookedFor: (id: Id) => boolean;
}

/** Changes an item that the back end has, and says what she did. */
export async function meddle(visit: Visit): Promise<string> {
  // Each change is made twice: on the back end by a request, and in the Entered record, which says
  // what the back end should hold in the end. If the two drift apart, findDifference() reports an
  // error that the app did not make.
  const { world, item, who } = visit;
  world.db.sessions.set(TOKEN, who);
  // The item has to be on the back end already; with no id the lookups that follow have nothing to
  // work on.
  const id = idsOf(world.db, item)[0]!;
  const does = await (item.kind === 'routine' ? changeRoutine : changeTesk)(visit, id);
  return `Somebody with another device ${does} in "${item.name}"`;
}

/**
 * Ideas and quick actions keep the same things in different places: an idea is saved with PUT and
 * has its photos in the cycle, a quick action with PATCH and has them in the phase before.
 */
async function changeTesk({ world, item, words, dice, isLookedFor }: Visit, id: Id) {
  const { db } = world;
  const { pick } = dice;
  const isIdea = item.kind === 'improvementIdea';
  const path = `${ORGANIZATION}/${isIdea ? 'tesks' : 'quick-actions'}/${id}`;
  const save = (body: object) => world.ask(isIdea ? 'PUT' : 'PATCH', path, TOKEN, body);
  // Lists are sent whole, so what is there now must be read first; sending the new entry alone
  // would remove the others.
  const photos = isIdea
    ? db.ideas.get(id).cycle.relatePhotos
    : db.quickActions.get(id).beforePhase.media;
  const savePhotos = (ids: Id[]) =>
    save(isIdea ? { cycle: { relatePhotos: ids } } : { beforePhase: { media: ids } });

  // Repeated entries are weights: notes, photo and team come up in 2 of 8 cases each, the other
  // two in 1. "lessPhotos" is handled by the default branch.
  const does = ['notes', 'notes', 'photo', 'photo', 'lessPhotos', 'team', 'team', 'benefit'];
  switch (pick(does)) {
    case 'notes': {
      const record = isIdea ? db.ideas.get(id) : db.quickActions.get(id);
      return changeNotes(item, record.notes, words, dice, save);
    }
    case 'photo':
      item.colleague.photos.push(`colleague-${markOf(words)}.jpg`);
      await savePhotos([...photos, await upload(world, `colleague-${markOf(words)}.jpg`)]);
      return 'adds a photo';
    case 'team': {
      const who = pick(seedIds('account', 20, 21));
      const team = isIdea
        ? db.ideas.get(id).collaborators
        : db.quickActions.get(id).team.collaborators;
      // Calling somebody who is there already sends that person away. With a team of A and B,
      // drawing B leaves A, and drawing B again brings both back.
      const isThere = team.includes(who);
      const collaborators = isThere ? team.filter((one) => one !== who) : [...team, who];
      // The account is taken out before it may be added, so it cannot be listed twice when the
      // person with the phone has called it too.
      item.team = [...item.team.filter((one) => one !== who), ...(isThere ? [] : [who])];
      await save(isIdea ? { collaborators } : { team: { collaborators } });
      return `${isThere ? 'sends away' : 'calls'} ${who}`;
    }
    case 'benefit': {
      const { categories } = isIdea ? db.ideas.get(id) : db.quickActions.get(id);
      if (categories.includes('cost')) return 'looks around';
      item.benefits.push('cost');
      await save({ categories: [...categories, 'cost'] });
      return 'ticks cost';
    }
    default: {
      // While the phone still checks whether its own changes stand, it might send the photo again,
      // and nobody could say whether it should be there.
      if (photos.length === 0 || isLookedFor(id)) return 'looks around';
      const gone = pick(photos);
      const name = nameOfPhoto(db, gone);
      // The photo may come from either side, so the name is taken out of both lists; the one that
      // does not have it stays as it is.
      item.photos = item.photos.filter((one) => one !== name);
      item.colleague.photos = item.colleague.photos.filter((one) => one !== name);
      await savePhotos(photos.filter((photo) => photo !== gone));
      return `removes ${name}`;
    }
  }
}

async function changeNotes(
  { colleague }: Entered,
  present: string,
  words: string,
  dice: Dice,
  save: (body: object) => Promise<unknown>,
): Promise<string> {
  // The notes are one text shared by everybody. editNotes() gets the present text and the lines of
  // the colleague, and gives back the full text to save and the lines that count as hers from now
  // on.
  const { notes, own, does } = editNotes(present, colleague.notes, words, dice);
  colleague.notes = own;
  await save({ notes });
  return does;
}

async function changeRoutine(visit: Visit, id: Id) {
  const { world, item, words, dice } = visit;
  const { db } = world;
  const path = `${ORGANIZATION}/routines/${id}`;
  const save = (body: object) => world.ask('PATCH', path, TOKEN, body);
  // Weights again: a change of a finding comes up in 3 of 9 cases and a new finding in 2.
  // "completion" ends in the default branch.
  const does = [
    'notes',
    'photo',
    'finding',
    'finding',
    'change',
    'change',
    'change',
    'answer',
    'completion',
  ];
  switch (dice.pick(does)) {
    case 'notes':
      return changeNotes(item, db.routines.get(id).notes, words, dice, save);
    case 'photo': {
      const name = `colleague-${markOf(words)}.jpg`;
      item.colleague.photos.push(name);
      await save({ media: [...db.routines.get(id).media, await upload(world, name)] });
      return 'adds a photo';
    }
    case 'finding': {
      // The mark lets changeFinding() delete this finding later without asking whether the phone
      // knows it.
      item.findings.push({ ...newFinding(words), isElsewhere: true });
      const finding = { situation: words, routine: id, teskType: 'QuickAction', media: [] };
      await world.ask('POST', `${ORGANIZATION}/findings`, TOKEN, finding);
      return `raises the finding "${words}"`;
    }
    case 'change':
      return changeFinding(visit, id);
    case 'answer': {
      item.colleague.count = dice.below(1000);
      await answer(world, id, item.colleague.count);
      return `answers ${item.colleague.count}`;
    }
    default:
      item.isCompleted = true;
      await save({ status: 'completed' });
      return 'completes the routine';
  }
}

async function changeFinding({ world, item, isKnown, dice: { pick, below } }: Visit, id: Id) {
  const held = world.db.findings.all().filter(({ routine }) => routine === id);
  const finding = pick(held);
  // Looks through all texts that the finding has had, because the back end may still hold an
  // earlier one than the phone.
  const entered = item.findings.find(({ texts }) =>
    texts.includes(markOf(finding?.situation ?? '')),
  );
  // Covers a routine without findings, where pick() gives undefined, and a finding that matches no
  // entered one.
  if (!finding || !entered) return 'looks around';
  const save = (body: object) =>
    world.ask('PATCH', `${ORGANIZATION}/findings/${finding.id}`, TOKEN, body);
  const does = pick(['assigns', 'dates', 'solves', 'deletes']);
  switch (does) {
    case 'assigns': {
      const who = seedId('account', 20 + below(3));
      if (finding.assignees.includes(who)) {
        entered.assignees = entered.assignees.filter((one) => one !== who);
        await save({ assignees: finding.assignees.filter((one) => one !== who) });
      } else {
        entered.assignees.push(who);
        await save({ assignees: [...finding.assignees, who] });
      }
      break;
    }
    case 'dates':
      // The day runs from 1 to 9, which keeps the date valid with the fixed zero before it: a draw
      // of 4 gives 2026-05-05.
      entered.dueDate = `2026-05-0${1 + below(9)}T12:00:00.000Z`;
      await save({ dueDate: entered.dueDate });
      break;
    case 'solves':
      // A finding that already leads to an item keeps it.
      if (finding.teskId) return 'looks around';
      entered.isAddressed = true;
      await save({ teskId: seedId('quickAction', 10), teskType: 'QuickAction' });
      break;
    default:
      // The phone would bring it again: nobody can tell it that the finding was there.
      if (!entered.isElsewhere && !isKnown(finding.id)) return 'looks around';
      item.findings = item.findings.filter((one) => one !== entered);
      // Kept apart rather than forgotten, as the finding can still be open on a screen of the
      // phone.
      item.deletedFindings.push(entered);
      await world.ask('PATCH', `${ORGANIZATION}/routines/${id}`, TOKEN, {
        findings: held.flatMap((one) => (one === finding ? [] : { id: one.id })),
      });
  }
  return `${does} the finding "${finding.situation}"`;
}

/**
 * Fills in the number and leaves the other questions as they are, so an answer that the person has
 * given as text survives.
 */
async function answer(world: World, id: Id, response: number): Promise<void> {
  const { checklist, checklistResponse } = world.db.routines.get(id);
  const path = `${ORGANIZATION}/checklists/${checklist}/responses`;
  const answered = (items: Pick<ChecklistItem, 'type'>[]) =>
    items.map((item) => (item.type === 'number' ? { ...item, response } : item));
  if (checklistResponse) {
    // Starts from the saved answers, not from the blank checklist, which would wipe out what was
    // answered before.
    const { items } = world.db.checklistResponses.get(checklistResponse);
    await world.ask('PATCH', `${path}/${checklistResponse}`, TOKEN, { items: answered(items) });
    return;
  }
  const { items } = world.db.checklists.get(checklist!);
  const made = (await world.ask('POST', path, TOKEN, { items: answered(items) })) as { id: Id };
  // The first answers are a record of their own, and the routine has to be told its id; otherwise
  // the next visit would find none and create a second record.
  await world.ask('PATCH', `${ORGANIZATION}/routines/${id}`, TOKEN, { checklistResponse: made.id });
}

/**
 * The photo must be uploaded before the item is saved, since items refer to it by the id that
 * comes back. Its name serves as its content, too.
 */
async function upload(world: World, name: string): Promise<Id> {
  const form = new FormData();
  form.append('file', new File([name], name, { type: 'image/jpeg' }));
  const path = `${ORGANIZATION}/media/upload`;
  return ((await world.ask('POST', path, TOKEN, form)) as { id: Id }).id;
}

/** Deletes an item for good. */
export async function deleteItem(world: World, item: Entered): Promise<string> {
  world.db.sessions.set(TOKEN, seedId('account', 2));
  const kind = { quickAction: 'quick-actions', improvementIdea: 'tesks', routine: 'routines' };
  // Set before the request is awaited, so that a comparison made in the meantime no longer expects
  // the item to be there.
  item.isDeleted = true;
  const id = idsOf(world.db, item)[0]!;
  await world.ask('DELETE', `${ORGANIZATION}/${kind[item.kind]}/${id}`, TOKEN);
  return `A colleague deletes "${item.name}"`;
}
