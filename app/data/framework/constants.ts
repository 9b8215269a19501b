export const PREFIX = 'app/data/';

/** The actions that carry server records into the tables; `tables.ts` says who takes which. */
export const DATA_ACTION_TYPES = {
  SAVE: 'app/data/SAVE',
  UPDATE: 'app/data/UPDATE',
  SET: 'app/data/SET',
  DELETE: 'app/data/DELETE',
} as const;

export type DataActionName = keyof typeof DATA_ACTION_TYPES;

export function toCamel(text: string): string {
  return text
    .replace(/_([a-z])/gi, (_, letter: string) => letter.toUpperCase())
    .replace(/-([a-z])/gi, (match) => match.toUpperCase());
}

/** The name is a plural: its last letter is dropped ("sites" gives "app/data/SAVE_SITE"). */
export function createResourceActionTypes(name: string) {
  const single = name.slice(0, -1).toUpperCase();
  return {
    SAVE: `${PREFIX}SAVE_${single}`,
    DELETE: `${PREFIX}DELETE_${single}`,
    UPDATE: `${PREFIX}UPDATE_${single}`,
  };
}
