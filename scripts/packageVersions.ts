/** Checks that the installed packages have the versions that Expo expects. */
import { readFileSync } from 'node:fs';

const read = (file: string) => JSON.parse(readFileSync(file, 'utf8'));

/** Patch numbers are ignored, since Expo names some that were never published. */
const withoutPatch = (version: string) => /\d+\.\d+/.exec(version)?.[0];

const expected: Record<string, string> = read('node_modules/expo/bundledNativeModules.json');
const { dependencies, devDependencies } = read('package.json');

for (const name of Object.keys({ ...dependencies, ...devDependencies })) {
  const wanted = expected[name];
  if (!wanted) continue;
  const { version } = read(`node_modules/${name}/package.json`);
  if (withoutPatch(wanted) === withoutPatch(version)) continue;
  console.error(`${name} is ${version}, and Expo expects ${wanted}`);
  process.exitCode = 1;
}
