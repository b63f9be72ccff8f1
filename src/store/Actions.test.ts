/*
 * Reads the source files as text and compares them with `Actions` and with each other. The checks
 * are regular expressions, so they see only certain spellings: a creator counts as called where
 * `actions.name` or `startActions.name` is written, and a name put together at run time isn't
 * found.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { Actions } from './Actions';

const files = (readdirSync('src', { recursive: true }) as string[]).filter(
  (path) => /\.tsx?$/.test(path) && !path.includes('.test.'),
);
const textOf = (path: string) => readFileSync(`src/${path}`, 'utf8');
const code = files.map(textOf).join('\n');
const found = (text: string, pattern: RegExp) =>
  new Set(Array.from(text.matchAll(pattern), ([, name]) => name));

test("`Actions` contains every feature's action creators, and no two have the same name", () => {
  const names = files
    .filter((path) => /^data\/.+\/actions\.ts$/.test(path))
    .flatMap((path) => Object.keys(require(`@/${path.replace('.ts', '')}`)));
  expect(Object.keys(Actions).sort()).toEqual(names.sort());
});

test('every action creator is called somewhere', () => {
  const called = found(code, /\b(?:actions|startActions)\s*\.(\w+)/g);
  expect(Object.keys(Actions).filter((name) => !called.has(name))).toEqual([]);
});

test('every action that a slice handles is dispatched somewhere', () => {
  const reducers = files.filter((path) => path.endsWith('/reducer.ts')).map(textOf);
  // Relies on the layout of the reducers: exactly two spaces, then an upper-case type with an
  // underscore, then `:` or `(`. Keys that are indented further aren't taken for types.
  const handled = found(reducers.join('\n'), /^ {2}([A-Z]+_\w+)[:(]/gm);
  const sent = found(code, /(?:ActionTypes\.|type: '|fieldSetter\(')(\w+)/g);
  expect([...handled].filter((type) => !sent.has(type))).toEqual([]);
});
