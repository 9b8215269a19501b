import { z } from 'zod';
import type { Fields } from 'app/data/tesks/fields';
import type { Api } from '../access';
import { languageOf, placeFor } from '../callerDefaults';
import type { Database, IdeaRecord } from '../database';
import { embedIdea } from '../embedding/items';
import { now } from '../ids';
import {
  amount,
  categories,
  flag,
  needed,
  nullableText,
  priority,
  readBody,
  relation,
  relations,
  text,
  time,
  type Takes,
} from '../input';
import { settleIdea, startIdea } from '../itemRules';
import { pointsOf } from '../items';
import { merge } from '../merge';
import { addItemActions, notifyNotValid, notifyOfChange, standingOf } from './itemActions';

export function addIdeas(api: Api, db: Database): void {
  const fields = ideaFields(db);

  api.post('/organizations/:org/tesks', async (c) => {
    const { finishedAt, challenge, ...body } = await readBody(
      c,
      fields.extend({ challenge: relation(db.challenges).optional() }),
    );
    const { view } = c.var;
    const idea = startIdea({
      organization: c.req.param('org'),
      owner: view.caller.id,
      lang: languageOf(view),
      ...placeFor(view, body),
    });
    merge(idea, { ...body, challenge: challenge ?? null });
    settleIdea(idea, finishedAt);
    db.ideas.add(idea);
    notifyOfChange(view, idea);
    return c.json(embedIdea(view, idea));
  });

  api.get('/organizations/:org/tesks/:id', (c) =>
    c.json(embedIdea(c.var.view, db.ideas.find(c.req.param('id'), c.req.param('org')))),
  );

  api.put('/organizations/:org/tesks/:id', async (c) => {
    const idea = db.ideas.find(c.req.param('id'), c.req.param('org'));
    const { finishedAt, ...body } = await readBody(c, fields);
    const before = standingOf(idea);
    const { teskCondition } = idea;
    merge(idea, { ...body, updatedAt: now() });
    settleIdea(idea, finishedAt);
    notifyOfChange(c.var.view, idea, before);
    if (idea.teskCondition === 'notImplemented' && teskCondition !== 'notImplemented') {
      notifyNotValid(c.var.view, idea);
    }
    return c.json(embedIdea(c.var.view, idea));
  });

  addItemActions(api, db, {
    table: db.ideas,
    path: 'tesks',
    answersPath: 'improvement-ideas',
  });

  api.post('/organizations/:org/ml/search-implement-tesk', async (c) => {
    const { tesk } = await readBody(c, z.object({ tesk: z.object({ name: text.default('') }) }));
    const results = similarIdeas(db.ideas.of(c.req.param('org')), tesk.name).map((idea) => ({
      ...embedIdea(c.var.view, idea),
      totalPoints: pointsOf(idea),
    }));
    return c.json({ results });
  });
}

/** All that a body may change; everything else in it is ignored. */
function ideaFields(db: Database) {
  const value = z.object({ value: z.union([z.number(), z.string()]) });
  const noVideos = z
    .array(z.unknown())
    .nullable()
    .transform((): [] => []);
  const cycle = z.object({
    relateProblem: text,
    relateIdea: text,
    relateResult: text,
    relatePhotos: relations(db.media),
    experimentDone: text,
    experimentPhotos: relations(db.media),
    verify: flag,
    expandLearn: nullableText,
    expandSustain: nullableText,
    expandPhotos: relations(db.media),
    expandImplement: text,
    reviewNotImplementedExplanation: nullableText,
    reviewImplemented: z.union([z.literal(2), z.literal(-1)]).nullable(),
    suggestedToSites: relations(db.sites),
    suggestedToAttributes: relations(db.siteAttributes),
    reviewComments: nullableText,
    financialInformationCaptured: z
      .object({
        reviewCostReductionPerMonth: value,
        reviewNewRevenuePerMonth: value,
        reviewTotalInvestmentMade: value,
      })
      .partial()
      .nullable(),
    reviewCostReductionPerMonth: amount,
    reviewNewRevenuePerMonth: amount,
    reviewTotalInvestmentMade: amount,
    reviewTimeReductionByMonth: amount,
    reviewTimeInvested: amount,
    relateVideos: noVideos,
    experimentVideos: noVideos,
    expandVideos: noVideos,
  });
  return z
    .object({
      name: text,
      notes: text,
      owner: needed(db.accounts),
      coach: relation(db.accounts),
      collaborators: relations(db.accounts),
      implementedBy: relations(db.accounts),
      businessUnit: needed(db.businessUnits),
      country: needed(db.countries),
      site: needed(db.sites),
      siteAttributes: relations(db.siteAttributes),
      categories,
      priority,
      dueDate: time.nullable(),
      finishedAt: time.nullable(),
      teskState: text,
      private: flag,
      cycle: cycle.partial(),
    })
    .partial() satisfies Takes<Omit<Fields, 'challenge'>>;
}

/** Ideas whose name shares a long word with the text, those with most such words first. */
function similarIdeas(ideas: IdeaRecord[], text: string): IdeaRecord[] {
  const wanted = longWords(text);
  return [...ideas]
    .reverse()
    .map((idea) => ({
      idea,
      shared: longWords(idea.name).filter((word) => wanted.includes(word)).length,
    }))
    .filter(({ shared }) => shared > 0)
    .sort((a, b) => b.shared - a.shared)
    .slice(0, 10)
    .map(({ idea }) => idea);
}

const longWords = (text: string): string[] => [...new Set(text.toLowerCase().match(/\p{L}{4,}/gu))];
