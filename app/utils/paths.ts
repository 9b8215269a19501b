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
export function withoutPaths(record: Fields, paths: string[], place = ''): Fields | undefined {
  const left = Object.entries(record).flatMap(([key, value]) => {
    const path = place + key;
    if (paths.includes(path)) return [];
    if (!paths.some((one) => one.startsWith(`${path}.`))) return [[key, value] as const];
    const inner = withoutPaths(value as Fields, paths, `${path}.`);
    return inner ? [[key, inner] as const] : [];
  });
  return left.length > 0 ? Object.fromEntries(left) : undefined;
}
