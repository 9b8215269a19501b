import { createEntity } from 'app/data/framework';
import { entity as objective } from 'app/data/objectives/entity';
import { entity as siteAttribute } from 'app/data/siteAttributes/entity';
import { RESOURCE_KEY } from './constants';
import type { Site } from './types';

export const { entity, entityFactory } = createEntity<Site>({
  resourceKey: RESOURCE_KEY,
  idAttribute: '_id',
  entityDefinition: { siteAttributes: [siteAttribute], objectives: [objective] },
  blank: { name: '', objectives: [] },
  isCut: true,
});

export default entity;
