import type { ComponentProps } from 'react';

import type { containersIndex } from 'app/containers';
import { navigatorOf, type Navigator } from 'app/navigation/state';
import { tree } from 'app/navigation/tree';

import { seedId, seedIds } from '../../backend/seed/ids';
import { flow, signIn, theBackend, theLog, thePage } from '../support/flow';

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

// This build says what React finds wrong.
process.env.GALLERY = '1';

interface Door {
  tovima: { navigation: { isShown(routeName: string): boolean } };
}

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
const choices = {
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

interface Opening {
  name: string;
  /** The route of the screen that it opens at, and that screen. */
  shows: string;
  screen: string;
}

function routesIn({ routes }: Navigator): Opening[] {
  return Object.entries(routes).flatMap(([name, route]) => {
    const inside = navigatorOf(route);
    if (!inside) return { name, shows: name, screen: String((route.mounts as () => unknown)()) };
    const further = routesIn(inside);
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

/** What a screen reader would call a "button", and no more. */
const NAMELESS =
  /- (button|checkbox|combobox|link|radio|searchbox|slider|switch|tab|textbox)\b(?! ".*[\p{L}\d]).*/gu;

flow('every screen opens and shows something, all with names and without an error', openAll);

flow('and so it does when the back end says no more than it has to', async () => {
  await theBackend().control({ grudging: true });
  // What couldn't be read at first is there when its screen is opened again.
  await openAll({ tries: 2 });
});

async function openAll({ tries } = { tries: 1 }) {
  await signIn('gina@example.com');
  const chosen = Array.from({ length: tries }, () => Object.entries(choices)).flat();
  for (const [type, id] of chosen) {
    const action = JSON.stringify({ type, payload: { id } });
    await thePage().evaluate(`tovima.store.dispatch(${action})`);
  }
  const faults: string[] = [];
  const opened = new Set(LEADS_ON);
  for (const [part, route] of Object.entries(tree.routes)) {
    const routes = routesIn({ ...tree, routes: { [part]: route } });
    for (const { name, shows, screen } of routes) {
      if (opened.has(name)) continue;
      opened.add(name);
      const before = theLog().length;
      let isOpen = false;
      for (let left = tries; left > 0 && !isOpen; left--) {
        await open(routes[0]!.shows, name, given[screen as keyof typeof given]);
        isOpen = await thePage()
          .waitForFunction(isThere, shows, { timeout: left > 1 ? 1000 : 5000 })
          .then(() => true)
          .catch(() => false);
      }
      if (!isOpen) faults.push(`${name} shows nothing`);
      const errors = theLog()
        .slice(before)
        .filter((line) => /^(error|uncaught)/.test(line))
        .filter((line) => tries === 1 || !/status of 50[02]/.test(line));
      const nameless = (await thePage().locator('body').ariaSnapshot()).match(NAMELESS) ?? [];
      faults.push(...[...errors, ...nameless].map((fault) => `${name}: ${fault}`));
    }
  }
  expect(faults).toEqual([]);
}

/** In the page. A camera shows a picture only; what can't be found is no screen to see. */
function isThere(routeName: string) {
  const { navigation } = (globalThis as unknown as Door).tovima;
  const { innerText } = document.body;
  const isFilled = /\p{L}/u.test(innerText) || document.querySelector('video') !== null;
  return navigation.isShown(routeName) && isFilled && !/ha(s|ve) been removed/.test(innerText);
}
