import { useEffect, useState } from 'react';
import { useSelector } from 'react-redux';

import type { Navigation } from 'app/services/navigation/types';
import { setAccountIdForProfile } from 'app/state/appState/actions';
import { profileAccountIdSelector } from 'app/state/appState/selectors';
import { useActions } from 'app/state/hooks';
import type { Id } from 'app/utils/types';

/**
 * Whose profile it is, which whoever opens it has chosen in the store. The choice ends as soon as the
 * screen is closed, not when it has slid away: one's own profile, opened at once, would show the
 * colleague. What slides away still does.
 */
export function useProfileAccountId(navigation: Navigation<'ProfileScreen'>): Id | undefined {
  const choose = useActions(setAccountIdForProfile);
  const id = useSelector(
    profileAccountIdSelector,
    (shown, chosen) => shown === chosen || !navigation.isOpen(),
  );
  const [openedFor] = useState(id);

  useEffect(() => {
    choose(openedFor); // React's development build closes each screen once before it shows
    let isChosen = true;
    const end = () => {
      if (isChosen) choose();
      isChosen = false;
    };
    const listener = navigation.addListener('didBlur', () => {
      if (!navigation.isOpen()) end();
    });
    return () => {
      listener.remove();
      end();
    };
  }, [navigation, choose, openedFor]);

  return id;
}
