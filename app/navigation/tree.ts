/*
 * Builds the app's nested navigators from the screens of `containers` and has the compiler check
 * that no known route name is left out. Stacks and route groups that several flows share are made
 * first, then the tabs, the `auth` stack and the large `app` stack, and last the switch that holds
 * them all and is exported. It all runs once, while the module loads, so a constant must stand
 * above whatever mounts it, or reading it throws. Following the first routes down from `App` gives
 * `Main`, `Dashboard`, the tab `Home` and the screen `Home`.
 */
import { containersIndex as screens } from 'app/containers';
import type { RouteName } from 'app/services/navigation/types';
import { Theming } from 'app/utils/theming';

import { navigator, stack, type NamesIn } from './navigator';

/**
 * The map of the app: every route name with the screen or the navigator that it mounts. The first
 * route of a navigator is the one that it opens at. A navigator mounted under several names makes
 * a new instance under each.
 */

const choice = screens.EditChoiceProperty;
/**
 * Shared by the media stack, the Create tab and many of the flows below, so a change to what this
 * screen expects has to suit them all, also the profile, which hands it `cameraType: 'front'`.
 */
const camera = screens.CameraScreen;
// The Create tab never stays shown.
const empty = () => () => null;
/**
 * One object for several stacks: an option added here reaches each of them. `Main` spreads it into
 * a new object, which keeps its colour out of the others.
 */
const fixed = { swipe: false };

/**
 * Several flows mount this stack, so its two route names occur at several places in the tree. Only
 * the mounting route, such as `FindingMedia` or `RoutineMedia`, tells those places apart.
 */
const media = stack(
  { MediaManagement: screens.MediaManagementScreen, MediaManagementCamera: camera },
  fixed,
);

/**
 * Apart from the first screen, this mounts the same screens as `improvementIdeaSettings`, under
 * another prefix. The two lists aren't linked: a step added to one is missing from the other until
 * it is added there too.
 */
const quickActionSettings = stack({
  QuickActionSettings: screens.QuickActionSettingsScreen,
  QuickActionSettingsChallenges: screens.TeskSettingsChallenges,
  QuickActionSettingsLocation: screens.TeskSettingsLocation,
  QuickActionSettingsTags: screens.TeskSettingsTags,
  QuickActionSettingsName: screens.EditTextProperty,
  QuickActionSettingsPriority: screens.TeskSettingsPriority,
  QuickActionSettingsLocationLevelEdit: choice,
  QuickActionSettingsTagsEdit: choice,
});

/**
 * Reaches the app only through `teskView`, as `TeskSettings`. That stack is mounted twice, so each
 * of these routes has two places in the tree as well.
 */
const improvementIdeaSettings = stack({
  ImprovementIdeaSettings: screens.ImprovementIdeaSettingsScreen,
  ImprovementIdeaSettingsChallenges: screens.TeskSettingsChallenges,
  ImprovementIdeaSettingsLocation: screens.TeskSettingsLocation,
  ImprovementIdeaSettingsTags: screens.TeskSettingsTags,
  ImprovementIdeaSettingsName: screens.EditTextProperty,
  ImprovementIdeaSettingsPriority: screens.TeskSettingsPriority,
  ImprovementIdeaSettingsLocationLevelEdit: choice,
  ImprovementIdeaSettingsTagsEdit: choice,
});

/**
 * Mounted in `app` as `TeskView` and in the creation flow as `SimilarImprovementIdeaView`. In the
 * first case the mounting route and the first route in here have the same name on two levels. Cost
 * reduction, revenue and investment share one editor, so the component alone doesn't tell which
 * value is edited.
 */
const teskView = stack({
  TeskView: screens.ImprovementIdeaViewScreen,
  TeskSettings: improvementIdeaSettings,
  TeskNotes: screens.NotesScreen,
  ImprovementIdeaMedia: media,
  ImprovementIdeaCamera: camera,
  EditImprovementIdeaCategoriesProperty: screens.EditCategoriesProperty,
  EditImprovementIdeaCostReductionProperty: screens.EditFinancialProperty,
  EditImprovementIdeaRevenueProperty: screens.EditFinancialProperty,
  EditImprovementIdeaInvestmentProperty: screens.EditFinancialProperty,
  EditImprovementIdeaTextProperty: screens.EditTeskTextProperty,
  EditImprovementIdeaTimeReduction: screens.EditTimeProperty,
  EditImprovementIdeaTimeInvested: screens.EditTimeProperty,
  AddImprovementIdeaTeam: screens.AddImprovementIdeaTeam,
});

/**
 * A plain object, not a stack: its routes are spread into the stacks for creating and for updating
 * a challenge, and so lie on one level with their first screen. The spread must come after that
 * screen, because keys keep their order and the first is where the stack opens.
 */
