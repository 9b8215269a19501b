import { useIntl } from 'react-intl';

import { PhotoEditorHost } from 'app/platform/photoEditor';
import { sharedMessages } from 'app/utils/sharedMessages';

import { messages } from './messages';

/** Shows the photo that is being edited, over everything else. The app has one. */
export function PhotoEditor() {
  const { formatMessage } = useIntl();
  const labels = {
    cancel: formatMessage(sharedMessages.cancel),
    draw: formatMessage(messages.draw),
    undo: formatMessage(messages.undo),
    red: formatMessage(messages.red),
    yellow: formatMessage(messages.yellow),
    blue: formatMessage(messages.blue),
    white: formatMessage(messages.white),
    black: formatMessage(messages.black),
    done: formatMessage(messages.done),
    freeShape: formatMessage(messages.freeShape),
    mirror: formatMessage(messages.mirror),
    reset: formatMessage(messages.reset),
    turn: formatMessage(messages.turn),
  };
  return <PhotoEditorHost labels={labels} />;
}
