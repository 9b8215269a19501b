/*
 * Gathers the app's pictures as React elements under readable names, so one loop over the object
 * reaches them. The elements are created when the module loads, but a picture renders only once
 * its entry is mounted. Small wrappers supply the surroundings a picture needs, such as a dark
 * ground, a fixed height or a tiny box. Most entries are written out by hand, while the cards that
 * differ only in their component are built from a list and spread in at the end.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Theming } from 'app/utils/theming';

import { AboutLogo } from './AboutLogo';
import { AchievementsIllustration } from './AchievementsIllustration';
import { AddMediaIllustration } from './AddMediaIllustration';
import { AllDoneIllustration } from './AllDoneIllustration';
import { ChallengeCardIllustration } from './ChallengeCardIllustration';
import { ChallengeIcon } from './ChallengeIcon';
import { ChallengeNotificationIcon } from './ChallengeNotificationIcon';
import { CheckStageIllustration } from './CheckStageIllustration';
import { CompletedCelebrationIllustration } from './CompletedCelebrationIllustration';
import { CoverPlaceholderIllustration } from './CoverPlaceholderIllustration';
import { EmptyContentIllustration } from './EmptyContentIllustration';
import { EmptyListIllustration } from './EmptyListIllustration';
import { GoogleIcon } from './GoogleIcon';
import { HeaderLogo } from './HeaderLogo';
import { IdeaFromFindingIllustration } from './IdeaFromFindingIllustration';
import { ImagePlaceholderIllustration } from './ImagePlaceholderIllustration';
import { ImprovementIdeaCardIllustration } from './ImprovementIdeaCardIllustration';
import { ImprovementIdeaIcon } from './ImprovementIdeaIcon';
import { MenuChevronIcon } from './MenuChevronIcon';
import { MicrosoftIcon } from './MicrosoftIcon';
import { NoChallengesIllustration } from './NoChallengesIllustration';
import { NoCommentsIllustration } from './NoCommentsIllustration';
import { NoGroupsIllustration } from './NoGroupsIllustration';
import { NoNotificationsIllustration } from './NoNotificationsIllustration';
import { NoRecentCompletionIllustration } from './NoRecentCompletionIllustration';
import { NotFoundIllustration } from './NotFoundIllustration';
import { NoUserFoundIllustration } from './NoUserFoundIllustration';
import { OfflineIllustration } from './OfflineIllustration';
import { QuickActionCardIllustration } from './QuickActionCardIllustration';
import { QuickActionFromFindingIllustration } from './QuickActionFromFindingIllustration';
import { QuickActionIcon } from './QuickActionIcon';
import { RoutineCompletedIllustration } from './RoutineCompletedIllustration';
import { RoutinesCardIllustration } from './RoutinesCardIllustration';
import { UploadMediaIllustration } from './UploadMediaIllustration';
import { ValidationCardIllustration } from './ValidationCardIllustration';

/**
 * Sets pictures side by side and wraps them when the line is full. Without `dark` the second entry
 * of the style array is undefined, which React Native skips.
 */
const Row = ({ dark, children }: { dark?: boolean; children: ReactNode }) => (
  <View style={[styles.row, dark && styles.dark]}>{children}</View>
);
/**
 * Gives its picture a definite height of 140; a height of 100% needs such a parent to be a share
 * of. The width is left to the layout, so a picture may get a box of other proportions than its
 * own.
 */
const Card = ({ children }: { children: ReactNode }) => <View style={styles.card}>{children}</View>;
/**
 * The icon gets no size here, so a box of 12 by 12 holds it.
 */
const Chevron = () => (
  <View style={styles.chevron}>
    <MenuChevronIcon />
  </View>
);

/**
 * The keys are the names of the entries and have to stay unique: a card spread in at the end would
 * silently replace an earlier entry of the same name. For the cards, each pair of name and
 * component becomes a pair of name and element, which `Object.fromEntries` turns back into
 * properties. Nothing collects pictures automatically, so a new one needs its import and its place
 * here.
 */
export const gallery = {
  Icons: (
    <Row>
      <Chevron />
      <QuickActionIcon />
      <ImprovementIdeaIcon />
      <ChallengeIcon />
      <GoogleIcon />
      <MicrosoftIcon />
    </Row>
  ),
  'On a dark ground': (
    <Row dark>
      <ChallengeNotificationIcon />
      <HeaderLogo width={142} height={24} />
      <AboutLogo height={40} />
      <AddMediaIllustration />
    </Row>
  ),
  'Missing image, whole': <ImagePlaceholderIllustration width="100%" height={100} />,
  'Missing image, covering': (
    <Card>
      <CoverPlaceholderIllustration />
    </Card>
  ),
  'Empty states': (
    <Row>
      <EmptyContentIllustration />
      <EmptyListIllustration />
      <AllDoneIllustration />
      <NoChallengesIllustration />
      <NoGroupsIllustration />
      <NoCommentsIllustration />
      <NoNotificationsIllustration />
      <NoRecentCompletionIllustration />
      <NotFoundIllustration />
      <NoUserFoundIllustration />
      <OfflineIllustration />
      <UploadMediaIllustration />
      <AchievementsIllustration />
    </Row>
  ),
  Dialogs: (
    <Row>
      <CompletedCelebrationIllustration />
      <CheckStageIllustration />
      <IdeaFromFindingIllustration />
      <QuickActionFromFindingIllustration />
      <RoutineCompletedIllustration />
    </Row>
  ),
  ...Object.fromEntries(
    Object.entries({
      'Routines card': RoutinesCardIllustration,
      'Quick action card': QuickActionCardIllustration,
      'Improvement idea card': ImprovementIdeaCardIllustration,
      'Challenge card': ChallengeCardIllustration,
      'Validation card': ValidationCardIllustration,
    }).map(([name, Picture]) => [
      name,
      <Card key={name}>
        <Picture width="100%" height="100%" />
      </Card>,
    ]),
  ),
};

/**
 * The radius of the card rounds only its own box; `overflow: 'hidden'` is what cuts the picture at
 * that edge too. The gap applies between wrapped lines as well as between neighbours, so the
 * pictures need no margins.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 16, padding: 8 },
  dark: { backgroundColor: Theming.color.ui[800] },
  chevron: { width: 12, height: 12 },
  card: { height: 140, margin: 8, borderRadius: 4, overflow: 'hidden' },
});
