/*
 * Drives the screen for a forgotten password without a server: the tests dispatch the network
 * actions that a request would bring about, then check the texts, the requests sent, what was
 * tracked and what is left in the state. The helpers open and tracked are shared by the tests, and
 * the Reporter spy collects calls across them.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';

import {
  networkStatusChange,
  requestError,
  requestStart,
  requestSuccess,
  updateRequestStatus,
} from 'app/state/network/actions';
import type { HttpError } from 'app/state/network/types';
import { Reporter } from 'app/utils/reporter';
import { openAlone } from '../../../tests/support/openAlone';

import { ForgotPasswordScreen } from './ForgotPasswordScreen';
import { forgotPasswordScreenSelector, initialState, RECOVER_PASSWORD as id } from './state';

const email = 'anna@example.com';
const press = () => fireEvent.press(screen.getByTestId('forgotPassword-button-recover'));

const track = jest.spyOn(Reporter, 'track').mockResolvedValue();
/**
 * Takes the recorded calls out as it reads them, so each use gives only what was tracked since the
 * last one.
 */
const tracked = () => track.mock.calls.splice(0).map(([, properties]) => properties);

function open() {
  const opened = openAlone(ForgotPasswordScreen, { params: { email } });
  return {
    ...opened,
    // Called without a response, it plays a server that never answered; with one, a server that
    // refused.
    fail(response?: { status: number; data: unknown }) {
      const error = Object.assign(new Error('Failed'), { response }) as HttpError;
      opened.dispatch(updateRequestStatus({ id, error, isPending: false }));
      opened.dispatch(requestError(id, error));
    },
  };
}

const notValid = 'The provided email is not a valid account.';
// 'constructor' is found on every plain object through its prototype, so a careless lookup of the
// message would find something that is no text.
it.each([
  ['names', { tmessage: 'The_account_is_not_a_valid_account' }, notValid],
  ['names', { tmessage: 'emailIsInvalid' }, 'Invalid email address.'],
  ['names by a word that the app lacks', { tmessage: 'constructor' }, notValid],
  ['keeps to itself', null, notValid],
])('tells the reason that the server %s: %j', (_, data, text) => {
  const { fail, store } = open();
  fail({ status: 400, data });
  screen.getByText(text);
  expect(tracked()).toEqual([{ process: 'start', status: 'fail' }]);
  fireEvent.press(screen.getByText('Close'));
  expect(forgotPasswordScreenSelector(store.getState())).toEqual(initialState);
});

it('blames no address when the server did not answer', () => {
  open().fail();
  screen.getByText('Something went wrong, please try again.');
  // Empties the record, so that the next test does not count these calls.
  tracked();
});

it('sends one request at a time, leads back to the start and forgets all', () => {
  const { sent, dispatch, navigation, store, unmount } = open();
  // Three presses, one request: the first is made offline, the last while a request is pending,
  // and only the middle one may be sent.
  dispatch(networkStatusChange(false));
  press();
  dispatch(networkStatusChange(true));
  press();
  dispatch(requestStart(id));
  press();
  expect(sent).toHaveLength(1);
  expect(sent[0]).toMatchObject({ payload: { requestConfig: { data: { email } } } });

  dispatch(requestSuccess(id, { data: null }));
  fireEvent.press(screen.getByText('Close'));
  expect(navigation.navigate).toHaveBeenCalledWith('Welcome');
  expect(tracked()).toEqual([{ process: 'submit' }, { process: 'start', status: 'success' }]);

  // Leaves while a request is still pending: the state must be cleared then too.
  dispatch(requestStart(id));
  act(unmount);
  expect(forgotPasswordScreenSelector(store.getState())).toEqual(initialState);
});
