const { readdirSync, readFileSync } = require('node:fs');

const { defineConfig, globalIgnores } = require('eslint/config');
const expo = require('eslint-config-expo/flat');
const globals = require('globals');

// From the top of the house to its foundation: a room imports from itself and from those after it.
const rooms = [
  ['App.tsx', 'store.ts', 'hubs.ts'],
  ['navigation'],
  ['containers/index.ts'],
  ['containers/validation'],
  ['containers/items'],
  ['containers/challenges'],
  ['containers/routines'],
  ['containers/teams'],
  ['containers/profile'],
  ['containers/feed'],
  ['containers/signIn'],
  ['containers/editors'],
  ['containers/photos'],
  ['containers/frame'],
  ['components'],
  ['illustrations'],
  ['sagas'],
  ['services'],
  ['queue', 'media'],
  ['data'],
  ['state'],
  ['translations'],
  ['utils'],
  ['platform'],
];

const foldersOf = (path) => readdirSync(path).filter((name) => !name.includes('.'));
const groups = foldersOf('app/containers');
for (const name of [...foldersOf('app'), ...groups.map((group) => `containers/${group}`)]) {
  const hasRoom = name === 'containers' || rooms.flat().includes(name);
  if (!hasRoom) throw new Error(`Give app/${name} its place among the rooms in eslint.config.js.`);
}

const roomZones = rooms.slice(1).map((room, i) => ({
  target: room.map((name) => `./app/${name}`),
  from: rooms
    .slice(0, i + 1)
    .flat()
    .map((name) => `./app/${name}`),
  message: 'A room never imports from one above it (see CONTRIBUTING.md).',
}));

// The folders of what the route tree can open. Deleting one deletes a feature, and breaks no other.
const screens = ['first', 'later'].flatMap((name) => {
  const list = readFileSync(`app/containers/${name}Screens.ts`, 'utf8');
  return Array.from(list.matchAll(/'\.(\/\w+\/\w+)/g), ([, path]) => `./app/containers${path}`);
});
const screenZones = groups
  .flatMap((group) => readdirSync(`app/containers/${group}`).map((name) => `${group}/${name}`))
  .map((path) => ({
    target: `./app/containers/${path}`,
    from: [...new Set(screens)].filter((screen) => !screen.endsWith(`/${path}`)),
    message:
      "Nothing imports from another screen's folder: move what both need beside them, into the group.",
  }));

const zones = [...roomZones, ...screenZones];

const nativeModules = [
  'expo-*',
  '@expo/*',
  '!@expo/vector-icons',
  '!expo-linear-gradient',
  '@bugsnag/*',
  'mixpanel-react-native',
  '@optimizely/*',
  '@intercom/*',
  '@survicate/*',
  '@react-native-google-signin/*',
  '@react-native-community/datetimepicker',
  '@react-native-picker/*',
  'react-native-pager-view',
  'react-native-photoeditorsdk',
  'react-native-screens',
  'react-native-webview',
  'idb-keyval',
];

module.exports = defineConfig([
  globalIgnores(['dist', '.expo', '.cache', 'android', 'ios', 'test-results']),
  expo,
  {
    rules: {
      'import/no-restricted-paths': ['error', { zones }],
      'no-console': 'error',
      'no-restricted-properties': [
        'error',
        {
          property: 'toSorted',
          message: "The phones' engine lacks it: `[...list].sort()` does the same.",
        },
      ],
    },
  },
  {
    files: ['**/*.ts', '**/*.tsx'],
    rules: {
      '@typescript-eslint/no-explicit-any': 'error',
      // The type check finds these too, and in a fraction of the time.
      'import/default': 'off',
      'import/export': 'off',
      'import/named': 'off',
      'import/namespace': 'off',
      'import/no-named-as-default': 'off',
      'import/no-named-as-default-member': 'off',
      'import/no-unresolved': 'off',
    },
  },
  {
    files: ['app/**'],
    ignores: ['app/platform/**', '**/*.test.*'],
    rules: {
      'no-restricted-syntax': [
        'error',
        {
          selector: "Property[key.name='fontFamily'] > Literal[value=/^Inter/]",
          message: 'Browsers know the typefaces by other names: write `...typeface(name)`.',
        },
      ],
      'no-restricted-imports': [
        'error',
        {
          paths: [
            {
              name: 'react-native',
              importNames: ['Dimensions', 'useWindowDimensions'],
              message: 'The app may take but a part of the window: ask app/platform/device.',
            },
            {
              name: 'react-native',
              importNames: ['Pressable', 'Switch', 'TouchableOpacity'],
              message:
                'Take a Touchable, or the Switch of app/platform: a second tap may not mean them.',
            },
          ],
          patterns: [
            {
              group: nativeModules,
              message: 'Native modules and SDKs have their door in app/platform.',
            },
          ],
        },
      ],
    },
  },
  {
    files: ['app/**/*.tsx'],
    ignores: ['app/components/Input/**'],
    rules: {
      '@typescript-eslint/no-restricted-imports': [
        'error',
        {
          paths: [
            {
              name: 'react-native',
              importNames: ['TextInput'],
              allowTypeImports: true,
              message: 'Fields are made of app/components/Input, which damages no text.',
            },
          ],
        },
      ],
    },
  },
  {
    files: ['app/platform/**/*.ts', 'app/platform/**/*.tsx'],
    rules: { '@typescript-eslint/no-explicit-any': 'off' },
  },
  { files: ['backend/**', 'scripts/**', 'tests/**'], rules: { 'no-console': 'off' } },
  { files: ['react-native.config.js'], languageOptions: { globals: globals.node } },
  {
    files: ['**/*.test.*', 'jest.*.js', 'tests/**'],
    languageOptions: { globals: { ...globals.jest, ...globals.node } },
    rules: { 'import/no-restricted-paths': 'off' },
  },
]);
