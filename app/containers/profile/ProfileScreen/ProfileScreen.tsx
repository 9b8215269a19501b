import { useEffect, useRef, useState } from 'react';
import { SectionList, StyleSheet, View } from 'react-native';
import { useIntl } from 'react-intl';

import { OfflineBanner } from 'app/components/OfflineBanner/OfflineBanner';
import { useScopedPages } from 'app/components/PagedList/useScopedPages';
import { SafeAreaContainer } from 'app/components/SafeAreaContainer/SafeAreaContainer';
import { useSystemBars } from 'app/components/SystemBars/useSystemBars';
import {
  withImagePicking,
  type InjectedProps,
} from 'app/components/withImagePicking/withImagePicking';
import { StreamItemCard } from 'app/containers/feed/StreamItemCard/StreamItemCard';
import { accountProfileById } from 'app/data/accountProfiles/selectors';
import { updateProfileImage } from 'app/data/accounts/actions';
import { accountById } from 'app/data/accounts/selectors';
import type { Account } from 'app/data/accounts/types';
import { newestFirst, type Read } from 'app/data/framework';
import { listByFilter } from 'app/data/streamItems/selectors';
import { FILTERS, TESK_TYPES } from 'app/data/tesks/constants';
import { isAndroid } from 'app/platform/device';
import { runIfOnline } from 'app/services/guards';
import type { Navigation } from 'app/services/navigation/types';
import { fetchTeskStream } from 'app/state/appState/actions';
import { FETCH_TESK_STREAM_REMOTE } from 'app/state/appState/constants';
import { currentAccountId } from 'app/state/appState/selectors';
import { useActions, useShallowEqualSelector } from 'app/state/hooks';
import { isOffline } from 'app/state/network/selectors';
import type { RootState } from 'app/state/store';
import { getUserFullName } from 'app/utils/getUserFullName';
import { Layout } from 'app/utils/layout';
import { Theming } from 'app/utils/theming';

import { ProfileAboutTab } from './AboutTab/ProfileAboutTab';
import { ProfileActivityTab } from './ActivityTab/ProfileActivityTab';
import { AvatarOptions } from './AvatarOptions';
import { messages } from './messages';
import { MissingProfile } from './MissingProfile';
import { ProfileHeader } from './ProfileHeader';
import {
  ABOUT_TAB_NAME,
  ACTIVITY_TAB_NAME,
  ProfileTabBar,
  TESKS_TAB_NAME,
  type ProfileTab,
} from './ProfileTabBar';
import { contentHeight, headerHeight } from './sizes';
import { TesksFooter } from './TesksFooter';
import { useProfileAccountId } from './useProfileAccountId';
import { useProfileFetch } from './useProfileFetch';

type Props = { navigation: Navigation<'ProfileScreen'> };

interface Row {
  id: string;
  teskType: string;
}

const NO_ROWS: Row[] = [];
const NOBODY: Partial<Read<Account>> = {}; // until it has come who this is

