import { createEntity } from 'app/data/framework';

import { RESOURCE_KEY } from './constants';
import type { Attribute } from './types';

export const { entity, entityFactory } = createEntity<Attribute>({
  resourceKey: RESOURCE_KEY,
  idAttribute: '_id',
  entityDefinition: {},
  blank: { name: '' },
});

export default entity;
