import assert from 'node:assert/strict';

import {
  dontSee,
  flow,
  goOffline,
  goOnline,
  press,
  reload,
  see,
  signIn,
  thePage,
  type,
} from '../support/flow';

// The gallery's app opens every editor from its home tab.
process.env.GALLERY = '1';

const photos = () => thePage().getByTestId('media-strip__photo').count();
const seePhotos = () => thePage().getByTestId('media-strip__add').first().waitFor();

flow('a photo is taken and cropped offline, is there after a reload, and is deleted', async () => {
  await signIn();
  await press('Photos and team');
  await seePhotos();
  const before = await photos();
  await goOffline();
  await press('media-strip__add');
  await press('Take photo');
  await press('camera__shutter');
  await press('Edit');
  await press('1:1');
  await press('Done');
  // Turned to the side and back, the phone still shows the new photo.
  for (const [width, height] of [
    [844, 390],
    [390, 844],
  ] as const) {
    await thePage().setViewportSize({ width, height });
    await thePage().waitForTimeout(500);
  }
  const shown = thePage().locator('button[aria-selected="true"]');
  assert.equal(await shown.getAttribute('aria-label'), `Photo ${before + 1}`);
  await press('Save');
  await seePhotos();
  assert.equal(await photos(), before + 1);

  await thePage().waitForTimeout(1000); // saved within a moment
  await reload();
  await press('Photos and team');
  await seePhotos();
  assert.equal(await photos(), before + 1);

  await goOnline();
  await press(thePage().getByLabel('Delete').last());
  await press('Delete');
  await dontSee('Delete image?');
  assert.equal(await photos(), before);
});

flow('one photo comes from the camera or the library, each through the editor', async () => {
  await signIn();
  await press('One photo');
  const chooser = thePage().waitForEvent('filechooser');
  await press('Select from gallery');
  await (await chooser).setFiles('assets/icon.png');
  await press('Cancel');
  await press('Take photo');
  await press('camera__shutter');
  await press('Done');
  await see('Taken');
});

flow('a place is chosen through all levels', async () => {
  await signIn();
  await press('Location');
  await press('Business unit');
  await press('Manufacturing');
  await press('Country');
  await press('Ukraine');
  await press('Site');
  await press('Lviv');
  await press('Save');
  await see('One of several');
});

flow('a team of five takes no sixth', async () => {
  await signIn();
  await press('Photos and team');
  await press('Add team');
  await press('Collaborator');
  const five = ['Bernd Becker', 'Carla Conti', 'Farid Faez', 'Gina Grant', 'Hugo Hansen'];
  for (const name of five) await press(name);
  await press('mila@example.com');
  await see('You can add only 5 collaborators');
  // The page itself never scrolls, whatever reaches out of it.
  assert.equal(await thePage().evaluate(() => document.documentElement.scrollWidth), 390);
  await press('Save');
  await see(...five);
});

flow('a line drawn on a photo is saved into it, in its place and at full size', async () => {
  await signIn();
  await press('One photo');
  const chooser = thePage().waitForEvent('filechooser');
  await press('Select from gallery');
  await (await chooser).setFiles('assets/icon.png');
  await press('Turn');
  await press('Mirror');
  await press('Draw');
  await press('Yellow');
  const { x, y, width, height } = (await thePage().getByTestId('picture').boundingBox())!;
  const { mouse } = thePage();
  const drawAt = async (part: number) => {
    await mouse.move(x + width * 0.3, y + height * part);
    await mouse.down();
    await mouse.move(x + width * 0.7, y + height * part, { steps: 8 });
    await mouse.up();
  };
  await drawAt(0.25);
  await drawAt(0.75);
  await press('Undo');
  await press('Done');
  await see('Taken');

  const photo = await thePage().evaluate<Record<'size' | 'upper' | 'lower', number[]>>(`
    new Promise((resolve) => {
      const opening = indexedDB.open('tovima-files');
      opening.onsuccess = () => {
        const files = opening.result.transaction('files').objectStore('files');
        const photos = files.getAll(IDBKeyRange.bound('/documents/0', '/documents/4'));
        photos.onsuccess = async () => {
          const photo = await createImageBitmap(new Blob([photos.result.at(-1)]));
          const { width, height } = photo;
          const pen = new OffscreenCanvas(width, height).getContext('2d');
          pen.drawImage(photo, 0, 0);
          const at = (part) => [...pen.getImageData(width / 2, height * part, 1, 1).data];
          resolve({ size: [width, height], upper: at(0.25), lower: at(0.75) });
        };
      };
    })`);
  const isYellow = ([red = 0, green = 0, blue = 0]: number[]) =>
    red > 200 && green > 180 && blue < 120;
  assert.deepEqual(photo.size, [1024, 1024]);
  assert.deepEqual([photo.upper, photo.lower].map(isYellow), [true, false]);
});

for (const [email, title, shown] of [
  ['anna@example.com', 'Amount', '1,234,567'],
  ['bernd@example.com', 'Amount', '1.234.567'],
] as const) {
  flow(`${email} types an amount as in their language`, async () => {
    await signIn(email);
    await press(title);
    const field = thePage().getByTestId('financial-input');
    await field.fill('');
    await field.pressSequentially('1234567');
    assert.equal(await field.inputValue(), shown);
    await field.press('Home');
    await field.press('ArrowRight');
    await field.pressSequentially('98');
    await press('Save');
    await see('198234567');
  });
}

flow('a long text with "<" waits until it is gone', async () => {
  await signIn();
  await press('Long text');
  await type('What is the problem?', 'Pressure < 3 bar');
  await see("Remove the '<' character to continue");
  await press('Back');
  await press('Save and close');
  await type('textInput', 'Pressure below 3 bar');
  await press('Save');
  await see('Pressure below 3 bar');
});
