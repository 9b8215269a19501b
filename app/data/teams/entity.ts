import { entity as account } from 'app/data/accounts/entity';
import { entity as organization } from 'app/data/organizations/entity';
import { entity as site } from 'app/data/sites/entity';
import { createEntity } from 'app/data/framework';

import { RESOURCE_KEY } from './constants';
import type { Team } from './types';

export const { entity, entityFactory } = createEntity<Team>({
  resourceKey: RESOURCE_KEY,
  idAttribute: 'id',
  entityDefinition: { organization, sites: [site], leaders: [account], members: [account] },
  blank: { name: '', site: null, sites: [], leaders: [], members: [] },
  isCut: true,
});

export default entity;
