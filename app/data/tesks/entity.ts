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
import type { ImprovementIdea } from './types';

export const { entity, entityFactory } = createEntity<ImprovementIdea>({
  resourceKey: RESOURCE_KEY,
  idAttribute: '_id',
  entityDefinition: {
    owner: account,
    coach: account,
    collaborators: [account],
    implementedBy: [account],
    likes: [account],
    challenge,
    organization,
    businessUnit,
    country,
    site,
    siteAttributes: [siteAttribute],
    cycle: {
      relatePhotos: [mediaObject],
      experimentPhotos: [mediaObject],
      expandPhotos: [mediaObject],
    },
  },
});

export default entity;
