/** Returns a version as a comparable number: 2.3.15 is 20315. */
export function versionTag(version: string) {
  const [major = '0', ...others] = version.split('.');
  return Number(major + others.map((part) => part.padStart(2, '0')).join(''));
}
