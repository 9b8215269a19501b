/*
 * Shows one improvement idea as a page with five stage tabs and a menu. The outer component
 * injects the deletion saga and wraps the page in ActiveTesk; the inner Idea reads the idea and
 * the permissions from the store, works out what may be edited, and hands header, tabs and menu to
 * TeskPage. Changes made from the menu go through save, which reads the stored idea again before
 * it calls updateIdea. Deletion is confirmed first and then started by the action deleteTesk.
 */
import type { ReactNode } from 'react';
import { useIntl } from 'react-intl';

import { ActiveTesk } from 'app/containers/TeskView/ActiveTesk';
import { askToDelete } from 'app/containers/TeskView/askToDelete';
import { TeskPage } from 'app/containers/TeskView/TeskPage';
import { useTeskView } from 'app/containers/TeskView/useTeskView';
import { improvementIdeaKind } from 'app/data/teskKinds';
import { currentTeskSelector, mixpanelSelector } from 'app/data/tesks/selectors';
import type { Navigation } from 'app/services/navigation/types';
import { improvementIdeaPermissions } from 'app/services/permissions/permissions';
import { updateIdea } from 'app/services/updateIdea';
import { injectSaga } from 'app/state/injection/injectSaga';
import { useActions, useShallowEqualSelector } from 'app/state/hooks';
import { getStore } from 'app/state/store';
import { sharedMessages } from 'app/utils/sharedMessages';

import { AdjustTeskScreen } from './AdjustTeskScreen/AdjustTeskScreen';
import { CheckTeskScreen } from './CheckTeskScreen/CheckTeskScreen';
import { deleteImprovementIdeaSaga, deleteTesk } from './deletion';
import { DoTeskScreen } from './DoTeskScreen/DoTeskScreen';
import { messages } from './messages';
import { PlanStageTab } from './PlanStageTab/PlanStageTab';
import { ReviewStageTab } from './ReviewStageTab/ReviewStageTab';
import { teskViewModelSelector } from './selectors';

interface Props {
  navigation: Navigation<'TeskView'>;
}

/** The improvement idea that is open, from its first thought to its result. */
export const ImprovementIdeaViewScreen = injectSaga({
  key: 'ImprovementIdeaViewScreen',
  saga: deleteImprovementIdeaSaga,
  mode: injectSaga.modes.DAEMON,
})(function ImprovementIdeaViewScreen({ navigation }: Props) {
  const { formatMessage } = useIntl();
  return (
    <ActiveTesk
      kind={improvementIdeaKind}
      texts={{
        loading: formatMessage(messages.loadingTesk),
        removedTitle: formatMessage(messages.notFoundTeskTitle),
        removedMessage: formatMessage(messages.notFoundTeskMessage),
      }}
    >
      <Idea navigation={navigation} />
    </ActiveTesk>
  );
});

