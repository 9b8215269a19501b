import { AppConfig } from './config';
import { IntlService } from './intlService';
import { messageScope, type MessageDescriptor } from './messages';
import { openURL } from './openURL';

// Each language may have pages of its own.
const termsMessages = messageScope('tovima.urls.termsOfService', {
  termsOfServiceURL: '{website}/terms-of-service/',
});

const privacyMessages = messageScope('tovima.urls.privacyPolicy', {
  privacyPolicyURL: '{website}/privacy-policy',
});

export const openTermsOfServicePage = () => openPage(termsMessages.termsOfServiceURL);

export const openPrivacyPolicyPage = () => openPage(privacyMessages.privacyPolicyURL);

function openPage(address: MessageDescriptor): Promise<unknown> {
  return openURL(IntlService.getIntl().formatMessage(address, { website: AppConfig.websiteURL }));
}
