import { useIntl } from 'react-intl';

import { Button } from 'app/components/Button/Button';
import { runIfOnline } from 'app/services/guards';

import { messages } from './messages';

/** Asks once more for what could not be had. */
export function RetryButton({ onRetry }: { onRetry: () => unknown }) {
  const { formatMessage } = useIntl();
  return <Button title={formatMessage(messages.retry)} onPress={() => runIfOnline(onRetry)} />;
}
