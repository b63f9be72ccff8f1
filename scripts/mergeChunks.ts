/**
 * Merges small scripts that are mostly needed together: the bundler writes hundreds of them, and on a slow
 * phone each request takes time. Halves the large script of the start.
 */
import { createHash } from 'node:crypto';
import { mkdirSync, readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { basename } from 'node:path';
import { gzipSync } from 'node:zlib';

const FOLDER = '/_expo/static/js/web';

/** The modules loaded between the login and the home page. Their scripts are merged into one. */
const startImports = ['features', 'routes', 'featureSlices', 'MainTab', 'HomePage'];

/** The bytes that a slow phone could load while a request waits for its response. */
const BYTES_PER_REQUEST = 4000;

interface Pack {
  files: string[];
  bytes: number;
  /** Ids of the modules that need at least one of the `files`. */
  users: Set<string>;
}

/** Matches what the bundler writes for an `import()`: the module's id, then the files to load. */
const fileLists = new RegExp(`"(\\d+)":(\\["${FOLDER}/[^\\]]*\\])`, 'g');

/** Matches the address of a script. */
const addresses = new RegExp(`${FOLDER}/([^"]+\\.js)`, 'g');

const filesOf = (list: string): string[] => JSON.parse(list).map((path: string) => basename(path));
/** The file name without its content hash. */
const nameOf = (file: string) => file.replace(/-[0-9a-f]{32}\.js$/, '');
const hashOf = (text: string) => createHash('md5').update(text).digest('hex');

/** What merging gains, in bytes: the value of the saved requests minus what some pages load in vain. */
function gainOf(a: Pack, b: Pack) {
  const both = a.users.intersection(b.users).size;
  return both * BYTES_PER_REQUEST - a.bytes * (b.users.size - both) - b.bytes * (a.users.size - both);
}

function packOf(files: string[], scripts: Map<string, string>, users: Map<string, Set<string>>): Pack[] {
  const packs: Pack[] = [];
  const singles = files
    .map((file) => ({
      files: [file],
      bytes: gzipSync(scripts.get(file) ?? '').length,
      users: users.get(file) ?? new Set<string>(),
    }))
    .sort((a, b) => b.users.size - a.users.size);
  for (const single of singles) {
    const [best] = packs
      .map((pack) => ({ pack, gain: gainOf(pack, single) }))
      .filter(({ gain }) => gain > 0)
      .sort((a, b) => b.gain - a.gain);
    if (!best) {
      packs.push(single);
      continue;
    }
    best.pack.files.push(...single.files);
    best.pack.bytes += single.bytes;
    best.pack.users = best.pack.users.union(single.users);
  }
  return packs;
}

/**
 * Halves the start's script, so that browsers compile both halves at once. They compile them completely
 * while loading, since most functions run at the start. Otherwise, each would be compiled at its first call.
 * Returns the `page` that loads the halves.
 */
const halveStart = (page: string, scripts: Map<string, string>) =>
  page.replace(/<script src="([^"]*\/)(index-[^"]*)\.js" defer><\/script>/, (_, path, name) => {
    const script = scripts.get(`${name}.js`) ?? '';
    scripts.delete(`${name}.js`);
    // Each module of the script begins with such a line.
    const middle = script.indexOf('\n__d(', script.length / 2);
    const halves = [script.slice(0, middle), script.slice(middle)].map((half, index) => {
      const file = `${name}-${index + 1}.js`;
      scripts.set(file, `//# allFunctionsCalledOnLoad\n${half}`);
      return `<script src="${path}${file}" defer></script>`;
    });
    return halves.join('');
  });

/**
 * Returns the scripts' final names. Browsers cache scripts by name, so a name changes with the script's
 * content and with that of every script it leads to. Scripts can lead to each other.
 */
function finalNames(scripts: Map<string, string>) {
  const parts = new Map(
    [...scripts].map(([file, script]) => [
      file,
      { hash: hashOf(script), links: Array.from(script.matchAll(addresses), ([, link = '']) => link) },
    ]),
  );
  return new Map(
    [...parts.keys()].map((file) => {
      // The loop also visits the links that it adds.
      const reached = new Set([file]);
      for (const next of reached) for (const link of parts.get(next)?.links ?? []) reached.add(link);
      const hashes = Array.from(reached, (next) => parts.get(next)?.hash);
      return [file, file.replace(/[0-9a-f]{32}/, hashOf(hashes.join()))];
    }),
  );
}

/** Rewrites the finished browser build in `folder`. */
export function mergeChunks(folder: string) {
  const source = folder + FOLDER;
  const scripts = new Map(
    readdirSync(source)
      .filter((file) => file.endsWith('.js'))
      .map((file) => [file, readFileSync(`${source}/${file}`, 'utf8')]),
  );
  const page = readFileSync(`${folder}/index.html`, 'utf8');

  const users = new Map<string, Set<string>>();
  const atStart = new Set<string>();
  const beforeLogin = new Set<string>();
  for (const [file, script] of scripts) {
    for (const [, module = '', list = ''] of script.matchAll(fileLists)) {
      const files = filesOf(list);
      const isAtStart = startImports.includes(nameOf(files[0] ?? ''));
      for (const needed of files) {
        users.set(needed, (users.get(needed) ?? new Set()).add(module));
        if (isAtStart) atStart.add(needed);
        else if (page.includes(file)) beforeLogin.add(needed);
      }
    }
  }

  const startFiles = [...atStart.difference(beforeLogin)];
  const shared = [...users.keys()].filter(
    (file) => file.startsWith('__shared') && !startFiles.includes(file),
  );
  if (startFiles.length === 0 || shared.length === 0)
    throw new Error('Found no scripts to merge: Expo may have changed how it names and lists them.');
  const packs = [startFiles, ...packOf(shared, scripts, users).map(({ files }) => files)];

  const packNames = new Map<string, string>();
  for (const files of packs) {
    const name = `pack-${hashOf(files.join())}.js`;
    scripts.set(name, files.map((file) => scripts.get(file)).join('\n'));
    for (const file of files) {
      packNames.set(file, name);
      scripts.delete(file);
    }
  }

  const halvedPage = halveStart(page, scripts);

  for (const [file, script] of scripts) {
    const merged = script.replace(fileLists, (_, module, list) => {
      const files = new Set(filesOf(list).map((needed) => packNames.get(needed) ?? needed));
      return `"${module}":${JSON.stringify([...files].map((needed) => `${FOLDER}/${needed}`))}`;
    });
    scripts.set(file, merged);
  }
  const names = finalNames(scripts);
  const readdress = (text: string) => text.replace(addresses, (_, file) => `/js/${names.get(file)}`);

  rmSync(source, { recursive: true });
  mkdirSync(`${folder}/js`);
  for (const [file, script] of scripts) writeFileSync(`${folder}/js/${names.get(file)}`, readdress(script));
  writeFileSync(`${folder}/index.html`, readdress(halvedPage));
}
