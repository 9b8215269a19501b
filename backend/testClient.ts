// What the tests of the back end share: a server of one's own, and people who ask it things.
import { startServer, type RunningServer } from './server';
import { ALDER } from './seed/ids';

const PASSWORD = 'a password for tests';

export interface Answer {
  status: number;
  // Tests look deep into answers whose types the client already has.
  // eslint-disable-next-line @typescript-eslint/no-explicit-any
  body: any;
  location?: string; // where it redirects
}

export type Client = (method: string, path: string, body?: unknown) => Promise<Answer>;

export function testServer() {
  let server: RunningServer;
  beforeAll(async () => {
    server = await startServer({ seedPassword: PASSWORD, control: true });
  });
  afterAll(() => server.close());
  beforeEach(() => control({ reset: true }));

  const control = (command: object) => ask('POST', '/control', command);

  /** Any request to the host; a body that is no text is sent as JSON. */
  async function ask(
    method: string,
    path: string,
    body?: unknown,
    headers: Record<string, string> = {},
  ): Promise<Answer> {
    const response = await fetch(server.url + path, {
      method,
      headers,
      body:
        body === undefined || typeof body === 'string' || body instanceof FormData
          ? body
          : JSON.stringify(body),
      redirect: 'manual',
    });
    const text = await response.text();
    const isJSON = response.headers.get('Content-Type')?.startsWith('application/json');
    const location = response.headers.get('Location');
    return {
      status: response.status,
      body: isJSON ? JSON.parse(text) : text,
      ...(location && { location }),
    };
  }

  /** Signs a sample person in. Paths follow the API; "{o}" stands for the path of Alder Works. */
  async function signIn(name: string): Promise<Client & { token: string }> {
    const { body } = await ask('POST', '/api/v1/login', {
      email: `${name}@example.com`,
      password: PASSWORD,
    });
    const token: string = body._id;
    const client: Client = (method, path, sent) =>
      ask(method, `/api/v1${path.replace('{o}', `/organizations/${ALDER}`)}`, sent, {
        Authorization: token,
      });
    return Object.assign(client, { token });
  }

  return { ask, control, signIn, password: PASSWORD, url: () => server.url };
}
