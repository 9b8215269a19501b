import { ChallengeSettingsLocation } from './challenges/ChallengeSettingsLocation/ChallengeSettingsLocation';
import { ChallengeSettingsTags } from './challenges/ChallengeSettingsTags/ChallengeSettingsTags';
import { ChallengeViewScreen } from './challenges/ChallengeViewScreen/ChallengeViewScreen';
import { CreateChallengeScreen } from './challenges/CreateChallengeScreen/CreateChallengeScreen';
import { UpdateChallengeScreen } from './challenges/UpdateChallengeScreen/UpdateChallengeScreen';
import { EditCategoriesProperty } from './editors/EditCategoriesProperty/EditCategoriesProperty';
import { EditChoiceProperty } from './editors/EditChoiceProperty/EditChoiceProperty';
import { EditFinancialProperty } from './editors/EditFinancialProperty/EditFinancialProperty';
import { EditTeskTextProperty } from './editors/EditTeskTextProperty/EditTeskTextProperty';
import { EditTextProperty } from './editors/EditTextProperty/EditTextProperty';
import { EditTimeProperty } from './editors/EditTimeProperty/EditTimeProperty';
import { NotesScreen } from './editors/NotesScreen/NotesScreen';
import { FilterTeskScreen } from './feed/FilterTeskScreen/FilterTeskScreen';
import { GroupDetailsScreen } from './feed/GroupDetailsScreen/GroupDetailsScreen';
import { OfflineInfoScreen } from './frame/OfflineInfoScreen/OfflineInfoScreen';
import { AddImprovementIdeaTeam } from './items/AddImprovementIdeaTeam/AddImprovementIdeaTeam';
import { AddQuickActionTeam } from './items/AddQuickActionTeam/AddQuickActionTeam';
import { CreateImprovementIdeaScreen } from './items/CreateImprovementIdeaScreen/CreateImprovementIdeaScreen';
import { CreateQuickAction } from './items/CreateQuickAction/CreateQuickAction';
import { ImprovementIdeaSettingsScreen } from './items/ImprovementIdeaSettingsScreen/ImprovementIdeaSettingsScreen';
import { ImprovementIdeaViewScreen } from './items/ImprovementIdeaViewScreen/ImprovementIdeaViewScreen';
import { ProblemSolvingScreen } from './items/ProblemSolvingScreen/ProblemSolvingScreen';
import { QuickActionSettingsScreen } from './items/QuickActionSettingsScreen/QuickActionSettingsScreen';
import { QuickActionSolverSelectList } from './items/QuickActionViewScreen/AfterTab/QuickActionSolverSelectList';
import { QuickActionSuggestedTags } from './items/QuickActionViewScreen/AfterTab/QuickActionSuggestedTags';
import { EditSituationTypes } from './items/QuickActionViewScreen/BeforeTab/EditSituationTypes';
import { QuickActionViewScreen } from './items/QuickActionViewScreen/QuickActionViewScreen';
import { ImprovementIdeaShare, QuickActionShare } from './items/ShareTeskScreen/ShareTeskScreen';
import { SimilarTesksScreen } from './items/SimilarTesksScreen/SimilarTesksScreen';
import {
  ImprovementIdeaCommentsScreen,
  QuickActionCommentsScreen,
} from './items/TeskCommentsScreen/TeskCommentsScreen';
import { TeskSettingsChallenges } from './items/TeskSettingsChallenges/TeskSettingsChallenges';
import { TeskSettingsLocation } from './items/TeskSettingsLocation/TeskSettingsLocation';
import { TeskSettingsPriority } from './items/TeskSettingsPriority/TeskSettingsPriority';
import { TeskSettingsTags } from './items/TeskSettingsTags/TeskSettingsTags';
import { CameraScreen } from './photos/CameraScreen/CameraScreen';
import { ImageGallery } from './photos/ImageGallery/ImageGallery';
import { MediaManagementScreen } from './photos/MediaManagementScreen/MediaManagementScreen';
import { UploadMediaScreen } from './photos/UploadMediaScreen/UploadMediaScreen';
import { AboutScreen } from './profile/AboutScreen/AboutScreen';
import { AccountSettingsScreen } from './profile/AccountSettingsScreen/AccountSettingsScreen';
import { ChangePasswordScreen } from './profile/ChangePasswordScreen/ChangePasswordScreen';
import { EditProfileLocationsScreen } from './profile/EditProfileLocationsScreen/EditProfileLocationsScreen';
import { EditProfileScreen } from './profile/EditProfileScreen/EditProfileScreen';
import { EditProfileTagsScreen } from './profile/EditProfileTagsScreen/EditProfileTagsScreen';
import { EditSkillsScreen } from './profile/EditSkillsScreen/EditSkillsScreen';
import { HelpScreen } from './profile/HelpScreen/HelpScreen';
import { LanguageScreen } from './profile/LanguageScreen/LanguageScreen';
import { LegalSettingsScreen } from './profile/LegalSettingsScreen/LegalSettingsScreen';
import { ProfileScreen } from './profile/ProfileScreen/ProfileScreen';
import { ProfileSettingsScreen } from './profile/ProfileSettingsScreen/ProfileSettingsScreen';
import { FindingAddressScreen } from './routines/FindingAddressScreen/FindingAddressScreen';
import { FindingAssigneesScreen } from './routines/FindingAssigneesScreen/FindingAssigneesScreen';
import { FindingEditScreen } from './routines/FindingEditScreen/FindingEditScreen';
import { FindingScreen } from './routines/FindingScreen/FindingScreen';
import { FindingsToAddressScreen } from './routines/FindingsToAddressScreen/FindingsToAddressScreen';
import { RoutineDefinitionScreen } from './routines/RoutineDefinitionScreen/RoutineDefinitionScreen';
import { RoutineDetailScreen } from './routines/RoutineDetailScreen/RoutineDetailScreen';
import { RoutineEditScreen } from './routines/RoutineEditScreen/RoutineEditScreen';
import { RoutinesScreen } from './routines/RoutinesScreen/RoutinesScreen';
import { RoutineTagsScreen } from './routines/RoutineTagsScreen/RoutineTagsScreen';
import { RoutineTeamScreen } from './routines/RoutineTeamScreen/RoutineTeamScreen';
import { ConfirmAccountLocation } from './signIn/ConfirmAccountLocation/ConfirmAccountLocation';
import { ForgotPasswordScreen } from './signIn/ForgotPasswordScreen/ForgotPasswordScreen';
import { RegisterAccountLocation } from './signIn/RegisterAccountLocation/RegisterAccountLocation';
import { RegisterScreen } from './signIn/RegisterScreen/RegisterScreen';
import { TeamAccountChooserScreen } from './teams/TeamAccountChooserScreen/TeamAccountChooserScreen';
import { TeamDetailsScreen } from './teams/TeamDetailsScreen/TeamDetailsScreen';
import { TeamListScreen } from './teams/TeamListScreen/TeamListScreen';
import { EditFinancialValidationField } from './validation/EditFinancialValidationField/EditFinancialValidationField';
import { ImprovementIdeaValidationScreen } from './validation/ImprovementIdeaValidationScreen/ImprovementIdeaValidationScreen';
import { QuickActionValidationScreen } from './validation/QuickActionValidationScreen/QuickActionValidationScreen';
import { ValidationFiltersScreen } from './validation/ValidationFiltersScreen/ValidationFiltersScreen';
import { ValidationsScreen } from './validation/ValidationsScreen/ValidationsScreen';

