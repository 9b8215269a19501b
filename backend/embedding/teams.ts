import type { Group } from 'app/data/groups/types';
import type { Team } from 'app/data/teams/types';
import type { Id } from 'app/utils/types';
import type { GroupRecord } from '../database';
import type { View } from '../view';
import { embedAccounts } from './accounts';
import { embedBusinessUnit, embedCountry, embedSite, embedSiteAttribute } from './places';

export function embedTeam(view: View, id: Id): Team {
  const { name, organization, site, leaders, members } = view.db.teams.get(id);
  return {
    id,
    name,
    organization,
    site,
    sites: site ? [embedSite(view, site)] : [],
    leaders: embedAccounts(view, leaders),
    members: embedAccounts(view, members),
    isLeader: leaders.includes(view.caller.id),
  };
}

export function embedGroup(view: View, group: GroupRecord): Group {
  return {
    ...group,
    businessUnits: group.businessUnits.map((id) => embedBusinessUnit(view, id)),
    countries: group.countries.map((id) => embedCountry(view, id)),
    sites: group.sites.map((id) => embedSite(view, id)),
    siteAttributes: group.siteAttributes.map((id) => embedSiteAttribute(view, id)),
  };
}
