import { entity as account } from 'app/data/accounts/entity';
import { createEntity } from 'app/data/framework';
import { RESOURCE_KEY } from './constants';
import type { Comment } from './types';

export const { entity, entityFactory } = createEntity<Comment>({
  resourceKey: RESOURCE_KEY,
  idAttribute: '_id',
  entityDefinition: { account, createdBy: account },
  blank: { content: '', accounts: [] },
});

export default entity;
