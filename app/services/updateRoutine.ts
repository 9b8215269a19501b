import * as findings from 'app/data/findings/actions';
import { findingById } from 'app/data/findings/selectors';
import type { Finding } from 'app/data/findings/types';
import { idOf, type Given, type Read } from 'app/data/framework';
import { update } from 'app/data/routines/actions';
import { routineById } from 'app/data/routines/selectors';
import type { Routine } from 'app/data/routines/types';
import { entityLocalId, presentId } from 'app/queue/selectors';
import { getStore, type RootState } from 'app/state/store';
import type { Id } from 'app/utils/types';

// Online or not, a change shows at once, and the queue tells the back end. The change is laid over the routine
// as it is stored now, under its present id: changes that a colleague or another screen made since the editor
// opened stay. `seen` is the record as the editor had it.

/** Changes the given fields of a routine. */
export function updateRoutine(seen: Read<Routine>, patch: Given<Routine>): void {
  const { dispatch, getState } = getStore();
  const routine = routineById(getState(), presentId(getState(), seen.id));
  if (!routine) return; // deleted meanwhile
  dispatch(update({ ...routine, ...patch }, { ...routine, ...onlyFieldsOf(patch, seen) }));
}

/** Changes the given fields of a finding. Nothing happens while its routine isn't stored. */
export function updateFinding(seen: Read<Finding>, patch: Given<Finding>): void {
  replaceFinding(seen, patch);
}

/** Takes a finding out of its routine and off the device. Nothing happens while its routine isn't stored. */
export function deleteFinding(finding: Read<Finding>): void {
  if (!replaceFinding(finding, null)) return;
  const { dispatch, getState } = getStore();
  dispatch(findings.deleteMultiple(idsOfOne(getState(), finding.id)));
}

/** The back end takes changes of findings with those of their routine only. */
function replaceFinding(seen: Read<Finding>, patch: Given<Finding> | null): boolean {
  const { dispatch, getState } = getStore();
  const ids = idsOfOne(getState(), seen.id);
  const id = ids[0]!;
  const routineId = presentId(getState(), idOf(seen.routine));
  const stored = ids.map((one) => findingById(getState(), one)).find(Boolean) ?? seen;
  const before = { ...stored, ...onlyFieldsOf(patch ?? {}, seen), id };
  const after = patch && { ...stored, ...patch, id };

  const routine = routineById(getState(), routineId);
  if (!routine) return false;
  const others = routine.findings.filter((one) => !ids.includes(idOf(one)));
  const listed = (finding: Given<Finding> | null) => ({
    ...routine,
    findings: finding ? [...others, finding] : others,
  });
  dispatch(update(listed(after), listed(before)));
  return true;
}

/** A finding raised here may be stored under its first id until the back end's answer is stored. */
const idsOfOne = (state: RootState, id: Id): Id[] => [
  presentId(state, id),
  entityLocalId(state, id),
];

function onlyFieldsOf<Item extends object>(
  patch: Partial<Record<keyof Item, unknown>>,
  item: Item,
) {
  const fields = Object.entries(item).filter(([field]) => field in patch);
  return Object.fromEntries(fields) as Partial<Item>;
}
