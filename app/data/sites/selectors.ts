import { createListSelector, tableOf } from 'app/data/framework';

import { entity } from './entity';

export const normalizedSites = tableOf('sites');

export const sitesSelector = createListSelector(entity);
