/**
 * Generates the Android and iOS projects beside the repository's own files, and looks in them for
 * what would end a build or the start of the app. It takes neither Gradle nor Xcode.
 */
import { execFileSync } from 'node:child_process';
import {
  cpSync,
  existsSync,
  mkdtempSync,
  readdirSync,
  readFileSync,
  rmSync,
  symlinkSync,
} from 'node:fs';
import { tmpdir } from 'node:os';
import { dirname, join, resolve } from 'node:path';

import { PHONE_KEYS } from './buildWeb';
import { defaultSettings, runExpo } from './expo';

const NEEDED = [
  ...['package.json', 'app.config.ts', 'react-native.config.js', 'tsconfig.json', 'assets'],
  ...['scripts/settings.ts', 'scripts/systemTexts.ts', 'scripts/android', 'scripts/ios'],
];
const MANIFEST = 'android/app/src/main/AndroidManifest.xml';
const EXPECTED = [
  'android/app/build.gradle',
  'android/app/src/main/java/com/tovima/network/PostsOnce.java',
  'android/app/src/main/res/font/xml_inter_regular.xml',
  'ios/Podfile',
  'ios/Tovima/Supporting/zu.lproj/InfoPlist.strings',
];

const KEYS = { ...PHONE_KEYS, EXPO_PUBLIC_SURVICATE_WORKSPACE_KEY: 'key-of-the-surveys' };

/** Google's way back into the app, and the build plugin of the licensed photo editor. */
const ONLY_WITH_KEYS = [
  { path: 'ios/Tovima/Info.plist', text: 'com.googleusercontent.apps.111111111111-1' },
  { path: 'android/build.gradle', text: 'ly.img.android' },
  { path: 'android/build.gradle', text: 'repo.survicate.com' },
];
const LINKED_ONLY_WITH_KEYS = ['@survicate/react-native-survicate', 'react-native-photoeditorsdk'];

/** All that the Android app may ask for. Whoever installs it reads them in the store. */
const PERMISSIONS = 'CAMERA,INTERNET,READ_EXTERNAL_STORAGE,VIBRATE,WRITE_EXTERNAL_STORAGE';

/** Gradle 9 no longer has these; a library that uses one ends the build. */
const GONE_FROM_GRADLE =
  /\bjcenter\b|\bproject\.(java)?exec\b|^\s*(java)?exec\b|\barchivesBaseName\b|\bConfigureUtil\b|\b(file|dir)Mode\b/m;

/** Where an app has scenes, iOS may answer with no window, and with a height that is no number. */
const GONE_FROM_IOS = /\b(UIApplication|RCTSharedApplication)\b.*\b(keyWindow|statusBarFrame)\b/;

const MENDED_BY = 'Has `npm ci` applied the folder `patches`, or does it need one more?';

async function main() {
  if (process.platform === 'win32') {
    console.log("Windows can't generate the phone projects, so nobody has looked at them.");
    return;
  }
  await generate({});
  await generate(KEYS);
}

async function generate(keys: Partial<typeof KEYS>) {
  const folder = mkdtempSync(join(tmpdir(), 'tovima-native-'));
  const env = { ...defaultSettings(), ...keys };
  const read = (path: string) => readFileSync(join(folder, path), 'utf8');
  try {
    for (const path of NEEDED) cpSync(path, join(folder, path), { recursive: true });
    symlinkSync(resolve('node_modules'), join(folder, 'node_modules'));
    await runExpo(['prebuild', '--no-install'], env, folder);
    const missing = EXPECTED.filter((path) => !existsSync(join(folder, path)));
    if (missing.length > 0) throw new Error(`The generation left out ${missing.join(', ')}.`);
    for (const { path, text } of ONLY_WITH_KEYS) {
      const isThere = read(path).includes(text);
      if (isThere !== (keys === KEYS)) throw new Error(`${path} is wrong about "${text}".`);
    }
    checkPermissions(read(MANIFEST));
    checkStart(read('ios/Tovima/Info.plist'), read('ios/Tovima/AppDelegate.swift'));
    checkIosBuild(read('ios/Podfile.properties.json'));
    checkIosSources(folder, env);
    const libraries = linkedLibraries(folder, env);
    checkGradleFiles(libraries);
    for (const name of LINKED_ONLY_WITH_KEYS) {
      if (name in libraries !== (keys === KEYS)) throw new Error(`${name} is linked wrongly.`);
    }
    if (keys === KEYS) checkPhotoEditor(read('android/build.gradle'), libraries);
  } finally {
    rmSync(folder, { recursive: true, force: true });
  }
}

