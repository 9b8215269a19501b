import { messageScope } from 'app/utils/messages';

export const messages = messageScope('tovima.containers.AdjustTeskScreen', {
  in_progress: 'In Progress',
  complete: 'Stage complete',
  solution_question: "What's the solution?",
  solution_question_placeholder:
    'What will change in the standard, process, checklist, design, etc., so this solution endures?',
  reviewNotImplementedExplanationLabel: 'What do you need to implement it?',
  reviewNotImplementedExplanationPlaceholder:
    'Please, write the reasons why this solution was not implemented.',
  save_action: 'Save',
  missing_fields_validation:
    'Missing Fields: To continue with this stage fill the incomplete fields in the last stage.',
  missingFieldsActionValidation: 'Review',
  suggestTitle: 'Suggest this Tesk to another place',
  tagsScreenTitle: 'Suggest Tesk to another place',
  completeTeskLabel: 'Mark this Tesk as completed',
  completedTeskDialogTitle: 'Hooray!',
  completedTeskDialogMessage:
    'You have successfully completed this Tesk. Do you want to add the impacts?',
  completedTeskDialogOkButton: 'Go to Review',
  completedTeskDialogCloseButton: 'Close',
});
