/*
 * Rewrites the changes waiting in a saved queue so that whole texts and lists become edits and
 * additions, with ids in place of nested records. A record without a queue passes through
 * untouched. Otherwise each task takes one way, chosen by entity and operation, and what has no
 * way of its own is changed at the paths listed for its entity. Only tasks whose data is no
 * record, and pending ids without a job, are dropped.
 */
import { isRecord } from 'app/utils/isRecord';

type Fields = Record<string, unknown>;
type Task = { op: string; data: Fields };

/** Of the changes of an item, what colleagues change too. */
const SHARED: Record<string, string[]> = {
  quickAction: [
    ...['notes', 'categories', 'team.collaborators', 'location.tags'],
    ...['beforePhase.media', 'afterPhase.media', 'afterPhase.suggestedTags'],
  ],
  improvementIdea: [
    ...['notes', 'categories', 'collaborators', 'siteAttributes'],
    ...['cycle.relatePhotos', 'cycle.experimentPhotos', 'cycle.expandPhotos'],
    ...['cycle.suggestedToSites', 'cycle.suggestedToAttributes'],
  ],
};

/**
 * Makes form 1 of what was saved as plain text, before there were numbers. The changes that wait there
 * hold whole lists and whole rounds. Nobody knows what the person had before her when she made them, so
 * they add what they hold, and take nothing away.
 */
export function fromPlain(record: Fields): Fields {
  const { queue } = record;
  if (!isRecord(queue)) return record;
  const { jobs = {}, idMapping = {}, pendingJobIds } = queue as Record<string, Fields>;
  const renewed = Object.entries(jobs).map(([id, job]) => {
    const { entity, tasks } = Object(job) as Fields;
    const whole = listIn(tasks).filter((task): task is Task => isRecord(Object(task).data));
    const renew = ({ data, ...task }: Task) => ({
      ...task,
      data: dataOf(String(entity), task.op, data, idMapping),
      since: String(data.createdAt ?? ''), // there is nothing better to go by
    });
    return [id, { ...Object(job), tasks: whole.map(renew) }] as const;
  });
  const pending = listIn(pendingJobIds).filter((id) => (id as string) in jobs);
  const empty = { idMapping, uploads: {}, sent: {} };
  const waiting = { jobs: Object.fromEntries(renewed), pendingJobIds: pending };
  // The order of the spreads decides: drafts and outbox give way to what the record already holds,
  // while the rewritten jobs and the filtered ids replace those of the old queue.
  return { drafts: {}, outbox: [], ...record, queue: { ...empty, ...queue, ...waiting } };
}

/**
 * The order of the cases matters: a finding is rewritten even when it is being created, while any
 * other creation stays as it was, nested records included.
 */
function dataOf(entity: string, op: string, data: Fields, idMapping: Fields): Fields {
  if (entity === 'finding') return raised(data);
  if (op === 'create') return data;
  if (entity === 'routine') return roundChange(data, idMapping);
  const paths = (SHARED[entity] ?? []).map((path) => path.split('.'));
  return paths.reduce((changes, path) => added(changes, path) as Fields, withIds(data));
}

/**
 * Follows one path down and copies each record on the way; a missing key adds nothing. With
 * cycle.expandPhotos, { cycle: { expandPhotos: ['p', 'p'] } } becomes { cycle: { expandPhotos: {
 * added: ['p'], removed: [], order: ['p'] } } }.
 */
function added(value: unknown, [key, ...rest]: string[]): unknown {
  if (key !== undefined) {
    return isRecord(value) && key in value ? { ...value, [key]: added(value[key], rest) } : value;
  }
  if (typeof value === 'string') return textAdded(value);
  return Array.isArray(value) ? listAdded(value) : value;
}

const textAdded = (text: string) => ({ edits: [['', text]] });

function listAdded(list: unknown) {
  const ids = [...new Set(listIn(idsIn(list)))];
  return { added: ids, removed: [], order: ids };
}

const raised = (finding: Fields): Fields => ({
  ...withIds(finding),
  assignees: listAdded(finding.assignees),
  media: listAdded(finding.media),
});

function roundChange(round: Fields, idMapping: Fields): Fields {
  const { name, notes, status, selectedTeam, media, siteAttributes } = round;
  // Starts from nothing instead of a copy, so empty fields and a status other than completed are
  // left out.
  const change: Fields = {};
  if (name) change.name = name;
  if (notes) change.notes = textAdded(notes as string);
  if (status === 'completed') change.status = status;
  if (selectedTeam) change.selectedTeam = idsIn(selectedTeam);
  for (const [field, list] of Object.entries({ media, siteAttributes })) {
    if (listIn(list).length > 0) change[field] = listAdded(list);
  }
  const findings = listIn(round.findings).filter(isRecord);
  if (findings.length > 0) {
    // With { t1: 'f9' } in idMapping, finding t1 goes under f9; an unmapped id stays.
    const nameOf = (id: unknown) => idMapping[id as string] ?? id;
    change.findings = Object.fromEntries(findings.map((one) => [nameOf(one.id), raised(one)]));
  }
  const { id, items } = Object(round.checklistResponse) as Fields;
  const answered = listIn(items).filter(isRecord).filter(isAnswered);
  if (id && answered.length > 0) {
    change.checklistResponse = {
      id,
      items: Object.fromEntries(answered.map((item) => [item.id, answer(item)])),
    };
  }
  return change;
}

/**
 * 0 and false count as answers.
 */
const isAnswered = ({ response }: Fields) =>
  Array.isArray(response) ? response.length > 0 : (response ?? '') !== '';

function answer(item: Fields): Fields {
  const { type, response, referenceMedia } = item;
  // Both forms are made whatever the type is; listAdded turns a response that is no list into
  // empty lists.
  const changes: Fields = { text: textAdded(`${response}`), checkboxes: listAdded(response) };
  return {
    ...item,
    referenceMedia: idsIn(referenceMedia ?? []),
    response: changes[type as string] ?? { choices: [null, response] },
  };
}

const listIn = (value: unknown): unknown[] => (Array.isArray(value) ? value : []);

/** Ids in place of the records that the changes name. */
const withIds = (changes: Fields): Fields =>
  Object.fromEntries(Object.entries(changes).map(([field, value]) => [field, idsIn(value)]));

/**
 * Prefers _id to id, and goes into records that have neither: [{ _id: 'a' }, { id: 'b' }, 'c']
 * gives ['a', 'b', 'c'].
 */
function idsIn(value: unknown): unknown {
  if (Array.isArray(value)) return value.map(idsIn);
  return isRecord(value) ? value._id || value.id || withIds(value) : value;
}
