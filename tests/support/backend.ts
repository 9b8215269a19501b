// A stand-in back end of one's own for a test file: a process beside it, on a free port. It uses
// Node's own HTTP client, which neither fake timers nor the app's replaced globals reach.
import { spawn, type ChildProcess } from 'node:child_process';
import { randomUUID } from 'node:crypto';
import { request } from 'node:http';
import { resolve } from 'node:path';
import type { ControlCommand } from '../../backend/control';

export interface TestBackend {
  url: string; // the host, without a closing slash
  apiURL: string;
  password: string; // of all sample accounts
  /** Puts the server into a state that the test needs, `{ online: false }` for example. */
  control(command: ControlCommand): Promise<void>;
  /** What it answers to this path of its API, asked past the app. */
  get<Answer>(path: string, sessionToken: string): Promise<Answer>;
  /** Hands it a record to add, as the app of a colleague would. */
  post(path: string, sessionToken: string, record: object): Promise<void>;
  stop(): Promise<void>;
}

const root = resolve(__dirname, '../..');

export function startBackend(): Promise<TestBackend> {
  const password = randomUUID();
  const child = spawn(process.execPath, ['--import', 'tsx', 'backend/main.ts'], {
    cwd: root,
    env: { ...process.env, NODE_OPTIONS: '', PORT: '0', SEED_PASSWORD: password, CONTROL: '1' },
    // The open channel tells the server when this process ends.
    stdio: ['ignore', 'pipe', 'pipe', 'ipc'],
  });
  const ended = new Promise<void>((done) => child.once('exit', () => done()));

  return new Promise((started, failed) => {
    let output = '';
    const read = (chunk: Buffer) => {
      output += chunk.toString();
      const url = /ready at (\S+)/.exec(output)?.[1];
      if (!url) return;
      letGo(child);
      started({
        url,
        apiURL: `${url}/api/v1`,
        password,
        control: async (command) => void (await send('POST', `${url}/control`, {}, command)),
        get: async <Answer>(path: string, sessionToken: string) =>
          JSON.parse(
            await send('GET', `${url}/api/v1${path}`, { Authorization: sessionToken }),
          ) as Answer,
        post: async (path, sessionToken, record) => {
          await send('POST', `${url}/api/v1${path}`, { Authorization: sessionToken }, record);
        },
        stop: () => {
          child.ref();
          child.ref();
          child.kill();
          return ended;
        },
      });
    };
    child.stdout?.on('data', read);
    child.stderr?.on('data', (chunk: Buffer) => {
      output += chunk.toString();
      process.stderr.write(chunk);
    });
    child.once('error', failed);
    child.once('exit', () => failed(new Error(`The back end did not start:\n${output}`)));
  });
}

/** A test that forgets to stop its server must not keep the test run waiting. */
function letGo(child: ChildProcess): void {
  for (const handle of [child, child.channel, child.stdout, child.stderr]) {
    (handle as { unref?: () => void } | null | undefined)?.unref?.();
  }
}

function send(
  method: string,
  address: string,
  headers: Record<string, string>,
  body?: unknown,
): Promise<string> {
  return new Promise((answered, failed) => {
    const type = { 'Content-Type': 'application/json' };
    const sent = request(address, { method, headers: { ...type, ...headers } }, (answer) => {
      let text = '';
      answer.on('data', (chunk: Buffer) => (text += chunk.toString()));
      answer.on('end', () =>
        answer.statusCode === 200
          ? answered(text)
          : failed(new Error(`${address} answered ${answer.statusCode}: ${text}`)),
      );
    });
    sent.once('error', failed);
    sent.end(body && JSON.stringify(body));
  });
}
