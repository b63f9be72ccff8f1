const isSame = (one: unknown, other: unknown) => JSON.stringify(one ?? '') === JSON.stringify(other ?? '');

/**
 * A record that one user edits while others may change it too: what he changed is taken from his form, the rest is as
 * it is `now`. `conflicts` are the keys that he and somebody else have changed, to different values.
 */
export function mergeEdit<Values extends object>(opened: Values, edited: Values, now: Values) {
  const keys = Object.keys({ ...now, ...opened, ...edited }) as (keyof Values)[];
  const changed = keys.filter((key) => !isSame(edited[key], opened[key]));
  const conflicts = changed.filter((key) => !isSame(now[key], opened[key]) && !isSame(now[key], edited[key]));
  const merged = { ...now };
  for (const key of changed) merged[key] = edited[key];
  return { merged, conflicts };
}
