/**
 * Gives a function that carries out steps in their order, one or so many at once. One that fails holds
 * up none.
 */
export function createTurns(atOnce = 1) {
  const waiting: (() => void)[] = [];
  let free = atOnce;
  return async <Result>(step: () => Promise<Result>): Promise<Result> => {
    await (free > 0 ? (free -= 1) : new Promise<void>((resolve) => waiting.push(resolve)));
    try {
      return await step();
    } finally {
      const next = waiting.shift();
      if (next) next();
      else free += 1;
    }
  };
}
