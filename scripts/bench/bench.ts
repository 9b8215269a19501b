type Figure = { name: string; limit: number; measure: () => number | Promise<number> };

export const figures: Figure[] = [];

/**
 * Adds a figure to `npm run bench`. It is a ratio to a plain baseline that is taken in the same run
 * (see `ratio`), so that it says the same on a fast and on a slow machine; above the limit it fails.
 */
export function bench(name: string, limit: number, measure: Figure['measure']) {
  figures.push({ name, limit, measure });
}

type Job = () => number | void | Promise<number | void>;

/**
 * How many times as long the subject takes as the baseline. They take turns; the middle of the rounds
 * counts. A job that gives a number has measured itself, any other is timed.
 */
export async function ratio(subject: Job, baseline: Job, rounds = 9) {
  const taken: [number[], number[]] = [[], []];
  await subject();
  await baseline();
  for (let round = 0; round < rounds; round++) {
    taken[0].push(await time(subject));
    taken[1].push(await time(baseline));
  }
  return middle(taken[0]) / middle(taken[1]);
}

async function time(job: Job) {
  const startedAt = performance.now();
  const result = await job();
  return typeof result === 'number' ? result : performance.now() - startedAt;
}

export const middle = (values: number[]) =>
  values.sort((a, b) => a - b)[Math.floor(values.length / 2)] ?? NaN;
