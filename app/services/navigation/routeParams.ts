/*
 * Ties the name of each route to the type of the parameters its screen receives, so that opening a
 * route and reading its parameters are checked against one table. It consists of types alone and
 * leaves nothing behind at run time. Values mostly go in as plain data and come back through
 * callbacks such as `onApply` or `onSave`. `Given` in `types.ts` tests whether the parameters of a
 * route may all be left out, so making one optional field required forces callers that passed
 * nothing to change.
 */
import type { Account } from 'app/data/accounts/types';
import type { Related } from 'app/data/framework';
import type { Tag, TagsByType } from 'app/data/siteAttributes/tags';
import type { TeskLocalFilters } from 'app/state/appState/types';
import type { OutcomeListener } from 'app/state/network/types';
import type { RootState } from 'app/state/store';
import type { Id } from 'app/utils/types';

import type {
  CameraParams,
  ChoiceRouteName,
  EditCategoriesParams,
  EditChoicePropertyParams,
  EditFinancialParams,
  EditLongTextParams,
  EditTextPropertyParams,
  EditTimeParams,
  ImageEntry,
  MediaRouteParams,
  MultiLocationSelection,
  Named,
  TagsSelection,
  TeamPickerParams,
  TeskSettingsChallengesParams,
  TeskSettingsLocationParams,
  TeskSettingsPriorityParams,
  TeskSettingsTagsParams,
} from './editorParams';

/**
 * Every route of the app with what its screen is given, `undefined` where that is nothing. A route
 * that mounts a stack hands its parameters to the stack's first screen.
 */
export interface RouteParams extends Record<ChoiceRouteName, EditChoicePropertyParams> {
  /**
   * `undefined` satisfies the test in `Given`, because `Partial<undefined>` is `undefined` again;
   * such a route opens with its name alone.
   */
  AuthLoading: undefined;
  ConfirmAccountLocation: undefined;

  Auth: undefined;
  Welcome: undefined;
  Login: undefined;
  Password: { email?: string };
  ForgotPassword: { email?: string };
  /**
   * The names may be `null` as well as missing. The second argument of `getParam` stands in for
   * `undefined` only, so a reader still has to deal with `null`.
   */
  Register: { email?: string; firstName?: string | null; lastName?: string | null };
  RegisterAccountLocation: undefined;

  App: undefined;
  Main: undefined;
  Dashboard: undefined;
  Home: undefined;
  Explorer: {
    tab?: 'tesks' | 'challenges' | 'users';
    tesksLocalFilters?: TeskLocalFilters;
    tesksLocalGroups?: Id | null;
  };
  Create: undefined;
  Notifications: undefined;
  Menu: undefined;
  Help: undefined;
  OfflineInfo: undefined;
  ProblemSolvingView: undefined;

  /**
   * The filters and both setters are required, so this route can't be opened by name alone. The
   * screen reports changes through the setters, and functions don't survive being stored as JSON.
   */
  FilterTesks: {
    filterTesksInitialTab?: 0 | 1;
    tesksLocalFilters: TeskLocalFilters;
    tesksLocalGroups?: Id | null;
    setTesksLocalFilters: (filters: TeskLocalFilters) => void;
    setTesksLocalGroups: (group: Id | null) => void;
    searchTerm?: string;
  };
  GroupDetails: { group: GroupDetailsParam };

  // Improvement ideas
  CreatImprovementIdea: { challengeId?: Id };
  CreateTesk: { challengeId?: Id };
  CreateImprovementIdeaCamera: CameraParams;
  CreateImprovementIdeaMedia: MediaRouteParams;
  SimilarTesksScreen: { teskId?: Id };
  SimilarImprovementIdeaView: TeskViewParams;
  /**
   * The parameters carry flags and no id, so they don't say which item is to be shown.
   */
  TeskView: TeskViewParams;
  TeskNotes: NotesParams;
  TeskSettings: { readOnly?: boolean };
  AddImprovementIdeaTeam: TeamPickerParams;
  ImprovementIdeaCamera: CameraParams;
  ImprovementIdeaMedia: MediaRouteParams;
  ImprovementIdeaComments: CommentsScreenParams;
  ImprovementIdeaShare: undefined;
  EditImprovementIdeaCategoriesProperty: EditCategoriesParams;
  EditImprovementIdeaCostReductionProperty: EditFinancialParams;
  EditImprovementIdeaInvestmentProperty: EditFinancialParams;
  EditImprovementIdeaRevenueProperty: EditFinancialParams;
  EditImprovementIdeaTextProperty: EditLongTextParams;
  EditImprovementIdeaTimeInvested: EditTimeParams;
  EditImprovementIdeaTimeReduction: EditTimeParams;
  ImprovementIdeaSettings: { readOnly?: boolean };
  ImprovementIdeaSettingsChallenges: TeskSettingsChallengesParams;
  ImprovementIdeaSettingsLocation: TeskSettingsLocationParams;
  ImprovementIdeaSettingsName: EditTextPropertyParams;
  ImprovementIdeaSettingsPriority: TeskSettingsPriorityParams;
  ImprovementIdeaSettingsTags: TeskSettingsTagsParams;