function Idea({ navigation }: Props) {
  const { formatMessage } = useIntl();
  const { idea, permissions } = useShallowEqualSelector({
    idea: teskViewModelSelector,
    permissions: improvementIdeaPermissions,
  });
  // The route may be opened without params; both flags are then off.
  const { isSimilarTesk = false, isNewFromFinding = false } = navigation.state.params ?? {};
  // Hooks must run in the same order on each render, so this one is called even without an idea,
  // with NO_IDEA in its place.
  const view = useTeskView(improvementIdeaKind, idea ?? NO_IDEA, navigation);
  const startDeletion = useActions(deleteTesk);
  // Must stay below the last hook: a return above one would change the number of hooks between
  // renders.
  if (!idea) return null;

  const { ifSynced, isSyncing, leadTo, organization } = view;
  // Compared with true, so an organisation that is not known, or does not name the feature, leaves
  // the idea read-only.
  const isEnabled = organization?.featuresEnabled__improvementIdea === true;
  // Syncing is left out here on purpose of its use: the tabs and the header add it themselves,
  // while the settings and the notes in the menu go by this value alone.
  const isReadOnly = !permissions.edit || !isEnabled || isSimilarTesk || view.isTranslated;
  // Only an explicit false counts. An idea without a cycle, or one not verified yet, has not
  // failed.
  const hasFailed = idea.cycle?.verify === false;
  // The review has a rule of its own, as those who validate the finances may fill it in without
  // the right to edit. With validateFinancial true and edit false, isReadOnly is true and locks
  // the other tabs, yet this is true. A translated view does not lock it either.
  const canEditReview =
    isEnabled &&
    !isSimilarTesk &&
    !isSyncing &&
    (permissions.validateFinancial || permissions.edit);

  // Passed to the titles of the first four stages, which can be worded differently by
  // organisation; the review has one title for all.
  const context = organization?.cycleContext ?? 'mendu';
  const tabs = [
    { key: 'Plan', title: formatMessage(messages.plan, { context }), stage: 'relate' },
    { key: 'Do', title: formatMessage(messages.do, { context }), stage: 'experiment' },
    { key: 'Check', title: formatMessage(messages.check, { context }), stage: 'verify' },
    { key: 'Adjust', title: formatMessage(messages.adjust, { context }), stage: 'expand' },
    { key: 'Review', title: formatMessage(messages.review), stage: 'review' },
  ];
  // The keys must match those in tabs, by which renderTab looks a page up; an unknown key draws
  // nothing. They are functions so that an element is made only for the tab asked for, with the
  // changeTab that TeskPage supplies.
  const pages: Record<string, (changeTab: (index: number) => void) => ReactNode> = {
    Plan: (changeTab) => <PlanStageTab readOnly={isReadOnly || isSyncing} changeTab={changeTab} />,
    Do: (changeTab) => (
      <DoTeskScreen
        readOnly={isReadOnly || isSyncing}
        changeTab={changeTab}
        canSkipCoachValidation={permissions.skipCoachValidation}
      />
    ),
    Check: (changeTab) => (
      <CheckTeskScreen readOnly={isReadOnly || isSyncing} changeTab={changeTab} />
    ),
    // A failed verification locks this stage and the review, while the three stages before them
    // stay open to changes.
    Adjust: (changeTab) => (
      <AdjustTeskScreen readOnly={isReadOnly || isSyncing || hasFailed} changeTab={changeTab} />
    ),
    Review: (changeTab) => (
      <ReviewStageTab readOnly={!canEditReview || hasFailed} changeTab={changeTab} />
    ),
  };

  const backToIdea = () => navigation.navigate('TeskView');
  // Runs later, from a screen opened above this one, when the idea of this render may be out of
  // date. It therefore reads the store at that moment, and takes the stored idea rather than the
  // view model drawn here. If there is none by then, nothing is saved.
  const save = (patch: Parameters<typeof updateIdea>[1]) => {
    const read = currentTeskSelector(getStore().getState());
    if (read) updateIdea(read, patch);
  };
  // The event is put together when the user asks to delete, so it carries the state of that
  // moment.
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
        // The page is left before the deletion starts, so the work must not depend on this
        // component staying mounted.
        navigation.pop();
        startDeletion();
      },
    });
  // Either of the two rights is enough, but the idea must be implemented. Otherwise the menu entry
  // gets no action.
  const canValidate =
    (permissions.validateImplementation || permissions.validateFinancial) &&
    idea.teskCondition === 'implemented';

  // In the menu the last part of an entry is its action, undefined where the user may not take it.
  // Actions wrapped in ifSynced depend on the idea being synced; settings and notes are not
  // wrapped and get readOnly instead.
  return (
    <TeskPage
      kind={improvementIdeaKind}
      id={idea.id}
      lang={idea.lang}
      view={view}
      texts={messages}
      header={{
        icon: isSimilarTesk ? 'arrow-back' : 'close',
        onBackPress: () => navigation.pop(),
        image: idea.image,
        name: idea.name,
        points: formatMessage(messages.points, { points: idea.points }),
        teskType: formatMessage(messages.improvementIdea),
        owner: idea.owner,
        coach: idea.coach,
        collaborators: idea.collaborators,
        readOnly: isReadOnly || isSyncing,
      }}
      tabs={tabs}
      renderTab={(key, changeTab) => pages[key]?.(changeTab)}
      menu={[
        [
          'settings',
          formatMessage(messages.teskSettings),
          leadTo('TeskSettings', { readOnly: isReadOnly }),
        ],
        ['share', formatMessage(messages.share), ifSynced(leadTo('ImprovementIdeaShare'))],
        view.translation,
        [
          'add_to_challenge',
          formatMessage(messages.addToChallenge),
          isReadOnly
            ? undefined
            : ifSynced(
                leadTo('ImprovementIdeaSettingsChallenges', {
                  currentTesk: idea,
                  teskType: 'improvementIdea',
                  onClosePress: backToIdea,
                  // Saves first and then goes back to this page by its route name, as closing
                  // without a change does.
                  onUpdateTesk: (patch) => {
                    save(patch);
                    backToIdea();
                  },
                }),
              ),
        ],
        ['comments', formatMessage(messages.comments), ifSynced(leadTo('ImprovementIdeaComments'))],
        [
          'notes',
          formatMessage(messages.notes),
          leadTo('TeskNotes', {
            readOnly: isReadOnly,
            value: idea.notes,
            // Here one step back is enough, so it pops instead of naming the route.
            onSave: (notes) => {
              save({ notes });
              navigation.pop();
            },
          }),
        ],
        [
          'validate',
          formatMessage(messages.validate),
          canValidate ? ifSynced(leadTo('ImprovementIdeaValidation')) : undefined,
        ],
        [
          'delete',
          formatMessage(messages.delete),
          permissions.delete ? ifSynced(confirmDeletion) : undefined,
        ],
      ]}
      greeting={
        isNewFromFinding
          ? {
              title: formatMessage(messages.improvementIdea),
              message: formatMessage(messages.teskFromFindingMessage),
              button: formatMessage(sharedMessages.start),
              picture: null,
            }
          : undefined
      }
    />
  );
}

/**
 * Kept outside the component so that each render without an idea passes the same object.
 */
const NO_IDEA = { id: '' };
