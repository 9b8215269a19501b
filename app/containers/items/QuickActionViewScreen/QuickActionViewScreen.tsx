import type { ReactNode } from 'react';
import { useIntl } from 'react-intl';

import { LoadingOverlay } from 'app/components/LoadingOverlay/LoadingOverlay';
import { QuickActionViewScreenReviewTab } from 'app/containers/items/TeskReview/quickAction/QuickActionViewScreenReviewTab';
import { ActiveTesk } from 'app/containers/items/TeskView/ActiveTesk';
import { TeskPage } from 'app/containers/items/TeskView/TeskPage';
import { useIsNewFromFinding } from 'app/containers/items/TeskView/useIsNewFromFinding';
import { useTeskView } from 'app/containers/items/TeskView/useTeskView';
import { DELETE_REMOTE } from 'app/data/quickActions/constants';
import { trackingData } from 'app/data/quickActions/trackingData';
import { quickActionKind } from 'app/data/teskKinds';
import type { Navigation } from 'app/services/navigation/types';
import { QuickActionFromFindingIllustration } from 'app/illustrations/QuickActionFromFindingIllustration';
import { quickActionPermissions } from 'app/services/permissions/permissions';
import { useShallowEqualSelector } from 'app/state/hooks';
import { isAwaiting } from 'app/state/network/selectors';

import { QuickActionViewScreenAfterTab } from './AfterTab/QuickActionViewScreenAfterTab';
import { QuickActionViewScreenBeforeTab } from './BeforeTab/QuickActionViewScreenBeforeTab';
import { messages } from './messages';
import { shownQuickAction, type QuickActionViewRecord } from './selectors';
import type { QuickActionTabProps } from './types';
import { useQuickActionMenu } from './useQuickActionMenu';

interface Props {
  navigation: Navigation<'QuickActionView'>;
}

const AFTER_TAB = 1;

/** The quick action that is open: the problem, what was done about it, and what that brought. */
export function QuickActionViewScreen({ navigation }: Props) {
  return (
    <ActiveTesk kind={quickActionKind}>
      <QuickAction navigation={navigation} />
    </ActiveTesk>
  );
}

function QuickAction({ navigation }: Props) {
  const item = useShallowEqualSelector(shownQuickAction);
  return item ? <QuickActionPage item={item} navigation={navigation} /> : null;
}

function QuickActionPage({ item, navigation }: Props & { item: QuickActionViewRecord }) {
  const { formatMessage } = useIntl();
  const { permissions, tracking, isDeleting } = useShallowEqualSelector({
    permissions: quickActionPermissions,
    tracking: trackingData,
    isDeleting: isAwaiting(DELETE_REMOTE),
  });
  const isNewFromFinding = useIsNewFromFinding(navigation);
  const view = useTeskView(quickActionKind, item);
  const { isSyncing, organization } = view;
  const isReadOnly = !permissions.edit || view.isTranslated;
  const canEdit = organization?.featuresEnabled__quickAction === true && !isSyncing && !isReadOnly;
  const menu = useQuickActionMenu({ item, view, isReadOnly, permissions, navigation });

  const tabs = [
    { key: 'Before', title: formatMessage(messages.before), stage: 'before' },
    { key: 'After', title: formatMessage(messages.after), stage: 'after' },
    { key: 'Review', title: formatMessage(messages.review), stage: 'review' },
  ];
  const pages: Record<string, (props: QuickActionTabProps) => ReactNode> = {
    Before: (props) => <QuickActionViewScreenBeforeTab {...props} />,
    After: (props) => <QuickActionViewScreenAfterTab {...props} />,
    Review: (props) => <QuickActionViewScreenReviewTab {...props} />,
  };

  return (
    <>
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
        menu={menu}
        greeting={
          isNewFromFinding
            ? {
                title: formatMessage(messages.cretedByFindingTitle),
                message: formatMessage(messages.createdByFindingDescription),
                button: formatMessage(messages.understoodCreatedByFinding),
                picture: <QuickActionFromFindingIllustration />,
              }
            : undefined
        }
      />
      <LoadingOverlay visible={isDeleting} text={formatMessage(messages.deletingTesk)} />
    </>
  );
}
