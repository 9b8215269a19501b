// The answers that people give to a routine's checklist.
import { z } from 'zod';
import { answeredWith } from 'app/data/checklists/answeredWith';
import type { ChecklistItem } from 'app/data/checklists/types';
import type { Api } from '../access';
import type { Database } from '../database';
import { embedChecklist } from '../embedding/routines';
import { newId } from '../ids';
import { nullableText, readBody, relations, text } from '../input';

export function addChecklistResponses(api: Api, db: Database): void {
  const item = z.object({
    id: z.string(),
    name: text,
    description: text.optional(),
    referenceMedia: relations(db.media).default([]),
    type: z.enum(Object.keys(answeredWith) as ChecklistItem['type'][]),
    options: z.array(z.object({ id: z.string(), name: text })).optional(),
    min: z.number().optional(),
    max: z.number().optional(),
    steps: z.number().optional(),
    response: z.union([nullableText, z.array(z.string()), z.number()]).optional(),
  });
  const response = z.object({ items: z.array(item) });
  const responses = '/organizations/:org/checklists/:checklist/responses';

  api.post(responses, async (c) => {
    const { organization } = db.checklists.find(c.req.param('checklist'), c.req.param('org'));
    const { items } = await readBody(c, response);
    return c.json(
      embedChecklist(c.var.view, db.checklistResponses.add({ id: newId(), organization, items })),
    );
  });

  api.patch(`${responses}/:id`, async (c) => {
    db.checklists.find(c.req.param('checklist'), c.req.param('org'));
    const given = db.checklistResponses.find(c.req.param('id'), c.req.param('org'));
    given.items = (await readBody(c, response)).items;
    return c.json(embedChecklist(c.var.view, given));
  });
}
