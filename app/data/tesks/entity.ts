import { createEntity } from 'app/data/framework';
import { blankIn, relationsIn } from 'app/data/framework/fields';

import { RESOURCE_KEY } from './constants';
import { fields } from './fields';
import type { ImprovementIdea } from './types';

export const { entity, entityFactory } = createEntity<ImprovementIdea>({
  resourceKey: RESOURCE_KEY,
  idAttribute: '_id',
  entityDefinition: relationsIn(fields),
  blank: blankIn(fields),
});

export default entity;
