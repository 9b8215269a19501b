/** Every route of the app, with the way to open it: a new one takes part in the flows that walk through them. */
import type { ComponentProps } from 'react';

import type { containersIndex } from 'app/containers';
import { navigatorOf, type Navigator } from 'app/navigation/state';
import { tree } from 'app/navigation/tree';

import { seedId, seedIds } from '../../backend/seed/ids';
import { thePage } from './phone';

// The tree is read here, where a screen is but its name; the browser draws them.
jest.mock('app/containers', () => ({
  containersIndex: new Proxy({}, { get: (_, name) => () => name }),
}));
jest.mock('app/utils/theming', () => ({ Theming: { color: { blue: {} } } }));

type Screens = typeof containersIndex;
type ParamsOf<Name extends keyof Screens> =
  ComponentProps<ReturnType<Screens[Name]>> extends { navigation: { state: { params: infer P } } }
    ? P
    : undefined;

const callback = () => {};
const site = { id: seedId('site', 1), name: 'Hamburg' };
const [press, paint] = seedIds('siteAttribute', 1, 2).map((id, i) => ({
  id,
  name: ['Press shop', 'Paint line'][i]!,
  type: 'area' as const,
}));
const tags = { siteAttributes: { area: [press!, paint!] }, selectedSiteAttributes: [press!] };
const editor = {
  title: 'Edit',
  mainActionText: 'Save',
  mainActionOnPress: callback,
  onSave: callback,
  onClose: callback,
};
const choice = { editChoiceRouteName: 'EditChoiceProperty' as const };

/** Chooses the items that their screens show; a routine's takes what a list has loaded. */
export const choices = {
  'app/data/routines/FETCH_SINGLE': seedId('routine', 1),
  'app/state/SET_ACTIVE_ROUTINE': seedId('routine', 1),
  'app/state/SET_ACTIVE_QUICK_ACTION': seedId('quickAction', 2),
  'app/state/SET_ACTIVE_IMPROVEMENT_IDEA': seedId('idea', 3),
  'app/state/SET_ACTIVE_FINDING': seedId('finding', 1),
  'app/state/SET_CHALLENGE_ID': seedId('challenge', 2),
};

/** Nobody stays there: it looks for the first screen, and these tabs open a menu over the one shown. */
const LEADS_ON = ['AuthLoading', 'Create', 'Menu'];

/** What each screen is given that needs it, as those that lead there do. */
const given: {
  [
    Name in keyof Screens as ParamsOf<Name> extends undefined
      ? never
      : object extends ParamsOf<Name>
        ? never
        : Name
  ]: ParamsOf<Name>;
} & { [Name in keyof Screens]?: ParamsOf<Name> } = {
  ChallengeSettingsLocation: { locations: {}, onApply: callback },
  ChallengeSettingsTags: { ...tags, onApply: callback },
  ChangePasswordScreen: { sessionToken: '', organization: '', user: '' },
  EditCategoriesProperty: { ...editor, initialValue: ['quality'], sites: [site.id] },
  EditChoiceProperty: {
    title: 'Colour',
    options: [{ key: 1, text: 'Red', callbackValue: 1, checked: true }],
  },
  EditFinancialProperty: { ...editor, label: 'Amount', initialValue: 1200, prefix: '€' },
  EditFinancialValidationField: {
    currency: 'EUR',
    organizationCurrency: 'USD',
    mainActionTextOnPress: callback,
  },
  EditProfileLocationsScreen: { locations: { site }, onApply: callback },
  EditProfileTagsScreen: { ...tags, onApply: callback },
  EditSituationTypes: { Track: { situationTypesUpdate: callback } },
  EditTeskTextProperty: { ...editor, initialValue: 'Oil', closeActionOnPress: callback },
  EditTimeProperty: { ...editor, label: 'Duration', initialValue: '2', initialUnit: 'hours' },
  FilterTeskScreen: {
    tesksLocalFilters: {},
    setTesksLocalFilters: callback,
    setTesksLocalGroups: callback,
  },
  GroupDetailsScreen: {
    group: {
      name: 'All presses',
      businessUnits: [],
      countries: [],
      sites: [site],
      areas: [],
      products: [],
      others: [],
    },
  },
  QuickActionSolverSelectList: { onSave: callback },
  QuickActionSuggestedTags: { onSave: callback },
  RoutineDefinitionScreen: { id: seedId('routineDefinition', 1) },
  RoutineEditScreen: { routineDefinitionId: seedId('routineDefinition', 1) },
  EditTextProperty: { ...editor, initialValue: 'Oil', mainActionTextOnPress: callback },
  CameraScreen: { onSuccess: callback },
  NotesScreen: { value: 'Ordered', onSave: callback },
  RoutineTagsScreen: { presetTags: [], selectedSiteAttributeIds: [press!.id], onSelect: callback },
  RoutineTeamScreen: { onSelect: callback },
  TeamAccountChooserScreen: { onApply: callback },
  TeamDetailsScreen: { team: { id: seedId('team', 1) } },
  TeskSettingsChallenges: {
    teskType: 'quickAction',
    onUpdateTesk: callback,
    onClosePress: callback,
  },
  TeskSettingsLocation: { ...choice, onUpdateTesk: callback },
  TeskSettingsPriority: { leftIconOnPress: callback, mainActionOnPress: callback },
  TeskSettingsTags: { ...choice, ...tags, onUpdateTesk: callback },
  ValidationFiltersScreen: { onApply: callback },
};

interface Screen {
  name: string;
  /** The route of the screen that it opens at, and that screen. */
  shows: string;
  screen: string;
}

/** Each once, however many navigators have it. */
export function everyRoute() {
  const seen = new Set(LEADS_ON);
  return Object.entries(tree.routes).flatMap(([part, route]) => {
    const screens = screensIn({ ...tree, routes: { [part]: route } });
    const start = screens[0]!.shows;
    return screens.flatMap(({ name, shows, screen }) => {
      if (seen.has(name)) return [];
      seen.add(name);
      const params = given[screen as keyof typeof given];
      return { name, shows, screen, open: () => open(start, name, params) };
    });
  });
}

function screensIn({ routes }: Navigator): Screen[] {
  return Object.entries(routes).flatMap(([name, route]) => {
    const inside = navigatorOf(route);
    if (!inside) return { name, shows: name, screen: String((route.mounts as () => unknown)()) };
    const further = screensIn(inside);
    return [{ ...further[0]!, name }, ...further];
  });
}

/** Leaves what is open for the first screen of its part, and opens the route from there. */
const open = (start: string, routeName: string, params: object = {}) => {
  const text = JSON.stringify(params, (_, value) => (typeof value === 'function' ? '()' : value));
  return thePage().evaluate(`new Promise((drawn) => {
    const params = ${text.replaceAll('"()"', '() => {}')};
    tovima.navigation.navigate({ routeName: '${start}' });
    tovima.navigation.navigate({ routeName: '${routeName}', params });
    requestAnimationFrame(() => requestAnimationFrame(drawn));
  })`);
};
