import { entity as account } from 'app/data/accounts/entity';
import { entity as businessUnit } from 'app/data/businessUnits/entity';
import { entity as challenge } from 'app/data/challenges/entity';
import { entity as country } from 'app/data/countries/entity';
import { createEntity } from 'app/data/framework';
import { entity as organization } from 'app/data/organizations/entity';
import { entity as mediaObject } from 'app/data/photos/entity';
import { entity as siteAttribute } from 'app/data/siteAttributes/entity';
import { entity as site } from 'app/data/sites/entity';
import { RESOURCE_KEY } from './constants';
import type { QuickAction } from './types';

export const { entity, entityFactory } = createEntity<QuickAction>({
  resourceKey: RESOURCE_KEY,
  idAttribute: 'id',
  entityDefinition: {
    author: account,
    completedBy: account,
    challenge,
    beforePhase: { media: [mediaObject] },
    afterPhase: { media: [mediaObject], suggestedTags: [siteAttribute] },
    location: { organization, businessUnit, country, site, tags: [siteAttribute] },
    team: { owner: account, coach: account, collaborators: [account] },
    validations: { implementation: { auditor: account }, financial: { auditor: account } },
    highlight: { highlightedBy: account },
  },
});

export default entity;
