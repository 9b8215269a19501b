import { useIntl } from 'react-intl';

import { ChallengeFormScreen } from 'app/containers/challenges/ChallengeFormScreen/ChallengeFormScreen';
import { messages } from 'app/containers/challenges/ChallengeFormScreen/messages';
import { update } from 'app/data/challenges/actions';
import { currentChallengeSelector } from 'app/data/challenges/selectors';
import { tagsOf } from 'app/data/siteAttributes/tags';
import type { Navigation } from 'app/services/navigation/types';
import { challengeIdSelector } from 'app/state/appState/selectors';
import { useActions, useShallowEqualSelector } from 'app/state/hooks';

/** Changes the challenge that is open below. */
export function UpdateChallengeScreen({ navigation }: { navigation: Navigation }) {
  const { formatMessage } = useIntl();
  const { challenge, challengeId } = useShallowEqualSelector({
    challenge: currentChallengeSelector,
    challengeId: challengeIdSelector,
  });
  const updateChallenge = useActions(update);
  return (
    <ChallengeFormScreen
      title={formatMessage(messages.editTitle)}
      mainActionText={formatMessage(messages.edit)}
      currentChallenge={challenge}
      challengeId={challengeId}
      tags={tagsOf(challenge.siteAttributes)}
      saveChallenge={(payload, onEnd, versions) =>
        updateChallenge(payload, versions, (isSaved) => {
          // By now its user may have left it.
          if (isSaved && navigation.isFocused()) navigation.pop();
          onEnd(isSaved);
        })
      }
    />
  );
}
