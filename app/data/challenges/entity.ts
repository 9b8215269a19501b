import { entity as account } from 'app/data/accounts/entity';
import { entity as businessUnit } from 'app/data/businessUnits/entity';
import { entity as country } from 'app/data/countries/entity';
import { createEntity } from 'app/data/framework';
import { entity as objective } from 'app/data/objectives/entity';
import { entity as organization } from 'app/data/organizations/entity';
import { entity as siteAttribute } from 'app/data/siteAttributes/entity';
import { entity as site } from 'app/data/sites/entity';
import { RESOURCE_KEY } from './constants';
import type { Challenge } from './types';

export const { entity, entityFactory } = createEntity<Challenge>({
  resourceKey: RESOURCE_KEY,
  idAttribute: '_id',
  entityDefinition: {
    account,
    organization,
    country,
    site,
    businessUnits: [businessUnit],
    countries: [country],
    sites: [site],
    siteAttributes: [siteAttribute],
    objectives: [objective],
  },
  blank: {
    name: '',
    description: '',
    KPIs: '',
    rewardsText: '',
    categories: [],
    objectives: [],
    siteAttributes: [],
    countries: [],
    sites: [],
    photo: null,
  },
  isCut: true,
});

export default entity;
