import { fireEvent, screen, within } from '@testing-library/react-native';

import { fetchOrganizationTree } from 'app/state/appState/actions';

import { seedId, seedIds } from 'app/../backend/seed/ids';
import { openScreen } from '../../../../tests/support/openScreen';

const press = (...texts: string[]) =>
  texts.forEach((text) => fireEvent.press(screen.getAllByText(text).at(-1)!));

const ALL = ['Assembly line 1', 'Paint shop north', 'Gearbox G4', 'Night shift Hamburg'];

it.each([
  ['those proposed, and one chosen otherwise', [1], [3], ['Assembly line 1', 'Gearbox G4']],
  ['all of the site when none is proposed', [], [1], ALL],
])('offers %s', async (_, preset, selected, offered) => {
  const { goBack } = await open(preset, selected);
  const seen = ['Area', 'Product', 'Others'].flatMap((type) => {
    press(type);
    const boxes = screen.queryAllByRole('checkbox');
    const names = boxes.map((box) => String(within(box).getByText(/\w/).props.children));
    if (names.length > 0) goBack();
    return names;
  });
  expect(seen).toEqual(offered);
});

it('keeps a tag that this device does not know, as nobody could see it', async () => {
  const { onSelect } = await open([], [1, 999]);
  fireEvent.press(screen.getByLabelText('Remove Assembly line 1'));
  press('Apply');
  expect(onSelect).toHaveBeenCalledWith([seedId('siteAttribute', 999)]);
});

async function open(preset: number[], selected: number[]) {
  const onSelect = jest.fn();
  const app = await openScreen(
    'RoutineTagsSelect',
    {
      presetTags: seedIds('siteAttribute', ...preset),
      siteId: seedId('site', 1),
      selectedSiteAttributeIds: seedIds('siteAttribute', ...selected),
      onSelect,
    },
    { first: ({ run }) => run(fetchOrganizationTree()) },
  );
  return { ...app, onSelect };
}