function checkPermissions(manifest: string) {
  const asked = [...manifest.matchAll(/<uses-permission android:name="([^"]+)"([^>]*)/g)]
    .filter(([, , rest]) => !rest?.includes('tools:node="remove"'))
    .map(([, name]) => name?.replace('android.permission.', ''));
  const list = asked.sort().join();
  if (list === PERMISSIONS) return;
  throw new Error(
    `The Android app asks for ${list}. If it should, say so in scripts/nativeProjects.ts.`,
  );
}

/** Newer versions of iOS end an app at once whose window doesn't belong to a scene. */
function checkStart(info: string, appDelegate: string) {
  const delegate = /<key>UISceneDelegateClassName<\/key>\s*<string>(\w+)/.exec(info)?.[1];
  const startsItself = /UIWindow\(frame:/.test(appDelegate);
  if (!delegate || startsItself) throw new Error('The iOS app starts without a scene.');
  if (!/<key>UIViewControllerBasedStatusBarAppearance<\/key>\s*<true\/>/.test(info)) {
    throw new Error('iOS takes no colour for its clock.');
  }
}

/** A compiled library looks for the others where only compiled ones lie, and ends the app at its start. */
function checkIosBuild(properties: string) {
  if (properties.includes('"EXPO_USE_PRECOMPILED_MODULES": "false"')) return;
  throw new Error(
    'The iOS app takes compiled libraries, which lack our patches, beside built ones.',
  );
}

function checkIosSources(folder: string, env: NodeJS.ProcessEnv) {
  const { dependencies } = autolinking<{
    dependencies: Record<string, { platforms: { ios: { podspecPath: string } } }>;
  }>(folder, env, 'react-native-config', 'ios');
  const { modules } = autolinking<{
    modules: { packageName: string; pods: { podspecDir: string }[] }[];
  }>(folder, env, 'resolve', 'apple');

  const folders = new Set([
    ...Object.values(dependencies).map(({ platforms }) => dirname(platforms.ios.podspecPath)),
    ...modules.flatMap(({ pods }) => pods.map(({ podspecDir }) => podspecDir)),
  ]);
  for (const library of folders) {
    for (const path of readdirSync(library, { recursive: true, encoding: 'utf8' })) {
      if (!/\.(swift|h|mm?)$/.test(path)) continue;
      const gone = GONE_FROM_IOS.exec(readFileSync(join(library, path), 'utf8'))?.[0];
      if (!gone) continue;
      throw new Error(`${join(library, path)} asks for "${gone}", not its scene. ${MENDED_BY}`);
    }
  }
}

/** What Gradle and CocoaPods are told to link, by the questions that they themselves ask. */
function autolinking<Answer>(
  folder: string,
  env: NodeJS.ProcessEnv,
  command: string,
  platform: string,
): Answer {
  const question = [command, '--json', '--platform', platform];
  const answer = execFileSync(
    process.execPath,
    ['--eval', "require('expo/bin/autolinking')", 'expo-modules-autolinking', ...question],
    { cwd: folder, env, encoding: 'utf8' },
  );
  return JSON.parse(answer) as Answer;
}

/** The folder of each library that Gradle builds. */
function linkedLibraries(folder: string, env: NodeJS.ProcessEnv): Record<string, string> {
  const { dependencies } = autolinking<{
    dependencies: Record<string, { platforms: { android: { sourceDir: string } } }>;
  }>(folder, env, 'react-native-config', 'android');
  return Object.fromEntries(
    Object.entries(dependencies).map(([name, { platforms }]) => [
      name,
      platforms.android.sourceDir,
    ]),
  );
}

function checkGradleFiles(libraries: Record<string, string>) {
  for (const [name, folder] of Object.entries(libraries)) {
    for (const file of readdirSync(folder).filter((path) => /\.gradle(\.kts)?$/.test(path))) {
      const gone = GONE_FROM_GRADLE.exec(readFileSync(join(folder, file), 'utf8'))?.[0].trim();
      if (!gone) continue;
      throw new Error(
        `${name}/android/${file} uses "${gone}", which Gradle no longer has. ` + MENDED_BY,
      );
    }
  }
}

/** The editor ends the build when its build plugin is older than it wants. */
function checkPhotoEditor(buildFile: string, libraries: Record<string, string>) {
  const editor = readFileSync(
    join(libraries['react-native-photoeditorsdk']!, 'build.gradle'),
    'utf8',
  );
  const least = /MIN_\w+_VERSION = "([\d.]+)"/.exec(editor)?.[1];
  const version = /ly\.img\.android\.sdk:plugin:([\d.]+)/.exec(buildFile)?.[1];
  const isEnough = least && version && least.localeCompare(version, 'en', { numeric: true }) <= 0;
  if (!isEnough) throw new Error(`The photo editor wants its plugin ${least}, not ${version}.`);
}

main().catch((error: Error) => {
  console.error(error.message);
  process.exitCode = 1;
});
