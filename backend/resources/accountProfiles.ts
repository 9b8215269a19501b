import type { ComputedProfile } from 'app/data/accountProfiles/types';
import type { Api } from '../access';
import type { Database } from '../database';
import { embedAccount, embedAccounts } from '../embedding/accounts';
import { embedStreamItem } from '../embedding/items';
import { completedAtOf, isCompleted, isInProgress, itemsOf, peopleOf, teamOf } from '../items';

const SHOWN = 5;

/** The figures of one person, counted over the items that the person owns. */
export function addAccountProfiles(api: Api, db: Database): void {
  api.get('/organizations/:org/computed/profile', (c) => {
    const { view } = c.var;
    const { id, organization } = db.accounts.find(
      c.req.query('accountId') || view.caller.id,
      c.req.param('org'),
    );
    const items = itemsOf(db, organization);
    const own = items.filter((item) => teamOf(item).owner === id);
    const completed = own
      .filter(isCompleted)
      .sort((a, b) => (completedAtOf(b) ?? '').localeCompare(completedAtOf(a) ?? ''));
    const companions = items
      .filter((item) => isInProgress(item) && peopleOf(item).includes(id))
      .flatMap(peopleOf)
      .filter((companion) => companion !== id);
    return c.json({
      account: embedAccount(view, id),
      stats: {
        highlightedTesks: own.filter(({ highlight }) => highlight.highlightedAt).length,
        completedTesks: completed.length,
        inProgressTesks: own.filter(isInProgress).length,
      },
      activity: {
        lastCompletedTesks: completed.slice(0, SHOWN).map((item) => embedStreamItem(view, item)),
        currentCollaborators: embedAccounts(view, [...new Set(companions)].slice(0, SHOWN)),
      },
    } satisfies ComputedProfile);
  });
}
