import { BottomSheetMenu } from 'app/components/BottomSheetMenu/BottomSheetMenu';
import { runIfOnline } from 'app/services/guards';
import type { Navigation } from 'app/services/navigation/types';
import { Layout } from 'app/utils/layout';
import { MENU_NAVIGATE, Reporter, TESK_CREATE } from 'app/utils/reporter';
import type { Id } from 'app/utils/types';

import { CreateMenuOptions } from './CreateMenuOptions';

interface Props {
  menuVisible: boolean;
  hideActionSheet: () => void;
  navigation: Navigation;
  /** New items join this challenge. */
  challengeId?: Id;
  isChallengeView?: boolean;
}

/** Offers what the user may create. */
export function CreateMenu({
  menuVisible,
  hideActionSheet,
  navigation,
  challengeId = '',
  isChallengeView = false,
}: Props) {
  const createTesk = (teskType: 'quickAction' | 'improvementIdea') => {
    void Reporter.track(MENU_NAVIGATE, { option: 'newTesk' });
    trackCreation(teskType);
    hideActionSheet();
    const route = teskType === 'quickAction' ? 'CreateQuickAction' : 'CreateTesk';
    navigation.navigate(route, { challengeId });
  };

  const createChallenge = () =>
    runIfOnline(() => {
      void Reporter.track(MENU_NAVIGATE, { option: 'newChallenge' });
      hideActionSheet();
      navigation.navigate('CreateChallenge');
    });

  const createRoutine = () => {
    hideActionSheet();
    navigation.navigate('Routines');
  };

  return (
    <BottomSheetMenu
      visible={menuVisible}
      closeCallback={hideActionSheet}
      customViewHeight={Layout.scalableHeight(250)}
      customView={() => (
        <CreateMenuOptions
          createQuickAction={() => createTesk('quickAction')}
          createImprovementIdea={() => createTesk('improvementIdea')}
          createChallenge={createChallenge}
          createRoutine={createRoutine}
          isChallengeView={isChallengeView}
        />
      )}
    />
  );
}

export const trackCreation = (teskType: 'quickAction' | 'improvementIdea') =>
  void Reporter.track(TESK_CREATE, { process: 'start', status: 'success', teskType });
