/** Draws the app's mark, an idea in a cell of a comb, into the pictures that the stores and systems want. */
import { mkdirSync } from 'node:fs';

import { openBrowser } from './browser';

const DARK = '#0C243F';
const BRIGHT = '#167DEC';

/** The mark, 1 unit = 1/1024 of the picture's side at scale 1. */
const mark = (cell: string, bulb: string, scale: number) => `
  <g transform="translate(512 512) scale(${scale})" stroke-linejoin="round" stroke-linecap="round">
    <path d="M0-330 286-165V165L0 330-286 165V-165Z" fill="${cell}" stroke="${cell}" stroke-width="70"/>
    <path d="M-52 118C-52 66-138 34-138-68A138 138 0 0 1 138-68C138 34 52 66 52 118Z" fill="${bulb}"/>
    <path d="M-46 166H46M-24 212H24" stroke="${bulb}" stroke-width="30"/>
    <path d="M-44-62 0-14 44-62M0-14V112" fill="none" stroke="${cell}" stroke-width="24"/>
  </g>`;

const pictures = [
  { name: 'icon', size: 1024, background: DARK, drawing: mark(BRIGHT, '#fff', 0.95) },
  // Android cuts its own shape out of the middle two thirds.
  { name: 'adaptive-icon', size: 1024, drawing: mark(BRIGHT, '#fff', 0.68) },
  { name: 'monochrome-icon', size: 1024, drawing: mark('#fff', '#000', 0.68), knockOut: true },
  { name: 'notification-icon', size: 96, drawing: mark('#fff', '#000', 1.25), knockOut: true },
  { name: 'splash', size: 512, drawing: mark(BRIGHT, '#fff', 1.25) },
  { name: 'favicon', size: 64, drawing: mark(BRIGHT, '#fff', 1.3) },
];

async function main() {
  mkdirSync('assets', { recursive: true });
  const browser = await openBrowser();
  for (const { name, size, background, drawing, knockOut } of pictures) {
    const page = await browser.newPage({ viewport: { width: size, height: size } });
    // Systems colour a one-colour icon by its opaque parts: black becomes a hole.
    const shape = knockOut
      ? `<mask id="m">${drawing}</mask><rect width="1024" height="1024" fill="#fff" mask="url(#m)"/>`
      : drawing;
    await page.setContent(
      `<body style="margin:0;background:${background ?? 'transparent'}">
       <svg viewBox="0 0 1024 1024" width="${size}" height="${size}" style="display:block">${shape}</svg>`,
    );
    await page.screenshot({ path: `assets/${name}.png`, omitBackground: true });
  }
  await browser.close();
}

void main();
