import { useIntl } from 'react-intl';

import { NotFoundComponent } from 'app/components/NotFoundComponent/NotFoundComponent';
import { messageScope } from 'app/utils/messages';

const messages = messageScope('tovima.components.ProblemSolvingScreen', {
  title: 'Problem Solving is not available on mobile',
  content: 'In order to check more details about this, please visit our Web App.',
});

/** Where notifications about problem solving lead. */
export function ProblemSolvingScreen() {
  const { formatMessage } = useIntl();
  return (
    <NotFoundComponent
      title={formatMessage(messages.title)}
      content={formatMessage(messages.content)}
    />
  );
}
