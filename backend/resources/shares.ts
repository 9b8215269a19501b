import { z } from 'zod';
import type { Api } from '../access';
import type { Database } from '../database';
import { now } from '../ids';
import { readBody, relations, text } from '../input';
import { aboutItem, message, nameOf, notify } from '../notify';

export function addShares(api: Api, db: Database): void {
  const share = z.object({
    sharedTo: relations(db.accounts),
    sharedObjectId: z.string(),
    sharedObjectType: z.enum(['Tesk', 'QuickAction']),
    message: text.default(''),
  });

  api.post('/organizations/:org/shares', async (c) => {
    const body = await readBody(c, share);
    const table = body.sharedObjectType === 'Tesk' ? db.ideas : db.quickActions;
    const shared = table.find(body.sharedObjectId, c.req.param('org'));
    shared.totalShares += 1;
    shared.updatedAt = now();
    const said = body.message && `: ${body.message}`;
    notify(c.var.view, body.sharedTo, {
      type: 'shareTesk',
      message: message`${nameOf(c.var.view.caller)} shared “${shared.name}” with you${said}`,
      about: aboutItem(shared),
    });
    return c.json({});
  });
}
