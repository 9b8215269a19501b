// What requests may bring: each body is checked once, and relations become ids, whichever way they
// were sent.
import type { Context } from 'hono';
import { z } from 'zod';
import type { Category, Id } from 'app/utils/types';
import type { Stored, Table } from './database';
import { refuse } from './errors';

/**
 * A schema that takes all that people change of a record, by the table of its fields. The compiler names
 * what it lacks, which would be ignored.
 */
export interface Takes<Fields> {
  shape: {
    [
      Name in keyof Fields as Fields[Name] extends { isGiven: true } ? never : Name
    ]: Fields[Name] extends {
      is: string;
    }
      ? z.ZodType
      : { unwrap(): Takes<Fields[Name]> };
  };
}

/** Reads a JSON body; a missing one counts as an empty record. */
export async function readBody<Schema extends z.ZodType>(
  c: Context,
  schema: Schema,
): Promise<z.output<Schema>> {
  const result = schema.safeParse(parseJSON(await c.req.text()));
  if (!result.success) refuse(400, describeProblem(result.error));
  return result.data;
}

function parseJSON(body: string): unknown {
  if (!body.trim()) return {};
  try {
    return JSON.parse(body);
  } catch {
    return refuse(400, 'The body is not valid JSON');
  }
}

function describeProblem({ issues: [issue] }: z.ZodError): string {
  const field = issue?.path.join('.');
  return field ? `${field}: ${issue?.message}` : `The body is refused: ${issue?.message}`;
}

export const text = z
  .string()
  .nullable()
  .transform((value) => value ?? '');

export const nullableText = z.string().nullable();

export const flag = z.boolean();

export const time = z
  .string()
  .refine((value) => !Number.isNaN(Date.parse(value)), 'Expected a time')
  .transform((value) => new Date(value).toISOString());

/** Money and durations are kept as sent: editors send the digits as text. */
export const amount = z.union([z.number(), z.string()]).nullable();

const CATEGORIES: Record<Category, true> = {
  waste: true,
  quality: true,
  cost: true,
  efficiency_or_time: true,
  work_environment: true,
  employee_engagement: true,
  health_and_safety: true,
  sustainability: true,
  customer_service: true,
  revenue_and_sales: true,
  new_product: true,
  other: true,
  security: true,
  behavioral_based_safety: true,
};
export const categories = z.array(z.enum(Object.keys(CATEGORIES) as Category[]));

export const priority = z.enum(['low', 'medium', 'high']).nullable();

/** A related record as its id, the record itself, or "" or null for none. */
export function relation<Kept extends Stored>(table: Table<Kept>) {
  const sent = z.union(
    [z.string(), z.object({ _id: z.string().nullish(), id: z.string().nullish() })],
    'Expected an id or a record',
  );
  return sent
    .nullable()
    .transform((value): Id | null => {
      if (value === null || typeof value === 'string') return value || null;
      return value._id || value.id || null;
    })
    .refine((id) => id === null || table.has(id), `There is no such ${table.kind}`);
}

/** A related record that cannot be taken away. */
export const needed = <Kept extends Stored>(table: Table<Kept>) =>
  relation(table).transform((id, context): Id => {
    if (id === null) context.addIssue(`The ${table.kind} is missing`);
    return id ?? '';
  });

/** A list of related records; null counts as none, repeats as one. */
export function relations<Kept extends Stored>(table: Table<Kept>) {
  return z
    .array(relation(table))
    .nullable()
    .transform((ids) => [...new Set((ids ?? []).filter((id) => id !== null))]);
}
