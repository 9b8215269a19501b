// The organisation with its places, and what each site offers to choose from.
import type { Category } from 'app/utils/types';
import type { Api } from '../access';
import type { Database, SiteRecord } from '../database';
import { embedOrganization, embedTree } from '../embedding/places';
import { listParameter } from '../listQuery';

export function addOrganizations(api: Api, db: Database): void {
  api.get('/organizations/:org', (c) => c.json(embedOrganization(c.var.view, c.req.param('org'))));

  api.get('/organizations/:org/tree', (c) => c.json(embedTree(c.var.view, c.req.param('org'))));

  api.get('/organizations/:org/categories', (c) =>
    c.json(
      categoriesOf(db.sites.of(c.req.param('org'))).map((name, i) => ({
        _id: `5eed21${String(i + 1).padStart(18, '0')}`,
        name,
      })),
    ),
  );

  api.get('/organizations/:org/categories/list', (c) => {
    const sites = listParameter(c, 'sites');
    const all = db.sites.of(c.req.param('org'));
    return c.json(categoriesOf(sites.length ? all.filter(({ id }) => sites.includes(id)) : all));
  });

  api.get('/organizations/:org/sites/:site/situation-types/list', (c) =>
    c.json(db.sites.find(c.req.param('site'), c.req.param('org')).situationTypes),
  );
}

const categoriesOf = (sites: SiteRecord[]): Category[] => [
  ...new Set(sites.flatMap(({ categories }) => categories)),
];
