/**
 * Turns a seed into a repeatable run of numbers from 0 to just below 1, from which whole numbers,
 * list entries and chances are drawn.
 */
export type Dice = ReturnType<typeof dice>;

/** The same seed always rolls the same. */
export function dice(seed: number) {
  let state = seed;
  const roll = () => {
    state = (state + 0x6d2b79f5) | 0;
    let t = Math.imul(state ^ (state >>> 15), 1 | state);
    t = (t + Math.imul(t ^ (t >>> 7), 61 | t)) ^ t;
    return ((t ^ (t >>> 14)) >>> 0) / 4294967296;
  };
  const below = (n: number) => Math.floor(roll() * n);
  // An empty list gives undefined, as below(0) is 0.
  const pick = <T>(list: readonly T[]): T => list[below(list.length)]!;
  return { below, pick, happens: (chance: number) => roll() < chance };
}
