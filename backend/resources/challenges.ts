import { z } from 'zod';
import type { Api } from '../access';
import type { ChallengeRecord, Database } from '../database';
import { embedChallenge } from '../embedding/challenges';
import { embedStreamItem } from '../embedding/items';
import { refuse } from '../errors';
import { newId, now } from '../ids';
import { categories, needed, readBody, relation, relations, text, time } from '../input';
import { itemsOf } from '../items';
import { answerList, readListQuery, type ListRules } from '../listQuery';
import { merge } from '../merge';
import { aboutChallenge, message, nameOf, notify } from '../notify';
import { removeComments } from './comments';
import { itemRules } from './streamItems';

export function addChallenges(api: Api, db: Database): void {
  const fields = z.object({
    name: text,
    description: text,
    KPIs: text,
    rewardsText: text,
    categories,
    businessUnit: needed(db.businessUnits),
    countries: relations(db.countries),
    sites: relations(db.sites),
    objectives: relations(db.objectives),
    siteAttributes: relations(db.siteAttributes),
    startAt: time,
    endAt: time,
  });
  const newChallenge = fields.partial().extend({
    owner: relation(db.accounts).optional(),
    name: z.string().min(1),
    businessUnit: fields.shape.businessUnit,
    startAt: time,
    endAt: time,
  });

  api.get('/stream/:org/challenges', (c) =>
    c.json(
      answerList(readListQuery(c), db.challenges.of(c.req.param('org')), challengeRules, (one) =>
        embedChallenge(c.var.view, one),
      ),
    ),
  );

  api.post('/organizations/:org/challenges', async (c) => {
    const { owner, ...body } = await readBody(c, newChallenge);
    const { caller } = c.var.view;
    const challenge = db.challenges.add({
      id: newId(),
      organization: c.req.param('org'),
      description: '',
      KPIs: '',
      rewardsText: '',
      categories: [],
      photo: null,
      account: owner ?? caller.id,
      businessUnits: [body.businessUnit],
      countries: [],
      sites: [],
      objectives: [],
      siteAttributes: [],
      createdAt: now(),
      updatedAt: now(),
      ...body,
    });
    const people = db.accounts
      .of(challenge.organization)
      .filter(({ site, isDeleted }) => !isDeleted && site && challenge.sites.includes(site));
    notify(
      c.var.view,
      people.map(({ id }) => id),
      {
        type: 'challengeCreated',
        message: message`${nameOf(caller)} started the challenge “${challenge.name}”`,
        about: aboutChallenge(challenge),
      },
    );
    return c.json(embedChallenge(c.var.view, challenge));
  });

  api.get('/organizations/:org/challenges/:id', (c) =>
    c.json(embedChallenge(c.var.view, db.challenges.find(c.req.param('id'), c.req.param('org')))),
  );

  api.patch('/organizations/:org/challenges/:id', async (c) => {
    const challenge = db.challenges.find(c.req.param('id'), c.req.param('org'));
    const body = await readBody(c, fields.partial());
    merge(challenge, { ...body, updatedAt: now() });
    if (body.businessUnit) challenge.businessUnits = [body.businessUnit];
    return c.json(embedChallenge(c.var.view, challenge));
  });

  api.delete('/organizations/:org/challenges/:id', (c) => {
    const { id, organization } = db.challenges.find(c.req.param('id'), c.req.param('org'));
    if (itemsOf(db, organization).some((item) => item.challenge === id)) {
      refuse(406, 'The challenge still has ideas or quick actions', { code: 406 });
    }
    db.challenges.remove(id);
    removeComments(db, id);
    return c.json({});
  });

  api.get('/organizations/:org/challenges/:id/tesks', (c) => {
    const { id, organization } = db.challenges.find(c.req.param('id'), c.req.param('org'));
    const linked = itemsOf(db, organization).filter((item) => item.challenge === id);
    return c.json(
      answerList(readListQuery(c), linked, itemRules(db), (item) =>
        embedStreamItem(c.var.view, item),
      ),
    );
  });
}

const challengeRules: ListRules<ChallengeRecord> = {
  fields: {
    site: ({ sites }) => sites,
    status: ({ startAt, endAt }) =>
      now() < startAt ? 'soon' : now() <= endAt ? 'active' : 'completed',
    name: ({ name }) => name,
    createdAt: ({ createdAt }) => createdAt,
    startAt: ({ startAt }) => startAt,
    endAt: ({ endAt }) => endAt,
  },
  text: ({ name }) => [name],
};
