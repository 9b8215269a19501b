import { entity as account } from 'app/data/accounts/entity';
import { entity as checklist } from 'app/data/checklists/entity';
import { entity as finding } from 'app/data/findings/entity';
import { entity as mediaObject } from 'app/data/photos/entity';
import { entity as siteAttribute } from 'app/data/siteAttributes/entity';
import { entity as team } from 'app/data/teams/entity';
import { createEntity } from 'app/data/framework';

import { RESOURCE_KEY } from './constants';
import type { Routine } from './types';

export const { entity, entityFactory } = createEntity<Routine>({
  resourceKey: RESOURCE_KEY,
  idAttribute: 'id',
  entityDefinition: {
    checklist,
    checklistResponse: checklist,
    createdBy: account,
    findings: [finding],
    media: [mediaObject],
    selectedTeam: team,
    siteAttributes: [siteAttribute],
  },
});

export default entity;
