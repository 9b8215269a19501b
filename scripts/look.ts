/**
 * Walks through the app on a phone-sized screen and takes a picture after each step:
 *   npm run look -- signIn "press Menu" "type Search = ideas"
 * Steps are the functions of `tests/support/phone.ts`; the pictures lie in `test-results/look/`, or
 * where LOOK_FOLDER says. The app is built first if it changed (into WEB_FOLDER, if given). With
 * GALLERY=1 it is the gallery's, whose home tab opens every editor. SIZE=320x640 is a small phone,
 * SIZE=800x1180 a tablet, WINDOW=1366x768 a window on a computer.
 */
import { rmSync } from 'node:fs';
import { setTimeout as wait } from 'node:timers/promises';

import * as phone from '../tests/support/phone';
import { needChromium } from './browser';
import { buildGallery, buildWeb } from './buildWeb';

const folder = process.env.LOOK_FOLDER || 'test-results/look';
const SETTLE_MS = 700;

async function main(steps: string[]) {
  needChromium();
  await (process.env.GALLERY ? buildGallery() : buildWeb());
  rmSync(folder, { recursive: true, force: true });
  await phone.startHouse();
  try {
    await phone.takePhone();
    if (!/^(signIn|openApp)\b/.test(String(steps[0]))) steps.unshift('openApp');
    for (const [i, step] of steps.entries()) {
      const problem = await take(step).catch((error: Error) => error);
      await wait(SETTLE_MS);
      const picture = `${String(i + 1).padStart(2, '0')}-${step.replace(/[^\w]+/g, '-')}`;
      await phone.takePicture(picture, folder);
      console.log(`${folder}/${picture}.png`);
      if (problem) throw problem;
    }
  } finally {
    const log = phone.theLog().filter((line) => !line.includes('`useNativeDriver`')); // no browser has it
    if (log.length > 0) console.log(`\nConsole of the page:\n${log.join('\n')}`);
    await phone.putPhoneAway();
    await phone.stopHouse();
  }
}

/** "press Save" presses what bears the name "Save"; "type Title = An idea" fills a field. */
async function take(step: string) {
  const [, name = '', rest = ''] = /^(\w+)\s*(.*)$/s.exec(step) ?? [];
  const action = (phone as Record<string, unknown>)[name];
  if (typeof action !== 'function') {
    throw new Error(`"${name}" is no step. They are the functions of tests/support/phone.ts.`);
  }
  await action(...(name === 'type' ? rest.split(/\s*=\s*/) : rest ? [rest] : []));
}

main(process.argv.slice(2)).catch((error: Error) => {
  console.error(error.message);
  process.exitCode = 1;
});
