/** The names under which a record keeps something, at any depth. */
export type NameIn<Held> = Held extends readonly (infer Entry)[]
  ? NameIn<Entry>
  : Held extends object
    ? { [Name in keyof Held & string]-?: Name | NameIn<Held[Name]> }[keyof Held & string]
    : never;

/**
 * A part of a record as a form holds it: with these fields and no others. What else a backend keeps in it, such as the
 * time when it was read, is no change of somebody else's.
 */
export const only =
  <Held extends object>(...names: readonly (keyof Held)[]) =>
  (held: Held) =>
    Object.fromEntries(names.filter((name) => name in held).map((name) => [name, held[name]])) as Held;

const isNothing = (value: unknown) =>
  value === null || value === '' || (Array.isArray(value) && !value.length);

/** Without the blanks around a text and the zeros that end an amount. */
export const asWritten = (value: unknown) =>
  typeof value === 'string' || typeof value === 'number'
    ? `${value}`.trim().replace(/^(-?\d+(\.\d*[1-9])?)\.?0*$/, '$1')
    : value;

/**
 * What a record tells under these names, as one text that is the same however a backend writes it: 200 may come as
 * "200.00", nothing as null, as an empty text or list, or not at all, and fields and entries in any order.
 */
export const factsIn = <Held>(record: Held, names: readonly NameIn<NonNullable<Held>>[]): string =>
  JSON.stringify(record, (_, value) => {
    if (isNothing(value)) return undefined;
    if (Array.isArray(value)) return value.map((entry) => factsIn(entry, names)).sort();
    if (typeof value !== 'object') return asWritten(value);
    return Object.fromEntries(names.filter((name) => name in value).map((name) => [name, value[name]]));
  });
