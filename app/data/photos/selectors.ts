import { tableOf } from 'app/data/framework';
import type { RootState } from 'app/state/store';
import type { Id } from 'app/utils/types';
import type { MediaObject } from './types';

export const photosSelector = tableOf('photos');

/** Asked with an address or a local path it finds nothing. */
export const photoByIdFactory =
  () =>
  (state: RootState, id: Id): MediaObject | undefined =>
    photosSelector(state)[id];
