import { globSync } from 'node:fs';
import { readFile, writeFile } from 'node:fs/promises';
import { promisify } from 'node:util';
import { brotliCompress, gzip } from 'node:zlib';

/** Brotli files are smaller, but browsers accept them only over https or from localhost. */
const copies = [
  ['.br', promisify(brotliCompress)],
  ['.gz', promisify(gzip)],
] as const;

/** Puts compressed copies beside the files of a browser build, so that its server needn't compress them. */
export async function compressFiles(folder: string) {
  const files = globSync(`${folder}/**/*.{js,css,json,svg,ttf,wasm}`);
  await Promise.all(
    files.map(async (file) => {
      const content = await readFile(file);
      for (const [ending, compress] of copies) await writeFile(file + ending, await compress(content));
    }),
  );
}
