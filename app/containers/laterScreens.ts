import { NotesScreen } from 'app/containers/editors/NotesScreen/NotesScreen';

import { AboutScreen } from './profile/AboutScreen/AboutScreen';
import { AccountSettingsScreen } from './profile/AccountSettingsScreen/AccountSettingsScreen';
import { AddImprovementIdeaTeam } from './items/AddImprovementIdeaTeam/AddImprovementIdeaTeam';
import { AddQuickActionTeam } from './items/AddQuickActionTeam/AddQuickActionTeam';
import { CameraScreen } from './photos/CameraScreen/CameraScreen';
import { ChallengeSettingsLocation } from './challenges/ChallengeSettingsLocation/ChallengeSettingsLocation';
import { ChallengeSettingsTags } from './challenges/ChallengeSettingsTags/ChallengeSettingsTags';
import { ChallengeViewScreen } from './challenges/ChallengeViewScreen/ChallengeViewScreen';
import { ChangePasswordScreen } from './profile/ChangePasswordScreen/ChangePasswordScreen';
import { ConfirmAccountLocation } from './signIn/ConfirmAccountLocation/ConfirmAccountLocation';
import { CreateChallengeScreen } from './challenges/CreateChallengeScreen/CreateChallengeScreen';
import { CreateImprovementIdeaScreen } from './items/CreateImprovementIdeaScreen/CreateImprovementIdeaScreen';
import { CreateQuickAction } from './items/CreateQuickAction/CreateQuickAction';
import { EditCategoriesProperty } from './editors/EditCategoriesProperty/EditCategoriesProperty';
import { EditChoiceProperty } from './editors/EditChoiceProperty/EditChoiceProperty';
import { EditFinancialProperty } from './editors/EditFinancialProperty/EditFinancialProperty';
import { EditFinancialValidationField } from './validation/EditFinancialValidationField/EditFinancialValidationField';
import { EditTeskTextProperty } from './editors/EditTeskTextProperty/EditTeskTextProperty';
import { EditTextProperty } from './editors/EditTextProperty/EditTextProperty';
import { EditTimeProperty } from './editors/EditTimeProperty/EditTimeProperty';
import { EditProfileLocationsScreen } from './profile/EditProfileLocationsScreen/EditProfileLocationsScreen';
import { EditProfileScreen } from './profile/EditProfileScreen/EditProfileScreen';
import { EditProfileTagsScreen } from './profile/EditProfileTagsScreen/EditProfileTagsScreen';
import { EditSkillsScreen } from './profile/EditSkillsScreen/EditSkillsScreen';
import { ProfileScreen } from './profile/ProfileScreen/ProfileScreen';
import { FilterTeskScreen } from './feed/FilterTeskScreen/FilterTeskScreen';
import { FindingAddressScreen } from './routines/FindingAddressScreen/FindingAddressScreen';
import { FindingAssigneesScreen } from './routines/FindingAssigneesScreen/FindingAssigneesScreen';
import { FindingEditScreen } from './routines/FindingEditScreen/FindingEditScreen';
import { FindingScreen } from './routines/FindingScreen/FindingScreen';
import { FindingsToAddressScreen } from './routines/FindingsToAddressScreen/FindingsToAddressScreen';
import { ForgotPasswordScreen } from './signIn/ForgotPasswordScreen/ForgotPasswordScreen';
import { GroupDetailsScreen } from './feed/GroupDetailsScreen/GroupDetailsScreen';
import { HelpScreen } from './profile/HelpScreen/HelpScreen';
import { ImageGallery } from './photos/ImageGallery/ImageGallery';
import { ImprovementIdeaSettingsScreen } from './items/ImprovementIdeaSettingsScreen/ImprovementIdeaSettingsScreen';
import { ImprovementIdeaValidationScreen } from './validation/ImprovementIdeaValidationScreen/ImprovementIdeaValidationScreen';
import { ImprovementIdeaViewScreen } from './items/ImprovementIdeaViewScreen/ImprovementIdeaViewScreen';
import { LanguageScreen } from './profile/LanguageScreen/LanguageScreen';
import { LegalSettingsScreen } from './profile/LegalSettingsScreen/LegalSettingsScreen';
import { MediaManagementScreen } from './photos/MediaManagementScreen/MediaManagementScreen';
import { OfflineInfoScreen } from './frame/OfflineInfoScreen/OfflineInfoScreen';
import { ProblemSolvingScreen } from './items/ProblemSolvingScreen/ProblemSolvingScreen';
import { ProfileSettingsScreen } from './profile/ProfileSettingsScreen/ProfileSettingsScreen';
import { QuickActionSettingsScreen } from './items/QuickActionSettingsScreen/QuickActionSettingsScreen';
import { QuickActionValidationScreen } from './validation/QuickActionValidationScreen/QuickActionValidationScreen';
import { QuickActionSolverSelectList } from './items/QuickActionViewScreen/AfterTab/QuickActionSolverSelectList';
import { QuickActionSuggestedTags } from './items/QuickActionViewScreen/AfterTab/QuickActionSuggestedTags';
import { EditSituationTypes } from './items/QuickActionViewScreen/BeforeTab/EditSituationTypes';
import { QuickActionViewScreen } from './items/QuickActionViewScreen/QuickActionViewScreen';
import { RegisterAccountLocation } from './signIn/RegisterAccountLocation/RegisterAccountLocation';
import { RegisterScreen } from './signIn/RegisterScreen/RegisterScreen';
import { RoutineDefinitionScreen } from './routines/RoutineDefinitionScreen/RoutineDefinitionScreen';
import { RoutineDetailScreen } from './routines/RoutineDetailScreen/RoutineDetailScreen';
import { RoutineEditScreen } from './routines/RoutineEditScreen/RoutineEditScreen';
import { RoutinesScreen } from './routines/RoutinesScreen/RoutinesScreen';
import { RoutineTagsScreen } from './routines/RoutineTagsScreen/RoutineTagsScreen';
import { RoutineTeamScreen } from './routines/RoutineTeamScreen/RoutineTeamScreen';
import { ImprovementIdeaShare, QuickActionShare } from './items/ShareTeskScreen/ShareTeskScreen';
import { SimilarTesksScreen } from './items/SimilarTesksScreen/SimilarTesksScreen';
import {
  ImprovementIdeaCommentsScreen,
  QuickActionCommentsScreen,
} from './items/TeskCommentsScreen/TeskCommentsScreen';
import { TeamAccountChooserScreen } from './teams/TeamAccountChooserScreen/TeamAccountChooserScreen';
import { TeamDetailsScreen } from './teams/TeamDetailsScreen/TeamDetailsScreen';
import { TeamListScreen } from './teams/TeamListScreen/TeamListScreen';
import { TeskSettingsChallenges } from './items/TeskSettingsChallenges/TeskSettingsChallenges';
import { TeskSettingsLocation } from './items/TeskSettingsLocation/TeskSettingsLocation';
import { TeskSettingsPriority } from './items/TeskSettingsPriority/TeskSettingsPriority';
import { TeskSettingsTags } from './items/TeskSettingsTags/TeskSettingsTags';
import { UpdateChallengeScreen } from './challenges/UpdateChallengeScreen/UpdateChallengeScreen';
import { UploadMediaScreen } from './photos/UploadMediaScreen/UploadMediaScreen';
import { ValidationFiltersScreen } from './validation/ValidationFiltersScreen/ValidationFiltersScreen';
import { ValidationsScreen } from './validation/ValidationsScreen/ValidationsScreen';

