// Runs before `npm start` and `npm test`. Plain JavaScript, as the libraries may not be there yet.
const { spawnSync } = require('node:child_process');
const { readdirSync, rmSync, statSync } = require('node:fs');

const changedAt = (path) => statSync(path, { throwIfNoEntry: false })?.mtimeMs ?? 0;

const installation = 'node_modules/.package-lock.json';
const sources = ['package-lock.json', ...readdirSync('patches').map((name) => `patches/${name}`)];
const isOld = sources.some((path) => changedAt(path) > changedAt(installation));
// Without this feature Node.js can't build the app: `npm ci` refuses to run, and names the versions that can.
if (isOld || !process.features.require_module) {
  console.log('Installing the libraries, which takes a minute.');
  const npm = [process.env.npm_execpath, 'ci', '--prefer-offline', '--no-audit', '--no-fund'];
  process.exitCode = spawnSync(process.execPath, npm, { stdio: 'inherit' }).status ?? 1;
  // Libraries without all patches would count as installed the next time.
  if (process.exitCode !== 0) rmSync(installation, { force: true });
}
