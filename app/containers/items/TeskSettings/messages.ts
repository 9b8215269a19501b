import { messageScope } from 'app/utils/messages';

/** What the settings of ideas and quick actions say, and the pickers that they open. */
export const messages = messageScope('tovima.containers.TeskSettings', {
  challenge: 'Challenge',
  location: 'Location',
  name: 'Tesk name',
  saveAction: 'Save',
  tags: 'Tags',
  title: 'About',
  challengeStarts: 'Starts {formattedDate}',
  challengeEnds: 'Ends {formattedDate}',
  challengeClosed: 'Closed {formattedDate}',
  priority: 'Priority',
  priorityLabel: 'Priority',
  low: 'Low',
  medium: 'Medium',
  high: 'High',
  noPriority: 'No Priority',
  createdOn: 'Created on',
  completedOn: 'Completed on',
  validatedBy: 'Validated by',
  financiallyValidatedBy: 'Financially Validated by',
});
