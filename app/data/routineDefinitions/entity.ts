import { entity as account } from 'app/data/accounts/entity';
import { entity as businessUnit } from 'app/data/businessUnits/entity';
import { entity as checklist } from 'app/data/checklists/entity';
import { entity as country } from 'app/data/countries/entity';
import { entity as site } from 'app/data/sites/entity';
import { createEntity } from 'app/data/framework';

import { RESOURCE_KEY } from './constants';
import type { RoutineDefinition } from './types';

export const { entity, entityFactory } = createEntity<RoutineDefinition>({
  resourceKey: RESOURCE_KEY,
  idAttribute: 'id',
  entityDefinition: {
    assignees: [account],
    businessUnit,
    checklist,
    country,
    createdBy: account,
    site,
  },
  blank: { name: '', description: '', categories: [], presetTags: [], assignees: [] },
});

export default entity;
