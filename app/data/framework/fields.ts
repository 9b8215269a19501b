import type { StreamItem } from 'app/data/streamItems/types';

import type { Blank, Entity, Relation, RelationOf, Relations, Union } from './entity';
import type { RelatedTo } from './types';

/**
 * What a field is, beside its type. `fields.ts` of a resource has such a line for every field of its
 * record, and the compiler names one that has none.
 */
export interface Field {
  /** A text that somebody writes, a record of another resource, fields that only count together … */
  is: 'text' | 'value' | 'relation' | 'list' | 'record';
  /** The resource of the records that a relation or a list names. */
  of?: Entity | Union;
  /**
   * Several people add to the list side by side, or lines to the text, and take away from it. Else
   * whoever saves last decides on the whole: every list that people change has to say which.
   */
  isShared?: boolean;
  /** Nobody changes it by hand once the item is there. */
  isGiven?: true;
  /** Nobody has answered as long as it is missing or null; "" is an answer too. */
  isAnswer?: true;
  /** Who reads another language may have the text translated: as which one of the item's texts. */
  translated?: number;
  /** The back end takes the record only as a whole, although people change parts of it. */
  isSentWhole?: true;
  /** Entries of the feed show it too, under this name. */
  entry?: keyof StreamItem;
}

/** The line of all that only the back end says. */
export const given = { is: 'value', isGiven: true } as const;

/** Lines by the names of their fields; a part of the record has a table of its own inside. */
export interface FieldTable {
  [field: string]: Field | FieldTable;
}

/** The table that a record type asks for. */
export type FieldsOf<T> = { [K in keyof T]-?: LineOf<NonNullable<T[K]>> };

type Plain = string | number | boolean;
type Line<Is extends Field['is'], Of = undefined> = Field & { is: Is; of?: Of };

type LineOf<V> = [Exclude<V, Plain>] extends [never]
  ? Line<string extends V ? 'text' | 'value' : 'value'>
  : LineOfObject<Exclude<V, Plain>>;

type LineOfObject<V> = V extends readonly (infer E)[]
  ? ([RelatedTo<E>] extends [never]
      ? Line<'list'>
      : Line<'list', RelationOf<E>> & { of: unknown }) &
      ({ isShared: boolean } | { isGiven: true })
  : [RelatedTo<V>] extends [never]
    ? FieldsOf<V> | Line<'record'>
    : Line<'relation', RelationOf<V>> & { of: unknown };

export const isField = (line: Field | FieldTable): line is Field => typeof line.is === 'string';

export const isPhotos = ({ is, of }: Field): boolean =>
  is === 'list' && of !== undefined && 'key' in of && of.key === 'photos';

/** All fields by their paths, in the order of the table. */
export const linesOf = (table: object): [path: string, field: Field][] =>
  Object.entries(table as FieldTable).flatMap(([name, line]): [string, Field][] =>
    isField(line)
      ? [[name, line]]
      : linesOf(line).map(([path, field]) => [`${name}.${path}`, field]),
  );

/** The paths of the fields of which `test` says something; numbers put them in order. */
export const pathsTo = (table: object, test: (field: Field) => unknown): string[] =>
  linesOf(table)
    .filter(([, field]) => test(field))
    .sort(([, a], [, b]) => Number(test(a)) - Number(test(b)))
    .map(([path]) => path);

/** What a record has at least: its texts and lists, and the parts that hold some. */
export function blankIn<T>(table: FieldsOf<T>): Blank<T> {
  const blank: Record<string, unknown> = {};
  for (const [name, line] of Object.entries(table as FieldTable)) {
    if (!isField(line)) {
      const part = blankIn(line as FieldsOf<object>);
      if (Object.keys(part).length > 0) blank[name] = part;
    } else if (line.is === 'text' && !line.isAnswer) blank[name] = '';
    else if (line.is === 'list') blank[name] = [];
  }
  return blank as Blank<T>;
}

/** What the fields of a record relate to. */
export function relationsIn<T>(table: FieldsOf<T>): Relations<T> {
  const relations: Record<string, Relation> = {};
  for (const [name, line] of Object.entries(table as FieldTable)) {
    if (!isField(line)) relations[name] = relationsIn(line as FieldsOf<object>);
    else if (line.of) relations[name] = line.is === 'list' ? [line.of] : line.of;
  }
  return relations as Relations<T>;
}
