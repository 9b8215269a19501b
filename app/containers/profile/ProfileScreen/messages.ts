import { messageScope } from 'app/utils/messages';

export const messages = messageScope('tovima.containers.Profile', {
  takePicture: 'Take picture',
  selectPicture: 'Select picture',
  deletePicture: 'Delete picture',
  deleteImageConfirmationTitle: 'Delete profile picture?',
  deleteImageConfirmationMessage: 'Are you sure you want to delete your profile picture? ',
  deleteButton: 'Delete',
  cancelButton: 'Cancel',
  changePicture: 'Change profile picture',
  showPicture: 'Profile picture',
  offlineAlert:
    'Without a stable Internet connection the latest content of your user profile cannot be loaded.',
  offlineAlertThirdPerson:
    'Without a stable Internet connection the latest content of the user profile cannot be loaded.',
  understoodOfflineAlert: 'Understood',
  offlineTitle: "Can't load Tesk content",
  offlineMessage: 'Network connectivity limited or unavailable.\nPlease try again later.',
  pointsLabel: { id: 'status.pointsLabel', text: 'Points' },
  activity: { id: 'status.activity', text: 'Activity' },
  myTesks: { id: 'status.myTesks', text: 'Tesks' },
  aboutMe: { id: 'status.aboutMe', text: 'About' },
});
