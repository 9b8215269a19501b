import type { MaterialIcons } from '@expo/vector-icons';
import type { ComponentProps } from 'react';

import type { MediaObject } from 'app/data/photos/types';
import type { Tag, TagsByType } from 'app/data/siteAttributes/tags';
import type { TeskType } from 'app/data/teskKinds';
import type { TimeUnit } from 'app/utils/timeImpact';
import type { Category, Id } from 'app/utils/types';

/**
 * What the editors, pickers and media screens are given, each mounted under many routes. They hand
 * back what was chosen through a callback; storing it, and closing most of them, is the caller's.
 */

type Glyph = ComponentProps<typeof MaterialIcons>['name'];

export type { Tag, TagsByType, TeskType };

export interface Named {
  id: Id;
  name: string;
}

/** The routes under which stacks hold the choice editor; a picker opens the one of its own stack. */
export type ChoiceRouteName =
  | 'ChallengeSettingsLocationEdit'
  | 'ChallengeSettingsObjectives'
  | 'ChallengeSettingsTagsEdit'
  | 'EditChoiceProperty'
  | 'EditProfileLocationLevelEdit'
  | 'EditProfileTagsLevel'
  | 'EditQuickActionTagsLevel'
  | 'ImprovementIdeaSettingsLocationLevelEdit'
  | 'ImprovementIdeaSettingsTagsEdit'
  | 'QuickActionSettingsLocationLevelEdit'
  | 'QuickActionSettingsTagsEdit'
  | 'RoutineEditTags';

/** Callbacks get the value of the option chosen, or with `multiple` a list of those checked. */
export interface EditChoicePropertyParams {
  title?: string;
  leftIconName?: Glyph;
  leftIconOnPress?: () => void;
  options?: ChoiceOption[];
  multiple?: boolean;
  /** Reports every press, through the `onPress` of the option. */
  saveOnPress?: boolean;
  mainActionText?: string | null;
  // Methods, so that a caller may say what its values are.
  onMainActionPress?(chosen: unknown): void;
}

export interface ChoiceOption {
  key: string | number;
  text: string;
  callbackValue: unknown;
  checked: boolean;
  onPress?(chosen: unknown): void;
}

export interface EditTextPropertyParams {
  title?: string;
  /** The item that the text is about. With this id the text is there again after the app has ended. */
  item?: Id;
  initialValue?: string | null;
  placeholder?: string;
  maxLength?: number;
  /** Without a text there is nothing to save. */
  isRequired?: boolean;
  intro?: string;
  outro?: string;
  leftIconName?: Glyph;
  leftIconOnPress?: () => void;
  mainActionText: string;
  mainActionTextOnPress: (text: string) => void;
}

/** What the editors below have in common. */
export interface EditorParams<Result> {
  title?: string;
  mainActionText: string;
  mainActionOnPress: (result: Result) => void;
  /** For "Save and close", when somebody leaves with changes. */
  onSave?: (result: Result) => void;
}

export interface EditCategoriesParams extends EditorParams<Category[]> {
  initialValue?: Category[] | null;
  /** The sites whose categories are offered. */
  sites?: Id | Id[];
  onSave: (categories: Category[]) => void;
  onClose: () => void;
}

/** Amounts are handed back as digits. */
export interface EditFinancialParams extends EditorParams<string> {
  initialValue?: number | null;
  label?: string;
  description?: string | ((digits: string) => string | null);
  prefix?: string;
  suffix?: string;
  maxLength?: number;
  onSave: (digits: string) => void;
  onClose: () => void;
}

export interface Duration {
  /** Digits. */
  value: string;
  timeUnit: TimeUnit | null;
}

export interface EditTimeParams extends Partial<EditorParams<Duration>> {
  initialValue?: string | null;
  initialUnit?: TimeUnit | null;
  availableTimeUnits?: { value: TimeUnit; label: string }[];
  label?: string;
  maxLength?: number;
  onClose: () => void;
}

export interface EditLongTextParams extends EditorParams<string> {
  /** May take a while: the editor waits. Gives false where it can't take the text now. */
  mainActionOnPress: (text: string) => unknown;
  /**
   * The item that the text is about. With this id the text is there again after the app has ended, until the
   * main action has taken the text.
   */
  item?: Id;
  initialValue?: string | null;
  placeholder?: string;
  maxLength?: number | null;
  closeActionOnPress: () => void;
}

export interface LocationSelection {
  selectedBusinessUnit: Named;
  selectedCountry: Named;
  selectedSite: Named;
}

/** Of one business unit, any number of countries and of their sites. */
export interface MultiLocationSelection {
  selectedBusinessUnit: Named;
  selectedCountries: Named[];
  selectedSites: Named[];
}

export interface TagsSelection {
  siteAttributes: Id[];
}

/** The sites to which an idea is suggested, or the tags: they are chosen and saved one after the other. */
export interface TagsSuggestion {
  cycle: { suggestedToSites: Id[] } | { suggestedToAttributes: Id[] };
}

export interface TeskSettingsLocationParams {
  currentTesk?: {
    id: Id;
    location?: { businessUnit?: Named; country?: Named; site?: Named };
    siteAttributes?: unknown;
  };
  teskType?: TeskType;
  onUpdateTesk: (patch: {
    businessUnit: Id;
    country: Id;
    site: Id;
    /** Empty when the site has changed; else what the item had. */
    siteAttributes?: unknown;
  }) => void;
  editChoiceRouteName: ChoiceRouteName;
}

export interface TeskSettingsTagsParams {
  title?: string;
  teskId?: Id;
  teskType?: TeskType;
  siteAttributes?: TagsByType;
  selectedSiteAttributes?: Tag[];
  /** Suggests an idea to other places, instead of choosing its tags. */
  isTeskStep?: boolean;
  sites?: Named[];
  selectedSites?: Named[];
  // A method, so that a caller may say which of the two it has asked for.
  onUpdateTesk(patch: TagsSelection | TagsSuggestion): void;
  /** In place of going back. */
  onClosePress?: () => void;
  editChoiceRouteName: ChoiceRouteName;
}

export interface TeskSettingsChallengesParams {
  currentTesk?: {
    id?: Id;
    teskState?: string;
    challenge?: { id?: Id; _id?: Id } | Id | null;
  };
  teskType: TeskType;
  onUpdateTesk: (patch: { challenge: Id | null }) => void;
  onClosePress: () => void;
}

export type Priority = 'high' | 'medium' | 'low';

export interface TeskSettingsPriorityParams {
  title?: string;
  initialValue?: Priority | null;
  leftIconName?: Glyph;
  leftIconOnPress: () => void;
  mainActionText?: string;
  mainActionOnPress: (patch: { priority: Priority | null }) => void;
}

/** The tab that a team picker opens on: coach or collaborators. */
export interface TeamPickerParams {
  tabIndex: 0 | 1;
}

export interface CameraParams {
  /** Gets the file's URI; the camera stays open until it is done. */
  onSuccess?: (uri: string) => void | Promise<void>;
  cameraType?: 'front' | 'back';
}

/** A stored picture, or the location of a file. */
export type ImageEntry = MediaObject | string;

export interface MediaRouteParams {
  images?: ImageEntry[];
  maxImages?: number;
  readOnly?: boolean;
  selectedImageIndex?: number;
  /** Going back asks, even when nothing has changed here. */
  forceDiscardConfirmation?: boolean;
  onSave?: (images: ImageEntry[]) => void;
}
