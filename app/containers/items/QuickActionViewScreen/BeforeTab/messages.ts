import { messageScope } from 'app/utils/messages';

export const messages = messageScope('tovima.containers.QuickActionViewScreenBeforeTab', {
  complete: 'Stage complete',
  inProgress: 'In progress',
  situation: "What's the problem?",
  situationEditTitle: "What's the problem?",
  situationPlaceholder: 'Write something about the problem',
  situationMainAction: 'Save',
  situationTypes: 'What type of problem have you detected?',
  situationTypesTitle: 'Type of situation',
  situationTypesMainAction: 'Save',
  benefitsTitle: 'How will this benefit the company?',
  benefitsEditCategoriesPropertyTitle: 'Benefits',
  benefitsMainAction: 'Save',
});
