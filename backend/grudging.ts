// The worst that the contract allows: nobody may rely on more than it promises. What isn't filled in is
// missing or null, where there is nothing to say the answer is a bare "OK" or empty, and the copies of
// people that lists and items bring along are out of date.

type Fields = Record<string, unknown>;

/** Decides by turns, so that every field comes in both ways sooner or later, also to who asks in pairs. */
export async function grudge(answer: Response, count: number): Promise<Response> {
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
  return new Response(JSON.stringify(stripped(body, turn)), { status, headers });
}

function stripped(value: unknown, turn: number): unknown {
  if (Array.isArray(value)) return value.map((one, i) => stripped(outdated(one), turn + i));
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
