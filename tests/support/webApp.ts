import { readFile } from 'node:fs/promises';
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { extname, join, normalize } from 'node:path';

/** The stand-in's address in a build with default settings. */
const BUILT_IN_BACKEND = 'http://127.0.0.1:4100';

const CONTENT_TYPES: Record<string, string> = {
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript; charset=utf-8',
  '.json': 'application/json',
  '.css': 'text/css',
  '.png': 'image/png',
  '.jpg': 'image/jpeg',
  '.svg': 'image/svg+xml',
  '.ttf': 'font/ttf',
  '.ico': 'image/x-icon',
};

/** The headers of a host that is as strict as the guide for publishing lets it be. */
async function strictHeaders(backendURL: string) {
  const guide = await readFile(join(__dirname, '../../CONTRIBUTING.md'), 'utf8');
  const [policy = ''] = /^default-src [^`]+/m.exec(guide) ?? [];
  return {
    'content-security-policy': policy
      .replace('https://api.example.com', backendURL)
      .replace('script-src', "script-src 'unsafe-eval'") // flows wait for what a text of theirs says
      .replace(/\s+/g, ' '),
    'permissions-policy': 'camera=(self)',
  };
}

/** Serves a web bundle and points it at the given back end, so that one build serves every test. */
export async function serveWebApp(
  folder: string,
  backendURL = BUILT_IN_BACKEND,
  port = 0,
  headers: Record<string, string> = {},
) {
  const sent = { ...(await strictHeaders(backendURL)), ...headers };
  const server = createServer(async (request, response) => {
    const path = normalize(decodeURIComponent((request.url ?? '/').replace(/\?.*/, '')));
    const file = path.includes('.') ? path : '/index.html';
    try {
      let content: Buffer | string = await readFile(join(folder, file));
      if (file.endsWith('.js')) {
        content = content.toString('utf8').replaceAll(BUILT_IN_BACKEND, backendURL);
      }
      const type = CONTENT_TYPES[extname(file)] ?? 'application/octet-stream';
      response.writeHead(200, { 'content-type': type, ...sent }).end(content);
    } catch {
      response.writeHead(404).end();
    }
  });
  await new Promise<void>((resolve, reject) => {
    server.on('error', reject);
    server.listen(port, '127.0.0.1', resolve);
  });
  return {
    url: `http://127.0.0.1:${(server.address() as AddressInfo).port}`,
    stop: () =>
      new Promise<void>((resolve) => {
        server.close(() => resolve());
        server.closeAllConnections();
      }),
  };
}
