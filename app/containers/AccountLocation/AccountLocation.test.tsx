import { act, fireEvent, screen } from '@testing-library/react-native';

import { UPDATE, UPDATE_REMOTE } from 'app/data/accounts/constants';
import { save } from 'app/data/accounts/actions';
import { FETCH_ORGANIZATION_TREE } from 'app/state/appState/constants';
import type { RootState } from 'app/state/store';
import { openAlone } from '../../../tests/support/openAlone';

import { AccountLocation } from './AccountLocation';

const place = (_id: string, lists: object = {}) => ({ _id, name: `The ${_id}`, ...lists });

const state = {
  session: { current: 'token' },
  data: {
    sessions: { token: { _id: 'token', account: 'me' } },
    accounts: { me: { _id: 'me', organization: 'org', businessUnit: null } },
    organizations: { org: { _id: 'org', businessUnits: ['steel', 'paper'] } },
    businessUnits: {
      steel: place('steel', { countries: ['poland', 'france'] }),
      paper: place('paper'),
    },
    countries: {
      france: place('france', { sites: ['lyon'] }),
      italy: place('italy'),
      poland: place('poland'),
    },
    sites: { rome: place('rome'), lyon: place('lyon') },
  },
} as unknown as RootState;

const onSuccess = jest.fn();
const onLoadingChange = jest.fn();
const open = () =>
  openAlone(() => <AccountLocation onSuccess={onSuccess} onLoadingChange={onLoadingChange} />, {
    state,
  });

const labels = ['Business Unit', 'Country', 'Site'];
const field = (label: string) => screen.getByLabelText(label);
const shown = () => labels.map((label) => field(label).props.accessibilityValue.text);
const disabled = () => labels.filter((label) => field(label).props.accessibilityState.disabled);

/** Chooses in the sheet that a press opens, and gives what it offered. */
function choose(label: string, value: string): string[] {
  fireEvent.press(field(label));
  const picker = screen.getByTestId('picker');
  const offered = picker.props.items.slice(1).map((item: { value: string }) => item.value);
  fireEvent(picker, 'change', {
    nativeEvent: { newValue: value, newIndex: offered.indexOf(value) + 1 },
  });
  fireEvent.press(screen.getByText('Done'));
  return offered;
}

const submit = () => fireEvent.press(screen.getByTestId('accountLocation-button-goToStream'));

it('lets each choice decide what the next one offers, and saves all three', () => {
  const { sent, setPending } = open();
  expect(sent).toEqual([{ type: FETCH_ORGANIZATION_TREE }]);
  expect(disabled()).toEqual(['Country', 'Site']);
  expect(choose('Business Unit', 'steel')).toEqual(['steel', 'paper']);
  expect(choose('Country', 'france')).toEqual(['france', 'poland']);
  submit();
  expect(sent).toHaveLength(1);
  expect(choose('Site', 'lyon')).toEqual(['lyon']);
  expect(shown()).toEqual(['The steel', 'The france', 'The lyon']);

  submit();
  const data = { _id: 'me', businessUnit: 'steel', country: 'france', site: 'lyon' };
  expect(sent.at(-1)).toMatchObject({
    type: UPDATE,
    payload: { id: 'me', data, metadata: { onSuccess } },
  });
  expect(onLoadingChange).toHaveBeenLastCalledWith(false);
  setPending(UPDATE_REMOTE, true);
  expect(onLoadingChange).toHaveBeenLastCalledWith(true);
  expect(disabled()).toEqual(labels);
  submit();
  expect(sent).toHaveLength(2);
});

it('empties what depends on a choice that changes', () => {
  open();
  choose('Business Unit', 'steel');
  choose('Country', 'france');
  choose('Site', 'lyon');
  choose('Business Unit', 'paper');
  expect(shown()).toEqual(['The paper', '', '']);
  expect(disabled()).toEqual(['Site']);
});

it('follows the place that the back end knows', () => {
  const { store } = open();
  choose('Business Unit', 'paper');
  const account = { _id: 'me', businessUnit: 'steel', country: 'france', site: 'lyon' };
  act(() => void store.dispatch(save({ results: [account] })));
  expect(shown()).toEqual(['The steel', 'The france', 'The lyon']);
});
