/*
 * Opens the category editor with two categories already chosen and checks the request it sends,
 * the order of the boxes and when saving goes through.
 */
import { fireEvent, screen } from '@testing-library/react-native';

import { openScreen } from '../../../tests/support/openScreen';

const press = (...texts: string[]) =>
  texts.forEach((text) => fireEvent.press(screen.getByText(text)));
const HAMBURG = '5eed05000000000000000001';

it('offers what the site allows and what the item has, the catch-all last', async () => {
  const mainActionOnPress = jest.fn();
  const { world, wait } = await openScreen('EditQuickActionCategoriesProperty', {
    sites: HAMBURG,
    initialValue: ['other', 'new_product'],
    mainActionText: 'Save',
    mainActionOnPress,
    onSave: jest.fn(),
    onClose: jest.fn(),
  });
  expect(world.sent.map(({ request }) => request)).toContain(
    `GET {o}/categories/list/?sites=${HAMBURG}`,
  );
  await wait();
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
  // The two presses take the category out and put it back, so the choice equals the initial one
  // and Save does nothing.
  press('New product', 'New product', 'Save');
  expect(mainActionOnPress).not.toHaveBeenCalled();
  // A new category goes behind those already chosen: the result keeps the order of choosing, not
  // that of the boxes.
  press('Quality', 'Save');
  expect(mainActionOnPress).toHaveBeenCalledWith(['other', 'new_product', 'quality']);
});