const challengeSettings = {
  ChallengeSettingsTags: screens.ChallengeSettingsTags,
  ChallengeSettingsLocation: screens.ChallengeSettingsLocation,
  ChallengeSettingsLocationEdit: choice,
  ChallengeSettingsTagsEdit: choice,
  ChallengeSettingsCategories: screens.EditCategoriesProperty,
  ChallengeSettingsObjectives: choice,
};

/**
 * Spread into both validation stacks, again behind the first route. A key that is also in the host
 * stack would silently replace the earlier entry, so names here must differ from the hosts' own.
 */
const validationEditors = {
  ValidationBenefitsEdit: screens.EditTextProperty,
  ValidationCategoriesEdit: screens.EditCategoriesProperty,
  EditFinancialValidationField: screens.EditFinancialValidationField,
  EditTimeValidationField: screens.EditTimeProperty,
  MarkTeskAsNotImplemented: screens.EditTeskTextProperty,
};

/**
 * Mounted as `RoutineExecutionStart` in `Routines` and as `RoutineEdit` in `RoutineDetail`. In the
 * latter, the stack and its first screen share a name.
 */
const routineEdit = stack(
  {
    RoutineEdit: screens.RoutineEditScreen,
    RoutineTeamSelect: screens.RoutineTeamScreen,
    RoutineTagsSelect: screens.RoutineTagsScreen,
    RoutineEditTags: choice,
  },
  fixed,
);

/**
 * Each tab holds a stack of its own. `Create` and `Menu` take the object form because they carry a
 * flag beside what they mount. `Create` opens at a component that renders null; `Camera` is its
 * second route.
 */
const dashboard = navigator('tabs', {
  Home: stack({ Home: screens.HomeScreen }),
  Explorer: stack({ Explorer: screens.ExplorerScreen }),
  Create: { mounts: stack({ Create: empty, Camera: camera }), returns: true },
  Notifications: stack({ Notifications: screens.NotificationsScreen }),
  Menu: { mounts: stack({ Menu: screens.MenuScreen }), returns: true },
});

/**
 * Lies beside `app` under the switch, so none of these screens is a route of the `app` stack.
 */
const auth = stack({
  Welcome: screens.WelcomeScreen,
  Login: screens.LoginScreen,
  Password: screens.PasswordScreen,
  ForgotPassword: screens.ForgotPasswordScreen,
  Register: screens.RegisterScreen,
  RegisterAccountLocation: screens.RegisterAccountLocation,
});

/**
 * `Main` has to stay first, or the stack would open at something other than the tabs. The other
 * entries are its siblings and belong to no single tab. An entry is a bare screen where one is
 * enough and a stack where further steps hang on it.
 */
