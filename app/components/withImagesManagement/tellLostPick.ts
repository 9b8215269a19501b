import { showAlert } from 'app/platform/alert';
import { hasLostPick } from 'app/platform/imageLibrary';
import { IntlService } from 'app/utils/intlService';

import { messages } from './messages';

/** Call it when the app starts: a photo that was being picked when it ended is in no item. */
export async function tellLostPick(): Promise<void> {
  if (!(await hasLostPick())) return;
  const { formatMessage } = IntlService.getIntl();
  showAlert(formatMessage(messages.errorPickingImageTitle), formatMessage(messages.errorMessage));
}
