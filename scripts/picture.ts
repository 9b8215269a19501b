/** Draws the picture of the app on top of the README: what somebody sees in the first minute. */
import {
  openApp,
  press,
  putPhoneAway,
  see,
  signIn,
  startHouse,
  stopHouse,
  takePhone,
  thePage,
  type,
} from '../tests/support/phone';
import { buildWeb } from './buildWeb';

const IDEA = 'Wider trolley for the paint shop';
/**
 * The order matters, as each step goes on from the screen that the one before left: the idea is
 * pressed among the results of the search.
 */
const SCREENS = [
  { open: openApp, shows: 'Welcome' },
  { open: signIn, shows: 'Findings to address' },
  { open: findTrolleys, shows: 'Screw trolley at the line' },
  { open: () => press(IDEA), shows: 'Owner' },
];
const SIZE = { width: 390, height: 844 };
const GAP = 24;

async function main() {
  await buildWeb();
  await startHouse();
  try {
    await takePhone();
    const screens: string[] = [];
    for (const { open, shows } of SCREENS) {
      await open();
      await see(shows);
      await thePage().waitForTimeout(2000); // until its pictures are there, and nothing moves
      screens.push((await thePage().screenshot()).toString('base64'));
    }
    // Four screens of 390 with their gaps and one more at the end make 4 × 414 + 24 = 1680; the
    // height is 844 + 48 = 892.
    const width = SCREENS.length * (SIZE.width + GAP) + GAP;
    await thePage().setViewportSize({ width, height: SIZE.height + 2 * GAP });
    // This replaces the app in the same page, so all screens must have been taken before. They are
    // embedded as data and need no files.
    await thePage().setContent(`
      <body style="margin: 0; padding: ${GAP}px; display: flex; gap: ${GAP}px">
      ${screens.map((png) => `<img src="data:image/png;base64,${png}" style="border-radius: 24px; box-shadow: 0 0 8px #0004">`).join('')}`);
    await thePage().screenshot({ path: 'assets/screens.png', omitBackground: true });
  } finally {
    // Runs after a failed step too, so that neither the phone nor the house stays behind.
    await putPhoneAway();
    await stopHouse();
  }
}

async function findTrolleys() {
  await press('Explorer');
  await type('Search', 'trolley');
}

void main();
