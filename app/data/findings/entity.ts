import { entity as account } from 'app/data/accounts/entity';
import { entity as mediaObject } from 'app/data/photos/entity';
import { entity as streamItem } from 'app/data/streamItems/entity';
import { createEntity } from 'app/data/framework';

import { RESOURCE_KEY } from './constants';
import type { Finding } from './types';

export const { entity, entityFactory } = createEntity<Finding>({
  resourceKey: RESOURCE_KEY,
  idAttribute: 'id',
  entityDefinition: { assignees: [account], media: [mediaObject], tesk: streamItem },
});

export default entity;
