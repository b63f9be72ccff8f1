import { readdirSync, readFileSync } from 'node:fs';
import { Actions } from './Actions';

const files = (readdirSync('src', { recursive: true }) as string[]).filter(
  (path) => /\.tsx?$/.test(path) && !path.includes('.test.'),
);
const textOf = (path: string) => readFileSync(`src/${path}`, 'utf8');
const code = files.map(textOf).join('\n');
const found = (text: string, pattern: RegExp) =>
  new Set(Array.from(text.matchAll(pattern), ([, name]) => name));

test('the map holds every creator of every feature, and none hides another of the same name', () => {
  const names = files
    .filter((path) => /^data\/\w+\/actions\.ts$/.test(path))
    .flatMap((path) => Object.keys(require(`@/${path.replace('.ts', '')}`)));
  expect(Object.keys(Actions).sort()).toEqual(names.sort());
});

test('something calls every creator', () => {
  const called = found(code, /\b(?:actions|startActions)\s*\.(\w+)/g);
  expect(Object.keys(Actions).filter((name) => !called.has(name))).toEqual([]);
});

test('something sends every action that a slice handles', () => {
  const reducers = files.filter((path) => path.endsWith('/reducer.ts')).map(textOf);
  const handled = found(reducers.join('\n'), /^ {2}([A-Z]+_\w+)[:(]/gm);
  const sent = found(code, /(?:ActionTypes\.|type: '|fieldSetter\(')(\w+)/g);
  expect([...handled].filter((type) => !sent.has(type))).toEqual([]);
});
