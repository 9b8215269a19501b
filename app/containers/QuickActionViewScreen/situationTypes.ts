import type { SituationType } from 'app/data/quickActions/types';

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
