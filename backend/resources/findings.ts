import { z } from 'zod';
import type { Fields } from 'app/data/findings/fields';
import type { Id } from 'app/utils/types';
import type { Api } from '../access';
import type { Database, FindingRecord, RoutineRecord } from '../database';
import { embedFinding, embedRoutine, isSolved } from '../embedding/routines';
import { newId, now } from '../ids';
import { needed, readBody, relations, text, time, type Takes } from '../input';
import { isItem } from '../items';
import { answerList, readListQuery, type ListRules } from '../listQuery';
import { merge } from '../merge';
import { message, nameOf, notify } from '../notify';
import type { View } from '../view';

export function addFindings(api: Api, db: Database): void {
  const fields = findingFields(db);
  const newFinding = fields.extend({ routine: needed(db.routines) });

  api.get('/organizations/:org/findings', (c) =>
    c.json(
      answerList(readListQuery(c), db.findings.of(c.req.param('org')), findingRules(db), (one) => ({
        ...embedFinding(c.var.view, one),
        routine: { _id: one.routine, ...embedRoutine(c.var.view, db.routines.get(one.routine)) },
      })),
    ),
  );

  api.get('/organizations/:org/findings/:id', (c) =>
    c.json(embedFinding(c.var.view, db.findings.find(c.req.param('id'), c.req.param('org')))),
  );

  api.post('/organizations/:org/findings', async (c) => {
    const { routine, ...body } = await readBody(c, newFinding);
    const finding = startFinding(c.var.view, db.routines.find(routine, c.req.param('org')), body);
    return c.json(embedFinding(c.var.view, finding));
  });

  api.patch('/organizations/:org/findings/:id', async (c) => {
    const finding = db.findings.find(c.req.param('id'), c.req.param('org'));
    changeFinding(c.var.view, finding, await readBody(c, fields));
    return c.json(embedFinding(c.var.view, finding));
  });
}

export function findingFields(db: Database) {
  return z
    .object({
      situation: text,
      dueDate: time.nullable(),
      teskType: z.enum(['QuickAction', 'ImprovementIdea']),
      teskId: z
        .string()
        .nullable()
        .refine((id) => id === null || isItem(db, id), 'There is no such item'),
      assignees: relations(db.accounts),
      media: relations(db.media),
      businessUnit: needed(db.businessUnits),
      country: needed(db.countries),
      site: needed(db.sites),
      siteAttributes: relations(db.siteAttributes),
    })
    .partial() satisfies Takes<Fields>;
}

export type FindingChanges = z.output<ReturnType<typeof findingFields>>;

/** A finding belongs to its routine and is made where the routine takes place. */
export function startFinding(
  view: View,
  { id: routine, ...place }: RoutineRecord,
  body: FindingChanges,
): FindingRecord {
  const { organization, businessUnit, country, site, siteAttributes } = place;
  const finding = view.db.findings.add({
    id: newId(),
    organization,
    routine,
    routineDefinition: place.routineDefinition,
    situation: '',
    dueDate: null,
    teskType: 'ImprovementIdea',
    teskId: null,
    assignees: [],
    media: [],
    businessUnit,
    country,
    site,
    siteAttributes,
    createdBy: view.caller.id,
    createdAt: now(),
    updatedAt: now(),
  });
  return changeFinding(view, finding, body);
}

export function changeFinding(
  view: View,
  finding: FindingRecord,
  changes: FindingChanges,
): FindingRecord {
  const assigned = (changes.assignees ?? []).filter((id: Id) => !finding.assignees.includes(id));
  merge(finding, { ...changes, updatedAt: now() });
  notify(view, assigned, {
    type: 'addFindingAssignee',
    message: message`${nameOf(view.caller)} assigned you to the finding “${finding.situation}”`,
    about: {
      entities: [{ type: 'finding', id: finding.id }],
      metadata: { finding: { id: finding.id } },
    },
  });
  return finding;
}

const findingRules = (db: Database): ListRules<FindingRecord> => ({
  fields: {
    assignees: ({ assignees }) => assignees,
    status: (finding) => (isSolved(db, finding) ? 'completed' : 'inProgress'),
    routineDefinition: ({ routineDefinition }) => routineDefinition,
    routine: ({ routine }) => routine,
    createdAt: ({ createdAt }) => createdAt,
  },
  text: ({ situation }) => [situation],
});
