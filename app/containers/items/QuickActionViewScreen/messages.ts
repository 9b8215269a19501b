import { messageScope } from 'app/utils/messages';

export const messages = messageScope('tovima.containers.QuickActionViewScreen', {
  teskSettings: 'About',
  comments: 'Comments',
  share: 'Share',
  addToChallenge: 'Add to Challenge',
  validate: 'Validate',
  delete: 'Delete',
  before: 'Before',
  after: 'After',
  review: 'Review',
  points: '{points, plural, one {# point} other {# points}}',
  teskType: 'Quick Action',
  unsyncContentAlert:
    "There's some content not uploaded yet. When you have an Internet connection the changes will be synchronized.",
  understoodUnsyncContentAlert: 'Understood',
  cretedByFindingTitle: 'Wooho!',
  createdByFindingDescription:
    'We have successfully created a Quick Action from your Finding.\n\nExplore it and detail it if you want.',
  understoodCreatedByFinding: 'Understood',
  translatingTesk: 'Translating Quick Action...',
  deletingTesk: 'Deleting Quick Action...',
  editSuggestedTagsTitle: 'Where else could happen?',
});
