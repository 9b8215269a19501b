import { useState } from 'react';
import { useIntl } from 'react-intl';

import { AccountLocation } from 'app/containers/signIn/AccountLocation/AccountLocation';
import { SignInHeader } from 'app/containers/signIn/SignInPage/SignInHeader';
import { SignInPage } from 'app/containers/signIn/SignInPage/SignInPage';
import type { Navigation } from 'app/services/navigation/types';
import { useWayBack } from 'app/services/navigation/useWayBack';
import { useActions } from 'app/state/hooks';
import { leaveSession, setCurrent } from 'app/state/session/actions';
import { presentSession } from 'app/state/session/selectors';
import { getStore } from 'app/state/store';
import { messageScope } from 'app/utils/messages';

const messages = messageScope('tovima.containers.AccountLocationScreen', {
  headerTitle: 'Confirm your location',
});

/** The end of a registration. */
export function RegisterAccountLocation({ navigation }: { navigation: Navigation }) {
  const { formatMessage } = useIntl();
  const [disabled, setDisabled] = useState(false);
  const actions = useActions({ leaveSession, setCurrent });

  function leave() {
    actions.leaveSession(presentSession(getStore().getState()));
    actions.setCurrent('');
    navigation.navigate('Login');
  }

  // The form below could only fail: its account exists. And nobody leaves while the place is saved.
  useWayBack(navigation, () => !disabled && leave(), true);

  return (
    <SignInPage>
      <SignInHeader
        title={formatMessage(messages.headerTitle)}
        disabled={disabled}
        onBack={leave}
        testID="accountLocation-button-back"
      />
      <AccountLocation onSuccess={() => navigation.navigate('App')} onLoadingChange={setDisabled} />
    </SignInPage>
  );
}
