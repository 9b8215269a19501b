import { useState } from 'react';
import { Keyboard, SectionList, StyleSheet, View } from 'react-native';
import { useIntl } from 'react-intl';

import { BottomSheetMenu } from 'app/components/BottomSheetMenu/BottomSheetMenu';
import type { Commenter } from 'app/components/commentCard/CommentCard';
import { CommentCoposer } from 'app/components/CommentCoposer/CommentCoposer';
import { LoadingOverlay } from 'app/components/LoadingOverlay/LoadingOverlay';
import { SafeAreaContainer } from 'app/components/SafeAreaContainer/SafeAreaContainer';
import { useSystemBars } from 'app/components/SystemBars/useSystemBars';
import { TabbedView } from 'app/components/TabbedView/TabbedView';
import { KeyboardAvoidingScreen } from 'app/containers/frame/ConnectivityIndicator/KeyboardAvoidingScreen';
import { isManager } from 'app/data/accounts/roles';
import { currentAccountSelector } from 'app/data/accounts/selectors';
import { DELETE_CHALLENGE_REMOTE } from 'app/data/challenges/constants';
import type { CurrentChallenge } from 'app/data/challenges/selectors';
import { createChallengeComment, type CommentDraft } from 'app/data/comments/actions';
import { idOf } from 'app/data/framework';
import { useNavigation } from 'app/services/navigation/useNavigation';
import { useActions, useShallowEqualSelector } from 'app/state/hooks';
import { isAwaiting } from 'app/state/network/selectors';
import { getChallengeStatus } from 'app/utils/getChallengeStatus';
import { Layout } from 'app/utils/layout';
import { ELEMENT_COMMENT, Reporter } from 'app/utils/reporter';
import { Theming } from 'app/utils/theming';
import type { Id } from 'app/utils/types';

import { AddTeskBar } from './AddTeskBar';
import { calculateChallengeStatus, CHALLENGE_STATUS } from './calculateChallengeStatus';
import { ChallengeCommentsList } from './ChallengeCommentsList';
import { ChallengeHeader } from './ChallengeHeader';
import { ChallengeInfo } from './ChallengeInfo';
import { ChallengesTeskList } from './ChallengesTeskList';
import { messages } from './messages';
import { useChallengeMenu } from './useChallengeMenu';
import { useTabScroll } from './useTabScroll';

interface Props {
  id: Id;
  challenge: Partial<CurrentChallenge>;
}

const TABS = ['tesks', 'comments', 'info'] as const;

const isDeletingSelector = isAwaiting(DELETE_CHALLENGE_REMOTE);

/** A challenge under its tabs. All of it scrolls as one, and the tabs stay in reach. */
export function ChallengePage({ id, challenge }: Props) {
  const { formatMessage } = useIntl();
  const navigation = useNavigation();
  const { me, isDeleting } = useShallowEqualSelector({
    me: currentAccountSelector,
    isDeleting: isDeletingSelector,
  });
  const createComment = useActions(createChallengeComment);
  const menu = useChallengeMenu();
  const [index, setIndex] = useState(0);
  const [height, setHeight] = useState(TAB_BAR_HEIGHT);
  const [accountToReply, setAccountToReply] = useState<Commenter | null>(null);
  const [hasComposer, setHasComposer] = useState(false);
  const { list, onContentSizeChange, onScroll, startTab, awaitComment } = useTabScroll();
  useSystemBars(ui[900], 'light', { backgroundColor: white, contentTheme: 'dark' });

  const tab = TABS[index];
  const isOwner = idOf(challenge.account) === me._id;
  const isOpen = calculateChallengeStatus(challenge) !== CHALLENGE_STATUS.COMPLETED;

  function changeTab(next: number) {
    Keyboard.dismiss();
    startTab();
    setIndex(next);
    if (TABS[next] === 'comments') setHasComposer(true);
  }

  const trackComment = (option: 'create' | 'delete') =>
    void Reporter.track(ELEMENT_COMMENT, {
      type: 'challenge',
      stageOrStatus: getChallengeStatus(challenge),
      option,
      isOwner,
    });

  function send(draft: CommentDraft) {
    createComment(draft);
    setAccountToReply(null);
    awaitComment();
    trackComment('create');
  }

  return (
    <SafeAreaContainer style={styles.screen}>
      <LoadingOverlay visible={isDeleting} text={formatMessage(messages.isDeleting)} />
      <KeyboardAvoidingScreen>
        <SectionList
          ref={list}
          sections={ONE_SECTION}
          stickySectionHeadersEnabled
          showsVerticalScrollIndicator={false}
          bounces={false}
          overScrollMode="never"
          keyboardShouldPersistTaps="handled"
          onContentSizeChange={onContentSizeChange}
          scrollEventThrottle={16}
          onScroll={onScroll}
          style={styles.scroll}
          ListHeaderComponent={
            <ChallengeHeader
              imageURL={challenge.photo?.localMediumPath}
              name={challenge.name}
              onBackPress={() => navigation.pop()}
              showMenu={(isOwner || isManager(me)) && menu.open}
            />
          }
          renderSectionHeader={() => (
            <TabbedView
              navigationState={{
                index,
                routes: TABS.map((key) => ({ key, title: formatMessage(messages[key]) })),
              }}
              onIndexChange={changeTab}
              styles={tabStyles}
              activeTabColor={white}
              inactiveTabColor={ui[600]}
            />
          )}
          onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
          renderSectionFooter={() => (
            <View style={{ minHeight: height - TAB_BAR_HEIGHT }}>
              {tab === 'tesks' && <ChallengesTeskList />}
              {tab === 'comments' && (
                <ChallengeCommentsList
                  onReply={setAccountToReply}
                  onDelete={() => trackComment('delete')}
                />
              )}
              {tab === 'info' && <ChallengeInfo />}
            </View>
          )}
        />
        {tab === 'tesks' && isOpen && <AddTeskBar challengeId={id} />}
        {hasComposer && (
          // Out of sight it keeps what is half written.
          <View style={tab !== 'comments' && styles.hidden}>
            <CommentCoposer commentable={id} replyAccount={accountToReply} onSend={send} />
          </View>
        )}
        <BottomSheetMenu {...menu.sheet} />
      </KeyboardAvoidingScreen>
    </SafeAreaContainer>
  );
}

/** So much is below it that the picture, once scrolled away, stays away in every tab. */
const TAB_BAR_HEIGHT = Layout.scalableHeight(48);

/** Without rows: its header is the tab bar, its footer the tab. */
const ONE_SECTION = [{ data: [] }];

const { ui, white, orange } = Theming.color;

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: ui[900] },
  scroll: { flex: 1, backgroundColor: ui[200] },
  hidden: { display: 'none' },
});

const tabStyles = {
  container: { backgroundColor: ui[900] },
  indicator: { backgroundColor: orange[300] },
};
