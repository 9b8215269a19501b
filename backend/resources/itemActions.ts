// What can be done to an idea and to a quick action alike.
import { z } from 'zod';
import type { Id } from 'app/utils/types';
import type { Api } from '../access';
import type { Database, Item, Table } from '../database';
import { embedChallenge } from '../embedding/challenges';
import { refuse } from '../errors';
import { now } from '../ids';
import { readBody } from '../input';
import { isCompleted, teamOf } from '../items';
import { aboutItem, message, nameOf, notify } from '../notify';
import type { View } from '../view';
import { removeComments } from './comments';

interface Kind {
  table: Table<Item>;
  path: string; // of the items themselves
  answersPath: string; // of their validations and highlights
}

export function addItemActions(api: Api, db: Database, { table, path, answersPath }: Kind): void {
  const item = `/organizations/:org/${path}/:id` as const;
  const answers = `/organizations/:org/${answersPath}/:id` as const;

  api.delete(item, (c) => {
    const deleted = table.find(c.req.param('id'), c.req.param('org'));
    table.remove(deleted.id);
    removeComments(db, deleted.id);
    for (const finding of db.findings.all()) {
      if (finding.teskId === deleted.id) finding.teskId = null;
    }
    const { coach, collaborators } = teamOf(deleted);
    notify(c.var.view, [coach, ...collaborators], {
      type: 'teskDeleted',
      message: message`${nameOf(c.var.view.caller)} deleted “${deleted.name}”`,
    });
    return c.json({});
  });

  api.post(`${item}/like`, (c) => {
    const liked = table.find(c.req.param('id'), c.req.param('org'));
    const { caller } = c.var.view;
    if (!liked.likedBy.includes(caller.id)) {
      touch(liked, { likedBy: [...liked.likedBy, caller.id] });
      notify(c.var.view, [teamOf(liked).owner], {
        type: 'teskLiked',
        message: message`${nameOf(caller)} likes “${liked.name}”`,
        about: aboutItem(liked),
      });
    }
    return c.json({});
  });

  api.post(`${item}/unlike`, (c) => {
    const liked = table.find(c.req.param('id'), c.req.param('org'));
    touch(liked, { likedBy: liked.likedBy.filter((id) => id !== c.var.view.caller.id) });
    return c.json({});
  });

  api.get(`${item}/challenges`, (c) => {
    const { challenge } = table.find(c.req.param('id'), c.req.param('org'));
    return c.json(challenge ? [embedChallenge(c.var.view, db.challenges.get(challenge))] : []);
  });

  api.post(`${item}/challenges/:challenge`, (c) => {
    const linked = table.find(c.req.param('id'), c.req.param('org'));
    const { id } = db.challenges.find(c.req.param('challenge'), c.req.param('org'));
    touch(linked, { challenge: id });
    return c.json({});
  });

  api.delete(`${item}/challenges`, (c) => {
    touch(table.find(c.req.param('id'), c.req.param('org')), { challenge: null });
    return c.json({});
  });

  api.post(`${answers}/validations`, async (c) => {
    const validated = table.find(c.req.param('id'), c.req.param('org'));
    const { type } = await readBody(c, validation);
    Object.assign(validated.validations[type], {
      validatedAt: now(),
      auditor: c.var.view.caller.id,
    });
    touch(validated);
    if (type === 'financial') {
      notify(c.var.view, [teamOf(validated).owner], {
        type: 'teskFinancialValidated',
        message: message`${nameOf(c.var.view.caller)} validated the figures of “${validated.name}”`,
        about: aboutItem(validated),
      });
    }
    return c.json({});
  });

  // Named by its type or by its own id.
  api.delete(`${answers}/validations/:validation`, (c) => {
    const validated = table.find(c.req.param('id'), c.req.param('org'));
    const name = c.req.param('validation');
    const type = TYPES.find((one) => one === name || validated.validations[one].id === name);
    if (!type) refuse(404, `There is no validation ${name}`);
    const wasValid = validated.validations[type].validatedAt !== null;
    Object.assign(validated.validations[type], { validatedAt: null, auditor: null });
    touch(validated);
    if (wasValid && type === 'implementation') notifyNotValid(c.var.view, validated);
    return c.json({});
  });

  api.post(`${answers}/highlights`, (c) => {
    touch(table.find(c.req.param('id'), c.req.param('org')), {
      highlight: { highlightedAt: now(), highlightedBy: c.var.view.caller.id },
    });
    return c.json({});
  });

  api.delete(`${answers}/highlights`, (c) => {
    touch(table.find(c.req.param('id'), c.req.param('org')), {
      highlight: { highlightedAt: null, highlightedBy: null },
    });
    return c.json({});
  });
}

const TYPES = ['implementation', 'financial'] as const;
const validation = z.object({ isValidated: z.literal(true), type: z.enum(TYPES) });

function touch(
  item: Item,
  changes: Partial<Pick<Item, 'likedBy' | 'challenge' | 'highlight'>> = {},
) {
  Object.assign(item, changes, { updatedAt: now() });
}

export function notifyNotValid(view: View, item: Item): void {
  notify(view, [teamOf(item).owner], {
    type: 'teskMarkedNotValid',
    message: message`${nameOf(view.caller)} marked “${item.name}” as not valid`,
    about: aboutItem(item),
  });
}

/** Tells people what a change of the item means for them; `before` is how it stood (none: it is new). */
export function notifyOfChange(view: View, item: Item, before?: Standing): void {
  const { coach, collaborators } = teamOf(item);
  const caller = nameOf(view.caller);
  notify(
    view,
    collaborators.filter((id) => !before?.collaborators.includes(id)),
    {
      type: 'addNewCollaborator',
      message: message`${caller} added you to the team of “${item.name}”`,
      about: aboutItem(item),
    },
  );
  if (coach !== before?.coach) {
    notify(view, [coach], {
      type: 'addNewCoach',
      message: message`${caller} made you the coach of “${item.name}”`,
      about: aboutItem(item),
    });
  }
  if (isCompleted(item) && !before?.isCompleted) {
    notify(view, [coach, ...collaborators], {
      type: 'teskImplemented',
      message: message`“${item.name}” is completed`,
      about: aboutItem(item),
    });
  }
}

interface Standing {
  coach: Id | null;
  collaborators: Id[];
  isCompleted: boolean;
}

export const standingOf = (item: Item): Standing => ({
  coach: teamOf(item).coach,
  collaborators: [...teamOf(item).collaborators],
  isCompleted: isCompleted(item),
});
