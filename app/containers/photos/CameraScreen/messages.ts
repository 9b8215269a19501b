import { messageScope } from 'app/utils/messages';

export const messages = messageScope('tovima.containers.Camera', {
  errorTakingPhotoTitle: 'Error taking your photo',
  tryAgainMessage: 'Please try again.',
  errorPermissionTitle: 'We need your permission to take and save photos',
  // What screen readers say for the controls.
  flash: 'Flash: {flashMode, select, on {on} off {off} other {automatic}}',
  switchCamera: 'Switch camera',
});
