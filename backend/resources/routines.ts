import { z } from 'zod';
import type { Fields } from 'app/data/routines/fields';
import type { Api } from '../access';
import { placeFor } from '../callerDefaults';
import type { Database, RoutineRecord } from '../database';
import { embedRoutine } from '../embedding/routines';
import { refuse } from '../errors';
import { newId, now } from '../ids';
import { needed, readBody, relation, relations, text, type Takes } from '../input';
import { answerList, readListQuery, type ListRules } from '../listQuery';
import { merge } from '../merge';
import { changeFinding, findingFields, startFinding, type FindingChanges } from './findings';
import type { View } from '../view';

export function addRoutines(api: Api, db: Database): void {
  const fields = z
    .object({
      name: text,
      description: text,
      notes: text,
      status: z.enum(['inProgress', 'completed']),
      media: relations(db.media),
      siteAttributes: relations(db.siteAttributes),
      selectedTeam: relation(db.teams),
      checklistResponse: relation(db.checklistResponses),
    })
    .partial() satisfies Takes<Fields>;
  const newRoutine = fields.omit({ status: true }).extend({
    routineDefinition: relation(db.routineDefinitions).default(null),
    checklist: relation(db.checklists).optional(),
    businessUnit: needed(db.businessUnits).optional(),
    country: needed(db.countries).optional(),
    site: needed(db.sites).optional(),
  });
  const changes = fields.extend({
    findings: z.array(findingFields(db).extend({ id: z.string().nullish() })).optional(),
  });

  api.get('/organizations/:org/routines', (c) =>
    c.json(
      answerList(readListQuery(c), db.routines.of(c.req.param('org')), routineRules, (routine) =>
        embedRoutine(c.var.view, routine),
      ),
    ),
  );

  api.get('/organizations/:org/routines/:id', (c) =>
    c.json(embedRoutine(c.var.view, db.routines.find(c.req.param('id'), c.req.param('org')))),
  );

  api.post('/organizations/:org/routines', async (c) => {
    const body = await readBody(c, newRoutine);
    const { view } = c.var;
    const definition = body.routineDefinition
      ? db.routineDefinitions.get(body.routineDefinition)
      : undefined;
    const routine = db.routines.add({
      id: newId(),
      organization: c.req.param('org'),
      name: definition?.name ?? '',
      description: definition?.description ?? '',
      notes: '',
      status: 'inProgress',
      ...(definition?.type && { type: definition.type }),
      createdBy: view.caller.id,
      createdAt: now(),
      updatedAt: now(),
      completedAt: null,
      checklistResponse: null,
      media: [],
      selectedTeam: null,
      siteAttributes: [],
      ...body,
      ...placeFor(view, body),
      checklist: body.checklist ?? definition?.checklist ?? null,
    });
    return c.json(embedRoutine(view, routine));
  });

  api.patch('/organizations/:org/routines/:id', async (c) => {
    const routine = db.routines.find(c.req.param('id'), c.req.param('org'));
    const { findings, ...body } = await readBody(c, changes);
    if (findings) replaceFindings(c.var.view, routine, findings);
    const wasCompleted = routine.status === 'completed';
    merge(routine, { ...body, updatedAt: now() });
    const isCompleted = routine.status === 'completed';
    if (isCompleted !== wasCompleted) routine.completedAt = isCompleted ? now() : null;
    return c.json(embedRoutine(c.var.view, routine));
  });

  api.delete('/organizations/:org/routines/:id', (c) => {
    const { id } = db.routines.find(c.req.param('id'), c.req.param('org'));
    for (const finding of db.findings.all()) {
      if (finding.routine === id) db.findings.remove(finding.id);
    }
    db.routines.remove(id);
    return c.json({});
  });
}

/** The list is complete: a finding without id is new, one that is missing is gone. */
function replaceFindings(
  view: View,
  routine: RoutineRecord,
  list: (FindingChanges & { id?: string | null })[],
): void {
  const { db } = view;
  const old = db.findings.all().filter((finding) => finding.routine === routine.id);
  const unknown = list.find(({ id }) => id && !old.some((finding) => finding.id === id));
  if (unknown) refuse(400, `findings: The routine has no finding ${unknown.id}`);

  for (const finding of old) {
    if (!list.some(({ id }) => id === finding.id)) db.findings.remove(finding.id);
  }
  for (const { id, ...changes } of list) {
    if (id) changeFinding(view, db.findings.get(id), changes);
    else startFinding(view, routine, changes);
  }
}

const routineRules: ListRules<RoutineRecord> = {
  fields: {
    _id: ({ id }) => id,
    createdBy: ({ createdBy }) => createdBy,
    status: ({ status }) => status,
    routineDefinition: ({ routineDefinition }) => routineDefinition,
    site: ({ site }) => site,
    name: ({ name }) => name,
    createdAt: ({ createdAt }) => createdAt,
    completedAt: ({ completedAt }) => completedAt,
  },
  text: ({ name, description }) => [name, description],
};