  // Quick actions
  CreateQuickAction: { challengeId?: Id };
  CreateQuickActionCamera: CameraParams;
  CreateQuickActionMedia: MediaRouteParams;
  QuickActionView: NewFromFindingParams;
  AddQuickActionTeam: TeamPickerParams;
  QuickActionCamera: CameraParams;
  QuickActionMedia: MediaRouteParams;
  QuickActionComments: CommentsScreenParams;
  QuickActionShare: undefined;
  /**
   * The callback takes no argument: it tells that something changed, not what. It lies one level
   * down, under `Track`.
   */
  QuickActionEditSituationTypes: { Track: { situationTypesUpdate: () => void } };
  QuickActionSolution: EditLongTextParams;
  /**
   * The callback may get `null` in place of an id, so a caller must be able to store that no
   * solver is chosen.
   */
  QuickActionSolverSelectList: { onSave: (solver: Id | null) => void };
  QuickActionSuggestedTags: { onSave: (tags: TagsSelection) => void };
  EditQuickActionCategoriesProperty: EditCategoriesParams;
  EditQuickActionCostReductionProperty: EditFinancialParams;
  EditQuickActionInvestmentProperty: EditFinancialParams;
  EditQuickActionTextProperty: EditLongTextParams;
  EditQuickActionTimeInvested: EditTimeParams;
  EditQuickActionTimeReduction: EditTimeParams;
  QuickActionSettings: { readOnly?: boolean };
  QuickActionSettingsChallenges: TeskSettingsChallengesParams;
  QuickActionSettingsLocation: TeskSettingsLocationParams;
  QuickActionSettingsName: EditTextPropertyParams;
  QuickActionSettingsPriority: TeskSettingsPriorityParams;
  QuickActionSettingsTags: TeskSettingsTagsParams;

  // Validation
  Validations: undefined;
  /**
   * The route shares its name with the interface used inside it. A property key and a type name
   * don't clash, so `ValidationFilters` in the fields means the interface.
   */
  ValidationFilters: {
    selectedFilters?: ValidationFilters;
    onApply: (filters: ValidationFilters) => void;
  };
  ImprovementIdeaValidation: undefined;
  ImprovementIdeaValidationScreen: undefined;
  QuickActionValidation: undefined;
  QuickActionValidationScreen: undefined;
  ValidationBenefitsEdit: EditTextPropertyParams;
  ValidationCategoriesEdit: EditCategoriesParams;
  EditTimeValidationField: EditTimeParams;
  EditFinancialValidationField: {
    title?: string;
    initialValue?: number;
    currency: string;
    organizationCurrency: string;
    /**
     * Optional although both currencies are required: a caller without a rate can still open the
     * editor.
     */
    exchangeRateFromGlobal?: number;
    /** True when left out. */
    isMonthly?: boolean;
    descriptionText?: string;
    mainActionText?: string;
    /**
     * The amount comes back as a number, not as the text that was typed.
     */
    mainActionTextOnPress: (amount: number) => void;
  };
  MarkTeskAsNotImplemented: EditLongTextParams;

  // Challenges
  ChallengeView: undefined;
  CreateChallenge: undefined;
  UpdateChallenge: undefined;
  ChallengeSettingsCategories: EditCategoriesParams;
  /**
   * One business unit, but lists of countries and sites. The places go in with either spelling of
   * their id and come back as a `MultiLocationSelection`, so the two shapes aren't
   * interchangeable.
   */
  ChallengeSettingsLocation: {
    locations: { businessUnit?: Place; countries?: Place[]; sites?: Place[] };
    onApply: (selection: MultiLocationSelection) => void;
  };
  ChallengeSettingsTags: TagsParams;

  // Routines, findings and teams
  Routines: undefined;
  /**
   * `id` may be `null` but not left out: a caller without a definition has to say so.
   * `EditFinding` below is the opposite, where `id` may be missing but not `null`.
   */
  RoutineDefinitionDetail: { id: Id | null };
  RoutineExecutionStart: RoutineEditParams;
  RoutineEdit: RoutineEditParams;
  /**
   * Works with ids in both directions, unlike the routes with `TagsParams`, which take whole `Tag`
   * records.
   */
  RoutineTagsSelect: {
    presetTags: Id[];
    siteId?: Id;
    selectedSiteAttributeIds: Id[];
    onSelect: (tags: Id[]) => void;
  };
  RoutineTeamSelect: {
    siteId?: Id;
    selectedTeamId?: Id | null;
    onSelect: (team: Id | null) => void;
  };
  RoutineDetail: undefined;
  RoutineCamera: CameraParams;
  RoutineMedia: MediaRouteParams;
  RoutineNotes: NotesParams;
  FindingsToAddress: undefined;
  FindingDetail: undefined;
  EditFinding: { id?: Id };
  FindingAddress: { id?: Id };
  /**
   * Everything is optional, even `onApply`, so the route opens without parameters and the screen
   * must check for the callback before it calls it.
   */
  FindingAsignees: {
    initialAccounts?: Related<Account>[];
    teamId?: Id;
    siteId?: Id;
    onApply?: (accounts: Related<Account>[]) => void;
  };
  FindingCamera: CameraParams;
  FindingMedia: MediaRouteParams;
  TeamList: undefined;
  TeamListScreen: undefined;
  TeamDetails: { team: { id: Id } };
  EditTeamMembers: {
    initialAccounts?: Related<Account>[];
    blackListAccounts?: Related<Account>[];
    /**
     * Hands over a listener along with the accounts; whoever receives them has to pass it on or
     * call it, or the outcome goes unheard.
     */
    onApply: (accounts: Related<Account>[], onOutcome: OutcomeListener) => void;
  };

