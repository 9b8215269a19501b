import { entity as account } from 'app/data/accounts/entity';
import { entity as streamItem } from 'app/data/streamItems/entity';
import { createEntity } from 'app/data/framework';

import { RESOURCE_KEY } from './constants';
import type { AccountProfile } from './types';

export const { entity, entityFactory } = createEntity<AccountProfile>({
  resourceKey: RESOURCE_KEY,
  idAttribute: 'id',
  entityDefinition: {
    activity: { lastCompletedTesks: [streamItem], currentCollaborators: [account] },
  },
  blank: {
    stats: { highlightedTesks: 0, completedTesks: 0, inProgressTesks: 0 },
    activity: { lastCompletedTesks: [], currentCollaborators: [] },
  },
});

export default entity;
