import { renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';

import type { AppStore, RootState } from 'app/state/store';

import { stateOf } from '../../../tests/support/signedIn';
import {
  useFindingPermissions,
  useRoutineDefinitionPermissions,
  useRoutinePermissions,
} from './permissionHooks';

interface Case {
  me?: Parameters<typeof stateOf>[0];
  creator?: string;
  definition?: string[] | null;
  finding?: string[];
  may: string;
}

/** Granted rights by name: those to the definition, to the routine and to the finding. */
const nothing = ' |  | ';
const everything = 'start | edit complete delete createFindings | edit address delete';
const cases: Record<string, Case> = {
  'a colleague': { may: nothing },
  'the administrator of a business unit': { me: { isBusinessUnitAdmin: true }, may: nothing },
  'the administrator of a site': { me: { isSiteAdmin: true }, may: everything },
  'the administrator of an organisation': { me: { isOrganizationAdmin: true }, may: everything },
  'an assignee of the definition': {
    definition: ['ben', 'me'],
    may: 'start | edit complete createFindings | edit address',
  },
  'who started it, no longer assigned': {
    creator: 'me',
    may: ' | edit complete delete createFindings | edit address delete',
  },
  'an assignee of the finding': { finding: ['me'], may: ' |  | address' },
  'a colleague, without a definition': { definition: null, may: nothing },
};

test.each(Object.entries(cases))('%s', (_, { may, ...situation }) => {
  expect(rights(stateWith(situation))).toBe(may);
});

test('of what is not stored only administrators have rights, and nobody when signed out', () => {
  for (const id of ['unknown', null]) {
    expect(rights(stateWith({ creator: 'me', definition: ['me'] }), id)).toBe(nothing);
    expect(rights(stateWith({ me: { isAdmin: true } }), id)).toBe(everything);
  }
  const state = { ...stateWith({}), session: { current: '' } } as RootState;
  expect(rights(state)).toBe(nothing);
});

function rights(state: RootState, id: string | null = 'it') {
  const store = { getState: () => state, subscribe: () => () => {}, dispatch: () => {} };
  const wrapper = ({ children }: PropsWithChildren) => (
    <Provider store={store as unknown as AppStore}>{children}</Provider>
  );
  const { result } = renderHook(
    () => [
      useRoutineDefinitionPermissions(id),
      useRoutinePermissions(id),
      useFindingPermissions(id),
    ],
    { wrapper },
  );
  return result.current.map(granted).join(' | ');
}

const granted = (permissions: object) =>
  Object.entries(permissions)
    .flatMap(([name, isGranted]) => (isGranted ? [name] : []))
    .join(' ');

function stateWith({ me, creator = 'ben', definition = ['ben'], finding = [] }: Omit<Case, 'may'>) {
  const state = stateOf({ ...me });
  const data = {
    ...state.data,
    routineDefinitions: definition ? { it: { id: 'it', assignees: definition } } : {},
    routines: {
      it: { id: 'it', createdBy: creator, routineDefinition: definition && 'it' },
    },
    findings: { it: { id: 'it', routine: 'it', assignees: finding } },
  };
  return { ...state, data } as unknown as RootState;
}