/** Somebody's profile, one's own or a colleague's. */
export const ProfileScreen = withImagePicking<Props>(function ProfileScreen({
  navigation,
  imagePath,
  takePhoto,
  pickImageFromGallery,
}: Props & InjectedProps) {
  const { formatMessage } = useIntl();
  const id = useProfileAccountId(navigation);
  const { account, profile, tesks, ownId, offline } = useShallowEqualSelector({
    account: (state: RootState) => accountById(state, id) ?? NOBODY,
    profile: (state: RootState) => accountProfileById(state, id),
    tesks: (state: RootState) => listByFilter(state, { owner: id }),
    ownId: currentAccountId,
    offline: isOffline,
  });
  const actions = useActions({ fetchTeskStream, updateProfileImage });
  const fetchProfile = useProfileFetch(id);
  const [shownTab, showTab] = useState<ProfileTab>(ACTIVITY_TAB_NAME);
  const [areOptionsOpen, setOptionsOpen] = useState(false);
  const [isBannerAllowed, allowBanner] = useState(true);
  useSystemBars(Theming.color.ui[900], 'light');

  const pages = useScopedPages({
    rows: [...tesks].sort(newestFirst),
    requestId: FETCH_TESK_STREAM_REMOTE,
    scope: id,
    isRenewed: true,
    ask: ({ from, onSuccess }) =>
      actions.fetchTeskStream({
        tesksLocalFilters: { owner: id, type: TESK_TYPES.ALL, sites: FILTERS.ALL_SITES },
        lastTeskIndex: from,
        onSuccess,
      }),
  });

  useEffect(() => {
    if (imagePath) actions.updateProfileImage(imagePath);
  }, [actions, imagePath]);

  const list = useRef<SectionList<Row>>(null);
  const offset = useRef(0);

  const isOwnProfile = id === ownId;
  const isTeskTab = shownTab === TESKS_TAB_NAME;
  const rows: Row[] = pages.rows.map(({ id, type }) => ({ id, teskType: type }));
  const hasRows = rows.length > 0;

  // Another tab begins at its beginning; the header stays away if it was.
  useEffect(() => {
    if (offset.current > headerHeight) scrollTo(list.current, headerHeight);
  }, [shownTab]);

  // Whoever presses a collaborator further down wants to see who that is.
  useEffect(() => {
    scrollTo(list.current, 0);
  }, [id]);
  const missing = <MissingProfile onRetry={fetchProfile} />;

  return (
    <SafeAreaContainer style={styles.screen}>
      <SectionList
        ref={list}
        sections={[{ data: isTeskTab ? rows : NO_ROWS }]}
        keyExtractor={extractItemKey}
        renderItem={renderCard}
        stickySectionHeadersEnabled
        initialNumToRender={10}
        updateCellsBatchingPeriod={200}
        removeClippedSubviews={isAndroid}
        showsVerticalScrollIndicator={false}
        onScroll={(event) => {
          offset.current = event.nativeEvent.contentOffset.y;
          pages.onScroll(event);
        }}
        onEndReached={pages.fetchMore}
        onViewableItemsChanged={pages.onViewableItemsChanged}
        style={styles.list}
        contentContainerStyle={styles.content}
        ListHeaderComponent={
          <ProfileHeader
            fullName={getUserFullName(account, { fallbackToEmail: false })}
            email={account.email ?? ''}
            nickname={account.nickname}
            position={account.position}
            points={account.tovima ?? 0}
            photo={account.photo}
            isOwnProfile={isOwnProfile}
            onPressLeft={() => navigation.pop()}
            onShowImageOptions={() => runIfOnline(() => setOptionsOpen(true))}
          />
        }
        renderSectionHeader={() => (
          <>
            <ProfileTabBar selectedTab={shownTab} onSelectTab={showTab} />
            <OfflineBanner
              visible={offline && isBannerAllowed && (hasRows || !isTeskTab)}
              text={formatMessage(
                isOwnProfile ? messages.offlineAlert : messages.offlineAlertThirdPerson,
              )}
              actions={[
                {
                  text: formatMessage(messages.understoodOfflineAlert),
                  onPress: () => allowBanner(false),
                },
              ]}
            />
          </>
        )}
        ListFooterComponent={
          <>
            {isTeskTab && <TesksFooter pages={pages} isOwnProfile={isOwnProfile} />}
            {shownTab === ACTIVITY_TAB_NAME &&
              (profile ? (
                <ProfileActivityTab profile={profile} isOwnProfile={isOwnProfile} />
              ) : (
                <View style={styles.missing}>{missing}</View>
              ))}
            {shownTab === ABOUT_TAB_NAME && (
              <ProfileAboutTab
                account={account}
                isOwnProfile={isOwnProfile}
                missing={profile || isOwnProfile ? null : missing}
              />
            )}
          </>
        }
      />
      <AvatarOptions
        visible={areOptionsOpen}
        hasPhoto={Boolean(account.photo)}
        onClose={() => setOptionsOpen(false)}
        takePhoto={takePhoto}
        pickImageFromGallery={pickImageFromGallery}
      />
    </SafeAreaContainer>
  );
});

const scrollTo = (list: SectionList<Row> | null, y: number) =>
  list?.getScrollResponder()?.scrollTo({ y, animated: false });

const extractItemKey = ({ id }: Row) => id;

const renderCard = ({ item }: { item: Row }) => (
  <View style={styles.card}>
    <StreamItemCard {...item} />
  </View>
);

/** A browser would follow what stands below the rows of a tab that opens. */
const KEEP_PLACE = { overflowAnchor: 'none' };

const gap = Layout.scalableHeight(8);

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Theming.color.ui[900] },
  list: { flex: 1, ...KEEP_PLACE },
  content: { flexGrow: 1, backgroundColor: Theming.color.ui[200] },
  card: { marginHorizontal: gap, marginTop: gap },
  missing: { minHeight: contentHeight, paddingVertical: 2 * gap },
});
