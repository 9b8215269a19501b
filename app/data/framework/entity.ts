import { isRecord } from 'app/utils/isRecord';
import type { Id } from 'app/utils/types';
import type { KeptOf, RelatedTo, ResourceKey, Stored } from './types';

/**
 * Defaults for the fields that the back end may leave out or send as null: "" for a text, [] for a list. Where
 * the entries of a list have such fields too, the list holds the defaults of an entry.
 */
export type Blank<T> = {
  [K in keyof T as T[K] extends readonly unknown[] ? K : never]: readonly object[];
} & { [K in keyof T]?: unknown };

/** Reshapes a record before it is normalised; gets the record that holds it and under which field. */
type ProcessStrategy<T> = (record: never, parent: unknown, field: string | null) => T;

export class Entity<T = unknown> {
  readonly record?: T; // only a type: what the entity describes

  constructor(
    readonly key: ResourceKey,
    readonly idAttribute: '_id' | 'id',
    readonly definition: Record<string, Relation>,
    /** The part of `definition` that stored records have. */
    readonly stored: Record<string, Relation>,
    readonly blank: object,
    readonly isCut: boolean,
    readonly process?: ProcessStrategy<unknown>,
  ) {}
}

/** Entities that share a table; a record's field `type` tells which of them it is. */
export class Union<T = unknown> {
  readonly record?: T; // only a type: what the entity describes

  constructor(readonly kinds: Record<string, Entity>) {}
}

/** A related record, a list of relations, or a plain record whose own fields are relations. */
export type Relation = Entity | Union | [Relation] | { [field: string]: Relation };

/**
 * What the fields of a record type that are marked `Ref<…>` relate to. A record without the mark is a
 * part of its parent, whose own relations count.
 */
export type Relations<T> = {
  [K in keyof T as T[K] extends Stored<T>[K] ? never : K]-?: RelationOf<T[K]>;
};

export type RelationOf<V> = V extends Id | null | undefined
  ? never
  : V extends readonly (infer E)[]
    ? [RelationOf<E>]
    : [RelatedTo<V>] extends [never]
      ? Relations<V>
      : KeptOf<V> extends Id
        ? Entity<RelatedTo<V>>
        : Union<RelatedTo<V>>;

interface EntityConfig<T> {
  resourceKey: ResourceKey;
  idAttribute: '_id' | 'id';
  /** Exactly the fields that the record type marks with `Ref<…>`. */
  entityDefinition: keyof Relations<T> extends never ? Record<string, never> : Relations<T>;
  blank: Blank<T>;
  /** Copies in lists and in other records may lack fields: the stored record keeps its own. */
  isCut?: true;
  /** Relations that only server answers have and the table leaves out. */
  neverStored?: (keyof T)[];
}

export function createEntity<T>(config: EntityConfig<T>) {
  const { resourceKey, idAttribute, blank, isCut = false, neverStored = [] } = config;
  const definition = config.entityDefinition as Record<string, Relation>;
  const stored = { ...definition };
  for (const field of neverStored) delete stored[field as string];
  const entityFactory = (process?: ProcessStrategy<unknown>) =>
    new Entity<T>(resourceKey, idAttribute, definition, stored, blank, isCut, process);
  return { entity: entityFactory(), entityFactory };
}

/**
 * The value with everything that it relates to replaced by what `visit` gives for it; the value
 * itself where nothing is. Both normalising (record to id) and reading (id to record) are this walk.
 */
export function replaceRelated(
  value: unknown,
  relation: Relation,
  visit: (value: unknown, to: Entity | Union, parent: unknown, field: string | null) => unknown,
  parent: unknown = value,
  field: string | null = null,
): unknown {
  if (relation instanceof Entity || relation instanceof Union) {
    return visit(value, relation, parent, field);
  }
  if (Array.isArray(relation)) {
    const [each] = relation;
    return Array.isArray(value)
      ? value.map((element) => replaceRelated(element, each, visit, parent, field))
      : value;
  }
  if (!isRecord(value)) return value;
  let copy: Record<string, unknown> | undefined;
  for (const name in relation) {
    const related = value[name];
    if (related === undefined || related === null) continue;
    const replaced = replaceRelated(related, relation[name]!, visit, value, name);
    if (replaced !== related) (copy ??= { ...value })[name] = replaced;
  }
  return copy ?? value;
}
