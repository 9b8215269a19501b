import { createEntity } from 'app/data/framework';
import { entity as attribute } from 'app/data/attributes/entity';
import { entity as country } from 'app/data/countries/entity';
import { RESOURCE_KEY } from './constants';
import type { BusinessUnit } from './types';

export const { entity, entityFactory } = createEntity<BusinessUnit>({
  resourceKey: RESOURCE_KEY,
  idAttribute: '_id',
  entityDefinition: { attributes: [attribute], countries: [country] },
  blank: { name: '', domains: [] },
  isCut: true,
});

export default entity;
