import { asWritten } from './comparedFields';

/** What a value says. What is missing and what is empty say the same. */
const textOf = (value: unknown, read?: (name: string, value: unknown) => unknown) =>
  JSON.stringify(value ?? '', read);

/** A record may write what it was sent otherwise. */
const stored = (_: string, value: unknown) => asWritten(value);

/**
 * A record that one user edits while others may change it too: what he changed is taken from his form, the rest is as
 * it is `now`. He knows the record as it was opened, and as he has sent it since, although that may not have arrived.
 * `conflicts` are the keys that he and somebody else have changed, to different values; `unseen` are those that only
 * somebody else has changed. Keys that make sense only `together` count as one.
 */
export function threeWayMerge<Values extends object>(
  known: readonly Values[],
  edited: Values,
  now: Values,
  together: KeyGroups<Values> = [],
) {
  const keys = Object.keys(Object.assign({}, now, ...known, edited)) as (keyof Values)[];
  const apart = keys.filter((key) => !together.some((group) => group.includes(key)));
  const differ = (one: Values, other: Values, read?: typeof stored) => (group: KeyGroups<Values>[number]) =>
    group.some((key) => textOf(one[key], read) !== textOf(other[key], read));
  const groups = [...together, ...apart.map((key) => [key])];
  const changed = groups.filter((group) => known.some((values) => differ(edited, values)(group)));
  const changedByOthers = groups.filter((group) =>
    known.every((values) => differ(now, values, stored)(group)),
  );
  const merged = { ...now };
  for (const key of changed.flat()) merged[key] = edited[key];
  return {
    merged,
    conflicts: changedByOthers
      .filter((group) => changed.includes(group))
      .filter(differ(now, edited))
      .flat(),
    unseen: changedByOthers.filter((group) => !changed.includes(group)).flat(),
  };
}

export type KeyGroups<Values> = readonly (readonly (keyof Values)[])[];
