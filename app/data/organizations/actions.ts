import { dataAction } from 'app/data/framework';

import { complete } from 'app/data/framework/complete';
import { entityFactory } from './entity';
import type { ByType, OrganizationTree } from './types';

export const saveTree = (tree: OrganizationTree) =>
  dataAction('UPDATE', tree, entityFactory(withPlainLists));

const BY_TYPE = { areas: [], products: [], others: [] };
const SITE = { siteAttributes: BY_TYPE };
const WHOLE = { businessUnits: [{ ...BY_TYPE, countries: [{ sites: [SITE] }] }] };

/** Joins the lists kept by type, and gives each tag its parent out of the business unit's own. */
function withPlainLists(answer: OrganizationTree) {
  const tree = complete(answer, WHOLE);
  return {
    ...tree,
    businessUnits: tree.businessUnits.map((unit) => {
      const attributes = joined(unit);
      const parents = new Map(attributes.map((attribute) => [attribute._id, attribute]));
      return {
        ...unit,
        attributes,
        countries: unit.countries.map((country) => ({
          ...country,
          sites: country.sites.map((site) => ({
            ...site,
            siteAttributes: joined(site.siteAttributes).map((tag) => ({
              ...tag,
              parentAttribute: parents.get(tag.parentAttribute as string),
            })),
          })),
        })),
      };
    }),
  };
}

const joined = <T>({ areas, products, others }: ByType<T>): T[] => [
  ...areas,
  ...products,
  ...others,
];
