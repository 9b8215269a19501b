import { createEntity } from 'app/data/framework';
import { RESOURCE_KEY } from './constants';
import type { MediaObject } from './types';

export const { entity, entityFactory } = createEntity<MediaObject>({
  resourceKey: RESOURCE_KEY,
  idAttribute: 'id',
  entityDefinition: {},
  blank: {},
});

export default entity;
