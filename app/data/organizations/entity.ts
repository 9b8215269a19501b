import { createEntity } from 'app/data/framework';
import { entity as businessUnit } from 'app/data/businessUnits/entity';
import { entity as mediaObject } from 'app/data/photos/entity';
import { RESOURCE_KEY } from './constants';
import type { Organization } from './types';

export const { entity, entityFactory } = createEntity<Organization>({
  resourceKey: RESOURCE_KEY,
  idAttribute: '_id',
  entityDefinition: { businessUnits: [businessUnit], mobileLogo: mediaObject },
  blank: { name: '', type: '', authenticationType: '' },
  isCut: true,
});

export default entity;
