import { messageScope } from 'app/utils/messages';

export const messages = messageScope('tovima.containers.SimilarTesks', {
  similarTesks: { id: 'status.similarTesks', text: 'Similar Tesks' },
  teskType: 'Improvement idea',
  alertMessage:
    'We have found {totalSimilarTesks, plural, one{one similar Tesk} other{# similar Tesks}} to the one you want to create.',
  closeButton: 'Close',
});

/** By the condition of an idea. */
export const statusMessages = messageScope('tovima.containers.SimilarTesks.status', {
  notImplemented: 'Not implemented',
  failed: 'Learned',
  learned: 'Learned',
  implemented: 'Completed',
  completed: 'Completed',
  inProgress: 'In progress',
  validated: 'Validated',
});
