import { StyleSheet, View } from 'react-native';
import { useIntl } from 'react-intl';
import { Provider } from 'react-redux';

import { AlertModal } from 'app/components/AlertModal/AlertModal';
import { Touchable } from 'app/components/Touchable/Touchable';
import { SCALES, Typography } from 'app/components/Typography/Typography';
import { update } from 'app/data/accounts/actions';
import { UPDATE_REMOTE } from 'app/data/accounts/constants';
import { currentAccountSelector } from 'app/data/accounts/selectors';
import { recordOf } from 'app/data/framework';
import { useActions, useShallowEqualSelector } from 'app/state/hooks';
import { isAwaiting } from 'app/state/network/selectors';
import { logoutKeepingWork } from 'app/state/session/actions';
import { getStore } from 'app/state/store';
import { Layout } from 'app/utils/layout';
import { openPrivacyPolicyPage, openTermsOfServicePage } from 'app/utils/legalPages';
import { messageScope, type MessageDescriptor } from 'app/utils/messages';
import { openURL } from 'app/utils/openURL';
import { Theming } from 'app/utils/theming';

const messages = messageScope('tovima.containers.TermsOfServiceAlert', {
  termsOfService: 'Terms of Service',
  message: 'Almost there! To get you started please accept:',
  ourTermsOfService: 'Our Terms of Service',
  ourPrivacyPolicy: 'Our Privacy Policy',
  yourOrganizationTerms: "Your organization's Terms of Service",
  acceptButton: 'Accept',
  logOutButton: 'Log out',
});

/**
 * Covers the app until the signed-in person accepts the terms or leaves, and so also what a message has
 * opened above the home screen, which rests by then.
 */
export const TermsOfServiceAlert = () => (
  <Provider store={getStore()}>
    <Question />
  </Provider>
);

function Question() {
  const { formatMessage } = useIntl();
  const { account, isSaving } = useShallowEqualSelector({
    account: currentAccountSelector,
    isSaving: isAwaiting(UPDATE_REMOTE),
  });
  // New terms may come while work still waits to be sent.
  const actions = useActions({ logout: logoutKeepingWork, update });
  const organizationTerms = recordOf(account.organization)?.privacyPolicyURL;

  const accept = () => account._id && actions.update(account._id, { tocsHasAccepted: true });

  return (
    <AlertModal
      visible={account.tocsHasAccepted !== true}
      title={formatMessage(messages.termsOfService)}
      message={
        <View style={styles.message}>
          <Typography scale={SCALES.SUBTITLE1} color={Theming.color.ui[700]}>
            {formatMessage(messages.message)}
          </Typography>
          <Link text={messages.ourTermsOfService} open={openTermsOfServicePage} />
          <Link text={messages.ourPrivacyPolicy} open={openPrivacyPolicyPage} />
          {organizationTerms && (
            <Link text={messages.yourOrganizationTerms} open={() => openURL(organizationTerms)} />
          )}
        </View>
      }
      buttons={[
        { text: formatMessage(messages.logOutButton), isCancel: true, onPress: actions.logout },
        { text: formatMessage(messages.acceptButton), onPress: accept, disabled: isSaving },
      ]}
    />
  );
}

function Link({ text, open }: { text: MessageDescriptor; open: () => Promise<unknown> }) {
  const { formatMessage } = useIntl();
  return (
    <Touchable withFeedback accessibilityRole="link" hitSlop={gap / 2} onPress={() => void open()}>
      <Typography scale={SCALES.SUBTITLE1} color={Theming.color.blue[300]} style={styles.link}>
        {formatMessage(text)}
      </Typography>
    </Touchable>
  );
}

const gap = Layout.scalableHeight(20);

const styles = StyleSheet.create({
  message: { alignItems: 'flex-start', gap },
  link: { textDecorationLine: 'underline' },
});
