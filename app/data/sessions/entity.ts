import { createEntity } from 'app/data/framework';
import { entity as account } from 'app/data/accounts/entity';
import { RESOURCE_KEY } from './constants';
import type { SignInSession } from './types';

export const { entity, entityFactory } = createEntity<SignInSession>({
  resourceKey: RESOURCE_KEY,
  idAttribute: '_id',
  entityDefinition: { account },
  blank: {},
});

export default entity;
