import { dontSee, flow, openApp, press, see, signIn, thePage } from '../support/flow';

process.env.WINDOW = '1366x768';

const COLUMN = { x: (1366 - 480) / 2, width: 480 };

const placeOf = async (role: 'dialog' | 'alertdialog' | 'tablist') => {
  const box = await thePage().getByRole(role).first().boundingBox();
  return box && { x: box.x, width: box.width };
};

flow('in a wide window the app is a column, with its menus and tabs inside it', async () => {
  await signIn();
  await press('Menu');
  await see('anna@example.com');
  expect(await placeOf('dialog')).toEqual(COLUMN);
  await thePage().keyboard.press('Escape');
  await dontSee('anna@example.com');

  await press('Explorer');
  await see('Challenges');
  expect(await placeOf('tablist')).toEqual(COLUMN);
  await thePage().setViewportSize({ width: 800, height: 500 });
  await press('Menu');
  await see('anna@example.com');
  expect(await placeOf('dialog')).toEqual({ ...COLUMN, x: (800 - 480) / 2 });
});

flow('a mouse draws what scrolls sideways, and presses nothing by that', async () => {
  await openApp();
  await see('Welcome to Mendu');
  const { mouse } = thePage();
  const draw = async (from: number, to: number) => {
    await mouse.move(from, 400);
    await mouse.down();
    await mouse.move(to, 400, { steps: 5 });
    await mouse.up();
  };
  await draw(800, 600);
  await see('Tap the Potential');
  await draw(600, 800);
  await see('Welcome to Mendu');
});
