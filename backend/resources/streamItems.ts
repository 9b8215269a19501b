// The feed of ideas and quick actions.
import type { Api } from '../access';
import type { Database, Item } from '../database';
import { embedStreamItem } from '../embedding/items';
import {
  completedAtOf,
  isCompleted,
  itemsOf,
  peopleOf,
  placeOf,
  pointsOf,
  statusOf,
  teamOf,
} from '../items';
import { answerList, readListQuery, type ListRules } from '../listQuery';

export function addFeed(api: Api, db: Database): void {
  api.get('/stream/:org/tesks', (c) =>
    c.json(
      answerList(readListQuery(c), itemsOf(db, c.req.param('org')), itemRules(db), (item) =>
        embedStreamItem(c.var.view, item),
      ),
    ),
  );
}

export function itemRules(db: Database): ListRules<Item> {
  const type = (item: Item) => [
    item.type,
    item.type === 'quickAction' ? 'QuickAction' : 'ImprovementIdea',
  ];
  const status = (item: Item) =>
    isCompleted(item) ? [statusOf(item), 'completed'] : statusOf(item);
  const siteAttributes = (item: Item) => placeOf(item).siteAttributes;
  return {
    fields: {
      type,
      types: type,
      owner: (item) => teamOf(item).owner,
      coach: (item) => teamOf(item).coach,
      collaborators: (item) => teamOf(item).collaborators,
      teams: (item) => {
        const people = peopleOf(item);
        return db.teams
          .of(item.organization)
          .filter(({ leaders, members }) =>
            [...leaders, ...members].some((id) => people.includes(id)),
          )
          .map(({ id }) => id);
      },
      organization: (item) => item.organization,
      businessUnit: (item) => placeOf(item).businessUnit,
      businessUnits: (item) => placeOf(item).businessUnit,
      countries: (item) => placeOf(item).country,
      site: (item) => placeOf(item).site,
      sites: (item) => placeOf(item).site,
      siteAttribute: siteAttributes,
      siteAttributes,
      categories: (item) => item.categories,
      status,
      implemented: isCompleted,
      hasImplementationValidation: (item) => item.validations.implementation.validatedAt !== null,
      hasFinancialValidation: (item) => item.validations.financial.validatedAt !== null,
      createdAt: (item) => item.createdAt,
      updatedAt: (item) => item.updatedAt,
      completedAt: completedAtOf,
      name: (item) => item.name,
      points: pointsOf,
    },
    text: (item) =>
      item.type === 'quickAction'
        ? [
            item.name,
            item.beforePhase.situation,
            item.afterPhase.solution,
            item.reviewPhase.estimationExplanation,
          ]
        : [
            item.name,
            item.cycle.relateProblem,
            item.cycle.relateIdea,
            item.cycle.relateResult,
            item.cycle.experimentDone,
            item.cycle.expandLearn,
            item.cycle.expandSustain,
            item.cycle.reviewComments,
          ],
  };
}
