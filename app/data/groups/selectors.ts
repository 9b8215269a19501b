import { createListSelector } from 'app/data/framework';

import { entity } from './entity';

export const groupsSelector = createListSelector(entity);
