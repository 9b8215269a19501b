import { z } from 'zod';
import type { Notification } from 'app/data/notifications/types';
import type { Api } from '../access';
import type { Database, NotificationRecord } from '../database';
import { readBody } from '../input';
import type { View } from '../view';

export function addNotifications(api: Api, db: Database): void {
  const ownOf = ({ caller }: View) =>
    db.notifications
      .of(caller.organization)
      .filter(({ account }) => account === caller.id)
      .reverse()
      .sort((a, b) => b.createdAt.localeCompare(a.createdAt));

  api.get('/organizations/:org/notifications', (c) => c.json(ownOf(c.var.view).map(embed)));

  // A device may name notifications that are long gone, or somebody else's: those are passed over.
  api.post('/organizations/:org/notifications/read', async (c) => {
    const { notificationIds } = await readBody(
      c,
      z.object({ notificationIds: z.array(z.string()) }),
    );
    const read = ownOf(c.var.view).filter(({ id }) => notificationIds.includes(id));
    for (const notification of read) notification.read = true;
    return c.json(read.map(embed));
  });
}

const embed = ({ id, organization, account, ...own }: NotificationRecord): Notification => ({
  _id: id,
  ...own,
});
