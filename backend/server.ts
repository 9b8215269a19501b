import { createServer, type Server } from 'node:http';
import type { AddressInfo } from 'node:net';
import { getRequestListener } from '@hono/node-server';
import type { Id } from 'app/utils/types';
import { createHost } from './api';
import { Control } from './control';
import { Database } from './database';
import { hashPassword } from './passwords';
import { seed } from './seed';

/** Session tokens with the accounts that they belong to. */
export type Sessions = Iterable<[token: string, account: Id]>;

interface ServerSettings {
  port?: number; // 0 or absent: any free port
  seedPassword: string;
  sessions?: Sessions; // of a server that ran before
  control?: boolean; // true: POST /control works, and the identity provider for tests
}

export interface RunningServer {
  url: string; // the host; the API is at `${url}/api/v1`
  port: number;
  sessions: Sessions;
  close(): Promise<void>;
}

/** Starts the stand-in back end, for this machine only. Rejects when the port is taken. */
export async function startServer({
  port = 0,
  seedPassword,
  sessions = [],
  control: withControl = false,
}: ServerSettings): Promise<RunningServer> {
  const db = new Database();
  const passwordHash = hashPassword(seedPassword);
  const seedAgain = () => seed(db, passwordHash);
  seedAgain();
  for (const [token, account] of sessions) {
    if (db.accounts.has(account)) db.sessions.set(token, account);
  }
  const host = createHost(db, new Control(db, seedAgain), withControl);
  const server = createServer(getRequestListener(host.fetch, { overrideGlobalObjects: false }));
  const actualPort = await listen(server, port);
  return {
    url: `http://127.0.0.1:${actualPort}`,
    port: actualPort,
    sessions: db.sessions,
    close: () =>
      new Promise((resolve) => {
        server.close(() => resolve());
        server.closeAllConnections();
      }),
  };
}

function listen(server: Server, port: number): Promise<number> {
  return new Promise((resolve, reject) => {
    server.once('error', reject);
    server.listen(port, '127.0.0.1', () => resolve((server.address() as AddressInfo).port));
  });
}
