import { useIntl } from 'react-intl';

import { PhotoEditorHost } from 'app/platform/photoEditor';
import { sharedMessages } from 'app/utils/sharedMessages';

import { messages } from './messages';

/** Shows the photo that is being edited, over everything else. The app has one. */
export function PhotoEditor() {
  const { formatMessage } = useIntl();
  const labels = {
    cancel: formatMessage(sharedMessages.cancel),
    done: formatMessage(messages.done),
    freeShape: formatMessage(messages.freeShape),
    mirror: formatMessage(messages.mirror),
    reset: formatMessage(messages.reset),
    turn: formatMessage(messages.turn),
  };
  return <PhotoEditorHost labels={labels} />;
}
