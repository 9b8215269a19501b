import { dataAction } from 'app/data/framework';
import { entity } from './entity';
import type { MediaObject } from './types';

export const saveSingle = (photo: MediaObject) => dataAction('UPDATE', photo, entity);
