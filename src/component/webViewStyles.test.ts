import { globSync, readFileSync } from 'node:fs';

/**
 * Android's web views know `gap` in flex boxes from version 84, `inset` from 87 and `aspect-ratio` from 88.
 * Phones without an app store keep the version they came with.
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
