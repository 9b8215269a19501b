// The worst that the contract allows: nobody may rely on more than it promises. What isn't filled in is
// missing or null, where there is nothing to say the answer is a bare "OK" or empty, and the copies of
// people that lists and items bring along are out of date. Records are named twice, people once, and of
// their skills only their own account tells. Answers to updates have people and photos as bare ids. Texts are
// tidied up before they are kept, and times are told in the zone of New York. Lists know no offsets, what a
// change of a round or a challenge leaves out is gone, and for the first minute nothing can be read at the
// first try.

type Fields = Record<string, unknown>;

const MINUTE = 60_000;

export class Grudge {
  private turn = 0;
  private readonly since = Date.now();
  private readonly refused = new Set<string>();

  /** `ask` is the back end in its usual mood. */
  async answer(request: Request, ask: (heard: Request) => Promise<Response>): Promise<Response> {
    const isUpdate = /^(PUT|PATCH)$/.test(request.method);
    return this.stumble(request) ?? this.say(await ask(await hear(request)), isUpdate);
  }

  private stumble({ method, url }: Request): Response | undefined {
    const isOver = Date.now() - this.since > MINUTE;
    if (isOver || method !== 'GET' || !url.includes('/api/') || this.refused.has(url)) return;
    this.refused.add(url);
    const isPage = this.refused.size % 2 === 0;
    return new Response(isPage ? '<html>Bad gateway</html>' : null, { status: isPage ? 502 : 500 });
  }

  /** Decides by turns, so that every field comes in both ways sooner or later, also to who asks in pairs. */
  private async say(answer: Response, isUpdate: boolean): Promise<Response> {
    const count = (this.turn += 1);
    const turn = count + (count >> 1);
    if (!answer.ok || !answer.headers.get('content-type')?.includes('json')) return answer;
    const body: unknown = await answer.json();
    const headers = new Headers(answer.headers);
    headers.delete('content-length');
    const { status } = answer;
    if (isEmpty(body) && !Array.isArray(body)) {
      headers.set('content-type', 'text/plain');
      return new Response(turn % 2 ? 'OK' : '', { status, headers });
    }
    const told = stripped(named(isUpdate ? withIds(body) : body), turn);
    return new Response(JSON.stringify(told), { status, headers });
  }
}

const FINDING = { situation: '', dueDate: null, assignees: [], media: [], siteAttributes: [] };
const WHOLE: Record<string, (body: Fields) => Fields> = {
  routines: ({ findings, ...body }) => ({
    ...{ name: '', description: '', notes: '', media: [], siteAttributes: [] },
    ...{ selectedTeam: null, checklistResponse: null },
    ...body,
    findings: ((findings ?? []) as Fields[]).map((finding) => ({ ...FINDING, ...finding })),
  }),
  challenges: (body) => ({
    ...{ description: '', KPIs: '', rewardsText: '', categories: [] },
    ...{ countries: [], sites: [], objectives: [], siteAttributes: [] },
    ...body,
  }),
};

/** A text as it is kept by a back end that trims, escapes and cleans texts, and can't store emoji. */
export const tidied = (text: string): string =>
  text
    .normalize('NFD')
    .replace(/[‘’]/g, "'")
    .replace(/[“”„]/g, '"')
    .replace(/&(?!amp;)/g, '&amp;')
    .replace(/[\u{10000}-\u{10FFFF}]/gu, '?')
    .replace(/ +/g, ' ')
    .trim();

/** The request with all texts in its body, passwords apart, as `tidy` leaves them. */
export async function tidiedRequest(
  request: Request,
  tidy: (text: string) => string,
): Promise<Request> {
  const { method, headers, url } = request;
  const isJSON = request.body && headers.get('content-type')?.includes('json');
  if (!isJSON || !url.includes('/organizations/')) return request;
  const clean = (name: string, value: unknown) =>
    typeof value === 'string' && name !== 'password' ? tidy(value) : value;
  const body = JSON.stringify(await request.json(), clean);
  const sent = new Headers(headers);
  sent.delete('content-length');
  return new Request(url, { method, headers: sent, body });
}

/** What it makes of a request. */
async function hear(said: Request): Promise<Request> {
  const request = await tidiedRequest(said, tidied);
  const { method, headers } = request;
  const url = new URL(request.url);
  if (method === 'GET') {
    for (const name of ['from', 'skip', 'sort[skip]']) url.searchParams.delete(name);
    return new Request(url, { headers });
  }
  const complete = WHOLE[/\/organizations\/[^/]+\/(\w+)\/[^/]+$/.exec(url.pathname)?.[1] ?? ''];
  if (method !== 'PATCH' || !complete) return request;
  const body = JSON.stringify(complete((await request.json()) as Fields));
  const sent = new Headers(headers);
  sent.delete('content-length');
  return new Request(url, { method, headers: sent, body });
}

/**
 * Records that have an `id` get the same as `_id`, and people have only `_id`. Fields of people that only profiles
 * show are in their own account and in lists of people; the answer for a profile holds no more than the id.
 */
function named(value: unknown, place?: string): unknown {
  if (Array.isArray(value)) return value.map((one) => named(one, place));
  if (typeof value !== 'object' || value === null) return value;
  const { id, ...fields } = value as Fields;
  for (const name in fields) fields[name] = named(fields[name], name);
  if ('stats' in fields) return { ...fields, account: { _id: (fields.account as Fields)._id } };
  if (!('tocsHasAccepted' in fields)) return id === undefined ? fields : { _id: id, id, ...fields };
  const isOwn = typeof fields.organization === 'object';
  if (isOwn || place === 'results') return fields;
  const { skills, siteAttributes, teams, nickname, employeeId, tovima, ...who } = fields;
  return who;
}

/** The answer to an update without its people and photos: nobody has looked them up. */
function withIds(value: unknown, isInside = false): unknown {
  if (Array.isArray(value)) return value.map((one) => withIds(one, isInside));
  if (typeof value !== 'object' || value === null) return value;
  const fields = value as Fields;
  if (isInside && ('tocsHasAccepted' in fields || 'mimeType' in fields)) return fields.id;
  const entries = Object.entries(fields).map(([name, field]) => [name, withIds(field, true)]);
  return Object.fromEntries(entries);
}

const TIME = /^\d{4}-\d\d-\d\dT[\d:.]+Z$/;
const FIVE_HOURS = 5 * 60 * MINUTE;

const inNewYork = (time: string) =>
  new Date(Date.parse(time) - FIVE_HOURS).toISOString().replace('Z', '-05:00');

function stripped(value: unknown, turn: number): unknown {
  if (Array.isArray(value)) return value.map((one, i) => stripped(outdated(one), turn + i));
  if (typeof value === 'string' && TIME.test(value)) return inNewYork(value);
  if (typeof value !== 'object' || value === null) return value;
  const fields = Object.entries(value).flatMap(([name, field], i) => {
    // A page without entries is a page.
    if (isEmpty(field) && name !== 'results') return (turn + i) % 2 ? [[name, null]] : [];
    // Of a session it is the account itself.
    return [[name, stripped(name === 'account' ? field : outdated(field), turn + i)]];
  });
  return Object.fromEntries(fields);
}

/** A person as they were before they accepted the terms and chose their language. */
const outdated = (value: unknown): unknown =>
  'tocsHasAccepted' in Object(value)
    ? { ...(value as Fields), tocsHasAccepted: false, language: 'es' }
    : value;

const isEmpty = (value: unknown) =>
  value === '' || value === null || (typeof value === 'object' && Object.keys(value).length === 0);
