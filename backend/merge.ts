// Partial changes: records merge field by field at any depth, lists and null replace, what is
// absent stays.

export type Changes<T> = T extends readonly unknown[]
  ? T
  : T extends object
    ? { [Key in keyof T]?: Changes<T[Key]> }
    : T;

export function merge<T extends object>(target: T, changes: Changes<NoInfer<T>>): T {
  const fields = target as Record<string, unknown>;
  for (const [key, value] of Object.entries(changes)) {
    const old = fields[key];
    if (value === undefined) continue;
    fields[key] = isRecord(value)
      ? merge<Record<string, unknown>>(isRecord(old) ? old : {}, value)
      : value;
  }
  return target;
}

function isRecord(value: unknown): value is Record<string, unknown> {
  return typeof value === 'object' && value !== null && !Array.isArray(value);
}
