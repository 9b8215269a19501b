/** `npm run bench [word]`: runs every file `*.bench.ts` here, or those whose name has the word. */
import { readdirSync } from 'node:fs';
import { join } from 'node:path';

import { figures } from './bench';
import './nativePackages';

async function main(word = '') {
  for (const file of readdirSync(__dirname)) {
    if (file.endsWith('.bench.ts') && file.includes(word)) await import(join(__dirname, file));
  }
  for (const { name, limit, measure } of figures) {
    const value = await measure();
    const isGood = value <= limit;
    if (!isGood) process.exitCode = 1;
    console.log(`${isGood ? '✓' : '✗'} ${value.toFixed(2).padStart(6)}  (limit ${limit})  ${name}`);
  }
}

main(process.argv[2]).then(
  // Modules of the app may keep timers; the figures are all there.
  () => process.exit(),
  (error: Error) => {
    console.error(error);
    process.exit(1);
  },
);
