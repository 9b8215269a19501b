import type { IntlShape } from 'react-intl';

import type { SituationType } from 'app/data/quickActions/types';
import { AppValues } from 'app/utils/appValues';
import { labelOf } from 'app/utils/labelOf';

const SEPARATOR = '__';

/** By this key screens, their labels and analytics name a kind of problem. */
export const formatSituationTypeKey = (type: string, situation: string): string =>
  `${type}${SEPARATOR}${situation}`;

/** The records that the back end knows. */
export const formatSituationTypesForAPI = (keys: string[]): SituationType[] =>
  keys.map((key) => {
    const [type, situation] = key.split(SEPARATOR);
    return { type, situation } as SituationType;
  });

export const situationTypeKeys = (types: SituationType[] | undefined): string[] =>
  (types ?? []).map(({ type, situation }) => formatSituationTypeKey(type, situation));

export const situationTypeLabel = (intl: IntlShape, key: string): string =>
  labelOf(AppValues.situationTypesMessages, key, intl);

/** Each key once, under its type. */
export function keysByType(keys: string[]): [type: string, keys: string[]][] {
  const groups = new Map<string, string[]>();
  for (const key of new Set(keys)) {
    const [type = ''] = key.split(SEPARATOR);
    groups.set(type, [...(groups.get(type) ?? []), key]);
  }
  return [...groups];
}
