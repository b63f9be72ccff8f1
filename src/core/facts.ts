/** The names under which a record keeps something, at any depth. */
export type NameIn<Held> = Held extends readonly (infer Entry)[]
  ? NameIn<Entry>
  : Held extends object
    ? { [Name in keyof Held & string]-?: Name | NameIn<Held[Name]> }[keyof Held & string]
    : never;

const isNothing = (value: unknown) =>
  value === null || value === '' || (Array.isArray(value) && !value.length);

/** Without the blanks around a text and the zeros that end an amount. */
export const asWritten = (value: unknown) =>
  typeof value === 'string' || typeof value === 'number'
    ? `${value}`.trim().replace(/^(-?\d+(\.\d*[1-9])?)\.?0*$/, '$1')
    : value;

/**
 * What a record tells under these names, as one text that is the same however a backend writes it: 200 may come as
 * "200.00", and nothing as null, as an empty text or list, or not at all.
 */
export function factsIn<Held>(record: Held, names: readonly NameIn<NonNullable<Held>>[]) {
  const wanted = new Set<string>(names);
  return JSON.stringify(record, function (this: unknown, name, value) {
    const isWanted = !name || Array.isArray(this) || wanted.has(name);
    return isWanted && !isNothing(value) ? asWritten(value) : undefined;
  });
}
