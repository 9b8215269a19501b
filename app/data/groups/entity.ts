import { entity as businessUnit } from 'app/data/businessUnits/entity';
import { entity as country } from 'app/data/countries/entity';
import { entity as organization } from 'app/data/organizations/entity';
import { entity as siteAttribute } from 'app/data/siteAttributes/entity';
import { entity as site } from 'app/data/sites/entity';
import { createEntity } from 'app/data/framework';

import { RESOURCE_KEY } from './constants';
import type { Group } from './types';

export const { entity, entityFactory } = createEntity<Group>({
  resourceKey: RESOURCE_KEY,
  idAttribute: 'id',
  entityDefinition: {
    organization,
    businessUnits: [businessUnit],
    countries: [country],
    sites: [site],
    siteAttributes: [siteAttribute],
  },
  blank: { name: '', businessUnits: [], countries: [], sites: [], siteAttributes: [] },
});

export default entity;
