import { StyleSheet, View } from 'react-native';

import { Icon, type CommunityGlyph } from 'app/components/Icon/Icon';
import { ChallengeNotificationIcon } from 'app/illustrations/ChallengeNotificationIcon';
import { disc } from 'app/utils/disc';
import { Layout } from 'app/utils/layout';
import { Theming } from 'app/utils/theming';

export const NOTIFICATION_TYPES = {
  ADDED_AS_COLLABORATOR: 'addNewCollaborator',
  ASSIGNED_TO_FINDING: 'addFindingAssignee',
  ASSIGNED_TO_ROOT_CAUSE: 'addRootCauseAssignee',
  CHALLENGE_CREATED: 'challengeCreated',
  COACH_ASSIGNED: 'addNewCoach',
  COMMENT: 'commentCreated',
  INACTIVE_COLLABORATOR: 'inactiveUsersInTeskReminder',
  LIKE: 'teskLiked',
  TESK_DELETED: 'teskDeleted',
  TESK_FINANCIALLY_VALIDATED: 'teskFinancialValidated',
  TESK_IMPLEMENTED: 'teskImplemented',
  TESK_SHARED: 'shareTesk',
  TESK_NOT_VALID: 'teskMarkedNotValid',
} as const;

interface Badge {
  glyph: CommunityGlyph;
  color: string;
  /** Moves a glyph that isn't drawn around its middle. */
  marginRight?: number;
}

const { blue, green, purple, ui, white } = Theming.color;
const TYPES = NOTIFICATION_TYPES;

const badges = new Map<string | undefined, Badge>([
  [TYPES.ADDED_AS_COLLABORATOR, { glyph: 'account-plus', color: green[300] }],
  [TYPES.ASSIGNED_TO_FINDING, { glyph: 'card-search-outline', color: ui[600] }],
  [TYPES.ASSIGNED_TO_ROOT_CAUSE, { glyph: 'account-plus', color: green[300] }],
  [TYPES.COACH_ASSIGNED, { glyph: 'account-plus', color: green[300] }],
  [TYPES.COMMENT, { glyph: 'comment', color: ui[600] }],
  [TYPES.INACTIVE_COLLABORATOR, { glyph: 'account-alert', color: ui[600] }],
  [TYPES.LIKE, { glyph: 'heart', color: blue[300] }],
  [TYPES.TESK_DELETED, { glyph: 'backspace', color: blue[300], marginRight: 1 }],
  [TYPES.TESK_FINANCIALLY_VALIDATED, { glyph: 'check-all', color: green[300] }],
  [TYPES.TESK_IMPLEMENTED, { glyph: 'check', color: green[300] }],
  [TYPES.TESK_SHARED, { glyph: 'share-variant', color: purple[300], marginRight: 1 }],
]);

/** What a notification is about, at a glance. Types that the app doesn't know have a bell. */
export function NotificationIcon({ type }: { type?: string }) {
  const isChallenge = type === TYPES.CHALLENGE_CREATED;
  const badge = badges.get(type);
  const color = badge?.color ?? ui[isChallenge ? 600 : 500];
  return (
    <View style={styles.edge}>
      <View style={[styles.badge, { backgroundColor: color }]}>
        {isChallenge ? (
          <ChallengeNotificationIcon width={pictureSize} height={pictureSize} />
        ) : (
          <Icon
            family="community"
            name={badge?.glyph ?? 'bell-outline'}
            size={badge ? 20 : 24}
            color={white}
            style={{ marginRight: Layout.scalableWidth(badge?.marginRight ?? 0) }}
          />
        )}
      </View>
    </View>
  );
}

const pictureSize = Layout.scalableHeight(22);

const styles = StyleSheet.create({
  edge: { ...disc(48), backgroundColor: ui[100] },
  badge: disc(32),
});
