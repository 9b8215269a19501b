import { createEntity } from 'app/data/framework';

import { RESOURCE_KEY } from './constants';
import type { Notification } from './types';

export const { entity, entityFactory } = createEntity<Notification>({
  resourceKey: RESOURCE_KEY,
  idAttribute: '_id',
  entityDefinition: {},
  blank: { type: '', message: '', entities: [], metadata: {} },
});

export default entity;
