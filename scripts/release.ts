/** Builds the app for a store: `npm run release android` or `npm run release ios`. */
import { spawnSync } from 'node:child_process';
import { cpSync, existsSync, globSync, mkdirSync } from 'node:fs';
import { basename, join, resolve } from 'node:path';
import { faultOfRelease } from './releaseSettings.ts';

function stop(reason: string): never {
  console.error(reason);
  process.exit(1);
}

function run(folder: string, command: string, ...args: string[]) {
  const { status, error } = spawnSync(command, args, { cwd: folder, stdio: 'inherit' });
  if (status !== 0) stop(`${command} failed${error ? `: ${error.message}` : ''}`);
}

/** Builds the app into `folder`, with the source map that leads from reported errors to the code. */
const builds: Record<string, (folder: string) => void> = {
  android(folder) {
    // The `.aab` is for the store, the `.apk` for the app's own updater.
    run('android', './gradlew', 'bundleRelease', 'assembleRelease');
    for (const file of [
      'outputs/bundle/release/app-release.aab',
      'outputs/apk/release/app-release.apk',
      'generated/sourcemaps/react/release/index.android.bundle.map',
    ])
      cpSync(join('android/app/build', file), join(folder, file.slice(file.lastIndexOf('/'))));
  },

  ios(folder) {
    const [project = ''] = globSync('ios/*.xcodeproj');
    const name = basename(project, '.xcodeproj');
    const archive = ['-archivePath', join(folder, `${name}.xcarchive`)];
    // Lets Xcode create the certificate and profile that a first release lacks.
    const xcodebuild = (...args: string[]) => run('ios', 'xcodebuild', ...args, '-allowProvisioningUpdates');
    run('ios', 'pod', 'install');
    xcodebuild(
      ...['-workspace', `${name}.xcworkspace`, '-scheme', name, '-configuration', 'Release'],
      ...['-destination', 'generic/platform=iOS', ...archive, 'archive'],
      `SOURCEMAP_FILE=${join(folder, 'main.jsbundle.map')}`,
    );
    const options = ['-exportOptionsPlist', resolve('native/exportOptions.plist')];
    xcodebuild('-exportArchive', ...archive, '-exportPath', folder, ...options);
  },
};

const platform = process.argv[2] ?? '';
const build = Object.hasOwn(builds, platform) && builds[platform];
if (!build) stop('Say for which phones: npm run release android, or ios');

// The bundler reads the same files. If several set a variable, the first file counts.
for (const file of ['.env.production.local', '.env.local', '.env.production', '.env'])
  if (existsSync(file)) process.loadEnvFile(file);
const fault = faultOfRelease(platform, process.env);
if (fault) stop(fault);

run('.', 'expo', 'prebuild', '--clean', '--no-install', '--platform', platform);
// Outside the native projects, which the next release deletes.
const folder = resolve('dist/release', `${platform}-${process.env.BUILD_NUMBER}`);
mkdirSync(folder, { recursive: true });
build(folder);
console.log(`The app and its map are in ${folder}`);
