import { useEffect, useEffectEvent, useState } from 'react';

import { LoadingView } from 'app/components/ItemHeader/LoadingView';
import { LoadedRecord } from 'app/components/LoadedRecord/LoadedRecord';
import { useSystemBars } from 'app/components/SystemBars/useSystemBars';
import { TeskOfflineState } from 'app/components/TeskOfflineState/TeskOfflineState';
import { fetchSingle } from 'app/data/challenges/actions';
import { useIsFocused } from 'app/services/navigation/useIsFocused';
import { useNavigation } from 'app/services/navigation/useNavigation';
import { challengeIdSelector } from 'app/state/appState/selectors';
import { useActions, useShallowEqualSelector } from 'app/state/hooks';
import type { FetchOutcome } from 'app/state/network/types';
import { CHALLENGE_VIEW, Reporter } from 'app/utils/reporter';
import { Theming } from 'app/utils/theming';
import type { Id } from 'app/utils/types';

import { calculateChallengeStatus } from './calculateChallengeStatus';
import { ChallengeHeader } from './ChallengeHeader';
import { ChallengePage } from './ChallengePage';
import { ChallengeRemovedState } from './ChallengeRemovedState';
import { hasUnsentTesks } from './selectors';
import { useOpenChallenge } from './useOpenChallenge';

/** The challenge that is open at the moment; another one starts the view anew. */
export function ChallengeViewScreen() {
  const open = useShallowEqualSelector(challengeIdSelector);
  // One that was just deleted is no longer open, while its view still slides away.
  const [shown, show] = useState(open);
  if (open && open !== shown) show(open);
  return <OpenedChallenge key={shown} id={shown} />;
}

function OpenedChallenge({ id }: { id: Id }) {
  const hasUnsent = useShallowEqualSelector(hasUnsentTesks);
  const { challenge, isStored } = useOpenChallenge();
  const isFocused = useIsFocused();
  const [isGone, setGone] = useState(false);
  const fetchChallenge = useActions(fetchSingle);

  // A new list takes the place of all that are stored, and may not have this one. Or it was deleted, and
  // whoever found out has said so.
  const isDropped = Boolean(challenge.id) && !isStored && !isGone;
  const refresh = useEffectEvent(() => {
    if (!challenge.id || !isFocused) return;
    const onEnd = (outcome: FetchOutcome) => setGone(outcome === 'notFound');
    fetchChallenge(id, onEnd, { isQuiet: isDropped });
  });
  // What was linked here is counted, and so shown, once the back end knows of it.
  useEffect(() => refresh(), [isFocused, hasUnsent]);
  useEffect(() => {
    if (isDropped) refresh();
  }, [isDropped]);

  const trackView = useEffectEvent(() => {
    const { tesksCount, categories, countries, sites } = challenge;
    void Reporter.track(CHALLENGE_VIEW, {
      challengeId: challenge.id,
      status: calculateChallengeStatus(challenge),
      tesksQuantity: tesksCount,
      categories,
      isMulticountry: (countries?.length ?? 0) > 1,
      isMultisite: (sites?.length ?? 0) > 1,
    });
  });
  useEffect(() => trackView(), []);

  if (!id) return <ChallengeRemovedState />;
  return (
    <LoadedRecord
      fetch={(onEnd) => fetchChallenge(id, onEnd)}
      removed={<ChallengeRemovedState />}
      loading={<Loading />}
      notLoaded={(retry) => <TeskOfflineState onRetry={retry} />}
    >
      {(isStored || isDropped) && <ChallengePage id={id} challenge={challenge} />}
    </LoadedRecord>
  );
}

function Loading() {
  const navigation = useNavigation();
  useSystemBars(Theming.color.ui[900], 'light');
  return <LoadingView header={<ChallengeHeader onBackPress={() => navigation.pop()} />} />;
}
