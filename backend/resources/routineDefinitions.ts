import type { Api } from '../access';
import type { Database, RoutineDefinitionRecord } from '../database';
import { embedRoutineDefinition } from '../embedding/routines';
import { answerList, readListQuery, type ListRules } from '../listQuery';

export function addRoutineDefinitions(api: Api, db: Database): void {
  api.get('/organizations/:org/routine-definitions', (c) =>
    c.json(
      answerList(
        readListQuery(c),
        db.routineDefinitions.of(c.req.param('org')),
        definitionRules,
        (definition) => embedRoutineDefinition(c.var.view, definition),
      ),
    ),
  );

  api.get('/organizations/:org/routine-definitions/:id', (c) =>
    c.json(
      embedRoutineDefinition(
        c.var.view,
        db.routineDefinitions.find(c.req.param('id'), c.req.param('org')),
      ),
    ),
  );
}

const definitionRules: ListRules<RoutineDefinitionRecord> = {
  fields: {
    _id: ({ id }) => id,
    assignees: ({ assignees }) => assignees,
    site: ({ site }) => site,
    isDeleted: ({ isDeleted }) => isDeleted,
    isActive: ({ isActive }) => isActive,
    name: ({ name }) => name,
    createdAt: ({ createdAt }) => createdAt,
  },
  text: ({ name, description }) => [name, description],
};
