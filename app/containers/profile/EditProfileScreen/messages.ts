import { messageScope } from 'app/utils/messages';

export const messages = messageScope('tovima.Profile.EditPersonalInformation', {
  title: 'Personal Information',
  save: 'Save',
  firstNameLabel: 'First Name',
  firstNamePlaceholder: 'Robin',
  lastNameLabel: 'Last Name',
  lastNamePlaceholder: 'Winter',
  nicknameLabel: 'Nickname',
  nicknamePlaceholder: 'Rob',
  emailLabel: 'Email',
  jobPositionLabel: 'Job Position',
  jobPositionPlaceholder: 'Assembly Supervisor',
  employeeIdLabel: { id: 'employeIdLabel', text: 'Employee ID' },
  employeeIdPlaceholder: '153682',
  locationLabel: 'Location',
  tagsLabel: 'Tags',
  requiredField: 'This field is required.',
  invalidCharacterError: "Remove the '{invalidCharacter}' character to continue",
});
