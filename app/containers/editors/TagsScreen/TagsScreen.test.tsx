import { fireEvent, screen } from '@testing-library/react-native';

import type { Tag, TeskSettingsTagsParams } from 'app/services/navigation/editorParams';
import { openScreen } from '../../../../tests/support/openScreen';

const press = (text: string) => fireEvent.press(screen.getAllByText(text).at(-1)!);
const tag = (name: string, type: Tag['type']): Tag => ({ id: name, name, type });
const [press1, paint, pump] = [tag('Press', 'area'), tag('Paint', 'area'), tag('Pump', 'product')];

async function open(params: Partial<TeskSettingsTagsParams>) {
  const onUpdateTesk = jest.fn();
  await openScreen('ImprovementIdeaSettingsTags', {
    siteAttributes: { area: [press1, paint], product: [pump] },
    editChoiceRouteName: 'ImprovementIdeaSettingsTagsEdit',
    onUpdateTesk,
    ...params,
  });
  return onUpdateTesk;
}

it('puts the tags of the type just chosen first, which is a change too', async () => {
  const update = await open({ selectedSiteAttributes: [pump, press1] });
  press('Area');
  press('Press');
  press('Paint');
  press('Apply');
  press('Save');
  expect(update.mock.calls).toEqual([[{ siteAttributes: ['Paint', 'Pump'] }]]);
});

it('suggests sites and tags to others in two steps, each where the idea keeps it', async () => {
  const sites = [{ id: 'lviv', name: 'Lviv' }];
  const update = await open({ isTeskStep: true, sites, selectedSiteAttributes: [press1, pump] });
  fireEvent.press(screen.getByLabelText('Remove Press'));
  press('Sites');
  press('Lviv');
  press('Apply');
  press('Save');
  expect(update.mock.calls).toEqual([
    [{ cycle: { suggestedToSites: ['lviv'] } }],
    [{ cycle: { suggestedToAttributes: ['Pump'] } }],
  ]);
});
