/*
 * Lets the user pick one challenge for an item, or none, and hands the choice to whoever opened
 * the screen. The choice lives in `selected` until it is saved; saving is possible only while it
 * differs from `linked`, the challenge the item came with. The list shows the running challenges
 * in the store, while `usePages` fetches more of them and keeps its own count. The notice that
 * there are none waits until loading is over.
 */
import { useEffect, useState } from 'react';
import { useIntl } from 'react-intl';

import { ChallengeListItem } from 'app/components/ChallengeListItem/ChallengeListItem';
import { EditorPage } from 'app/components/EditorPage/EditorPage';
import { List } from 'app/components/List/List';
import { PictureNotice } from 'app/components/PictureNotice/PictureNotice';
import { Spinner } from 'app/components/Spinner/Spinner';
import { fetchList } from 'app/data/challenges/actions';
import { FILTERS } from 'app/data/challenges/constants';
import { mixpanelSelector } from 'app/data/tesks/selectors';
import { NoChallengesIllustration } from 'app/illustrations/NoChallengesIllustration';
import type { Navigation } from 'app/services/navigation/types';
import { Survicate } from 'app/services/survicate';
import { useActions, useShallowEqualSelector } from 'app/state/hooks';
import { dayjs } from 'app/utils/dates';
import { messageScope } from 'app/utils/messages';
import { Reporter, TESK_UPDATE } from 'app/utils/reporter';

import { activeChallengeListSelector, isLoading } from './selectors';

const messages = messageScope('tovima.containers.TeskSettingsChallenges', {
  mainAction: 'Save',
  challengeEnds: 'Ends {formattedDate}',
  title: 'Challenges',
  noChallenge: 'There are no challenges here.',
});

const PAGE = 25;

type Props = {
  navigation: Navigation<'QuickActionSettingsChallenges' | 'ImprovementIdeaSettingsChallenges'>;
};

/** Links an item to a running challenge of the user's site, or takes the link away. */
export function TeskSettingsChallenges({ navigation }: Props) {
  const { formatMessage } = useIntl();
  // State without a setter keeps the parameters of the first render, so `linked` doesn't move
  // while the user is choosing.
  const [{ currentTesk = {}, teskType, onUpdateTesk, onClosePress }] = useState(
    navigation.state.params,
  );
  // The id may be under either name. No challenge becomes null, the value that deselecting gives
  // too, so picking one and dropping it again leaves nothing to save.
  const linked = currentTesk.challenge?.id ?? currentTesk.challenge?._id ?? null;
  const [selected, select] = useState(linked);
  const { challenges, loading, analytics } = useShallowEqualSelector({
    challenges: activeChallengeListSelector,
    loading: isLoading,
    analytics: mixpanelSelector,
  });
  const fetchMore = usePages();

  function save() {
    // Reported as the first input when the item had no challenge before.
    Reporter.track(TESK_UPDATE, {
      cycle: currentTesk.teskState,
      change: 'challenge',
      isFirstInput: !linked,
      teskId: currentTesk.id,
      teskType,
      ...analytics,
    });
    // A null goes along as it is: that is how the link is taken away.
    onUpdateTesk({ challenge: selected });
    Survicate.triggerSurvey(Survicate.EVENTS.LINKED_TESK_TO_CHALLENGE);
  }

  return (
    <EditorPage
      title={formatMessage(messages.title)}
      mainActionText={formatMessage(messages.mainAction)}
      canSave={selected !== linked}
      asksFirst={false}
      onSave={save}
      onClose={onClosePress}
    >
      {!loading && challenges.length === 0 ? (
        <PictureNotice
          Picture={NoChallengesIllustration}
          pictureSize={156}
          title={formatMessage(messages.noChallenge)}
        />
      ) : (
        <List
          data={challenges}
          extraData={selected}
          keyExtractor={({ id }) => id}
          showsVerticalScrollIndicator={false}
          onEndReachedThreshold={0.1}
          onEndReached={fetchMore}
          ListFooterComponent={loading ? <Spinner /> : null}
          renderItem={({ item: { id, name, imageURL, endAt } }) => (
            <ChallengeListItem
              endDate={formatMessage(messages.challengeEnds, {
                formattedDate: dayjs(endAt).fromNow(),
              })}
              name={name}
              imageURL={imageURL}
              selected={id === selected}
              onPress={() => select(id === selected ? null : id)}
            />
          )}
        />
      )}
    </EditorPage>
  );
}

/** Other screens store challenges too, so the next page is found by what this one's requests brought. */
function usePages(): () => void {
  const fetchChallenges = useActions(fetchList);
  // How many challenges these requests have covered, which is also the index where the next page
  // starts.
  const [brought, setBrought] = useState(0);
  const [total, setTotal] = useState(0);
  const [isFirst, setFirst] = useState(true);

  function fetch(from: number) {
    fetchChallenges({
      challengeLocalFilters: { site: FILTERS.MY_SITE, status: 'active' },
      challengeLimit: PAGE,
      lastChallengeIndex: from,
      onSuccess(page) {
        // An answer without a page leaves both counts as they were.
        if (!page) return;
        // Counted from where this page began and not added to the old count, so the same page
        // arriving twice isn't counted twice.
        setBrought(from + page.results.length);
        setTotal(page.totalRecordsInData ?? 0);
      },
    });
  }
  // eslint-disable-next-line react-hooks/exhaustive-deps -- the first page, once
  useEffect(() => fetch(0), []);

  return () => {
    // The first call goes ahead whatever the counts say. After that, with 60 challenges in all,
    // pages start at 25 and 50, and at 60 the fetching ends.
    if (!isFirst && brought >= total) return;
    setFirst(false);
    fetch(brought);
  };
}
