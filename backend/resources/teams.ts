// Teams, and the groups: location filters that the organisation has saved.
import { z } from 'zod';
import type { Api } from '../access';
import type { Database, TeamRecord } from '../database';
import { embedGroup, embedTeam } from '../embedding/teams';
import { readBody, relations } from '../input';
import { answerList, readListQuery, type ListRules } from '../listQuery';

export function addTeams(api: Api, db: Database): void {
  api.get('/organizations/:org/teams', (c) =>
    c.json(
      answerList(
        readListQuery(c),
        db.teams.of(c.req.param('org')),
        teamRules(c.var.view.caller.id),
        ({ id }) => embedTeam(c.var.view, id),
      ),
    ),
  );

  api.get('/organizations/:org/teams/:id', (c) =>
    c.json(embedTeam(c.var.view, db.teams.find(c.req.param('id'), c.req.param('org')).id)),
  );

  api.patch('/organizations/:org/teams/:id/members', async (c) => {
    const team = db.teams.find(c.req.param('id'), c.req.param('org'));
    const { members } = await readBody(c, z.object({ members: relations(db.accounts) }));
    team.members = members.filter((id) => !team.leaders.includes(id));
    return c.json(embedTeam(c.var.view, team.id));
  });

  api.get('/organizations/:org/groups', (c) =>
    c.json(db.groups.of(c.req.param('org')).map((group) => embedGroup(c.var.view, group))),
  );
}

const teamRules = (caller: string): ListRules<TeamRecord> => ({
  fields: {
    member: ({ leaders, members }) => [...leaders, ...members],
    sites: ({ site }) => site,
    isLeader: ({ leaders }) => leaders.includes(caller),
    name: ({ name }) => name,
    createdAt: ({ createdAt }) => createdAt,
  },
  text: ({ name }) => [name],
});
