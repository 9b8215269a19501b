/* eslint-disable @typescript-eslint/no-require-imports */
import type { ComponentType } from 'react';

import type { Navigation } from 'app/services/navigation/types';

type Screen = () => ComponentType<{ navigation: Navigation }>;

const interim: Screen = () => require('./InterimScreen/InterimScreen').InterimScreen;
const interimTab: Screen = () => require('./InterimScreen/InterimTab').InterimTab;

/**
 * The one place from which the route tree takes the app's screens. A screen's module loads when the
 * screen is first drawn.
 */
export const containersIndex = {
  AboutScreen: interim,
  AccountSettingsScreen: interim,
  AddImprovementIdeaTeam: interim,
  AddQuickActionTeam: interim,
  AuthLoadingScreen: () => require('./AuthLoadingScreen/AuthLoadingScreen').AuthLoadingScreen,
  CameraScreen: interim,
  ChallengeSettingsLocation: interim,
  ChallengeSettingsTags: interim,
  ChallengeViewScreen: interim,
  ChangePasswordScreen: interim,
  ConfirmAccountLocation: () =>
    require('./ConfirmAccountLocation/ConfirmAccountLocation').ConfirmAccountLocation,
  CreateChallengeScreen: interim,
  CreateImprovementIdeaScreen: interim,
  CreateQuickAction: interim,
  EditCategoriesProperty: interim,
  EditChoiceProperty: interim,
  EditFinancialProperty: interim,
  EditFinancialValidationField: interim,
  EditProfileLocationsScreen: interim,
  EditProfileScreen: interim,
  EditProfileTagsScreen: interim,
  EditSituationTypes: interim,
  EditSkillsScreen: interim,
  EditTeskTextProperty: interim,
  EditTextProperty: interim,
  EditTimeProperty: interim,
  ExplorerScreen: interimTab,
  FilterTeskScreen: interim,
  FindingAddressScreen: interim,
  FindingAssigneesScreen: interim,
  FindingEditScreen: interim,
  FindingScreen: interim,
  FindingsToAddressScreen: interim,
  ForgotPasswordScreen: () =>
    require('./ForgotPasswordScreen/ForgotPasswordScreen').ForgotPasswordScreen,
  GroupDetailsScreen: interim,
  HelpScreen: () => require('./HelpScreen/HelpScreen').HelpScreen,
  HomeScreen: interimTab,
  ImageGallery: interim,
  ImprovementIdeaCommentsScreen: interim,
  ImprovementIdeaSettingsScreen: interim,
  ImprovementIdeaShare: interim,
  ImprovementIdeaValidationScreen: interim,
  ImprovementIdeaViewScreen: interim,
  LanguageScreen: interim,
  LegalSettingsScreen: interim,
  LoginScreen: () => require('./LoginScreen/LoginScreen').LoginScreen,
  MediaManagementScreen: interim,
  MenuScreen: () => require('./TabMenus/MenuScreen').MenuScreen,
  NotesScreen: interim,
  NotificationsScreen: interimTab,
  OfflineInfoScreen: () => require('./OfflineInfoScreen/OfflineInfoScreen').OfflineInfoScreen,
  PasswordScreen: () => require('./PasswordScreen/PasswordScreen').PasswordScreen,
  ProblemSolvingScreen: () =>
    require('./ProblemSolvingScreen/ProblemSolvingScreen').ProblemSolvingScreen,
  ProfileScreen: interim,
  ProfileSettingsScreen: interim,
  QuickActionCommentsScreen: interim,
  QuickActionSettingsScreen: interim,
  QuickActionShare: interim,
  QuickActionSolverSelectList: interim,
  QuickActionSuggestedTags: interim,
  QuickActionValidationScreen: interim,
  QuickActionViewScreen: interim,
  RegisterAccountLocation: () =>
    require('./RegisterAccountLocation/RegisterAccountLocation').RegisterAccountLocation,
  RegisterScreen: () => require('./RegisterScreen/RegisterScreen').RegisterScreen,
  RoutineDefinitionScreen: interim,
  RoutineDetailScreen: interim,
  RoutineEditScreen: interim,
  RoutineTagsScreen: interim,
  RoutineTeamScreen: interim,
  RoutinesScreen: interim,
  SimilarTesksScreen: interim,
  TeamAccountChooserScreen: interim,
  TeamDetailsScreen: interim,
  TeamListScreen: interim,
  TeskSettingsChallenges: interim,
  TeskSettingsLocation: interim,
  TeskSettingsPriority: interim,
  TeskSettingsTags: interim,
  UpdateChallengeScreen: interim,
  UploadMediaScreen: interim,
  ValidationFiltersScreen: interim,
  ValidationsScreen: interim,
  WelcomeScreen: () => require('./WelcomeScreen/WelcomeScreen').WelcomeScreen,
} satisfies Record<string, Screen>;
