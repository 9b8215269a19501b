import { messageScope } from 'app/utils/messages';

export const messages = messageScope('tovima.containers.ChallengeFormScreen', {
  createTitle: 'Create New Challenge',
  create: 'Create',
  editTitle: 'Edit Challenge',
  edit: 'Update',
  save: 'Save',
  attributes: 'Attributes',
  tags: 'Tags',
  challengeName: 'Name',
  category: 'Category',
  objective: 'Objective',
  kpi: 'KPI',
  startDate: 'Start date',
  finishDate: 'Finish date',
  description: 'Description',
  addRewards: 'Add rewards field',
  rewards: 'Rewards',
  attributesCounter:
    '{attributeName}{ attributesCount, plural,\n      one {}\n      other {, and {attributesCountMinusOne} more}\n    }',
  creatingChallenge: 'Creating your challenge',
  updatingChallenge: 'Updating your challenge',
  emptyStateObjectivesText: {
    id: 'emptyStateObjectivesText1',
    text: 'There is no objective added yet. You can add one on your Organization Settings in the web platform.',
  },
  emptyStateObjectivesLabelText: 'Objective',
  invalidCharacterError: "Remove the '{invalidCharacter}' character to continue",
});
