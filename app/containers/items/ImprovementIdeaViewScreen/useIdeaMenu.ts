import { useIntl } from 'react-intl';

import { askToDeleteTesk } from 'app/containers/items/TeskView/askToDeleteTesk';
import type { MenuActions } from 'app/containers/items/TeskView/menuOptions';
import { useTeskMenu, type MenuContext } from 'app/containers/items/TeskView/useTeskMenu';
import { improvementIdeaKind } from 'app/data/teskKinds';
import { fetchSingle, type TeskUpdatePatch } from 'app/data/tesks/actions';
import { improvementIdeaById, mixpanelSelector } from 'app/data/tesks/selectors';
import { presentId } from 'app/queue/selectors';
import { updateIdea } from 'app/services/updateIdea';
import { useActions } from 'app/state/hooks';
import { isOffline } from 'app/state/network/selectors';
import { getStore } from 'app/state/store';

import { deleteTesk } from './deletion';
import { messages } from './messages';
import type { TeskViewModel } from './selectors';

type Props = MenuContext & { idea: TeskViewModel };

/** What the menu of an idea offers whoever looks at it. */
export function useIdeaMenu({ idea, ...context }: Props): MenuActions {
  const { formatMessage } = useIntl();
  const { startDeletion, refresh } = useActions({
    startDeletion: deleteTesk,
    refresh: fetchSingle,
  });
  const { isReadOnly, navigation, view } = context;

  // By the time an editor saves, another idea may be the active one, and this one have another id.
  const save = (patch: TeskUpdatePatch, seen: TeskUpdatePatch = {}) => {
    const state = getStore().getState();
    const stored = improvementIdeaById(state, presentId(state, idea.id));
    if (stored) updateIdea({ ...stored, ...seen } as typeof stored, patch);
  };
  const openNotes = () => {
    if (!isReadOnly && !isOffline(getStore().getState())) refresh(idea.id);
    navigation.navigate('TeskNotes', {
      item: idea.id,
      readOnly: isReadOnly,
      value: idea.notes,
      newest: (state) => improvementIdeaById(state, presentId(state, idea.id))?.notes,
      onSave: (notes, seen) => {
        save({ notes }, { notes: seen });
        navigation.pop();
      },
    });
  };
  const menu = useTeskMenu({
    ...context,
    kind: improvementIdeaKind,
    item: idea,
    isDone: idea.teskCondition === 'implemented',
    texts: messages,
    onLink: (patch) => save(patch),
    onDelete(id) {
      const event = { cycle: idea.teskState, ...mixpanelSelector(getStore().getState()) };
      askToDeleteTesk('improvementIdea', event, () => {
        startDeletion(id);
        navigation.pop();
      });
    },
  });
  return [
    menu.settings,
    menu.share,
    view.translation,
    menu.challenge,
    menu.comments,
    ['notes', formatMessage(messages.notes), view.afterMenu(openNotes)],
    menu.validate,
    menu.deletion,
  ];
}
