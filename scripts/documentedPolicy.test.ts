/*
 * Hashes the page's inline script exactly as written, spaces included, and expects the first
 * sha256 value in the document to match.
 */
import { createHash } from 'node:crypto';
import { readFileSync } from 'node:fs';

const found = (file: string, pattern: RegExp) => readFileSync(file, 'utf8').match(pattern)?.[1] ?? '';

test("the documented policy has the hash of the page's script", () => {
  const script = found('public/index.html', /<script>(.*?)<\/script>/s);
  const hash = createHash('sha256').update(script).digest('base64');
  expect(found('docs/releases.md', /'sha256-(.*?)'/)).toBe(hash);
});
