// The comment threads of ideas, quick actions and challenges.
import { z } from 'zod';
import type { Id } from 'app/utils/types';
import type { Api } from '../access';
import { languageOf } from '../callerDefaults';
import type { ChallengeRecord, Database, Item } from '../database';
import { embedComment } from '../embedding/comments';
import { newId, now } from '../ids';
import { readBody, relations } from '../input';
import { peopleOf } from '../items';
import { aboutChallenge, aboutItem, message, nameOf, notify } from '../notify';

export function addComments(api: Api, db: Database): void {
  const newComment = z.object({
    content: z.string().min(1),
    accounts: relations(db.accounts).default([]),
  });
  const threads = [
    ['tesks', db.ideas],
    ['quick-actions', db.quickActions],
    ['challenges', db.challenges],
  ] as const;

  for (const [path, table] of threads) {
    const thread = `/organizations/:org/${path}/:id/comments` as const;

    api.get(thread, (c) => {
      const { id, organization } = table.find(c.req.param('id'), c.req.param('org'));
      return c.json(
        db.comments
          .of(organization)
          .filter(({ commentable }) => commentable === id)
          .map((comment) => embedComment(c.var.view, comment)),
      );
    });

    api.post(thread, async (c) => {
      const commented = table.find(c.req.param('id'), c.req.param('org'));
      const { caller } = c.var.view;
      const comment = db.comments.add({
        id: newId(),
        organization: commented.organization,
        ...(await readBody(c, newComment)),
        lang: languageOf(c.var.view),
        createdBy: caller.id,
        commentable: commented.id,
        createdAt: now(),
        updatedAt: now(),
      });
      const { people, entities, metadata } = audienceOf(commented);
      notify(c.var.view, [...people, ...comment.accounts], {
        type: 'commentCreated',
        message: message`${nameOf(caller)} commented on “${commented.name}”`,
        about: { entities: [...entities, { type: 'comment', id: comment.id }], metadata },
      });
      return c.json(embedComment(c.var.view, comment));
    });
  }

  api.get('/organizations/:org/comments/:id', (c) =>
    c.json(embedComment(c.var.view, db.comments.find(c.req.param('id'), c.req.param('org')))),
  );

  api.delete('/organizations/:org/comments/:id', (c) => {
    db.comments.remove(db.comments.find(c.req.param('id'), c.req.param('org')).id);
    return c.json({});
  });
}

const audienceOf = (commented: Item | ChallengeRecord) =>
  'account' in commented
    ? { people: [commented.account], ...aboutChallenge(commented) }
    : { people: peopleOf(commented), ...aboutItem(commented) };

/** Comments go with the record that they belong to. */
export function removeComments(db: Database, commentable: Id): void {
  for (const comment of db.comments.all()) {
    if (comment.commentable === commentable) db.comments.remove(comment.id);
  }
}
