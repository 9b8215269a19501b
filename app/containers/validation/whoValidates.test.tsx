import { fireEvent, screen } from '@testing-library/react-native';

import { UserMenu } from 'app/containers/frame/TabMenus/UserMenu';
import { saveSingle } from 'app/data/accounts/actions';
import type { Account } from 'app/data/accounts/types';
import { improvementIdeaKind } from 'app/data/teskKinds';
import { NavigationService } from 'app/services/navigation/navigationService';
import { useNavigation } from 'app/services/navigation/useNavigation';

import { seedId } from 'app/../backend/seed/ids';
import { openElement } from '../../../tests/support/openScreen';

const Menu = () => (
  <UserMenu userMenuVisible hideActionSheet={() => {}} navigation={useNavigation()} />
);

/** Anna with these roles, before the menu. */
async function open(roles: Partial<Account>) {
  const app = await openElement(<Menu />, {
    async first(signedIn) {
      await signedIn.run(saveSingle({ payload: { _id: seedId('account', 1), ...roles } }));
      await signedIn.loadItems();
      await signedIn.run(improvementIdeaKind.setActive(seedId('idea', 8)));
    },
  });
  return {
    ...app,
    async press(text: string) {
      fireEvent.press(screen.getByText(text));
      await app.wait(1000);
    },
  };
}

const seen = (texts: string[]) => texts.filter((text) => screen.queryByText(text));

const IMPLEMENTATION = ['Pending Implementation validation', 'Implementation validated'];
const MONEY = ['Pending Financial validation', 'Financially validated'];

/** Who validates what, and what their list asks for. The rules stand in `accounts/roles.ts`. */
it.each<[keyof Account | 'nothing', string[], string]>([
  ['isAdmin', IMPLEMENTATION, 'businessUnit'],
  ['isBusinessUnitAdmin', IMPLEMENTATION, 'businessUnit'],
  ['isOrganizationAdmin', IMPLEMENTATION, 'organization'],
  ['isSiteAdmin', IMPLEMENTATION, 'site'],
  ['isCoach', IMPLEMENTATION, 'site coach'],
  ['canDoFinancialValidation', MONEY, 'organization'],
  ['nothing', [], ''],
])('%s: menu, list, filters and item offer the same', async (role, states, scope) => {
  const { press, sent, wait } = await open({ [role]: true });

  expect(seen(['Validations'])).toHaveLength(states.length > 0 ? 1 : 0);
  if (states.length > 0) {
    await press('Validations');
    const query = sent().find(({ request }) => request.includes('/tesks/?'))!.request;
    const places = ['businessUnit', 'organization', 'site', 'coach'];
    expect(places.filter((name) => query.includes(`filters[${name}]=`)).join(' ')).toBe(scope);
    screen.getByLabelText(`Remove ${states[0]}`);
    fireEvent.press(screen.getByTestId('header__right'));
    await press('Validation');
    expect(seen([...IMPLEMENTATION, ...MONEY])).toEqual(states);
  }

  NavigationService.navigate({ routeName: 'TeskView' });
  await wait();
  fireEvent.press(screen.getByTestId('item-header__menu'));
  await wait(1000);
  expect(seen(['Validate'])).toHaveLength(states.length > 0 ? 1 : 0);
  NavigationService.navigate({ routeName: 'ImprovementIdeaValidation' });
  await wait();
  expect(seen(['Summary', 'Impacts'])).toEqual(
    states.length > 0 ? [states === MONEY ? 'Impacts' : 'Summary'] : [],
  );
});
