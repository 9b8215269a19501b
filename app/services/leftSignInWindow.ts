import { showAlert } from 'app/platform/alert';
import { DEFAULT_LOCALE, fetchCatalog, translationMessages } from 'app/translations';
import { IntlService } from 'app/utils/intlService';
import { messageScope } from 'app/utils/messages';
import { sharedMessages } from 'app/utils/sharedMessages';

const messages = messageScope('tovima.services.leftSignInWindow', {
  title: 'Sign-in interrupted',
  message: 'Close this window and sign in again.',
});

/**
 * Tells whoever has signed in with a provider that the app doesn't wait for it any more. It speaks the
 * device's language: nothing of the app runs in that window.
 */
export async function tellWindowIsLeft(close: () => void): Promise<void> {
  await fetchCatalog(DEFAULT_LOCALE);
  IntlService.init({ locale: DEFAULT_LOCALE, messages: translationMessages[DEFAULT_LOCALE] });
  const { formatMessage } = IntlService.getIntl();
  showAlert(formatMessage(messages.title), formatMessage(messages.message), [
    { text: formatMessage(sharedMessages.close), onPress: close },
  ]);
}
