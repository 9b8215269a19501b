import { askToDeleteTesk } from 'app/containers/items/TeskView/askToDeleteTesk';
import type { MenuActions } from 'app/containers/items/TeskView/menuOptions';
import { useTeskMenu, type MenuContext } from 'app/containers/items/TeskView/useTeskMenu';
import { idOf } from 'app/data/framework';
import { deleteSingle, updateSingle } from 'app/data/quickActions/actions';
import { quickActionById } from 'app/data/quickActions/selectors';
import { quickActionKind } from 'app/data/teskKinds';
import { presentId } from 'app/queue/selectors';
import { useActions } from 'app/state/hooks';
import { getStore } from 'app/state/store';

import { messages } from './messages';
import type { QuickActionViewRecord } from './selectors';

type Props = MenuContext & { item: QuickActionViewRecord };

/** What the menu of a quick action offers whoever looks at it. */
export function useQuickActionMenu({ item, ...context }: Props): MenuActions {
  const actions = useActions({ deleteSingle, updateSingle });
  // It may have got its id from the back end since.
  const stored = () => {
    const state = getStore().getState();
    return quickActionById(state, presentId(state, item.id));
  };
  const menu = useTeskMenu({
    ...context,
    kind: quickActionKind,
    item: { id: item.id, challenge: idOf(item.challenge) },
    isDone: item.status === 'completed',
    texts: messages,
    onLink: (patch) => actions.updateSingle(patch, stored()),
    onDelete: (id) =>
      askToDeleteTesk('quickAction', { cycle: item.currentPhase }, () => actions.deleteSingle(id)),
  });
  return [
    menu.settings,
    context.view.translation,
    menu.comments,
    menu.share,
    menu.challenge,
    menu.validate,
    menu.deletion,
  ];
}
