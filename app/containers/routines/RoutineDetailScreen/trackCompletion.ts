import { idOf, type Read } from 'app/data/framework';
import type { Routine } from 'app/data/routines/types';
import { Reporter, ROUTINE_COMPLETE } from 'app/utils/reporter';

/** Tells analytics of a completed routine, as it was before. */
export function trackCompletion(
  { notes, media, checklist, name }: Read<Routine>,
  hasChecklistResponse: boolean,
): void {
  Reporter.track(ROUTINE_COMPLETE, {
    hasNotes: Boolean(notes),
    hasMedia: media.length > 0,
    hasChecklist: Boolean(idOf(checklist)),
    hasChecklistResponse,
    name,
  });
}
