import { createEntity } from 'app/data/framework';
import { blankIn, relationsIn } from 'app/data/framework/fields';

import { RESOURCE_KEY } from './constants';
import { fields } from './fields';
import type { Finding } from './types';

export const { entity, entityFactory } = createEntity<Finding>({
  resourceKey: RESOURCE_KEY,
  idAttribute: 'id',
  entityDefinition: relationsIn(fields),
  blank: blankIn(fields),
});

export default entity;
