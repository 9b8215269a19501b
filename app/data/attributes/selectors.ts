import type { StateWithData } from 'app/data/framework';

export const attributesSelector = (state: StateWithData) => state.data?.attributes;
