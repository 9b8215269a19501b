import { isSame } from './isSame';

/** The fields of `a` whose values differ in `b`. */
export function getListOfDiffFields(a: object, b: object): string[] {
  const others = b as Record<string, unknown>;
  return Object.entries(a).flatMap(([key, value]) => (isSame(value, others[key]) ? [] : [key]));
}
