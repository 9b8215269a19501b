type Fields = Record<string, unknown>;

/** What a record holds there: a dot in the path leads into the record of a field. */
export const valueAt = (record: object | undefined, path: string): unknown =>
  path
    .split('.')
    .reduce<unknown>((inner, key) => (inner as Fields | null | undefined)?.[key], record);

/** The values that a record holds there, by their paths. */
export const valuesAt = (record: object | undefined, paths: string[]): Fields =>
  Object.fromEntries(paths.map((path) => [path, valueAt(record, path)]));

/** The record with these values in it, each under its path. */
export const withValues = (record: object, values: Fields): Fields =>
  Object.entries(values).reduce<Fields>(
    (whole, [path, value]) => withValue(whole, path.split('.'), value),
    record as Fields,
  );

function withValue(record: unknown, [key = '', ...rest]: string[], value: unknown): Fields {
  const whole = (record ?? {}) as Fields;
  return { ...whole, [key]: rest.length > 0 ? withValue(whole[key], rest, value) : value };
}

/** The record without what it holds there, nor records that this leaves empty; nothing if it is one. */
export function withoutPath(record: Fields, path: string): Fields | undefined {
  const [key = '', ...rest] = path.split('.');
  const { [key]: inner, ...others } = record;
  const left = rest.length > 0 ? withoutPath(inner as Fields, rest.join('.')) : undefined;
  const whole = left ? { ...record, [key]: left } : others;
  return Object.keys(whole).length > 0 ? whole : undefined;
}
