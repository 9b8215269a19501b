import { messageScope } from 'app/utils/messages';

export const messages = messageScope('tovima.containers.CheckTeskScreen', {
  alertTitle: 'Mark as Learned?',
  alertMessage:
    'If your mark this Tesk as Learned the data on the consecutive stages will be erased. Do you want to proceed?',
  alertProceed: 'Proceed',
  alertCancel: 'Cancel',
  inProgress: { id: 'in_progress', text: 'In Progress' },
  complete: 'Stage complete',
  experimentQuestion: { id: 'experiment_question', text: 'Did the experiment work?' },
  learnQuestion: { id: 'learn_question', text: 'What did you learn?' },
  placeholder:
    'We only learn when we fail. What would you do differently next time? What was unexpected?',
  missingFieldsMessage: {
    id: 'missing_fields',
    text: 'Missing Fields: To continue with this stage fill the incomplete fields in the last stage.',
  },
  missingFieldsAction: { id: 'missing_fields_action', text: 'Review' },
  finishAction: { id: 'finish_action', text: 'Finish Tesk' },
  modalTitle: { id: 'modal_title', text: 'Now you are wiser' },
  modalMessage: {
    id: 'modal_message',
    text: 'The experiment did not work but today we learned something new. \n\nDo you want to create a new Tesk?',
  },
  yes: { id: 'button_yes', text: 'Yes' },
  no: { id: 'button_no', text: 'No' },
  saveAction: { id: 'save', text: 'Save' },
});
