import { versionTag } from './versionTag';

test.each([
  ['2.3.15', 20315],
  ['2.10.1', 21001],
  ['10.0.0', 100000],
])('version %s counts as %i', (version, tag) => {
  expect(versionTag(version)).toBe(tag);
});
