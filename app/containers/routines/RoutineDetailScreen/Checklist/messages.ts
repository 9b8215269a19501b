import { messageScope } from 'app/utils/messages';

export const messages = messageScope('tovima.containers.Checklist', {
  sliderValueLabel: 'Selected value: {value}',
  noneValueLabel: 'None',
  completeRoutineButton: 'Complete Routine',
  editResponsesButton: 'Edit responses',
  saveResponsesButton: 'Save responses',
  findingCreatedMessage: { id: 'findingAddedMessage', text: 'Finding created successfully' },
});
