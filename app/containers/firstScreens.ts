import { MenuScreen } from 'app/containers/frame/MenuScreen/MenuScreen';

import { AuthLoadingScreen } from './frame/AuthLoadingScreen/AuthLoadingScreen';
import { ExplorerScreen } from './feed/ExplorerScreen/ExplorerScreen';
import { HomeScreen } from './feed/HomeScreen/HomeScreen';
import { LoginScreen } from './signIn/LoginScreen/LoginScreen';
import { NotificationsScreen } from './feed/NotificationsScreen/NotificationsScreen';
import { PasswordScreen } from './signIn/PasswordScreen/PasswordScreen';
import { WelcomeScreen } from './signIn/WelcomeScreen/WelcomeScreen';

/** What people see first. Browsers start with these. */
export const firstScreens = {
  AuthLoadingScreen: () => AuthLoadingScreen,
  ExplorerScreen: () => ExplorerScreen,
  HomeScreen: () => HomeScreen,
  LoginScreen: () => LoginScreen,
  MenuScreen: () => MenuScreen,
  NotificationsScreen: () => NotificationsScreen,
  PasswordScreen: () => PasswordScreen,
  WelcomeScreen: () => WelcomeScreen,
};
