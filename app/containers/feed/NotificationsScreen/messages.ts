import { messageScope } from 'app/utils/messages';

export const messages = messageScope('tovima.containers.NotificationsScreen', {
  title: 'Notifications',
  noNotifications: 'No notifications yet',
  stayTuned: 'Stay tuned! Notifications about your activity will show up here',
  offlineStateTitle: 'Not available',
  offlineStateMessage:
    "We can't load your notifications in Offline mode.\nPlease try again when there is a stable internet conection.",
});
