import { fireEvent, screen } from '@testing-library/react-native';

import { fetchCurrentTeskCategories } from 'app/state/appState/actions';
import { seedId } from 'app/../backend/seed/ids';
import { openScreen } from '../../../../tests/support/openScreen';

const press = (...texts: string[]) =>
  texts.forEach((text) => fireEvent.press(screen.getByText(text)));
const [HAMBURG, LEIPZIG, LVIV] = [1, 2, 3].map((number) => seedId('site', number)) as [
  string,
  string,
  string,
];

it('offers what the site allows and what the item has, the catch-all last', async () => {
  const mainActionOnPress = jest.fn();
  const { world, wait } = await openScreen(
    'EditQuickActionCategoriesProperty',
    {
      sites: HAMBURG,
      initialValue: ['other', 'new_product'],
      mainActionText: 'Save',
      mainActionOnPress,
      onSave: jest.fn(),
      onClose: jest.fn(),
    },
    { first: async ({ world: own }) => void (own.distance = 100) },
  );
  screen.getByText('New product'); // however long the others take
  expect(world.sent.map(({ request }) => request)).toContain(
    `GET {o}/categories/list/?sites=${HAMBURG}&sites=${HAMBURG}`,
  );
  await wait(1000);
  expect(screen.getAllByTestId('checkbox__text').map((text) => text.props.children)).toEqual([
    'Cost',
    'Efficiency / Time ',
    'Health and Safety',
    'New product',
    'Quality',
    'Sustainability',
    'Waste',
    'Other',
  ]);
  press('New product', 'New product', 'Save');
  expect(mainActionOnPress).not.toHaveBeenCalled();
  press('Quality', 'Save');
  expect(mainActionOnPress).toHaveBeenCalledWith(['other', 'new_product', 'quality']);
});

it("never hides what is ticked, not even when another site's list gives way to the right one", async () => {
  const mainActionOnPress = jest.fn();
  const { wait } = await openScreen(
    'EditQuickActionCategoriesProperty',
    {
      sites: LEIPZIG,
      mainActionText: 'Save',
      mainActionOnPress,
      onSave: jest.fn(),
      onClose: jest.fn(),
    },
    {
      async first({ run, world }) {
        await run(fetchCurrentTeskCategories([LVIV]));
        world.distance = 100;
      },
    },
  );
  press('Security');
  await wait(1000);
  screen.getByText('Security');
  press('Waste', 'Save');
  expect(mainActionOnPress).toHaveBeenCalledWith(['security', 'waste']);
});

it('says that the benefits could not be loaded, and asks again', async () => {
  const { wait, world } = await openScreen(
    'EditQuickActionCategoriesProperty',
    {
      sites: HAMBURG,
      mainActionText: 'Save',
      mainActionOnPress: jest.fn(),
      onSave: jest.fn(),
      onClose: jest.fn(),
    },
    {
      async first({ world: own }) {
        own.rule = ({ request }) =>
          request.includes('categories/list') ? { status: 500 } : undefined;
      },
    },
  );
  screen.getByText('This could not be loaded');
  world.rule = () => undefined;
  press('Try again');
  await wait();
  screen.getByText('Quality');
  expect(screen.queryByText('This could not be loaded')).toBeNull();
});
