import { entity as account } from 'app/data/accounts/entity';
import { entity as businessUnit } from 'app/data/businessUnits/entity';
import { entity as country } from 'app/data/countries/entity';
import { createEntity, type Entity, Union } from 'app/data/framework';
import { entity as organization } from 'app/data/organizations/entity';
import { entity as mediaObject } from 'app/data/photos/entity';
import { entity as quickAction } from 'app/data/quickActions/entity';
import { entity as siteAttribute } from 'app/data/siteAttributes/entity';
import { entity as site } from 'app/data/sites/entity';
import { entity as improvementIdea } from 'app/data/tesks/entity';
import { RESOURCE_KEY } from './constants';
import type { StreamItem } from './types';
import type { ImprovementIdea } from 'app/data/tesks/types';
import type { QuickAction } from 'app/data/quickActions/types';

const common = {
  resourceKey: RESOURCE_KEY,
  idAttribute: 'id',
  blank: { name: '', collaborators: [], siteAttributes: [], categories: [] },
  neverStored: ['metadata'] as ['metadata'],
} as const;

const relations = {
  owner: account,
  coach: account,
  collaborators: [account] as [typeof account],
  organization,
  businessUnit,
  country,
  site,
  siteAttributes: [siteAttribute] as [typeof siteAttribute],
  image: mediaObject,
};

const ideaEntry = createEntity<StreamItem<ImprovementIdea>>({
  ...common,
  entityDefinition: { ...relations, metadata: improvementIdea },
}).entity;

const quickActionEntry = createEntity<StreamItem<QuickAction>>({
  ...common,
  entityDefinition: { ...relations, metadata: quickAction },
}).entity;

export const entity = new Union<StreamItem>({
  improvementIdea: ideaEntry,
  quickAction: quickActionEntry,
});

export default entity;

/** The two kinds differ only in the item that the server sends along: stored, they are alike. */
export const storedEntry: Entity<StreamItem> = ideaEntry;
