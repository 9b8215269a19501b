import type { RoutineChecklist } from 'app/data/checklists/types';
import type { Finding } from 'app/data/findings/types';
import type { RoutineDefinition } from 'app/data/routineDefinitions/types';
import type { Routine } from 'app/data/routines/types';
import type {
  ChecklistRecord,
  FindingRecord,
  RoutineDefinitionRecord,
  RoutineRecord,
} from '../database';
import { findItem, isCompleted } from '../items';
import type { View } from '../view';
import { embedAccount, embedAccounts } from './accounts';
import { embedPhotos } from './media';
import { embedBusinessUnit, embedCountry, embedSite, embedSiteAttribute } from './places';
import { embedTeam } from './teams';

export function embedChecklist(view: View, { id, items }: ChecklistRecord): RoutineChecklist {
  return {
    id,
    items: items.map((item) => ({
      ...item,
      referenceMedia: embedPhotos(view, item.referenceMedia),
    })),
  };
}

export function embedRoutineDefinition(
  view: View,
  definition: RoutineDefinitionRecord,
): RoutineDefinition {
  const { assignees, createdBy, businessUnit, country, site, checklist } = definition;
  return {
    ...definition,
    assignees: embedAccounts(view, assignees),
    createdBy: embedAccount(view, createdBy),
    businessUnit: embedBusinessUnit(view, businessUnit),
    country: embedCountry(view, country),
    site: embedSite(view, site),
    checklist: checklist ? embedChecklist(view, view.db.checklists.get(checklist)) : null,
  };
}

export function embedRoutine(view: View, routine: RoutineRecord): Routine {
  const { db } = view;
  const { updatedAt, ...own } = routine;
  const { checklist, checklistResponse, selectedTeam } = own;
  return {
    ...own,
    createdBy: embedAccount(view, own.createdBy),
    checklist: checklist ? embedChecklist(view, db.checklists.get(checklist)) : null,
    checklistResponse: checklistResponse
      ? embedChecklist(view, db.checklistResponses.get(checklistResponse))
      : null,
    findings: db.findings
      .of(own.organization)
      .filter((finding) => finding.routine === own.id)
      .map((finding) => embedFinding(view, finding)),
    media: embedPhotos(view, own.media),
    selectedTeam: selectedTeam ? embedTeam(view, selectedTeam) : null,
    siteAttributes: own.siteAttributes.map((tag) => embedSiteAttribute(view, tag)),
  };
}

export function embedFinding(view: View, finding: FindingRecord): Finding {
  const { updatedAt, ...own } = finding;
  return {
    ...own,
    status: isSolved(view.db, finding) ? 'completed' : 'inProgress',
    assignees: embedAccounts(view, own.assignees),
    media: embedPhotos(view, own.media),
  };
}

export const isSolved = (db: View['db'], { teskId, organization }: FindingRecord): boolean =>
  teskId !== null && isCompleted(findItem(db, teskId, organization));
