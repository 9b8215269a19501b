import { createEntity } from 'app/data/framework';
import { entity as businessUnit } from 'app/data/businessUnits/entity';
import { entity as country } from 'app/data/countries/entity';
import { entity as organization } from 'app/data/organizations/entity';
import { entity as mediaObject } from 'app/data/photos/entity';
import { entity as siteAttribute } from 'app/data/siteAttributes/entity';
import { entity as site } from 'app/data/sites/entity';
import { RESOURCE_KEY } from './constants';
import type { Account } from './types';

export const { entity, entityFactory } = createEntity<Account>({
  resourceKey: RESOURCE_KEY,
  idAttribute: '_id',
  entityDefinition: {
    organization,
    businessUnit,
    country,
    site,
    photo: mediaObject,
    siteAttributes: [siteAttribute],
  },
  blank: {
    email: '',
    displayname: '',
    familyname: '',
    nickname: '',
    position: '',
    employeeId: '',
    photo: null,
    skills: [],
    siteAttributes: [],
    teams: [],
  },
  isCut: true,
});

export default entity;
