import { useIntl } from 'react-intl';

import { askToDelete } from 'app/containers/items/TeskView/askToDelete';
import type { MenuActions } from 'app/containers/items/TeskView/menuOptions';
import type { TeskViewState } from 'app/containers/items/TeskView/useTeskView';
import { fetchSingle, type TeskUpdatePatch } from 'app/data/tesks/actions';
import { improvementIdeaById, mixpanelSelector } from 'app/data/tesks/selectors';
import { presentId } from 'app/queue/selectors';
import type { Navigation } from 'app/services/navigation/types';
import type { TeskPermissions } from 'app/services/permissions/permissions';
import { updateIdea } from 'app/services/updateIdea';
import { useActions } from 'app/state/hooks';
import { isOffline } from 'app/state/network/selectors';
import { getStore } from 'app/state/store';

import { deleteTesk } from './deletion';
import { messages } from './messages';
import type { TeskViewModel } from './selectors';

interface Options {
  idea: TeskViewModel;
  view: TeskViewState;
  isReadOnly: boolean;
  permissions: TeskPermissions;
  navigation: Navigation;
}

/** What the menu of an idea offers whoever looks at it. */
export function useIdeaMenu({
  idea,
  view: { afterMenu, ifDeletable, ifSynced, translation },
  isReadOnly,
  permissions,
  navigation,
}: Options): MenuActions {
  const { formatMessage } = useIntl();
  const { startDeletion, refresh } = useActions({
    startDeletion: deleteTesk,
    refresh: fetchSingle,
  });
  const { navigate } = navigation;

  // By the time an editor saves, another idea may be the active one.
  const save = (patch: TeskUpdatePatch, seen: TeskUpdatePatch = {}) => {
    const stored = improvementIdeaById(getStore().getState(), idea.id);
    if (stored) updateIdea({ ...stored, ...seen } as typeof stored, patch);
  };
  const openNotes = () => {
    if (!isReadOnly && !isOffline(getStore().getState())) refresh(idea.id);
    navigate('TeskNotes', {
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
  const backToIdea = () => navigate('TeskView');
  const chooseChallenge = () =>
    navigate('ImprovementIdeaSettingsChallenges', {
      currentTesk: idea,
      teskType: 'improvementIdea',
      onClosePress: backToIdea,
      onUpdateTesk: (patch) => {
        save(patch);
        backToIdea();
      },
    });
  const confirmDeletion = () =>
    askToDelete({
      title: formatMessage(messages.title),
      message: formatMessage(messages.message),
      confirm: formatMessage(messages.deleteButton),
      cancel: formatMessage(messages.cancelButton),
      event: {
        cycle: idea.teskState,
        teskType: 'improvementIdea',
        ...mixpanelSelector(getStore().getState()),
      },
      onConfirm: () => {
        startDeletion(idea.id);
        navigation.pop();
      },
    });

  const canValidate =
    (permissions.validateImplementation || permissions.validateFinancial) &&
    idea.teskCondition === 'implemented';
  const openSettings = () => navigate('TeskSettings', { readOnly: isReadOnly });
  const open = (name: 'ImprovementIdeaShare' | 'ImprovementIdeaComments') => () => navigate(name);
  const validate = () => navigate('ImprovementIdeaValidation');

  return [
    ['settings', formatMessage(messages.teskSettings), afterMenu(openSettings)],
    ['share', formatMessage(messages.share), ifSynced(afterMenu(open('ImprovementIdeaShare')))],
    translation,
    [
      'add_to_challenge',
      formatMessage(messages.addToChallenge),
      isReadOnly ? undefined : ifSynced(afterMenu(chooseChallenge)),
    ],
    [
      'comments',
      formatMessage(messages.comments),
      ifSynced(afterMenu(open('ImprovementIdeaComments'))),
    ],
    ['notes', formatMessage(messages.notes), afterMenu(openNotes)],
    [
      'validate',
      formatMessage(messages.validate),
      canValidate ? ifSynced(afterMenu(validate)) : undefined,
    ],
    [
      'delete',
      formatMessage(messages.delete),
      permissions.delete ? ifDeletable(confirmDeletion) : undefined,
    ],
  ];
}
