import { useIntl } from 'react-intl';

import { EmptyState } from 'app/components/EmptyState/EmptyState';
import { EmptyListIllustration } from 'app/illustrations/EmptyListIllustration';
import { useShallowEqualSelector } from 'app/state/hooks';
import { isOffline } from 'app/state/network/selectors';
import { messageScope } from 'app/utils/messages';

const messages = messageScope('tovima.containers.ExplorerScreen.ListEmptyState', {
  title: 'There is nothing to show yet',
  message: 'Start by creating a Tesk or participating in a Challenge',
  noMatchTitle: 'Sorry! No matches found',
  noMatchMessage: 'Try searching with other keywords',
  offlineTitle: 'Sorry! No matches found',
  offlineMessage:
    'No match found in local data.\nPlease connect your phone to Internet and try again.',
  errorTitle: 'This list could not be loaded',
  errorMessage: 'Please refresh it in a moment',
});

interface Props {
  searchTerm?: string;
  hasFailed?: boolean;
}

/** Stands in for a list of the explorer that has nothing to show, and says why. */
export function ListEmptyState({ searchTerm = '', hasFailed = false }: Props) {
  const { formatMessage } = useIntl();
  if (useShallowEqualSelector(isOffline)) {
    return (
      <EmptyState
        title={formatMessage(messages.offlineTitle)}
        message={formatMessage(messages.offlineMessage)}
      />
    );
  }
  const [title, message] = hasFailed
    ? [messages.errorTitle, messages.errorMessage]
    : searchTerm !== ''
      ? [messages.noMatchTitle, messages.noMatchMessage]
      : [messages.title, messages.message];
  return (
    <EmptyState
      Picture={EmptyListIllustration}
      title={formatMessage(title)}
      message={formatMessage(message)}
    />
  );
}
