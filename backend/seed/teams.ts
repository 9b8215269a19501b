import type { Database, GroupRecord, TeamRecord } from '../database';
import { ALDER, inDays, seedId, seedIds } from './ids';

export function seedTeams(db: Database): void {
  const add = (number: number, own: Omit<TeamRecord, 'id' | 'organization' | 'createdAt'>) =>
    db.teams.add({
      id: seedId('team', number),
      organization: ALDER,
      createdAt: inDays(-100 - number),
      ...own,
    });
  const hamburg = seedId('site', 1);

  add(1, {
    name: 'Assembly improvers',
    site: hamburg,
    leaders: seedIds('account', 2),
    members: seedIds('account', 1, 3, 11),
  });
  add(2, { name: 'Everywhere', site: null, leaders: seedIds('account', 1), members: [] });
  add(3, {
    name: 'Leipzig pioneers',
    site: seedId('site', 2),
    leaders: seedIds('account', 5, 1),
    members: seedIds('account', 34, 35, 36, 37, 38),
  });
  add(4, {
    name: 'Paint shop',
    site: hamburg,
    leaders: seedIds('account', 3),
    members: seedIds('account', 14, 15),
  });
}

export function seedGroups(db: Database): void {
  const add = (number: number, name: string, own: Partial<GroupRecord>) =>
    db.groups.add({
      id: seedId('group', number),
      organization: ALDER,
      name,
      businessUnits: [],
      countries: [],
      sites: [],
      siteAttributes: [],
      ...own,
    });

  add(1, 'Hamburg plant', {
    businessUnits: seedIds('businessUnit', 1),
    countries: seedIds('country', 1),
    sites: seedIds('site', 1),
  });
  add(2, 'Assembly, G4 and night shift', { siteAttributes: seedIds('siteAttribute', 1, 3, 4) });
}
