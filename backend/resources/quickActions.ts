import { z } from 'zod';
import type { Fields } from 'app/data/quickActions/fields';
import type { Api } from '../access';
import { languageOf, placeFor } from '../callerDefaults';
import type { Database } from '../database';
import { embedQuickAction } from '../embedding/items';
import { now } from '../ids';
import {
  amount,
  categories,
  needed,
  priority,
  readBody,
  relation,
  relations,
  text,
  time,
  type Takes,
} from '../input';
import { settleQuickAction, startQuickAction } from '../itemRules';
import { merge } from '../merge';
import { addItemActions, notifyOfChange, standingOf } from './itemActions';

export function addQuickActions(api: Api, db: Database): void {
  const fields = quickActionFields(db);

  api.post('/organizations/:org/quick-actions', async (c) => {
    const body = await readBody(
      c,
      fields.extend({ challenge: relation(db.challenges).optional() }),
    );
    const { view } = c.var;
    const quickAction = startQuickAction({
      organization: c.req.param('org'),
      owner: view.caller.id,
      lang: languageOf(view),
      ...placeFor(view, body.location ?? {}),
    });
    merge(quickAction, body);
    settleQuickAction(quickAction);
    db.quickActions.add(quickAction);
    notifyOfChange(view, quickAction);
    return c.json(embedQuickAction(view, quickAction));
  });

  api.get('/organizations/:org/quick-actions/:id', (c) =>
    c.json(
      embedQuickAction(c.var.view, db.quickActions.find(c.req.param('id'), c.req.param('org'))),
    ),
  );

  api.patch('/organizations/:org/quick-actions/:id', async (c) => {
    const quickAction = db.quickActions.find(c.req.param('id'), c.req.param('org'));
    const body = await readBody(c, fields);
    const before = standingOf(quickAction);
    merge(quickAction, { ...body, updatedAt: now() });
    settleQuickAction(quickAction);
    notifyOfChange(c.var.view, quickAction, before);
    return c.json(embedQuickAction(c.var.view, quickAction));
  });

  addItemActions(api, db, {
    table: db.quickActions,
    path: 'quick-actions',
    answersPath: 'quick-actions',
  });
}

/** All that a body may change; everything else in it is ignored. */
function quickActionFields(db: Database) {
  const captured = z
    .object({
      capturedValue: amount,
      calculatedValue: z.number().nullable(),
    })
    .partial();
  return z
    .object({
      name: text,
      notes: text,
      lang: z.string().min(2),
      author: needed(db.accounts),
      team: z
        .object({
          owner: needed(db.accounts),
          coach: relation(db.accounts),
          collaborators: relations(db.accounts),
        })
        .partial(),
      location: z
        .object({
          businessUnit: needed(db.businessUnits),
          country: needed(db.countries),
          site: needed(db.sites),
          tags: relations(db.siteAttributes),
        })
        .partial(),
      categories,
      priority,
      dueDate: time.nullable(),
      beforePhase: z
        .object({
          situation: text,
          situationTypes: z.array(z.object({ type: z.string(), situation: z.string() })),
          media: relations(db.media),
        })
        .partial(),
      afterPhase: z
        .object({
          solution: text,
          media: relations(db.media),
          suggestedTags: relations(db.siteAttributes),
        })
        .partial(),
      reviewPhase: z
        .object({
          costReduction: captured,
          investment: captured,
          revenue: captured,
          estimationExplanation: text,
          timeTracking: z.object({ timeReductionByMonth: amount, timeInvested: amount }).partial(),
        })
        .partial(),
      completedBy: relation(db.accounts),
    })
    .partial() satisfies Takes<Omit<Fields, 'challenge' | 'highlight' | 'validations'>>;
}
