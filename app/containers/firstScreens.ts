import { ExplorerScreen } from './feed/ExplorerScreen/ExplorerScreen';
import { HomeScreen } from './feed/HomeScreen/HomeScreen';
import { NotificationsScreen } from './feed/NotificationsScreen/NotificationsScreen';
import { AuthLoadingScreen } from './frame/AuthLoadingScreen/AuthLoadingScreen';
import { MenuScreen } from './frame/MenuScreen/MenuScreen';
import { LoginScreen } from './signIn/LoginScreen/LoginScreen';
import { PasswordScreen } from './signIn/PasswordScreen/PasswordScreen';
import { WelcomeScreen } from './signIn/WelcomeScreen/WelcomeScreen';

/** What people see first. Browsers start with these. */
export const firstScreens = {
  ExplorerScreen: () => ExplorerScreen,
  HomeScreen: () => HomeScreen,
  NotificationsScreen: () => NotificationsScreen,
  AuthLoadingScreen: () => AuthLoadingScreen,
  MenuScreen: () => MenuScreen,
  LoginScreen: () => LoginScreen,
  PasswordScreen: () => PasswordScreen,
  WelcomeScreen: () => WelcomeScreen,
};