/** All others. Browsers get them as a script of their own when the first ones are there. */
export const laterScreens = {
  ChallengeSettingsLocation: () => ChallengeSettingsLocation,
  ChallengeSettingsTags: () => ChallengeSettingsTags,
  ChallengeViewScreen: () => ChallengeViewScreen,
  CreateChallengeScreen: () => CreateChallengeScreen,
  UpdateChallengeScreen: () => UpdateChallengeScreen,
  EditCategoriesProperty: () => EditCategoriesProperty,
  EditChoiceProperty: () => EditChoiceProperty,
  EditFinancialProperty: () => EditFinancialProperty,
  EditTeskTextProperty: () => EditTeskTextProperty,
  EditTextProperty: () => EditTextProperty,
  EditTimeProperty: () => EditTimeProperty,
  NotesScreen: () => NotesScreen,
  FilterTeskScreen: () => FilterTeskScreen,
  GroupDetailsScreen: () => GroupDetailsScreen,
  OfflineInfoScreen: () => OfflineInfoScreen,
  AddImprovementIdeaTeam: () => AddImprovementIdeaTeam,
  AddQuickActionTeam: () => AddQuickActionTeam,
  CreateImprovementIdeaScreen: () => CreateImprovementIdeaScreen,
  CreateQuickAction: () => CreateQuickAction,
  ImprovementIdeaSettingsScreen: () => ImprovementIdeaSettingsScreen,
  ImprovementIdeaViewScreen: () => ImprovementIdeaViewScreen,
  ProblemSolvingScreen: () => ProblemSolvingScreen,
  QuickActionSettingsScreen: () => QuickActionSettingsScreen,
  QuickActionSolverSelectList: () => QuickActionSolverSelectList,
  QuickActionSuggestedTags: () => QuickActionSuggestedTags,
  EditSituationTypes: () => EditSituationTypes,
  QuickActionViewScreen: () => QuickActionViewScreen,
  ImprovementIdeaShare: () => ImprovementIdeaShare,
  QuickActionShare: () => QuickActionShare,
  SimilarTesksScreen: () => SimilarTesksScreen,
  ImprovementIdeaCommentsScreen: () => ImprovementIdeaCommentsScreen,
  QuickActionCommentsScreen: () => QuickActionCommentsScreen,
  TeskSettingsChallenges: () => TeskSettingsChallenges,
  TeskSettingsLocation: () => TeskSettingsLocation,
  TeskSettingsPriority: () => TeskSettingsPriority,
  TeskSettingsTags: () => TeskSettingsTags,
  CameraScreen: () => CameraScreen,
  ImageGallery: () => ImageGallery,
  MediaManagementScreen: () => MediaManagementScreen,
  UploadMediaScreen: () => UploadMediaScreen,
  AboutScreen: () => AboutScreen,
  AccountSettingsScreen: () => AccountSettingsScreen,
  ChangePasswordScreen: () => ChangePasswordScreen,
  EditProfileLocationsScreen: () => EditProfileLocationsScreen,
  EditProfileScreen: () => EditProfileScreen,
  EditProfileTagsScreen: () => EditProfileTagsScreen,
  EditSkillsScreen: () => EditSkillsScreen,
  HelpScreen: () => HelpScreen,
  LanguageScreen: () => LanguageScreen,
  LegalSettingsScreen: () => LegalSettingsScreen,
  ProfileScreen: () => ProfileScreen,
  ProfileSettingsScreen: () => ProfileSettingsScreen,
  FindingAddressScreen: () => FindingAddressScreen,
  FindingAssigneesScreen: () => FindingAssigneesScreen,
  FindingEditScreen: () => FindingEditScreen,
  FindingScreen: () => FindingScreen,
  FindingsToAddressScreen: () => FindingsToAddressScreen,
  RoutineDefinitionScreen: () => RoutineDefinitionScreen,
  RoutineDetailScreen: () => RoutineDetailScreen,
  RoutineEditScreen: () => RoutineEditScreen,
  RoutinesScreen: () => RoutinesScreen,
  RoutineTagsScreen: () => RoutineTagsScreen,
  RoutineTeamScreen: () => RoutineTeamScreen,
  ConfirmAccountLocation: () => ConfirmAccountLocation,
  ForgotPasswordScreen: () => ForgotPasswordScreen,
  RegisterAccountLocation: () => RegisterAccountLocation,
  RegisterScreen: () => RegisterScreen,
  TeamAccountChooserScreen: () => TeamAccountChooserScreen,
  TeamDetailsScreen: () => TeamDetailsScreen,
  TeamListScreen: () => TeamListScreen,
  EditFinancialValidationField: () => EditFinancialValidationField,
  ImprovementIdeaValidationScreen: () => ImprovementIdeaValidationScreen,
  QuickActionValidationScreen: () => QuickActionValidationScreen,
  ValidationFiltersScreen: () => ValidationFiltersScreen,
  ValidationsScreen: () => ValidationsScreen,
};
