/*
 * These tests check what becomes of photos on their way to colleagues and in the browser. Two of
 * them pick a file through the real file chooser, wait until the back end holds the item, and
 * download the picture again to look at its bytes or pixels. The third collects the addresses that
 * the page reads from the back end, then goes offline to see which of them the browser's cache can
 * still answer.
 */
import assert from 'node:assert/strict';

import { flow, press, see, sessionToken, signIn, theBackend, thePage, type } from '../support/flow';
import { untilHeld } from '../support/held';

/** A picture as a camera writes it, with a note of the place where it was taken. */
async function photoWithPlace(): Promise<Buffer> {
  // The value of the last expression comes back, which is the base64 part behind the comma of the
  // data URL. Every third of the 64 × 64 = 4096 pixels is painted white: 66, for instance, is
  // column 2 of row 1.
  const drawn = await thePage().evaluate(`{
    const canvas = document.createElement('canvas');
    [canvas.width, canvas.height] = [64, 64];
    const context = canvas.getContext('2d');
    context.fillStyle = 'white';
    for (let i = 0; i < 4096; i += 3) context.fillRect(i % 64, Math.floor(i / 64), 1, 1);
    canvas.toDataURL('image/jpeg', 0.3).split(',')[1]; // a copy of it is larger
  }`);
  const picture = Buffer.from(String(drawn), 'base64');
  const note = Buffer.from('Exif\0\0the place');
  // A JPEG segment starts with its marker and a two-byte length that counts itself. The note has 6
  // + 9 = 15 bytes, so 17 is written. The high byte is fixed at 0, so the note may have at most
  // 253 bytes.
  const head = Buffer.from([0xff, 0xe1, 0, note.length + 2]);
  // The segment goes right behind the two bytes that open a JPEG, where readers look for it.
  return Buffer.concat([picture.subarray(0, 2), head, note, picture.subarray(2)]);
}

/** Picks this file for a new quick action, and gives what colleagues get to see. */
async function sendPicked(name: string, mimeType: string, buffer: Buffer): Promise<Buffer> {
  await signIn();
  await press('Create');
  await press('Quick action');
  await type('Title of your Quick action', 'Oil below press 4');
  // The wait begins before the press and is awaited after it. The other way round, the event could
  // be missed.
  const chooser = thePage().waitForEvent('filechooser');
  await press('add-image');
  await press('Select from gallery');
  await (await chooser).setFiles({ name, mimeType, buffer });
  await press('Save');
  await press('Create');
  const [made] = await untilHeld(['Oil below press 4']);
  const sent = await fetch(made!.image!.url, {
    headers: { Authorization: await sessionToken() },
  });
  return Buffer.from(await sent.arrayBuffer());
}

flow('a small photo from the library goes out without the place where it was taken', async () => {
  const content = await sendPicked('oil.jpg', 'image/jpeg', await photoWithPlace());
  // These two bytes open a JPEG. Without this check an error answer would pass the next one, since
  // it lacks the note too.
  assert.equal(content.subarray(0, 2).toString('hex'), 'ffd8');
  assert.ok(!content.includes('the place'));
});

flow('a drawing from the library keeps its light ground', async () => {
  // The drawing has no shape at all, so each pixel is transparent. JPEG knows no transparency, and
  // such pixels turn black unless a light ground is put under them.
  const drawing = '<svg xmlns="http://www.w3.org/2000/svg" width="64" height="64" />';
  const content = await sendPicked('plan.svg', 'image/svg+xml', Buffer.from(drawing));
  const pixel = await thePage().evaluate(`(async () => {
    const picture = new Image();
    picture.src = 'data:image/jpeg;base64,${content.toString('base64')}';
    await picture.decode();
    const context = document.createElement('canvas').getContext('2d');
    context.drawImage(picture, 0, 0);
    return [...context.getImageData(9, 9, 1, 1).data];
  })()`);
  assert.deepEqual(pixel, [255, 255, 255, 255]);
});

flow("nothing that somebody has read can be had from the browser's cache", async () => {
  const page = thePage();
  const asked = new Set<string>();
  page.on('request', (request) => {
    const isHis = request.url().startsWith(theBackend().url);
    if (isHis && request.method() === 'GET') asked.add(request.url());
  });
  await signIn();
  await see('Challenges');
  await page.waitForLoadState('networkidle');
  const photo = [...asked].find((url) => url.includes('/challenge-photos/'))!;
  // Everything from `full` on is replaced, which gives the address of the small picture. The plain
  // fetch below is a request of the page too, so the listener adds this address to `asked` and the
  // loop tries it as well.
  const anybodys = photo.replace(/full.*/, 'small');
  await page.evaluate(`fetch('${anybodys}').then((answer) => answer.blob())`);

  await page.context().setOffline(true);
  const cached: string[] = [];
  for (const url of asked) {
    // With `force-cache` even a stale copy is accepted, and offline nothing else can answer, so
    // success means that the cache holds the address.
    const look = `fetch('${url}', { cache: 'force-cache' }).then(() => true, () => false)`;
    if (await page.evaluate(look)) cached.push(url);
  }
  assert.deepEqual(cached, [anybodys]); // this test itself has read that one in the plain way
});
