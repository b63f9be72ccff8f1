import { asWritten } from './comparedFields';

/** Returns a value as text. undefined, null and '' are equal. */
const textOf = (value: unknown, read?: (name: string, value: unknown) => unknown) =>
  JSON.stringify(value ?? '', read);

/** Reads a value regardless of notation: the backend may store "200.0" as "200". */
const stored = (_: string, value: unknown) => asWritten(value);

/**
 * Merges a user's edits with changes that others have made meanwhile. Fields that the user has changed come
 * from `edited`, the rest from `now`.
 * - `known`: the record as it was opened, and each version that the user has submitted since, if the backend
 *   may have stored it
 * - `together`: groups of keys; if one key of a group has changed, the whole group counts as changed
 * - `compared`: for lists and records, what of an entry counts as a change
 * - `conflicts`: the keys that both the user and others have changed, to different values
 * - `unseen`: the keys that only others have changed
 */
export function threeWayMerge<Values extends object>(
  known: readonly Values[],
  edited: Values,
  now: Values,
  together: KeyGroups<Values> = [],
  compared: ComparedParts<Values> = {},
) {
  const partOf = (values: Values, key: keyof Values) => {
    const value: unknown = values[key];
    const part = compared[key] as ((entry: unknown) => unknown) | undefined;
    if (!part || !value) return value;
    return Array.isArray(value) ? value.map(part) : part(value);
  };
  const keys = Object.keys(Object.assign({}, now, ...known, edited)) as (keyof Values)[];
  const apart = keys.filter((key) => !together.some((group) => group.includes(key)));
  const differ = (one: Values, other: Values, read?: typeof stored) => (group: KeyGroups<Values>[number]) =>
    group.some((key) => textOf(partOf(one, key), read) !== textOf(partOf(other, key), read));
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

type EntryOf<Value> = Value extends readonly (infer Entry)[] ? Entry : Value;

export type ComparedParts<Values> = {
  readonly [Key in keyof Values]?: (entry: EntryOf<NonNullable<Values[Key]>>) => unknown;
};
