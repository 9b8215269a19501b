import { AboutScreen } from './AboutScreen/AboutScreen';
import { AccountSettingsScreen } from './AccountSettingsScreen/AccountSettingsScreen';
import { AddImprovementIdeaTeam } from './AddImprovementIdeaTeam/AddImprovementIdeaTeam';
import { AddQuickActionTeam } from './AddQuickActionTeam/AddQuickActionTeam';
import { CameraScreen } from './CameraScreen/CameraScreen';
import { ChallengeSettingsLocation } from './ChallengeSettingsLocation/ChallengeSettingsLocation';
import { ChallengeSettingsTags } from './ChallengeSettingsTags/ChallengeSettingsTags';
import { ChallengeViewScreen } from './ChallengeViewScreen/ChallengeViewScreen';
import { ChangePasswordScreen } from './ChangePasswordScreen/ChangePasswordScreen';
import { ConfirmAccountLocation } from './ConfirmAccountLocation/ConfirmAccountLocation';
import { CreateChallengeScreen } from './CreateChallengeScreen/CreateChallengeScreen';
import { CreateImprovementIdeaScreen } from './CreateImprovementIdeaScreen/CreateImprovementIdeaScreen';
import { CreateQuickAction } from './CreateQuickAction/CreateQuickAction';
import { EditCategoriesProperty } from './EditCategoriesProperty/EditCategoriesProperty';
import { EditChoiceProperty } from './EditChoiceProperty/EditChoiceProperty';
import { EditFinancialProperty } from './EditFinancialProperty/EditFinancialProperty';
import { EditFinancialValidationField } from './EditFinancialValidationField/EditFinancialValidationField';
import { EditTeskTextProperty } from './EditTeskTextProperty/EditTeskTextProperty';
import { EditTextProperty } from './EditTextProperty/EditTextProperty';
import { EditTimeProperty } from './EditTimeProperty/EditTimeProperty';
import { EditProfileLocationsScreen } from './EditProfileLocationsScreen/EditProfileLocationsScreen';
import { EditProfileScreen } from './EditProfileScreen/EditProfileScreen';
import { EditProfileTagsScreen } from './EditProfileTagsScreen/EditProfileTagsScreen';
import { EditSkillsScreen } from './EditSkillsScreen/EditSkillsScreen';
import { ProfileScreen } from './ProfileScreen/ProfileScreen';
import { FilterTeskScreen } from './FilterTeskScreen/FilterTeskScreen';
import { FindingAddressScreen } from './FindingAddressScreen/FindingAddressScreen';
import { FindingAssigneesScreen } from './FindingAssigneesScreen/FindingAssigneesScreen';
import { FindingEditScreen } from './FindingEditScreen/FindingEditScreen';
import { FindingScreen } from './FindingScreen/FindingScreen';
import { FindingsToAddressScreen } from './FindingsToAddressScreen/FindingsToAddressScreen';
import { ForgotPasswordScreen } from './ForgotPasswordScreen/ForgotPasswordScreen';
import { GroupDetailsScreen } from './GroupDetailsScreen/GroupDetailsScreen';
import { HelpScreen } from './HelpScreen/HelpScreen';
import { ImageGallery } from './ImageGallery/ImageGallery';
import { ImprovementIdeaSettingsScreen } from './ImprovementIdeaSettingsScreen/ImprovementIdeaSettingsScreen';
import { ImprovementIdeaValidationScreen } from './ImprovementIdeaValidationScreen/ImprovementIdeaValidationScreen';
import { ImprovementIdeaViewScreen } from './ImprovementIdeaViewScreen/ImprovementIdeaViewScreen';
import { LanguageScreen } from './LanguageScreen/LanguageScreen';
import { LegalSettingsScreen } from './LegalSettingsScreen/LegalSettingsScreen';
import { MediaManagementScreen } from './MediaManagementScreen/MediaManagementScreen';
import { NotesScreen } from './NotesScreen/NotesScreen';
import { OfflineInfoScreen } from './OfflineInfoScreen/OfflineInfoScreen';
import { ProblemSolvingScreen } from './ProblemSolvingScreen/ProblemSolvingScreen';
import { ProfileSettingsScreen } from './ProfileSettingsScreen/ProfileSettingsScreen';
import { QuickActionSettingsScreen } from './QuickActionSettingsScreen/QuickActionSettingsScreen';
import { QuickActionValidationScreen } from './QuickActionValidationScreen/QuickActionValidationScreen';
import { QuickActionSolverSelectList } from './QuickActionViewScreen/AfterTab/QuickActionSolverSelectList';
import { QuickActionSuggestedTags } from './QuickActionViewScreen/AfterTab/QuickActionSuggestedTags';
import { EditSituationTypes } from './QuickActionViewScreen/BeforeTab/EditSituationTypes';
import { QuickActionViewScreen } from './QuickActionViewScreen/QuickActionViewScreen';
import { RegisterAccountLocation } from './RegisterAccountLocation/RegisterAccountLocation';
import { RegisterScreen } from './RegisterScreen/RegisterScreen';
import { RoutineDefinitionScreen } from './RoutineDefinitionScreen/RoutineDefinitionScreen';
import { RoutineDetailScreen } from './RoutineDetailScreen/RoutineDetailScreen';
import { RoutineEditScreen } from './RoutineEditScreen/RoutineEditScreen';
import { RoutinesScreen } from './RoutinesScreen/RoutinesScreen';
import { RoutineTagsScreen } from './RoutineTagsScreen/RoutineTagsScreen';
import { RoutineTeamScreen } from './RoutineTeamScreen/RoutineTeamScreen';
import { ImprovementIdeaShare, QuickActionShare } from './ShareTeskScreen/ShareTeskScreen';
import { SimilarTesksScreen } from './SimilarTesksScreen/SimilarTesksScreen';
import {
  ImprovementIdeaCommentsScreen,
  QuickActionCommentsScreen,
} from './TeskCommentsScreen/TeskCommentsScreen';
import { TeamAccountChooserScreen } from './TeamAccountChooserScreen/TeamAccountChooserScreen';
import { TeamDetailsScreen } from './TeamDetailsScreen/TeamDetailsScreen';
import { TeamListScreen } from './TeamListScreen/TeamListScreen';
import { TeskSettingsChallenges } from './TeskSettingsChallenges/TeskSettingsChallenges';
import { TeskSettingsLocation } from './TeskSettingsLocation/TeskSettingsLocation';
import { TeskSettingsPriority } from './TeskSettingsPriority/TeskSettingsPriority';
import { TeskSettingsTags } from './TeskSettingsTags/TeskSettingsTags';
import { UpdateChallengeScreen } from './UpdateChallengeScreen/UpdateChallengeScreen';
import { UploadMediaScreen } from './UploadMediaScreen/UploadMediaScreen';
import { ValidationFiltersScreen } from './ValidationFiltersScreen/ValidationFiltersScreen';
import { ValidationsScreen } from './ValidationsScreen/ValidationsScreen';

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
