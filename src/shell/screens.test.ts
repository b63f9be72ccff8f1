/*
 * Searches the source text of the phone tests, without running them, and fails with the names of
 * the `screens` that none of them puts in a route array.
 */
import { globSync, readFileSync } from 'node:fs';
import { screens } from './screens';

test('the phone tests open every page', () => {
  const opened = new Set(
    globSync('src/**/*.phoneTest.ts').flatMap((file) =>
      // Matches `['Page']` and `['Page', params]`.
      Array.from(readFileSync(file, 'utf8').matchAll(/\[\s*'(\w+)'(?:\]|,\s*[^\s'])/g), ([, name]) => name),
    ),
  );
  expect(Object.keys(screens).filter((name) => !opened.has(name))).toEqual([]);
});
