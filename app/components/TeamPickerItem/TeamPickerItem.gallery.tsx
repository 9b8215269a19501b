import type { Stored } from 'app/data/framework';
import type { Team } from 'app/data/teams/types';

import { TeamPickerItem } from './TeamPickerItem';

const team = { id: 'a', name: 'Paint shop', leaders: ['x'], members: ['y', 'z'] } as Partial<
  Stored<Team>
> as Stored<Team>;
const name = 'Arbeitsgruppe der Qualitätsmanagementbeauftragten im Werkzeugbau';
const noop = () => {};

export const gallery = {
  'Led by the person herself': (
    <TeamPickerItem team={team} accountIsLeader selected onPress={noop} />
  ),
  'Its leader is not known here': (
    <TeamPickerItem team={{ ...team, name }} accountIsLeader={false} onPress={noop} />
  ),
};
