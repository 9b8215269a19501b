import { act, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { useIntl } from 'react-intl';
import { AppState, Text } from 'react-native';
import { Provider } from 'react-redux';
import { legacy_createStore as createStore } from 'redux';

import { changeLocale } from 'app/state/language/actions';
import { languageReducer } from 'app/state/language/reducer';
import type { RootState } from 'app/state/store';
import { dayjs } from 'app/utils/dates';
import { IntlService } from 'app/utils/intlService';
import { sharedMessages } from 'app/utils/sharedMessages';
import { stateOf } from '../../../tests/support/signedIn';
import { travelTo } from '../../../tests/support/timeZone';

import { LanguageProvider } from './LanguageProvider';

let screens = 0;

/** Shows a word and a month from both formatters, and which one of the screens it is. */
function Greeting() {
  const [number] = useState(() => ++screens);
  const intl = useIntl();
  const word = intl.formatMessage(sharedMessages.save);
  const outside = IntlService.getIntl().formatMessage(sharedMessages.save);
  const month = intl.formatDate('2024-05-06', { month: 'long' });
  const monthOutside = dayjs('2024-05-06').format('MMMM');
  return <Text>{`${word} ${outside} ${month} ${monthOutside} ${number}`}</Text>;
}

const signedOut = { data: {}, session: { current: '' } } as unknown as RootState;

function show(state: RootState, locale: string, child = <Greeting />) {
  screens = 0;
  const store = createStore((before: RootState = state, action) =>
    action.type === 'become'
      ? { ...(action as unknown as { state: RootState }).state, language: before.language }
      : { ...before, language: languageReducer(before.language, action as never) },
  );
  store.dispatch(changeLocale(locale));
  render(
    <Provider store={store}>
      <LanguageProvider>{child}</LanguageProvider>
    </Provider>,
  );
  return store;
}

it.each([
  [
    'the account',
    stateOf({ language: 'de-AT', organization: { language: 'fr' } }),
    'es',
    'Speichern',
  ],
  ['the organisation', stateOf({ organization: { language: 'de' } }), 'es', 'Speichern'],
  ['the device', signedOut, 'de_DE', 'Speichern'],
  ['nobody whom the app understands', signedOut, 'nl', 'Save'],
  ['a code that is none', stateOf({ language: 'Español' }), 'de', 'Save'],
  ['a code of another kind', stateOf({ language: 5 as never }), 'de', 'Save'],
])('speaks the language of %s', (_, state, locale, word) => {
  show(state, locale);
  const month = word === 'Save' ? 'May' : 'Mai';
  expect(screen.getByText(`${word} ${word} ${month} ${month} 1`)).toBeTruthy();
});

it('changes every text at once and builds the screens anew', () => {
  const store = show(signedOut, 'en');
  expect(screen.getByText('Save Save May May 1')).toBeTruthy();
  act(() => void store.dispatch({ type: 'become', state: stateOf({ language: 'de' }) } as never));
  expect(screen.getByText('Speichern Speichern Mai Mai 2')).toBeTruthy();
  act(() => void store.dispatch({ type: 'become', state: stateOf({ language: 'de' }) } as never));
  expect(screen.getByText('Speichern Speichern Mai Mai 2')).toBeTruthy();
  act(() => void store.dispatch({ type: 'become', state: signedOut } as never));
  expect(screen.getByText('Save Save May May 3')).toBeTruthy();
});

it('shows the dates of another time zone to whoever returns in it, on the same screen', () => {
  const watch = jest.spyOn(AppState, 'addEventListener');
  travelTo('America/New_York', 300);
  show(signedOut, 'en', <DueDate />);
  screen.getByText('Jan 4');
  travelTo('Europe/Berlin', -60);
  act(() => watch.mock.calls.forEach(([, tell]) => tell('active')));
  screen.getByText('Jan 5');
  jest.restoreAllMocks();
});

const DueDate = () => {
  const { formatDate } = useIntl();
  return <Text>{formatDate('2027-01-04T23:00:00.000Z', { month: 'short', day: 'numeric' })}</Text>;
};