/** All others. Browsers get them as a script of their own when the first ones are there. */
export const laterScreens = {
  AboutScreen: () => AboutScreen,
  AccountSettingsScreen: () => AccountSettingsScreen,
  AddImprovementIdeaTeam: () => AddImprovementIdeaTeam,
  AddQuickActionTeam: () => AddQuickActionTeam,
  CameraScreen: () => CameraScreen,
  ChallengeSettingsLocation: () => ChallengeSettingsLocation,
  ChallengeSettingsTags: () => ChallengeSettingsTags,
  ChallengeViewScreen: () => ChallengeViewScreen,
  ChangePasswordScreen: () => ChangePasswordScreen,
  ConfirmAccountLocation: () => ConfirmAccountLocation,
  CreateChallengeScreen: () => CreateChallengeScreen,
  CreateImprovementIdeaScreen: () => CreateImprovementIdeaScreen,
  CreateQuickAction: () => CreateQuickAction,
  EditCategoriesProperty: () => EditCategoriesProperty,
  EditChoiceProperty: () => EditChoiceProperty,
  EditFinancialProperty: () => EditFinancialProperty,
  EditFinancialValidationField: () => EditFinancialValidationField,
  EditProfileLocationsScreen: () => EditProfileLocationsScreen,
  EditProfileScreen: () => EditProfileScreen,
  EditProfileTagsScreen: () => EditProfileTagsScreen,
  EditSituationTypes: () => EditSituationTypes,
  EditSkillsScreen: () => EditSkillsScreen,
  EditTeskTextProperty: () => EditTeskTextProperty,
  EditTextProperty: () => EditTextProperty,
  EditTimeProperty: () => EditTimeProperty,
  FilterTeskScreen: () => FilterTeskScreen,
  FindingAddressScreen: () => FindingAddressScreen,
  FindingAssigneesScreen: () => FindingAssigneesScreen,
  FindingEditScreen: () => FindingEditScreen,
  FindingScreen: () => FindingScreen,
  FindingsToAddressScreen: () => FindingsToAddressScreen,
  ForgotPasswordScreen: () => ForgotPasswordScreen,
  GroupDetailsScreen: () => GroupDetailsScreen,
  HelpScreen: () => HelpScreen,
  ImageGallery: () => ImageGallery,
  ImprovementIdeaCommentsScreen: () => ImprovementIdeaCommentsScreen,
  ImprovementIdeaSettingsScreen: () => ImprovementIdeaSettingsScreen,
  ImprovementIdeaShare: () => ImprovementIdeaShare,
  ImprovementIdeaValidationScreen: () => ImprovementIdeaValidationScreen,
  ImprovementIdeaViewScreen: () => ImprovementIdeaViewScreen,
  LanguageScreen: () => LanguageScreen,
  LegalSettingsScreen: () => LegalSettingsScreen,
  MediaManagementScreen: () => MediaManagementScreen,
  NotesScreen: () => NotesScreen,
  OfflineInfoScreen: () => OfflineInfoScreen,
  ProblemSolvingScreen: () => ProblemSolvingScreen,
  ProfileScreen: () => ProfileScreen,
  ProfileSettingsScreen: () => ProfileSettingsScreen,
  QuickActionCommentsScreen: () => QuickActionCommentsScreen,
  QuickActionSettingsScreen: () => QuickActionSettingsScreen,
  QuickActionShare: () => QuickActionShare,
  QuickActionSolverSelectList: () => QuickActionSolverSelectList,
  QuickActionSuggestedTags: () => QuickActionSuggestedTags,
  QuickActionValidationScreen: () => QuickActionValidationScreen,
  QuickActionViewScreen: () => QuickActionViewScreen,
  RegisterAccountLocation: () => RegisterAccountLocation,
  RegisterScreen: () => RegisterScreen,
  RoutineDefinitionScreen: () => RoutineDefinitionScreen,
  RoutineDetailScreen: () => RoutineDetailScreen,
  RoutineEditScreen: () => RoutineEditScreen,
  RoutineTagsScreen: () => RoutineTagsScreen,
  RoutineTeamScreen: () => RoutineTeamScreen,
  RoutinesScreen: () => RoutinesScreen,
  SimilarTesksScreen: () => SimilarTesksScreen,
  TeamAccountChooserScreen: () => TeamAccountChooserScreen,
  TeamDetailsScreen: () => TeamDetailsScreen,
  TeamListScreen: () => TeamListScreen,
  TeskSettingsChallenges: () => TeskSettingsChallenges,
  TeskSettingsLocation: () => TeskSettingsLocation,
  TeskSettingsPriority: () => TeskSettingsPriority,
  TeskSettingsTags: () => TeskSettingsTags,
  UpdateChallengeScreen: () => UpdateChallengeScreen,
  UploadMediaScreen: () => UploadMediaScreen,
  ValidationFiltersScreen: () => ValidationFiltersScreen,
  ValidationsScreen: () => ValidationsScreen,
};
