/*
 * Shows the open quick action as a page of three tabs with a header and a menu. The outer
 * component hands the kind and the texts for loading and removal to ActiveTesk and nests the inner
 * one in it. The inner one reads item, permissions and tracking data from the store, and gets the
 * sync state, the translation entry and the navigation helpers from useTeskView. From these it
 * derives what is locked and passes everything on to TeskPage. Updates and deletions go out as
 * store actions.
 */
import type { ReactNode } from 'react';
import { useIntl } from 'react-intl';

import { ActiveTesk } from 'app/containers/TeskView/ActiveTesk';
import { askToDelete } from 'app/containers/TeskView/askToDelete';
import { TeskPage } from 'app/containers/TeskView/TeskPage';
import { useTeskView } from 'app/containers/TeskView/useTeskView';
import { deleteSingle, updateSingle } from 'app/data/quickActions/actions';
import { quickActionById } from 'app/data/quickActions/selectors';
import { quickActionKind } from 'app/data/teskKinds';
import type { Navigation } from 'app/services/navigation/types';
import { quickActionPermissions } from 'app/services/permissions/permissions';
import { useActions, useShallowEqualSelector } from 'app/state/hooks';
import { getStore } from 'app/state/store';

import { QuickActionViewScreenAfterTab } from './AfterTab/QuickActionViewScreenAfterTab';
import { QuickActionViewScreenBeforeTab } from './BeforeTab/QuickActionViewScreenBeforeTab';
import { messages } from './messages';
import { QuickActionViewScreenReviewTab } from './ReviewTab/QuickActionViewScreenReviewTab';
import { activeQuickAction, trackingData } from './selectors';
import type { QuickActionTabProps } from './types';

interface Props {
  navigation: Navigation<'QuickActionView'>;
}

/**
 * An index into the tabs array of OpenQuickAction, so it has to follow if the order of the tabs
 * changes.
 */
const AFTER_TAB = 1;

/** The quick action that is open: the problem, what was done about it, and what that brought. */
export function QuickActionViewScreen({ navigation }: Props) {
  const { formatMessage } = useIntl();
  return (
    <ActiveTesk
      kind={quickActionKind}
      texts={{
        loading: formatMessage(messages.loadingTesk),
        removedTitle: formatMessage(messages.notFoundTeskTitle),
        removedMessage: formatMessage(messages.notFoundTeskMessage),
      }}
    >
      <OpenQuickAction navigation={navigation} />
    </ActiveTesk>
  );
}

/**
 * Sits inside ActiveTesk and still copes with a missing item: the hooks run, then it renders
 * nothing.
 */
function OpenQuickAction({ navigation }: Props) {
  const { formatMessage } = useIntl();
  const { item, permissions, tracking } = useShallowEqualSelector({
    item: activeQuickAction,
    permissions: quickActionPermissions,
    tracking: trackingData,
  });
  // Without route params this counts as false: the page opens on the first tab and has no
  // greeting.
  const { isNewFromFinding = false } = navigation.state.params ?? {};
  // Hooks must run in the same order on each render, so this one comes before the early return and
  // gets NO_ITEM while there is no item.
  const view = useTeskView(quickActionKind, item ?? NO_ITEM, navigation);
  const actions = useActions({ deleteSingle, updateSingle });
  if (!item) return null;

  const { ifSynced, isSyncing, leadTo, organization } = view;
  // A translated view is read-only whatever the permissions say.
  const isReadOnly = !permissions.edit || view.isTranslated;
  // The tabs need more than the header does: the feature flag must be exactly true, so a missing
  // organization or an unset flag locks them. With edit permission, no sync running and the flag
  // unset, the header gets readOnly false and the tabs get readOnly true.
  const canEdit =
    organization?.featuresEnabled__quickAction === true && !isSyncing && !isReadOnly;

  const tabs = [
    { key: 'Before', title: formatMessage(messages.before), stage: 'before' },
    { key: 'After', title: formatMessage(messages.after), stage: 'after' },
    { key: 'Review', title: formatMessage(messages.review), stage: 'review' },
  ];
  // Looked up by the key of a tab, so a tab added above needs an entry under the same key here; a
  // key without one renders nothing.
  const pages: Record<string, (props: QuickActionTabProps) => ReactNode> = {
    Before: (props) => <QuickActionViewScreenBeforeTab {...props} />,
    After: (props) => <QuickActionViewScreenAfterTab {...props} />,
    Review: (props) => <QuickActionViewScreenReviewTab {...props} />,
  };

  const backToItem = () => navigation.navigate('QuickActionView');
  // One of the two permissions is enough, but the status has to fit as well: with
  // validateFinancial alone the menu entry works on a completed item and has no action on one in
  // another status.
  const canValidate =
    (permissions.validateImplementation || permissions.validateFinancial) &&
    item.status === 'completed';
  // The menu entry only asks; the delete action is sent from onConfirm.
  const confirmDeletion = () =>
    askToDelete({
      title: formatMessage(messages.deleteConfirmationTitle),
      message: formatMessage(messages.deleteConfirmationMessage),
      confirm: formatMessage(messages.delete),
      cancel: formatMessage(messages.cancel),
      event: { cycle: item.currentPhase, teskType: 'quickAction' },
      onConfirm: () => actions.deleteSingle(item.id),
    });

  return (
    <TeskPage
      kind={quickActionKind}
      id={item.id}
      lang={item.lang}
      view={view}
      texts={messages}
      header={{
        onBackPress: () => navigation.pop(),
        image: item.image,
        name: item.name,
        points: formatMessage(messages.points, { points: item.points ?? 0 }),
        teskType: formatMessage(messages.teskType),
        ...item.team,
        readOnly: isReadOnly || isSyncing,
      }}
      tabs={tabs}
      initialTab={isNewFromFinding ? AFTER_TAB : 0}
      renderTab={(key, navigateToTabIndex) =>
        pages[key]?.({
          readOnly: !canEdit,
          trackingData: tracking ?? {},
          navigateToTabIndex,
        })
      }
      menu={[
        [
          'settings',
          formatMessage(messages.teskSettings),
          leadTo('QuickActionSettings', { readOnly: isReadOnly }),
        ],
        view.translation,
        ['comments', formatMessage(messages.comments), ifSynced(leadTo('QuickActionComments'))],
        ['share', formatMessage(messages.share), ifSynced(leadTo('QuickActionShare'))],
        [
          'add_to_challenge',
          formatMessage(messages.addToChallenge),
          isReadOnly
            ? undefined
            : ifSynced(
                leadTo('QuickActionSettingsChallenges', {
                  currentTesk: item,
                  teskType: 'quickAction',
                  onClosePress: backToItem,
                  onUpdateTesk: (patch) => {
                    // Reads the item from the store at the moment of the update. This callback is
                    // handed to another screen, and the item captured at render may be outdated by
                    // the time it is called.
                    actions.updateSingle(patch, quickActionById(getStore().getState(), item.id));
                    backToItem();
                  },
                }),
              ),
        ],
        [
          'validate',
          formatMessage(messages.validate),
          canValidate ? ifSynced(leadTo('QuickActionValidation')) : undefined,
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
              title: formatMessage(messages.cretedByFindingTitle),
              message: formatMessage(messages.createdByFindingDescription),
              button: formatMessage(messages.understoodCreatedByFinding),
              picture: null,
            }
          : undefined
      }
    />
  );
}

/**
 * One shared object, so renders without an item pass the same reference to useTeskView. It may be
 * declared below its use because it is read only during rendering, when the module has loaded.
 */
const NO_ITEM = { id: '' };
