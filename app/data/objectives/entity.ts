import { createEntity } from 'app/data/framework';

import { RESOURCE_KEY } from './constants';
import type { Objective } from './types';

export const { entity, entityFactory } = createEntity<Objective>({
  resourceKey: RESOURCE_KEY,
  idAttribute: '_id',
  entityDefinition: {},
  blank: { name: '' },
});

export default entity;
