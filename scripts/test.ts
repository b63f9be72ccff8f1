/** Runs all checks that a change must pass. */
import { spawnSync } from 'node:child_process';
import { build } from './build.ts';
import { installChromium } from './chromium.ts';

/**
 * `status` is null when a signal ends the command or it can't start, so both cases count as a
 * failure, as any exit code but 0 does.
 */
const run = (command: string, ...args: string[]) =>
  spawnSync(command, args, { stdio: 'inherit' }).status === 0;

/**
 * Each entry holds a function, so nothing starts until the loop below reaches it.
 */
const steps: [string, () => boolean | Promise<boolean>][] = [
  ['types', () => run('tsc', '--noEmit', '-p', '.')],
  ['lint', () => run('biome', 'check', '--error-on-warnings', '.')],
  ['unused code', () => run('knip')],
  ['unit tests', () => run('jest')],
  ['package versions', () => run('node', 'scripts/packageVersions.ts')],
  ['native projects', () => run('node', 'scripts/nativeProjects.ts')],
  ['pages on phones', () => run('jest', '-c', 'phoneTests/jest.config.cjs')],
  ['Android bundle', () => build('android')],
  ['iOS bundle', () => build('ios')],
  ['browser version', () => build('web')],
  // Last, so that the end of a long log names the tests that failed.
  ['browser tests', () => run('playwright', 'test')],
];

// Comes before the loop, so that a missing browser is reported at once and not after all the other
// checks.
if (!installChromium()) {
  console.error('The browser tests need Chromium: install it, or name it in CHROMIUM.');
  process.exit(1);
}

const failed: string[] = [];
// A step that returns false doesn't stop the later ones, so one run names every failed step.
for (const [name, step] of steps) {
  console.log(`\n== ${name}`);
  if (!(await step())) failed.push(name);
}

if (failed.length > 0) console.error(`\nFailed: ${failed.join(', ')}`);
console.log(`\n${steps.length - failed.length} passed, ${failed.length} failed`);
process.exit(failed.length > 0 ? 1 : 0);
