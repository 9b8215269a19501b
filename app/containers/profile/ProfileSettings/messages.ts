import { messageScope } from 'app/utils/messages';

/** The texts of all settings screens but the language's. */
export const messages = messageScope('tovima.containers.Profile.status', {
  settings: 'Settings',
  account: 'Account',
  about: 'About this app',
  legalInformation: 'Legal Information',
  termsOfService: 'Terms of Service',
  privacyPolicy: 'Privacy Policy',
  version: 'Version {version}-build.{buildVersion}',
  copyright: '© {year} Mendu. All rights reserved.',

  changePassword: 'Change Password',
  language: 'Language',
  emailNotifications: 'Email Notifications',
  emailNotificationsText:
    'Receive email notifications of all the activity that happens in your site.',
  weeklyReport: 'Weekly Report',
  weeklyReportText: 'Receive a weekly report of your activity and the activity of your site.',
  pushNotifications: 'Push Notifications',
  pushNotificationsText:
    'Receive push notifications on all mobile devices where you are logged in.',
  shareAnalytics: 'Share Analytics with Mendu',
  shareAnalyticsText1:
    'We collect some information about your activity to bring the best experience possible ever.',
  shareAnalyticsText2:
    'If you disable this option, you will not be able to contact us for support through the chat and you will have to send us an email.',

  newPassword: 'New Password',
  confirmPassword: 'Confirm New Password',
  security: 'Security',
  passwordNotMatch: "The password confirmation doesn't match.",
  updatePassword: 'Update Password',
  passwordUpdateSuccess: 'Password Update Success!',
  passwordUpdateError: 'Password Update Error.',
  weak: 'Weak',
  shabby: 'Not too shabby',
  strong: "That's strong",
  excellent: 'Excellent!',
});
