// Runs before `npm start` and `npm test`. Plain JavaScript, as the libraries may not be there yet.
const { spawnSync } = require('node:child_process');
const { readdirSync, statSync } = require('node:fs');

const changedAt = (path) => statSync(path, { throwIfNoEntry: false })?.mtimeMs ?? 0;

const installedAt = changedAt('node_modules/.package-lock.json');
const sources = ['package-lock.json', ...readdirSync('patches').map((name) => `patches/${name}`)];
if (sources.some((path) => changedAt(path) > installedAt)) {
  console.log('Installing the libraries, which takes a minute.');
  const npm = [process.env.npm_execpath, 'ci', '--no-audit', '--no-fund'];
  process.exitCode = spawnSync(process.execPath, npm, { stdio: 'inherit' }).status ?? 1;
}
