import type { Read } from 'app/data/framework';
import type { Routine } from 'app/data/routines/types';

import { Padded } from '../../../../tests/gallery/Padded';
import { RoutineItem } from './RoutineItem';

const routine = {
  id: 'walk',
  name: '5S walk - January 1, 2027',
  type: '5s_audit',
  status: 'inProgress',
  createdAt: '2027-01-01T08:00:00.000Z',
  findings: [
    { id: 'a', status: 'completed' },
    { id: 'b', status: 'inProgress' },
    { id: 'c', status: 'inProgress' },
  ],
} as Read<Routine>;

const completed = { status: 'completed', completedAt: '2026-11-03T16:00:00.000Z' } as const;

export const gallery = {
  Default: (
    <Padded alignItems="stretch">
      <RoutineItem routine={routine} />
      <RoutineItem routine={{ ...routine, ...completed, findings: [] }} />
    </Padded>
  ),
  'Without status, long names': (
    <Padded alignItems="stretch">
      <RoutineItem
        showStatus={false}
        routine={{
          ...routine,
          type: undefined,
          name: 'Rundgang durch die Werkzeuginstandhaltung mit allen Qualitätsmanagementbeauftragten',
        }}
      />
    </Padded>
  ),
};
