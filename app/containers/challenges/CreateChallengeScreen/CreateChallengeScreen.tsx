import { useIntl } from 'react-intl';

import { ChallengeFormScreen } from 'app/containers/challenges/ChallengeFormScreen/ChallengeFormScreen';
import { messages } from 'app/containers/challenges/ChallengeFormScreen/messages';
import { create } from 'app/data/challenges/actions';
import { useActions } from 'app/state/hooks';

/** The view of the new challenge takes the form's place by itself. */
export function CreateChallengeScreen() {
  const { formatMessage } = useIntl();
  const createChallenge = useActions(create);
  return (
    <ChallengeFormScreen
      title={formatMessage(messages.createTitle)}
      mainActionText={formatMessage(messages.create)}
      saveChallenge={(payload, onEnd, [, ...tries]) => {
        const names = [...tries, payload].map(({ name }) => name);
        createChallenge(payload, onEnd, names);
      }}
    />
  );
}
