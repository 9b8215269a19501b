import { createEntity } from 'app/data/framework';
import { entity as attribute } from 'app/data/attributes/entity';
import { RESOURCE_KEY } from './constants';
import type { SiteAttribute } from './types';

export const { entity, entityFactory } = createEntity<SiteAttribute>({
  resourceKey: RESOURCE_KEY,
  idAttribute: '_id',
  entityDefinition: { parentAttribute: attribute },
  blank: { name: '' },
  isCut: true,
});

export default entity;
