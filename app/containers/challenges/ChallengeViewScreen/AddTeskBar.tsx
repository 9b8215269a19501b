import { useState } from 'react';
import { useIntl } from 'react-intl';

import { Button } from 'app/components/Button/Button';
import { FootBar } from 'app/components/FootBar/FootBar';
import { CreateMenu } from 'app/containers/frame/TabMenus/CreateMenu';
import { runIfOnline } from 'app/services/guards';
import { useNavigation } from 'app/services/navigation/useNavigation';
import type { Id } from 'app/utils/types';

import { messages } from './messages';

/** Starts a new item that answers the challenge. */
export function AddTeskBar({ challengeId }: { challengeId: Id }) {
  const { formatMessage } = useIntl();
  const navigation = useNavigation();
  const [isMenuOpen, setMenuOpen] = useState(false);
  return (
    <FootBar>
      <Button
        fluid
        title={formatMessage(messages.addNewTesk)}
        onPress={() => runIfOnline(() => setMenuOpen(true))}
      />
      <CreateMenu
        menuVisible={isMenuOpen}
        hideActionSheet={() => setMenuOpen(false)}
        navigation={navigation}
        challengeId={challengeId}
        isChallengeView
      />
    </FootBar>
  );
}
