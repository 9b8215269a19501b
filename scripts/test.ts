/** `npm test`: every check of the project. Each one is also an npm script of its own. */
import { spawn } from 'node:child_process';
import { mkdirSync, readFileSync, rmSync } from 'node:fs';
import { stripVTControlCharacters } from 'node:util';

import { needChromium } from './browser';

type Result = { passed: number; failed: number };

/** The parts we read of Jest's report on a run. */
interface Report {
  numPassedTests: number;
  numFailedTests: number;
  testResults: {
    assertionResults: { title: string; status: string; retryReasons?: string[] }[];
  }[];
}

const total: Result = { passed: 0, failed: 0 };
const failures: string[] = [];

async function main() {
  needChromium(); // fails at once for somebody without a browser

  rmSync('test-results', { recursive: true, force: true });
  mkdirSync('test-results');
  const startedAt = Date.now();

  await Promise.all([
    inTurn('test:types', 'test:lint', 'test:texts', 'test:format', 'test:native-projects'),
    inTurn('build:web', 'build:gallery', 'build:android', 'build:ios'),
    check('test:unit', 4),
  ]);
  // By itself, because a user's patience is measured in seconds.
  await check('test:flows', 5);

  const seconds = Math.round((Date.now() - startedAt) / 1000);
  console.log(failures.length > 0 ? `\nFailed: ${failures.join(', ')}` : '\nAll is well.');
  console.log(`Took ${seconds} s. Checks without tests of their own count as one test each.\n`);
  console.log(`${total.passed} passed, ${total.failed} failed`);
  process.exitCode = failures.length > 0 ? 1 : 0;
}

async function inTurn(...names: string[]) {
  for (const name of names) await check(name);
}

/** Runs one npm script. With a number of workers it is a Jest run, whose tests are counted. */
async function check(name: string, workers?: number) {
  const report = `test-results/${name.replace(':', '-')}.json`;
  const startedAt = Date.now();
  const { code, output } = await run(
    workers ? [name, '--', `--maxWorkers=${workers}`, '--json', `--outputFile=${report}`] : [name],
  );
  const { passed, failed, secondTries } = countTests(workers ? readReport(report) : undefined);
  const isGood = code === 0;
  total.passed += passed || (isGood ? 1 : 0);
  total.failed += failed || (isGood ? 0 : 1);

  const seconds = Math.round((Date.now() - startedAt) / 1000);
  const count = workers ? `, ${passed} passed, ${failed} failed` : '';
  console.log(`${isGood ? '✓' : '✗'} ${name} (${seconds} s${count})`);
  for (const line of secondTries) console.log(line);
  if (!isGood) failures.push(name);
  // Texts without a translation and what can't be checked here fail nothing, but somebody should know.
  const isNews = ['test:texts', 'test:native-projects'].includes(name);
  if (output && (!isGood || isNews)) console.log(`${output}\n`);
}

function run(args: string[]) {
  return new Promise<{ code: number | null; output: string }>((resolve, reject) => {
    const npm = [process.env.npm_execpath!, 'run', '--silent', ...args];
    const child = spawn(process.execPath, npm, { stdio: ['ignore', 'pipe', 'pipe'] });
    let output = '';
    child.stdout.on('data', (text) => (output += text));
    child.stderr.on('data', (text) => (output += text));
    child.on('error', reject);
    child.on('close', (code) => resolve({ code, output }));
  });
}

function readReport(path: string): Report | undefined {
  try {
    return JSON.parse(readFileSync(path, 'utf8')) as Report;
  } catch {
    // No report: the run ended before its first test, and its exit code says so.
    return undefined;
  }
}

/** Names the tests that passed only at their second try: one that comes up in two runs is a defect to look for. */
function countTests(report?: Report): Result & { secondTries: string[] } {
  const tests = report?.testResults.flatMap(({ assertionResults }) => assertionResults) ?? [];
  const secondTries = tests
    .filter(({ status, retryReasons }) => status === 'passed' && retryReasons?.length)
    .map(({ title, retryReasons }) => {
      const reason = stripVTControlCharacters(retryReasons![0]!).trim().split('\n')[0];
      return `  passed at its second try: "${title}" (${reason})`;
    });
  const { numPassedTests: passed = 0, numFailedTests: failed = 0 } = report ?? {};
  return { passed, failed, secondTries };
}

main().catch((error: Error) => {
  console.error(error.message);
  process.exitCode = 1;
});
