// Photos on their way in and out, and the simulated Azure storage that some organisations use.
import { extname } from 'node:path';
import type { Context, Hono } from 'hono';
import { z } from 'zod';
import { callerOf, type Api } from '../access';
import type { Database, MediaRecord } from '../database';
import { embedMedia } from '../embedding/media';
import { refuse } from '../errors';
import { newId } from '../ids';
import { readBody, text } from '../input';
import { drawPicture } from '../pictures';

export function addMedia(api: Api, db: Database): void {
  const providerOf = (organization: string) => db.organizations.get(organization).mediaProvider;

  api.post('/organizations/:org/media/upload', async (c) => {
    const form = await c.req
      .parseBody()
      .catch(() => refuse(400, 'The body is not a valid multipart form'));
    const { file } = form;
    if (!(file instanceof File)) refuse(400, 'file: The file is missing');
    const { id } = db.media.add({
      id: newId(),
      organization: c.req.param('org'),
      url: null,
      provider: providerOf(c.req.param('org')),
      mimeType: file.type || 'application/octet-stream',
      fileExtension: extname(file.name),
      resourceType: 'image',
      originalFileName: file.name,
      isPublic: form.isPublic === 'true',
      content: new Uint8Array(await file.arrayBuffer()),
    });
    return c.json(embedMedia(c.var.view, id));
  });

  const registration = z.object({
    providerURI: z.url(),
    mimeType: z.string(),
    fileExtension: text.default(''),
    resourceType: text.default('image'),
    originalFileName: text.default(''),
    isPublic: z.boolean().default(false),
  });
  api.post('/organizations/:org/media', async (c) => {
    const { providerURI, ...body } = await readBody(c, registration);
    const { id } = db.media.add({
      id: newId(),
      organization: c.req.param('org'),
      url: providerURI,
      provider: providerOf(c.req.param('org')),
      content: null,
      ...body,
    });
    return c.json(embedMedia(c.var.view, id));
  });
}

/** The files themselves, outside the API. All sizes of a picture are the stored file. */
export function addFiles(host: Hono, db: Database): void {
  const tokenOf = (c: Context) => c.req.header('Authorization') || c.req.query('access_token');

  host.get('/media/:id', (c) => {
    const id = c.req.param('id');
    const isPublic = db.media.has(id) && db.media.get(id).isPublic;
    const media = isPublic
      ? db.media.get(id)
      : db.media.find(id, callerOf(db, tokenOf(c)).organization);
    return sendMedia(c, media);
  });

  // Only the full size needs the token.
  host.get('/challenge-photos/:challenge/:size{full|mini|small|medium}', (c) => {
    if (c.req.param('size') === 'full') callerOf(db, tokenOf(c));
    const id = c.req.param('challenge');
    const photo = db.challenges.has(id) && db.challenges.get(id).photo;
    return sendMedia(c, photo ? db.media.get(photo) : refuse(404, `There is no photo of ${id}`));
  });

  host.use('/blobs/*', async (c, next) => {
    if (!/^Bearer \S/.test(c.req.header('Authorization') ?? '')) {
      return c.text('<Error><Code>AuthenticationFailed</Code></Error>', 401);
    }
    await next();
  });
  host.put('/blobs/*', async (c) => {
    db.blobs.set(c.req.path, {
      mimeType: c.req.header('Content-Type') ?? 'application/octet-stream',
      content: new Uint8Array(await c.req.arrayBuffer()),
    });
    return c.body(null, 201);
  });
  host.get('/blobs/*', (c) => {
    const blob = db.blobs.get(c.req.path);
    if (!blob) return c.text('<Error><Code>BlobNotFound</Code></Error>', 404);
    return c.body(blob.content, 200, { 'Content-Type': blob.mimeType });
  });
}

function sendMedia(c: Context, media: MediaRecord) {
  const { content, mimeType, id } = media;
  if (!content) refuse(404, `The file of ${id} is kept elsewhere`);
  if ('drawing' in content) media.content = drawPicture(content.drawing);
  return c.body(media.content as Uint8Array<ArrayBuffer>, 200, { 'Content-Type': mimeType });
}
