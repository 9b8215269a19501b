import { messageScope } from 'app/utils/messages';

export const messages = messageScope('tovima.containers.QuickActionViewScreenAfterTab', {
  complete: 'Stage complete',
  inProgress: 'In progress',
  solutionTitle: { id: 'actionTaken', text: 'What did you do?' },
  suggestedTagsTitle: { id: 'otherPlaces', text: 'Could this problem happen elsewhere?' },
  whoSolvedTitle: { id: 'whoSolved', text: 'Who solved this problem?' },
  save: 'Save',
  solutionPlaceholder: 'Write something about what you did to solve the situation',
  completeQuickAction: 'Complete quick action',
  missingFieldsTitle: 'Missing Fields:',
  missingFieldsMessage:
    "To begin this stage, you need to complete some information from before's stage.",
  missingFieldsMessageAction: 'Review',
  afterStageInfoModalTitle: 'Hooray!',
  afterStageInfoModalMessage:
    'You have successfully completed this Tesk. Do you want to add the impacts?',
  afterStageInfoModalAction: 'Go to Review',
  afterStageInfoModalClose: 'Close',
});
