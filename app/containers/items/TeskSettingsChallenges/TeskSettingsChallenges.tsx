import { useState } from 'react';
import { useIntl } from 'react-intl';

import { EditorPage } from 'app/components/EditorPage/EditorPage';
import { List } from 'app/components/List/List';
import { NoRows } from 'app/components/NoRows/NoRows';
import { CutOff } from 'app/components/PagedList/CutOff';
import { useScopedPages } from 'app/components/PagedList/useScopedPages';
import { PictureNotice } from 'app/components/PictureNotice/PictureNotice';
import { Spinner } from 'app/components/Spinner/Spinner';
import { ChallengeListItem } from 'app/containers/items/ChallengeListItem/ChallengeListItem';
import { fetchList } from 'app/data/challenges/actions';
import { FETCH_CHALLENGES_LIST_REMOTE, FILTERS } from 'app/data/challenges/constants';
import { idOf } from 'app/data/framework';
import { mixpanelSelector } from 'app/data/tesks/selectors';
import { NoChallengesIllustration } from 'app/illustrations/NoChallengesIllustration';
import type { Navigation } from 'app/services/navigation/types';
import { Survicate } from 'app/services/survicate';
import { useActions, useShallowEqualSelector } from 'app/state/hooks';
import { dayjs } from 'app/utils/dates';
import { messageScope } from 'app/utils/messages';
import { Reporter, TESK_UPDATE } from 'app/utils/reporter';

import { activeChallengeListSelector } from './selectors';

const messages = messageScope('tovima.containers.TeskSettingsChallenges', {
  mainAction: 'Save',
  challengeEnds: 'Ends {formattedDate}',
  title: 'Challenges',
  noChallenge: 'There are no challenges here.',
});

const PAGE_SIZE = 25;

type Props = {
  navigation: Navigation<'QuickActionSettingsChallenges' | 'ImprovementIdeaSettingsChallenges'>;
};

/** Links an item to a running challenge of the user's site, or takes the link away. */
export function TeskSettingsChallenges({ navigation }: Props) {
  const { formatMessage } = useIntl();
  const [{ currentTesk = {}, teskType, onUpdateTesk, onClosePress }] = useState(
    navigation.state.params,
  );
  const linked = idOf(currentTesk.challenge) ?? null;
  const [selected, select] = useState(linked);
  const { challenges, analytics } = useShallowEqualSelector({
    challenges: activeChallengeListSelector,
    analytics: mixpanelSelector,
  });
  const fetchChallenges = useActions(fetchList);
  const pages = useScopedPages({
    rows: challenges,
    requestId: FETCH_CHALLENGES_LIST_REMOTE,
    pageSize: PAGE_SIZE,
    ask: ({ from, onSuccess }) =>
      fetchChallenges({
        challengeLocalFilters: { site: FILTERS.MY_SITE, status: 'active' },
        challengeLimit: PAGE_SIZE,
        lastChallengeIndex: from,
        onSuccess,
      }),
  });

  function save() {
    Reporter.track(TESK_UPDATE, {
      cycle: currentTesk.teskState,
      change: 'challenge',
      isFirstInput: !linked,
      teskId: currentTesk.id,
      teskType,
      ...analytics,
    });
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
      <List
        data={pages.rows}
        extraData={selected}
        keyExtractor={({ id }) => id}
        showsVerticalScrollIndicator={false}
        onEndReachedThreshold={0.1}
        onEndReached={pages.fetchMore}
        onViewableItemsChanged={pages.onViewableItemsChanged}
        onScroll={pages.onScroll}
        ListEmptyComponent={
          <NoRows
            list={pages}
            emptyState={
              <PictureNotice
                Picture={NoChallengesIllustration}
                pictureSize={156}
                title={formatMessage(messages.noChallenge)}
              />
            }
          />
        }
        ListFooterComponent={pages.isLoading ? <Spinner /> : <CutOff pages={pages} />}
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
    </EditorPage>
  );
}
