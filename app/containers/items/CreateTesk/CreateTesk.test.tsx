import { fireEvent, screen } from '@testing-library/react-native';

import { quickActionsSelector } from 'app/data/quickActions/selectors';
import { teskListSelector } from 'app/data/tesks/selectors';
import { writeText } from 'app/platform/files';
import { pickImage } from 'app/platform/imageLibrary';
import { hasDrafts } from 'app/state/drafts/reducer';
import { Reporter } from 'app/utils/reporter';
import { openScreen } from '../../../../tests/support/openScreen';

jest.mock('app/platform/imageLibrary');

const track = jest.spyOn(Reporter, 'track').mockResolvedValue();
const processes = () =>
  track.mock.calls.splice(0).flatMap(([, { process } = {} as never]) => process ?? []);

const press = (name: string) =>
  fireEvent.press(
    screen.queryByTestId(name) ?? screen.queryByLabelText(name) ?? screen.getByText(name),
  );
const type = (text: string) => fireEvent.changeText(screen.getByTestId('textInput'), text);

async function open(routeName: 'CreateQuickAction' | 'CreateTesk', challengeId?: string) {
  const app = await openScreen(routeName, { challengeId });
  track.mockClear();
  return {
    ...app,
    made: () =>
      [...quickActionsSelector(app.state()), ...teskListSelector(app.state())].map((item) => ({
        name: item.name,
        challenge: item.challenge,
        photos: ('cycle' in item ? item.cycle.relatePhotos : item.beforePhase.media).length,
      })),
    async addPhoto() {
      await writeText('gallery/oil.jpg', 'the picture');
      jest.mocked(pickImage).mockResolvedValue({
        didCancel: false,
        assets: [{ uri: 'gallery/oil.jpg', path: 'gallery/oil.jpg' }],
      });
      press('add-image');
      press('Select from gallery');
      await app.wait(200);
      press('Save');
      await app.wait(200);
    },
  };
}

describe.each(['CreateQuickAction', 'CreateTesk'] as const)('%s', (route) => {
  it('makes the item once, as written and with its photos, and opens it', async () => {
    const { made, addPhoto, wait, shown, setOffline, state } = await open(route, '');
    await setOffline(true);
    await addPhoto();
    type(' Oil below the press');
    fireEvent(screen.getByTestId('textInput'), 'blur');
    expect(hasDrafts(state())).toBe(true);
    press('Create');
    press('Create');
    expect(made()).toEqual([]);
    await wait(300);
    expect(made()).toEqual([{ name: ' Oil below the press', challenge: null, photos: 1 }]);
    expect(shown().routeName).toBe(route === 'CreateTesk' ? 'TeskView' : 'QuickActionView');
    expect(hasDrafts(state())).toBe(false);
    expect(processes()).toEqual(['addName', 'complete']);
  });

  it('closes at once with nothing but blanks', async () => {
    const { shown } = await open(route);
    type('  ');
    press('Close');
    expect(shown().routeName).toBe('Main');
    expect(processes()).toEqual([]);
  });

  it.each([
    ['a title', 'Discard changes'],
    ['a title', 'Save and close'],
    ['a photo', 'Discard changes'],
    ['a photo', 'Save and close'],
    ['a title with "<"', 'Save and close'],
  ])('asks before it drops %s: %s', async (input, answer) => {
    const { addPhoto, goBack, made, shown, wait } = await open(route, 'challenge');
    if (input === 'a photo') await addPhoto();
    else type(input === 'a title' ? 'Oil' : 'Oil < 3 l');
    goBack();
    expect(shown().routeName).toBe(route);
    press(answer);
    await wait(500);
    if (answer === 'Discard changes') {
      expect([shown().routeName, made(), processes()]).toEqual(['Main', [], ['cancel']]);
    } else if (input === 'a title') {
      expect(made()).toEqual([{ name: 'Oil', challenge: 'challenge', photos: 0 }]);
    } else {
      // What can't be created yet stays, and waits to be finished.
      expect([shown().routeName, made(), processes()]).toEqual([route, [], []]);
      if (input === 'a photo') {
        screen.getByLabelText('1 / 1');
        screen.getByText('The title is missing.');
        type('Oil');
        expect(screen.queryByText('The title is missing.')).toBeNull();
      }
    }
  });

  it('takes five photos and no sixth', async () => {
    const { addPhoto } = await open(route);
    for (let i = 0; i < 5; i++) await addPhoto();
    expect(screen.queryByTestId('add-image')).toBeNull();
  });
});
