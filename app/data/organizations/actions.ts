import { dataAction } from 'app/data/framework';

import { entityFactory } from './entity';
import type { ByType, OrganizationTree } from './types';

export const saveTree = (tree: OrganizationTree) =>
  dataAction('UPDATE', tree, entityFactory(withPlainLists));

/** Joins the lists kept by type, and gives each tag its parent out of the business unit's own. */
function withPlainLists(tree: OrganizationTree) {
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
