// The line between the phone and the back end, and what goes wrong on it.
import type { Fault, SentRequest, World } from '../world';
import type { Dice } from './dice';
import { idsOf, type Entered } from './entered';

export type Line = ReturnType<typeof createLine>;

export function createLine(world: World, hasSlowUploads: boolean, { pick }: Dice) {
  let answers = 0;
  const coming: { fault: Fault; fits: (request: string) => boolean }[] = [];

  const line = {
    outageUntil: 0,
    /** Until then a gateway answers, and finds nothing. */
    isLostUntil: 0,
    isBad: false,
    /** Without a status once the curse is lifted. */
    cursed: undefined as { item: Entered; status?: number } | undefined,
    /** The back end will take none of the next words that it hears for the first time … */
    isStrict: false,
    /** … and takes none of these, however often they are sent. */
    badWords: new Set<string>(),
    /** Requests that went out although the same was under way. */
    doubled: [] as string[],

    next(fault: Fault, fits: (request: string) => boolean, words: string): string {
      coming.push({ fault, fits });
      return `(${words})`;
    },

    heal(): void {
      world.isOffline = false;
      line.outageUntil = 0;
      line.isLostUntil = 0;
      coming.length = 0;
    },

    faultOf(sent: SentRequest): Fault | undefined {
      const { request } = sent;
      const isLost = Date.now() < line.isLostUntil && /^[A-Z]+ (\{o\}|\/stream|\/me)/.test(request);
      if (isLost) return { status: 404 };
      if (!/^[A-Z]+ (\{o\}|\/stream)/.test(request)) return undefined;
      if (isWrite(request) && [...world.underWay].some((other) => isSame(other, sent))) {
        line.doubled.push(request);
      }
      if (Date.now() < line.outageUntil) {
        const status = pick([500, 502, 503, 503, 429, 408]);
        return { status, body: pick([undefined, '', 'Bad gateway', '<html></html>']) };
      }
      if (isWrite(request) && saysBadWord(sent)) return { status: 400 };
      if (line.cursed?.status && isWrite(request) && isAbout(sent, line.cursed.item)) {
        return { status: line.cursed.status };
      }
      if (line.isBad && ++answers % 2 === 0) {
        return pick(['brokenOff', 'lostAnswer']);
      }
      const at = coming.findIndex(({ fits }) => fits(request));
      if (at >= 0) return coming.splice(at, 1)[0]!.fault;
      if (hasSlowUploads && request.endsWith('/media/upload')) {
        return { slow: pick([1_000, 20_000, 70_000, 150_000]) };
      }
      return undefined;
    },
  };

  const isAbout = ({ request, body }: SentRequest, item: Entered) =>
    Object(body).name === item.name || idsOf(world.db, item).some((id) => request.includes(id));

  const saysBadWord = ({ request, body }: SentRequest): boolean => {
    const said = wordsIn(body);
    if (line.isStrict && /\/(quick-actions|tesks|routines|findings)(\/[\da-f]+)?$/.test(request)) {
      const { quickActions, ideas, routines, findings } = world.db;
      const heard = wordsIn([quickActions, ideas, routines, findings].map((table) => table.all()));
      const news = said.filter((word) => !heard.includes(word));
      for (const word of news) line.badWords.add(word);
      line.isStrict = news.length === 0;
    }
    return said.some((word) => line.badWords.has(word));
  };

  return line;
}

const TEXTS = /"(?:situation|solution|relateProblem|experimentDone)":"(\d+-\d+) /g;

/** The marks of what somebody has written about a problem and its solution. */
const wordsIn = (value: unknown): string[] =>
  [...(JSON.stringify(value) ?? '').matchAll(TEXTS)].map(([, word]) => word!);

const isSame = (a: SentRequest, b: SentRequest) => JSON.stringify(a) === JSON.stringify(b);

export const isWrite = (request: string) => !request.startsWith('GET');
