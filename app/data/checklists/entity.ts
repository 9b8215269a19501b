import { entity as mediaObject } from 'app/data/photos/entity';
import { createEntity } from 'app/data/framework';

import { RESOURCE_KEY } from './constants';
import type { RoutineChecklist } from './types';

export const { entity, entityFactory } = createEntity<RoutineChecklist>({
  resourceKey: RESOURCE_KEY,
  idAttribute: 'id',
  entityDefinition: {
    items: [{ referenceMedia: [mediaObject] }],
  },
  blank: { items: [{ name: '', options: [{ name: '' }], referenceMedia: [] }] },
});

export default entity;
