import { globSync, readFileSync } from 'node:fs';

/**
 * Supported by Android's web view since versions 84 to 88. Phones without an app store keep their original
 * one.
 */
const tooNew = /\b(inset|gap|aspect-?ratio)\s*:/gi;

test('charts, maps and PDFs have only styles that old web views know', () => {
  const files = globSync('src/component/{chart,map,pdf}/*.{css,ts,tsx}');
  expect(files.length).toBeGreaterThan(0);
  const found = files.flatMap((file) =>
    (readFileSync(file, 'utf8').match(tooNew) ?? []).map((style) => `${file} ${style}`),
  );
  expect(found).toEqual([]);
});