  // Profile and settings
  ProfileScreen: undefined;
  EditProfileScreen: undefined;
  EditProfileLocations: {
    /**
     * May be incomplete on the way in but not on the way out: a profile with just a country can
     * open the editor, while `onApply` needs business unit, country and site together.
     */
    locations: Partial<ProfileLocations>;
    onApply: (locations: ProfileLocations) => void;
  };
  EditProfileTags: TagsParams;
  EditSkillsScreen: undefined;
  ProfileImageCamera: CameraParams;
  ProfileSettingsScreen: undefined;
  AboutScreen: undefined;
  AccountSettingsScreen: undefined;
  /**
   * The token and both ids are required, so whoever opens the screen names the user and the
   * organization it acts for.
   */
  ChangePasswordScreen: { sessionToken: string; organization: Id; user: Id };
  LanguageScreen: undefined;
  LegalSettingsScreen: undefined;

  // Pictures and editors of the whole app
  Camera: CameraParams;
  EditTeskTextProperty: EditLongTextParams;
  ImageGallery: { images?: ImageEntry[] };
  MediaManagement: MediaRouteParams;
  MediaManagementCamera: CameraParams;
  UploadMedia: { setImage?: (uri: string) => void };
  UploadMediaCamera: CameraParams;
}

/**
 * Includes the names that `RouteParams` inherits from `ChoiceRouteName`, not just those written
 * out above.
 */
export type RouteName = keyof RouteParams;

/** The routes of the camera, and those of the screen that reviews a list of photos. */
export type CameraRouteName = Extract<RouteName, `${string}Camera`>;
/**
 * Picked by the ending of the name, so how a new route is called decides whether it belongs here.
 * `RoutineMedia` matches; `UploadMedia` would too, but takes `setImage` instead of
 * `MediaRouteParams` and is removed; `MediaManagement` has another ending and is added by hand.
 */
export type MediaRouteName =
  Exclude<Extract<RouteName, `${string}Media`>, 'UploadMedia'> | 'MediaManagement';

/** The view of an item that was just made from a finding greets the owner. */
export interface NewFromFindingParams {
  isNewFromFinding?: boolean;
}

export interface TeskViewParams extends NewFromFindingParams {
  /** Opened from the list of similar ideas, where it can only be read. */
  isSimilarTesk?: boolean;
}

export interface CommentsScreenParams {
  highlightedCommentId?: Id | null;
}

export interface NotesParams {
  /** The item whose notes these are. */
  item?: Id;
  /**
   * The text as it was when the screen was opened; `newest` gives the one in the state now.
   */
  value?: string;
  readOnly?: boolean;
  /** `seen` is the text from before the writer began. */
  onSave?: (text: string, seen: string) => void;
  /** Reads the stored notes: colleagues' lines may come after the editor has opened. */
  newest?: (state: RootState) => string | undefined;
}

/**
 * The six lists are required: a group that has two sites and nothing else still needs an empty
 * array for the other five.
 */
export type GroupDetailsParam = { name: string } & Record<
  'businessUnits' | 'countries' | 'sites' | 'areas' | 'products' | 'others',
  Named[]
>;

/**
 * `type` must be given, with `'all'` for no particular kind, while `area` and `validation` may be
 * left out. `validation` holds a single step, so two can't be asked for at once.
 */
export interface ValidationFilters {
  type: 'all' | 'improvementIdea' | 'quickAction';
  area?: Id;
  validation?:
    | 'pendingImplementationValidation'
    | 'implementationValidated'
    | 'pendingFinancialValidation'
    | 'financiallyValidated';
}

/** Without a definition for a legacy routine; with `routineId` to edit a routine that was started. */
interface RoutineEditParams {
  routineDefinitionId?: Id | null;
  routineId?: Id;
}

/**
 * Takes the tags on offer grouped by type, but the chosen ones as a flat list; `onApply` returns
 * them in a third shape, `TagsSelection`.
 */
interface TagsParams {
  siteAttributes: TagsByType;
  selectedSiteAttributes: Tag[];
  onApply: (selection: TagsSelection) => void;
}

interface ProfileLocations {
  businessUnit: Named;
  country: Named;
  site: Named;
}

/** A stored record, or one that a picker gave back. */
interface Place {
  /**
   * Either spelling may be present, so a reader has to look at both `_id` and `id`. The type also
   * admits a place that has neither.
   */
  _id?: Id;
  id?: Id;
  name: string;
}