const app = stack(
  {
    Main: stack({ Dashboard: dashboard }, { ...fixed, color: Theming.color.blue[500] }),
    Routines: stack(
      {
        Routines: screens.RoutinesScreen,
        RoutineDefinitionDetail: screens.RoutineDefinitionScreen,
        RoutineExecutionStart: routineEdit,
      },
      fixed,
    ),
    CreateQuickAction: stack(
      {
        CreateQuickAction: screens.CreateQuickAction,
        CreateQuickActionMedia: media,
        CreateQuickActionCamera: camera,
      },
      fixed,
    ),
    QuickActionComments: screens.QuickActionCommentsScreen,
    QuickActionView: stack(
      {
        QuickActionView: screens.QuickActionViewScreen,
        QuickActionMedia: media,
        QuickActionCamera: camera,
        QuickActionSettings: quickActionSettings,
        QuickActionEditSituationTypes: screens.EditSituationTypes,
        AddQuickActionTeam: screens.AddQuickActionTeam,
        QuickActionSolverSelectList: screens.QuickActionSolverSelectList,
        QuickActionSolution: screens.EditTeskTextProperty,
        QuickActionSuggestedTags: screens.QuickActionSuggestedTags,
        EditQuickActionTagsLevel: choice,
        EditQuickActionCostReductionProperty: screens.EditFinancialProperty,
        EditQuickActionInvestmentProperty: screens.EditFinancialProperty,
        EditQuickActionTimeReduction: screens.EditTimeProperty,
        EditQuickActionTimeInvested: screens.EditTimeProperty,
        EditQuickActionTextProperty: screens.EditTeskTextProperty,
        EditQuickActionCategoriesProperty: screens.EditCategoriesProperty,
      },
      fixed,
    ),
    QuickActionShare: screens.QuickActionShare,
    TeskView: teskView,
    CreatImprovementIdea: stack(
      {
        CreateTesk: screens.CreateImprovementIdeaScreen,
        CreateImprovementIdeaMedia: media,
        CreateImprovementIdeaCamera: camera,
        SimilarTesksScreen: screens.SimilarTesksScreen,
        SimilarImprovementIdeaView: teskView,
      },
      fixed,
    ),
    ImprovementIdeaComments: screens.ImprovementIdeaCommentsScreen,
    ImprovementIdeaShare: screens.ImprovementIdeaShare,
    ImprovementIdeaValidation: stack({
      ImprovementIdeaValidationScreen: screens.ImprovementIdeaValidationScreen,
      ...validationEditors,
    }),
    QuickActionValidation: stack({
      QuickActionValidationScreen: screens.QuickActionValidationScreen,
      ...validationEditors,
    }),
    RoutineDetail: stack(
      {
        RoutineDetail: screens.RoutineDetailScreen,
        RoutineEdit: routineEdit,
        RoutineCamera: camera,
        RoutineMedia: media,
        RoutineNotes: screens.NotesScreen,
      },
      fixed,
    ),
    TeamList: stack({
      TeamListScreen: screens.TeamListScreen,
      TeamDetails: screens.TeamDetailsScreen,
      EditTeamMembers: screens.TeamAccountChooserScreen,
    }),
    FindingDetail: stack(
      {
        FindingDetail: screens.FindingScreen,
        EditFinding: screens.FindingEditScreen,
        FindingAsignees: screens.FindingAssigneesScreen,
        FindingAddress: screens.FindingAddressScreen,
        FindingCamera: camera,
        FindingMedia: media,
      },
      fixed,
    ),
    FindingsToAddress: screens.FindingsToAddressScreen,
    FilterTesks: stack({
      FilterTesks: screens.FilterTeskScreen,
      GroupDetails: screens.GroupDetailsScreen,
    }),
    ProblemSolvingView: screens.ProblemSolvingScreen,
    ChallengeView: screens.ChallengeViewScreen,
    CreateChallenge: stack({
      CreateChallenge: screens.CreateChallengeScreen,
      ...challengeSettings,
    }),
    UpdateChallenge: stack({
      UpdateChallenge: screens.UpdateChallengeScreen,
      ...challengeSettings,
    }),
    ProfileScreen: stack({
      ProfileScreen: screens.ProfileScreen,
      EditProfileScreen: screens.EditProfileScreen,
      EditProfileLocations: screens.EditProfileLocationsScreen,
      EditProfileLocationLevelEdit: choice,
      EditProfileTags: screens.EditProfileTagsScreen,
      EditProfileTagsLevel: choice,
      ProfileImageCamera: { mounts: camera, params: { cameraType: 'front' } },
      EditSkillsScreen: screens.EditSkillsScreen,
    }),
    ProfileSettingsScreen: stack({
      ProfileSettingsScreen: screens.ProfileSettingsScreen,
      AccountSettingsScreen: screens.AccountSettingsScreen,
      AboutScreen: screens.AboutScreen,
      LegalSettingsScreen: screens.LegalSettingsScreen,
      ChangePasswordScreen: screens.ChangePasswordScreen,
      LanguageScreen: screens.LanguageScreen,
    }),
    UploadMedia: stack(
      { UploadMedia: screens.UploadMediaScreen, UploadMediaCamera: camera },
      fixed,
    ),
    ImageGallery: screens.ImageGallery,
    EditChoiceProperty: choice,
    EditTeskTextProperty: screens.EditTeskTextProperty,
    OfflineInfo: screens.OfflineInfoScreen,
    Validations: stack({
      Validations: screens.ValidationsScreen,
      ValidationFilters: screens.ValidationFiltersScreen,
    }),
    Help: screens.HelpScreen,
  },
  { modal: true },
);

/**
 * The app starts at `AuthLoading` because that key comes first; moving another one above it would
 * skip that screen.
 */
export const tree = navigator('switch', {
  AuthLoading: screens.AuthLoadingScreen,
  Auth: auth,
  App: app,
  ConfirmAccountLocation: screens.ConfirmAccountLocation,
});

/**
 * Only `never` meets this constraint, so any name left over is a compile error that quotes it. If
 * `RouteName` were `'Login' | 'Help'` and the tree had only `Login`, `Exclude` would leave
 * `'Help'` and the check would fail. It works in one direction: a route that only the tree has
 * goes unnoticed here, and a name with several places counts as present while one of them remains.
 */
type None<Missing extends never> = Missing;

/** Has the type check name the routes of `routeParams.ts` that the tree lacks. */
export type MissingInTree = None<Exclude<RouteName, NamesIn<typeof tree>>>;
