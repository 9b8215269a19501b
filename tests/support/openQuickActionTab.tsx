import type { ReactNode } from 'react';

import { fetchSingle } from 'app/data/quickActions/actions';
import { fetchOrganizationTree, setActiveQuickAction } from 'app/state/appState/actions';
import { Reporter } from 'app/utils/reporter';

import { openElement } from './openScreen';

/** One tab of the view of a quick action, which is open and stored; `first` happens after that. */
export async function openQuickActionTab(
  tab: ReactNode,
  id: string,
  { first, as }: Parameters<typeof openElement>[1] = {},
) {
  const track = jest.spyOn(Reporter, 'track').mockResolvedValue();
  const app = await openElement(tab, {
    as,
    async first(signedIn) {
      await signedIn.run(fetchOrganizationTree());
      await signedIn.run(fetchSingle(id));
      await signedIn.run(setActiveQuickAction(id));
      await first?.(signedIn);
      track.mockClear();
    },
  });
  return {
    ...app,
    stored: () => app.state().data.quickActions[id]!,
    /** What analytics heard of changes. */
    reports: () =>
      track.mock.calls.flatMap(([event, report]) => (event === 'tesk.Update' ? [report] : [])),
  };
}
