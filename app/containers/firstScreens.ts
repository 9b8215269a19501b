import { AuthLoadingScreen } from './AuthLoadingScreen/AuthLoadingScreen';
import { ExplorerScreen } from './ExplorerScreen/ExplorerScreen';
import { HomeScreen } from './HomeScreen/HomeScreen';
import { LoginScreen } from './LoginScreen/LoginScreen';
import { NotificationsScreen } from './NotificationsScreen/NotificationsScreen';
import { PasswordScreen } from './PasswordScreen/PasswordScreen';
import { MenuScreen } from './TabMenus/MenuScreen';
import { WelcomeScreen } from './WelcomeScreen/WelcomeScreen';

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
