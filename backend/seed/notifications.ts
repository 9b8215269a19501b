/*
 * Fills the notifications table in two passes. A table of texts yields numbers 1 to 13, one for
 * each row, and four written-out calls add 14 to 17 for cases that need other accounts, metadata
 * or dates. Both passes go through one helper that supplies the defaults. The entries point at
 * ideas, quick actions and comments by seed number alone and look nothing up, so a renumbering
 * elsewhere has to be repeated here.
 */
import type { Database, NotificationRecord } from '../database';
import { escapeText } from '../notify';
import { ALDER, inDays, seedId } from './ids';

/**
 * These references are shared by several rows below; `as const` keeps `type` a literal instead of
 * a plain string.
 */
const idea = { type: 'improvementIdea', id: seedId('idea', 14) } as const;
const completedIdea = { type: 'improvementIdea', id: seedId('idea', 8) } as const;
const quickAction = { type: 'quickAction', id: seedId('quickAction', 6) } as const;
const comment = { type: 'comment', id: seedId('comment', 3) } as const;

// One of each type, for Anna.
const NEWS: [string, string, NotificationRecord['entities']][] = [
  [
    'addNewCollaborator',
    'Bernd Becker added you to the team of “Checklist for new colleagues”',
    [{ type: 'improvementIdea', id: seedId('idea', 15) }],
  ],
  ['addNewCoach', 'Carla Conti made you the coach of “Team corner beside the line”', [idea]],
  [
    'addFindingAssignee',
    'Bernd Becker assigned you to the finding “The emergency exit is blocked by a pallet”',
    [{ type: 'finding', id: seedId('finding', 1) }],
  ],
  [
    'addRootCauseAssignee',
    'Carla Conti assigned you to a root cause',
    [{ type: 'problemSolving', id: seedId('idea', 1) }],
  ],
  ['commentCreated', 'Bernd Becker commented on “Team corner beside the line”', [idea, comment]],
  ['teskLiked', 'Ayşe Yılmaz likes “Team corner beside the line”', [idea]],
  [
    'shareTesk',
    'Carla Conti shared “Quick clamps for the drill” with you: <b>"Fast & simple"</b>, isn\'t it?',
    [completedIdea],
  ],
  ['teskImplemented', '“Quick clamps for the drill” is completed', [completedIdea]],
  [
    'teskFinancialValidated',
    'Farid Faez validated the figures of “Dripping tap in the kitchen”',
    [quickAction],
  ],
  [
    'teskMarkedNotValid',
    'Carla Conti marked “Music in the paint shop” as not valid',
    [{ type: 'improvementIdea', id: seedId('idea', 10) }],
  ],
  ['teskDeleted', 'Bernd Becker deleted “Longer breaks”', []],
  [
    'challengeCreated',
    'Erika Ebert started the challenge “Zero accidents”',
    [{ type: 'challenge', id: seedId('challenge', 2) }],
  ],
  [
    'inactiveUsersInTeskReminder',
    'Somebody in the team of “Team corner beside the line” has not joined yet',
    [idea],
  ],
];

export function seedNotifications(db: Database): void {
  // The number decides the defaults: even ones are read, and each step is half a day older. Number
  // 5 is therefore unread and 2.5 days old. `own` is spread last, so whatever it names wins.
  const add = (number: number, own: Partial<NotificationRecord> & { message: string }) =>
    db.notifications.add({
      id: seedId('notification', number),
      organization: ALDER,
      account: seedId('account', 1),
      type: 'teskLiked',
      entities: [],
      metadata: {},
      read: number % 2 === 0,
      createdAt: inDays(-number / 2),
      ...own,
    });

  // Row 0 becomes number 1 and the last row number 13, so a further row would take the id of the
  // digest below. The texts are escaped here, which the `shareTesk` row exercises with its tags,
  // quotes and ampersand; the messages of 14 to 17 are stored as written.
  NEWS.forEach(([type, text, entities], i) =>
    add(i + 1, { type, message: escapeText(text), entities }),
  );
  // The digest names its idea in `metadata`, under both `_id` and `id`, while `entities` stays
  // empty.
  add(14, {
    type: 'weeklyDigest',
    message: 'One of your ideas has been waiting for a week',
    metadata: { tesk: { _id: seedId('idea', 1), id: seedId('idea', 1) } },
  });
  add(15, {
    account: seedId('account', 2),
    type: 'addNewCoach',
    message: 'Anna Albers made you the coach of “Kürzere Wege beim Rüsten”',
    entities: [{ type: 'improvementIdea', id: seedId('idea', 3) }],
    metadata: {},
  });
  // By its even number this would be read and 8 days old; the overrides make it unread and the
  // newest of the list.
  add(16, {
    type: 'commentCreated',
    message: 'Ngozi Okafor commented on “Oil on the floor”',
    entities: [
      { type: 'quickAction', id: seedId('quickAction', 2) },
      { type: 'comment', id: seedId('comment', 11) },
    ],
    read: false,
    createdAt: inDays(-0.1),
  });
  add(17, {
    account: seedId('account', 3),
    type: 'teskImplemented',
    message: 'Yuki Tanaka completed “Gearbox G4 leaves the line without its seal”',
    entities: [{ type: 'quickAction', id: seedId('quickAction', 13) }],
  });
}
