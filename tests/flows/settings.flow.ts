/*
 * Changes the language, the password and the analytics choice in the account settings, and checks
 * each by its effect rather than by a message alone. The language must show in the menu and in the
 * page's lang attribute, the password at the next sign-in, and the choice when the screen is
 * opened again.
 */
import { flow, press, see, signIn, theBackend, thePage, type } from '../support/flow';

const openSettings = async (menu = 'Menu', settings = 'Settings') => {
  await press(menu);
  await press(settings);
};

const pageLanguage = () => thePage().locator('html').getAttribute('lang');

flow('the app speaks another language, and the first one again', async () => {
  await signIn();
  // Each row has the labels of the language that is on when its pass begins: the first is pressed
  // in English and ends in ja, so the second needs Japanese labels to get back to en.
  for (const [menu, settings, account, title, language, save, code] of [
    ['Menu', 'Settings', 'Account', 'Language', '日本語', 'Save', 'ja'],
    ['メニュー', '設定', 'アカウント', '言語', 'English (US)', '保存', 'en'],
  ] as const) {
    await openSettings(menu, settings);
    await press(account);
    await press(title);
    await press(language);
    await press(save);
    await see(code === 'ja' ? 'メニュー' : 'Menu');
    expect(await pageLanguage()).toBe(code);
  }
});

flow('a new password opens the account, the old one no longer', async () => {
  await signIn();
  await openSettings();
  await press('Account');
  await press('Change Password');
  await type('New Password', 'Kiefer am Hang 7');
  await type('Confirm New Password', 'Kiefer am Hang 7');
  await press('Update Password');
  await see('Password Update Success!');
  // One step back for each of Change Password, Account and Settings.
  for (let page = 0; page < 3; page++) await press('header__left');
  await press('Menu');
  await press('Log out');
  await press('welcome-button-login');
  await type('Email / Username', 'anna@example.com');
  await press('login-button-continue');
  await type('Password', theBackend().password);
  await press('password-button-login');
  await see('Invalid password or email.');
  await press('OK');
  await type('Password', 'Kiefer am Hang 7');
  await press('password-button-login');
  await see('Menu');
});

flow('who opts out of analytics stays out', async () => {
  await signIn();
  await openSettings();
  await press('Account');
  const analytics = thePage().getByLabel('Share Analytics with Mendu');
  // Read first, so that the test holds whichever way the account begins: on has to become off, and
  // off on.
  const before = await analytics.isChecked();
  await press(analytics);
  await press('header__left');
  await press('Account');
  await see('Share Analytics with Mendu');
  expect(await analytics.last().isChecked()).toBe(!before);
});
