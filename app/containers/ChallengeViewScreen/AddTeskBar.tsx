/*
 * Draws a bar with one wide button that opens the create menu, and passes the challenge's id on to
 * that menu. Whether the menu is open is kept here, and the menu asks to be closed through
 * `hideActionSheet`.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useIntl } from 'react-intl';

import { Button } from 'app/components/Button/Button';
import { CreateMenu } from 'app/containers/TabMenus/CreateMenu';
import { runIfOnline } from 'app/services/guards';
import { useNavigation } from 'app/services/navigation/useNavigation';
import { Layout } from 'app/utils/layout';
import { Theming } from 'app/utils/theming';
import type { Id } from 'app/utils/types';

import { messages } from './messages';

/** Starts a new item that answers the challenge. */
export function AddTeskBar({ challengeId }: { challengeId: Id }) {
  const { formatMessage } = useIntl();
  const navigation = useNavigation();
  // Becomes true just inside the callback given to `runIfOnline`, so that guard decides whether
  // the menu opens. Closing has no such condition.
  const [isMenuOpen, setMenuOpen] = useState(false);
  // The menu stays mounted while closed and is shown or hidden through `menuVisible`.
  return (
    <View style={styles.bar}>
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
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    paddingHorizontal: Layout.scalableHeight(16),
    paddingVertical: Layout.scalableHeight(8),
    borderTopWidth: 1,
    borderTopColor: Theming.color.ui[300],
    backgroundColor: Theming.color.white,
  },
});
