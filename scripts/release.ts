/** Builds the app for a store: `npm run release android` or `npm run release ios`. */
import { spawnSync } from 'node:child_process';
import { faultOfRelease } from './releaseSettings.ts';

const archive = ['-configuration', 'Release', '-archivePath', 'build/Zelvo.xcarchive', 'archive'];

const builds: Record<string, string[][]> = {
  android: [['./gradlew', 'assembleRelease']],
  ios: [
    ['pod', 'install'],
    ['xcodebuild', '-workspace', 'Zelvo.xcworkspace', '-scheme', 'Zelvo', ...archive],
  ],
};

function stop(reason: string): never {
  console.error(reason);
  process.exit(1);
}

function run([command = '', ...args]: string[], folder = '.') {
  const { status, error } = spawnSync(command, args, { cwd: folder, stdio: 'inherit' });
  if (status !== 0) stop(`${command} failed${error ? `: ${error.message}` : ''}`);
}

const platform = process.argv[2] ?? '';
const build = builds[platform] ?? stop('Say for which phones: npm run release android, or ios');
const fault = faultOfRelease(platform, process.env);
if (fault) stop(fault);

run(['expo', 'prebuild', '--clean', '--no-install', '--platform', platform]);
for (const step of build) run(step, platform);
