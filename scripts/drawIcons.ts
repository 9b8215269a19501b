/** Draws the product's symbol into the pictures that the stores and systems want. */
import { mkdirSync } from 'node:fs';

import { lowerArc, upperArc } from '../app/illustrations/parts/arcs';
import { openBrowser } from './browser';

const DARK = '#0C243F';
const BRIGHT = '#167DEC';

/** The symbol in the middle of a picture of 100 units, its height in them. */
const symbol = (height: number, upper = BRIGHT) => `
  <g transform="translate(50 50) scale(${height / 40}) translate(-19.745 -20)">
    <path fill="${upper}" d="${upperArc}"/>
    <path fill="#fff" d="${lowerArc}"/>
  </g>`;

const pictures = [
  { name: 'icon', size: 1024, background: DARK, drawing: symbol(58) },
  // Android cuts its own shape out of the middle two thirds.
  { name: 'adaptive-icon', size: 1024, drawing: symbol(40) },
  // Systems colour a one-colour icon by its opaque parts.
  { name: 'monochrome-icon', size: 1024, drawing: symbol(40, '#fff') },
  { name: 'notification-icon', size: 96, drawing: symbol(84, '#fff') },
  { name: 'splash', size: 512, drawing: symbol(80) },
  { name: 'favicon', size: 64, background: DARK, drawing: symbol(76) },
];

async function main() {
  mkdirSync('assets', { recursive: true });
  const browser = await openBrowser();
  for (const { name, size, background, drawing } of pictures) {
    const page = await browser.newPage({ viewport: { width: size, height: size } });
    await page.setContent(
      `<body style="margin:0;background:${background ?? 'transparent'}">
       <svg viewBox="0 0 100 100" width="${size}" height="${size}" style="display:block">${drawing}</svg>`,
    );
    await page.screenshot({ path: `assets/${name}.png`, omitBackground: true });
  }
  await browser.close();
}

void main();
