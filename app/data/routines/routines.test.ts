import {
  deleteMultiple,
  deleteMultipleByRoutineDefinitionId as deleteFindingsOfDefinition,
  saveSingle as saveFinding,
} from 'app/data/findings/actions';
import {
  findingsByRoutineDefinitionId,
  findingsByRoutineId,
  findingsToAddress,
} from 'app/data/findings/selectors';
import type { Finding } from 'app/data/findings/types';
import type { Given } from 'app/data/framework';
import { setActiveRoutine } from 'app/state/appState/actions';
import { setCurrent } from 'app/state/session/actions';
import type { AppAction } from 'app/state/store';
import { createDataStore } from '../../../tests/support/dataStore';
import { deleteMultipleByRoutineDefinitionId, saveList, saveSingle, setSingle } from './actions';
import {
  currentRoutine,
  currentUserHasLegacyRoutines,
  currentUserHasRoutinesInProgress,
  routineList,
  routinesByRoutineDefinitionId,
  routinesInProgress,
} from './selectors';

const ids = (records: { id: string }[]) => records.map(({ id }) => id);

/** Signed in as "me", without a back end. */
function offline() {
  const app = createDataStore();
  const session = { _id: 'token', account: { _id: 'me' } };
  app.dispatch({
    type: 'app/data/UPDATE',
    payload: {
      sessions: { token: { ...session, account: 'me' } },
      accounts: { me: session.account },
    },
  } as AppAction);
  app.dispatch(setCurrent('token'));
  return app;
}

test.each([
  ['local findings stay after those of the back end', ['local-a', 'f1'], ['f2'], ['f2', 'local-a']],
  ['each finding is listed once', ['local-a'], ['local-a', 'f2'], ['local-a', 'f2']],
  ['a routine without findings gets an empty list', undefined, undefined, []],
])('%s', (_, stored, incoming, expected) => {
  const { dispatch, getState } = offline();
  if (stored) dispatch(saveSingle({ id: 'r', findings: stored }));
  dispatch(saveSingle({ id: 'r', ...(incoming && { findings: incoming }) }));
  expect(getState().data.routines.r!.findings).toEqual(expected);
});

test('a save keeps what the reply lacks, a replacement does not', () => {
  const { dispatch, getState } = offline();
  dispatch(saveSingle({ id: 'r', notes: 'Oil', findings: ['local-a'] }));
  dispatch(saveSingle({ id: 'r', name: 'Walk', findings: ['f1'] }));
  expect(getState().data.routines.r).toMatchObject({
    id: 'r',
    name: 'Walk',
    notes: 'Oil',
    findings: ['f1', 'local-a'],
  });
  dispatch(setSingle({ id: 'r', name: 'Walk', createdBy: { _id: 'me' }, findings: ['f1'] }));
  expect(getState().data.routines.r).toEqual({
    id: 'r',
    name: 'Walk',
    createdBy: 'me',
    findings: ['f1'],
  });
});

test('routines and findings are listed for whoever asks, those made on the device as the newest', () => {
  const { dispatch, getState } = offline();
  const routine = { createdBy: 'me', routineDefinition: 'd', findings: [] };
  dispatch(
    saveList([
      { ...routine, id: 'old', createdAt: '2024-01-01', status: 'inProgress' },
      { ...routine, id: 'new', createdAt: '2024-01-02', status: 'completed' },
      { ...routine, id: 'legacy', createdAt: '2024-01-03', status: 'inProgress', createdBy: 'you' },
      { ...routine, id: 'local-1' },
    ]),
  );
  dispatch(saveSingle({ id: 'legacy', routineDefinition: null }));

  expect(ids(routineList(getState()))).toEqual(['local-1', 'legacy', 'new', 'old']);
  expect(ids(routinesInProgress(getState()))).toEqual(['local-1', 'old']);
  expect(currentUserHasRoutinesInProgress(getState())).toBe(true);
  expect(currentUserHasLegacyRoutines(getState())).toBe(false);
  expect(ids(routinesByRoutineDefinitionId(getState(), 'd'))).toEqual(['local-1', 'new', 'old']);
  expect(ids(routinesByRoutineDefinitionId(getState(), null))).toEqual(['legacy']);

  const finding: Given<Finding> = {
    assignees: ['you', 'me'],
    status: 'inProgress',
    routine: 'old',
  };
  dispatch(saveFinding({ ...finding, id: 'local-f' }));
  dispatch(saveFinding({ ...finding, id: 'f1', createdAt: '2024-01-01', routineDefinition: 'd' }));
  dispatch(saveFinding({ ...finding, id: 'f2', createdAt: '2024-01-02', status: 'completed' }));
  dispatch(saveFinding({ ...finding, id: 'f3', createdAt: '2024-01-03', assignees: ['you'] }));
  expect(ids(findingsToAddress(getState()))).toEqual(['local-f', 'f1']);
  expect(ids(findingsByRoutineId(getState(), 'old'))).toEqual(['f1', 'f2', 'f3', 'local-f']);
  expect(ids(findingsByRoutineDefinitionId(getState(), null))).toEqual(['local-f', 'f3', 'f2']);

  const shown = findingsToAddress(getState());
  dispatch(saveFinding({ ...finding, id: 'f4', assignees: [] }));
  expect(findingsToAddress(getState())).toBe(shown);

  dispatch(deleteMultiple(['f2', 'unknown']));
  dispatch(deleteFindingsOfDefinition('d'));
  expect(Object.keys(getState().data.findings)).toEqual(['local-f', 'f3', 'f4']);

  dispatch(setActiveRoutine('old'));
  expect(currentRoutine(getState())).toMatchObject({ id: 'old' });
  dispatch(deleteMultipleByRoutineDefinitionId('d'));
  expect(Object.keys(getState().data.routines)).toEqual(['legacy', 'local-1']);
  expect(currentRoutine(getState())).toBeNull();
});
