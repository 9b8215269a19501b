import type { Attribute } from 'app/data/attributes/types';
import type { BusinessUnit } from 'app/data/businessUnits/types';
import type { Country } from 'app/data/countries/types';
import type { Objective } from 'app/data/objectives/types';
import type { ByType, Organization, OrganizationTree } from 'app/data/organizations/types';
import type { SiteAttribute } from 'app/data/siteAttributes/types';
import type { Site } from 'app/data/sites/types';
import type { Id } from 'app/utils/types';
import type { View } from '../view';
import { embedMedia } from './media';

export function embedOrganization(view: View, id: Id): Organization {
  const { id: _id, organization, storageContainer, ...own } = view.db.organizations.get(id);
  return {
    _id,
    ...own,
    mobileLogo: own.mobileLogo ? embedMedia(view, own.mobileLogo) : null,
    ...(storageContainer && {
      providers__azure_storage_storageURL: `${view.host}/blobs/${storageContainer}`,
    }),
  };
}

export function embedBusinessUnit({ db }: View, id: Id): BusinessUnit {
  const { name } = db.businessUnits.get(id);
  return { _id: id, name, domains: [], isDeleted: false, isEnabled: true };
}

export function embedCountry({ db }: View, id: Id): Country {
  const { code, name } = db.countries.get(id);
  return { _id: id, code, name };
}

export function embedSite(view: View, id: Id): Site {
  const { name, currency, language, timezone, objectives } = view.db.sites.get(id);
  return {
    _id: id,
    name,
    currency,
    language,
    timezone,
    objectives: objectives.map((objective) => embedObjective(view, objective)),
    isDeleted: false,
    isEnabled: true,
  };
}

export function embedObjective({ db }: View, id: Id): Objective {
  const { name, createdAt, updatedAt } = db.objectives.get(id);
  return { _id: id, name, createdAt, updatedAt };
}

export function embedSiteAttribute({ db }: View, id: Id): SiteAttribute {
  const { name, type, parentAttribute, site } = db.siteAttributes.get(id);
  return { _id: id, name, type, parentAttribute, site, isDeleted: false, isEnabled: true };
}

export function embedTree(view: View, organization: Id): OrganizationTree {
  const { db } = view;
  const businessUnits = db.businessUnits.of(organization).map((unit) => ({
    ...embedBusinessUnit(view, unit.id),
    ...byType(
      db.attributes.of(organization).filter(({ businessUnit }) => businessUnit === unit.id),
      ({ id, name }): Attribute => ({ _id: id, name }),
    ),
    countries: db.countries
      .of(organization)
      .filter(({ businessUnit }) => businessUnit === unit.id)
      .map((country) => ({
        ...embedCountry(view, country.id),
        sites: db.sites
          .of(organization)
          .filter((site) => site.country === country.id)
          .map((site) => ({
            ...embedSite(view, site.id),
            siteAttributes: byType(
              db.siteAttributes.of(organization).filter((tag) => tag.site === site.id),
              ({ id }) => embedSiteAttribute(view, id),
            ),
          })),
      })),
  }));
  return { ...embedOrganization(view, organization), businessUnits };
}

function byType<Kept extends { type: SiteAttribute['type'] }, Sent>(
  records: Kept[],
  embed: (record: Kept) => Sent,
): ByType<Sent> {
  const ofType = (type: SiteAttribute['type']) =>
    records.filter((record) => record.type === type).map(embed);
  return { areas: ofType('area'), products: ofType('product'), others: ofType('other') };
}
