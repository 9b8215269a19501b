import { createEntity } from 'app/data/framework';
import { entity as site } from 'app/data/sites/entity';
import { RESOURCE_KEY } from './constants';
import type { Country } from './types';

export const { entity, entityFactory } = createEntity<Country>({
  resourceKey: RESOURCE_KEY,
  idAttribute: '_id',
  entityDefinition: { sites: [site] },
  blank: { name: '' },
  isCut: true,
});

export default entity;
