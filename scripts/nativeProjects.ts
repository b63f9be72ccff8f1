/** Generates both native projects in a temporary folder, and checks their settings. */
import { spawnSync } from 'node:child_process';
import { cpSync, existsSync, globSync, mkdtempSync, readFileSync, rmSync, symlinkSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join, resolve } from 'node:path';

/** The Android permissions that the app uses, and their purposes. */
const uses: Record<string, string> = {
  ACCESS_COARSE_LOCATION: 'estates nearby',
  ACCESS_FINE_LOCATION: 'estates nearby',
  ACCESS_NETWORK_STATE: 'pictures load once the network is back',
  CAMERA: 'codes, certificates, avatars, photos of forms',
  INTERNET: 'everything',
  POST_NOTIFICATIONS: 'notifications',
  READ_EXTERNAL_STORAGE: 'photos, before Android 13',
  WRITE_EXTERNAL_STORAGE: 'saved pictures, before Android 11',
};

/**
 * Created as soon as the script runs; the `finally` below removes it.
 */
const project = mkdtempSync(join(tmpdir(), 'native-'));
/**
 * The checks add to this list instead of throwing, so that one run reports everything that is
 * wrong.
 */
const faults: string[] = [];

/** What the projects' files must contain, and what is wrong if they don't. */
const parts: [file: string, part: RegExp, what: string][] = [
  ['android/app/build.gradle', /versionCode 7\s/, 'Android: another build number'],
  [
    'android/app/build.gradle',
    /buildTypes \{.*\srelease \{[^}]*signingConfig signingConfigs\.release\s/s,
    'Android: releases are signed with the public key',
  ],
  [
    'android/app/src/main/java/**/MainApplication.kt',
    /if \(it is \S+\.RNCWebViewPackage\) WebViews\(\)/,
    "Android: the app's own web views are not used",
  ],
  [
    'android/app/src/main/java/**/WebViews.kt',
    /fun onPermissionRequest\(.*\) = request\.deny\(\)/,
    'Android: web pages may get the camera',
  ],
  [
    'android/app/src/main/java/**/MainApplication.kt',
    /setDefaultNightMode\(\S+MODE_NIGHT_NO\)/,
    "Android: the phone's dark look counts",
  ],
  [
    'android/app/src/main/java/**/MainApplication.kt',
    /\sSendOnce\.install\(this\)/,
    'Android: what the user submits may be sent twice',
  ],
  [
    'android/app/src/main/java/**/SendOnce.kt',
    /"Idempotency-Key"/,
    'Android: nothing tells what the user submits',
  ],
  [
    'ios/*/Info.plist',
    /<key>UIUserInterfaceStyle<\/key>\s*<string>Light</,
    "iOS: the phone's dark look counts",
  ],
  ['ios/*/Info.plist', /<key>CFBundleVersion<\/key>\s*<string>7</, 'iOS: another build number'],
  ['android/app/src/main/res/raw/report.wav', /^RIFF/, 'Android: the sound of a report is missing'],
  [
    'ios/*/Info.plist',
    /<key>ITSAppUsesNonExemptEncryption<\/key>\s*<false\/>/,
    'iOS: the store asks about encryption',
  ],
  ['ios/*/*.entitlements', /<key>aps-environment</, 'iOS: the system gives no token for notifications'],
  ['ios/*.xcodeproj/project.pbxproj', /DEVELOPMENT_TEAM = TEAM;/, 'iOS: nobody signs it'],
];

/**
 * Looks for each pattern in the first file that matches its place. A file that wasn't generated
 * counts like one that lacks the part, so both give the same message.
 */
function checkParts() {
  for (const [place, part, what] of parts) {
    const [file] = globSync(join(project, place));
    if (!file || !part.test(readFileSync(file, 'utf8'))) faults.push(what);
  }
}

/** The permissions that an Android manifest adds or removes. */
const permissionsOf = (manifest: string) =>
  [
    ...readFileSync(manifest, 'utf8').matchAll(/<uses-permission[^>]*"android\.permission\.(\w+)"[^>]*>/g),
  ].map(([tag, name = '']) => ({ name, isRemoved: tag.includes('tools:node="remove"') }));

/**
 * Compares the permissions that the built app would ask for with the keys of `uses`, in both
 * directions. Paths of packages are relative, so the script must run in the folder of
 * `package.json`.
 */
function checkAndroid() {
  const own = permissionsOf(join(project, 'android/app/src/main/AndroidManifest.xml'));
  // The app's manifest can name a permission just to remove it, with `tools:node="remove"`.
  const removed = new Set(own.filter(({ isRemoved }) => isRemoved).map(({ name }) => name));
  const { dependencies } = JSON.parse(readFileSync('package.json', 'utf8'));
  // The build merges the manifests of all packages into the app's.
  const merged = Object.keys(dependencies)
    .map((name) => `node_modules/${name}/android/src/main/AndroidManifest.xml`)
    .filter((manifest) => existsSync(manifest))
    .flatMap(permissionsOf);
  // A removal in the app's manifest outweighs any package that asks for the permission. If a
  // package adds `RECORD_AUDIO` and the app removes it, the name is in `own` and `merged`, but not
  // in `asked`. The set reports a permission once, however many packages add it.
  const asked = new Set([...own, ...merged].map(({ name }) => name).filter((name) => !removed.has(name)));
  for (const name of asked) if (!(name in uses)) faults.push(`Android: nothing uses ${name}`);
  // Keeps `uses` exact: an entry must go once neither the app nor a package asks for its
  // permission.
  for (const name of Object.keys(uses)) if (!asked.has(name)) faults.push(`Android: ${name} is missing`);
}

/**
 * Checks which texts iOS shows when it asks for access, along with the app's name, and that they
 * are in Chinese.
 */
function checkIos() {
  const [file = ''] = globSync(join(project, 'ios/*/Info.plist'));
  const list = readFileSync(file, 'utf8');
  const reasons = [
    ...list.matchAll(/<key>(\w*(?:UsageDescription|DisplayName))<\/key>\s*<string>(.*?)<\/string>/g),
  ];
  // Joined in the order of the file, so a missing, additional, repeated or moved key makes the
  // comparison below fail. A new reason must be inserted into `expected` at the place where it
  // appears in the list.
  const asked = reasons.map(([, name]) => name).join();
  const expected = [
    'CFBundleDisplayName',
    'NSCameraUsageDescription',
    'NSLocationWhenInUseUsageDescription',
    'NSPhotoLibraryAddUsageDescription',
    'NSPhotoLibraryUsageDescription',
  ].join();
  if (asked !== expected) faults.push(`iOS: asks for ${asked}\ninstead of ${expected}`);
  // One Chinese character is enough, so texts may contain Latin names or digits. An empty text is
  // a fault.
  for (const [, name, text = ''] of reasons)
    if (!/\p{Script=Han}/u.test(text)) faults.push(`iOS: ${name} isn't Chinese: ${text}`);
}

try {
  // What generating the projects reads. Working on copies leaves any `android` and `ios` folders
  // of the repository as they are.
  for (const part of ['package.json', 'app.config.ts', 'assets', 'native', 'src/core/brand.ts'])
    cpSync(part, join(project, part), { recursive: true });
  // The link needs an absolute path, since a relative one would be looked up from the temporary
  // folder.
  symlinkSync(resolve('node_modules'), join(project, 'node_modules'));
  // The build number and the team are the values that `parts` looks for, as in `versionCode 7` and
  // `DEVELOPMENT_TEAM = TEAM`, so change them in both places. They follow `process.env` to win
  // over variables that are already set.
  const { status } = spawnSync('expo', ['prebuild', '--no-install'], {
    cwd: project,
    stdio: 'inherit',
    env: {
      ...process.env,
      EXPO_OFFLINE: '1',
      EXPO_NO_TELEMETRY: '1',
      CI: '1',
      BUILD_NUMBER: '7',
      APPLE_TEAM: 'TEAM',
    },
  });
  // The status is `null` if the command can't be started, which also counts as a failure. The
  // checks are skipped then, since they read the generated files.
  if (status === 0) {
    checkAndroid();
    checkIos();
    checkParts();
  } else faults.push('The native projects are not generated');
} finally {
  // Also runs if a check throws, for example because there is no `Info.plist`. It deletes the link
  // to `node_modules`, not the packages behind it.
  rmSync(project, { recursive: true, force: true });
}
for (const fault of faults) console.error(fault);
// Must stay after the `finally`: `process.exit` within the `try` would end the script before the
// folder is removed.
process.exit(faults.length > 0 ? 1 : 0);
