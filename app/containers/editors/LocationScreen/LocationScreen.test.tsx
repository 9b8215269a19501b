import { fireEvent, screen } from '@testing-library/react-native';

import { fetchOrganizationTree } from 'app/state/appState/actions';
import type { startSignedIn } from '../../../../tests/support/app';
import { openScreen } from '../../../../tests/support/openScreen';

type TestApp = Awaited<ReturnType<typeof startSignedIn>>;

const press = (...texts: string[]) =>
  texts.forEach((text) => fireEvent.press(screen.getAllByText(text).at(-1)!));
/** The app asks for the organisation's places when it starts. */
const options = { first: (app: TestApp) => app.run(fetchOrganizationTree()) };
const named = (name: string) => expect.objectContaining({ name });

it('chooses one place, level by level, and another site takes the tags away', async () => {
  const onUpdateTesk = jest.fn();
  await openScreen(
    'QuickActionSettingsLocation',
    {
      currentTesk: { id: 'item', siteAttributes: ['tag'] },
      editChoiceRouteName: 'QuickActionSettingsLocationLevelEdit',
      onUpdateTesk,
    },
    options,
  );
  press('Save'); // nothing chosen yet
  press('Business unit', 'Manufacturing', 'Country', 'Germany', 'Site', 'Hamburg');
  press('Country', 'Ukraine'); // another country has other sites
  press('Save');
  expect(onUpdateTesk).not.toHaveBeenCalled();
  press('Site', 'Lviv', 'Save');
  expect(onUpdateTesk).toHaveBeenCalledWith({
    businessUnit: expect.any(String),
    country: expect.any(String),
    site: expect.any(String),
    siteAttributes: [],
  });
});

it('chooses any number of places, and shows them again', async () => {
  const onApply = jest.fn();
  await openScreen('ChallengeSettingsLocation', { locations: {}, onApply }, options);
  press('Business unit', 'Manufacturing');
  press('Country');
  press('Ukraine', 'Germany', 'Apply');
  press('Site');
  press('Leipzig', 'Lviv', 'Apply');
  screen.getByText('Leipzig, and 1 more');
  fireEvent.press(screen.getByLabelText('Remove Leipzig'));
  press('Apply');
  expect(onApply).toHaveBeenCalledWith({
    selectedBusinessUnit: named('Manufacturing'),
    selectedCountries: [named('Ukraine'), named('Germany')],
    selectedSites: [named('Lviv')],
  });
});
