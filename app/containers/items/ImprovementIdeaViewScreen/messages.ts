import { messageScope } from 'app/utils/messages';

export const messages = messageScope('tovima.containers.TezkViewScreen', {
  teskSettings: 'About',
  share: 'Share',
  addToChallenge: 'Add to Challenge',
  comments: 'Comments',
  notes: 'Notes',
  validate: 'Validate',
  delete: 'Delete',
  plan: '{context, select, pdca {Plan} mendu {Relate}}',
  do: '{context, select, pdca {Do} mendu {Experiment}}',
  check: '{context, select, pdca {Check} mendu {Verify}}',
  adjust: '{context, select, pdca {Adjust} mendu {Expand}}',
  review: 'Review',
  points: '{points, plural, one {# point} other {# points}}',
  improvementIdea: 'Improvement Idea',
  deleteError: 'There was a problem deleting your tesk.',
  unsyncContentAlert:
    "There's some content not uploaded yet. When you have an Internet connection the changes will be synchronized.",
  understoodUnsyncContentAlert: 'Understood',
  teskFromFindingMessage:
    "Let's address this opportunity of improvement by understanding the problem, taking an experimental approach and learning from it.",
  translatingTesk: 'Translating Improvement Idea...',
});
