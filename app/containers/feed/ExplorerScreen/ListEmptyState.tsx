import { useIntl } from 'react-intl';

import { EmptyState } from 'app/components/EmptyState/EmptyState';
import { EmptyListIllustration } from 'app/illustrations/EmptyListIllustration';

import { messages } from './messages';

/** In place of a list of the explorer to which nothing belongs: as narrowed now, or at all. */
export function ListEmptyState({ isNarrowed }: { isNarrowed: boolean }) {
  const { formatMessage } = useIntl();
  return (
    <EmptyState
      Picture={EmptyListIllustration}
      title={formatMessage(isNarrowed ? messages.noMatchTitle : messages.title)}
      message={formatMessage(isNarrowed ? messages.noMatchMessage : messages.message)}
    />
  );
}
