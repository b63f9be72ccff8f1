/*
 * Runs `mergeChunks` on a tiny build in a temporary folder and compares the results of two
 * releases that differ in the text of one module. The photo and its zoom script lead to each
 * other, so the names must also settle where links form a circle.
 */
import { createHash } from 'node:crypto';
import { mkdirSync, mkdtempSync, readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { mergeChunks } from './mergeChunks.ts';

const addressOf = (name: string, content: string) =>
  `/_expo/static/js/web/${name}-${createHash('md5').update(content).digest('hex')}.js`;

/** Returns the scripts of a release, by name. `rows` is the content of its list. */
function release(rows: string) {
  const folder = mkdtempSync(join(tmpdir(), 'release-'));
  const [home, photo, list] = [addressOf('HomePage', ''), addressOf('Photo', ''), addressOf('List', rows)];
  // Merged into one script, since the list needs both.
  const [zoom, row] = [addressOf('__shared-1', ''), addressOf('__shared-2', rows)];
  // The bundler's hash changes with `rows` here, but `mergeChunks` replaces it, so the second half
  // of this script can still keep its name.
  const index = addressOf('index', rows);
  const files = {
    [index]: `\n__d(1,{"2":["${photo}"],"3":["${home}"],"4":["${list}","${zoom}","${row}"]});\n__d(0);`,
    [photo]: `__d(2,{"5":["${zoom}"]});`,
    [home]: `__d(3,{"2":["${photo}"]});`,
    [list]: '__d(4);',
    [zoom]: `__d(5,{"2":["${photo}"]});`,
    [row]: `__d(6,"${rows}");`,
    '/index.html': `<script src="${index}" defer></script>`,
  };
  mkdirSync(`${folder}/_expo/static/js/web`, { recursive: true });
  for (const [file, content] of Object.entries(files)) writeFileSync(folder + file, content);
  mergeChunks(folder);
  const names = readdirSync(`${folder}/js`);
  const scripts = new Map(names.map((name) => [name, readFileSync(`${folder}/js/${name}`, 'utf8')]));
  rmSync(folder, { recursive: true });
  return scripts;
}

test('a script keeps its name only if neither its content nor what it leads to has changed', () => {
  const first = release('old');
  const second = release('new');
  const kept = [...first.keys()].filter((name) => second.has(name));
  // `List` has the same code and leads nowhere. The first half of `index` holds the lists of files
  // and changes with them; the second is just `__d(0);`. `Photo` changes because it leads to the
  // script merged from `zoom` and `row`, and the start's pack because it leads to `Photo`.
  expect(kept.map((name) => name.replace(/-[0-9a-f]{32}/, ''))).toEqual(['List.js', 'index-2.js']);
  for (const name of kept) expect(second.get(name)).toBe(first.get(name));
  // An address inside a script must be the name of a written file, or the import would fail.
  for (const [, name] of [...second.values()].join().matchAll(/"\/js\/([^"]+)"/g))
    expect([...second.keys()]).toContain(name);
});
