import { useIntl } from 'react-intl';

import { Button } from 'app/components/Button/Button';
import { runIfOnline } from 'app/services/guards';

import { messages } from './messages';

interface Props {
  onRetry: () => unknown;
  /** Whether it is being asked for already. */
  isBusy?: boolean;
}

/** Asks once more for what could not be had. */
export function RetryButton({ onRetry, isBusy = false }: Props) {
  const { formatMessage } = useIntl();
  return (
    <Button
      title={formatMessage(messages.retry)}
      disabled={isBusy}
      onPress={() => runIfOnline(onRetry)}
    />
  );
}
