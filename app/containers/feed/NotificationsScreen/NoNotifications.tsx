import { useIntl } from 'react-intl';

import { EmptyState } from 'app/components/EmptyState/EmptyState';
import { NoNotificationsIllustration } from 'app/illustrations/NoNotificationsIllustration';
import { useShallowEqualSelector } from 'app/state/hooks';
import { isOffline } from 'app/state/network/selectors';

import { messages } from './messages';

export function NoNotifications() {
  const { formatMessage } = useIntl();
  if (useShallowEqualSelector(isOffline)) {
    return (
      <EmptyState
        title={formatMessage(messages.offlineStateTitle)}
        message={formatMessage(messages.offlineStateMessage)}
      />
    );
  }
  return (
    <EmptyState
      Picture={NoNotificationsIllustration}
      title={formatMessage(messages.noNotifications)}
      message={formatMessage(messages.stayTuned)}
    />
  );
}
