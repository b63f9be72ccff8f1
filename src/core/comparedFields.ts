/**
 * Which fields of a record are compared. Each one that its type has must be decided, so that a new one isn't forgotten;
 * a part of the record is left out as a whole, or decided field by field.
 */
export type ComparedFields<Held> = Held extends readonly (infer Entry)[]
  ? ComparedFields<NonNullable<Entry>>
  : Held extends object
    ? { readonly [Name in keyof Held]-?: false | ComparedFields<NonNullable<Held[Name]>> }
    : true;

/** The fields that are `true`. The others are named too, so that a new one isn't forgotten. */
export const chosen = <Name extends string>(fields: Record<Name, boolean>) =>
  (Object.keys(fields) as Name[]).filter((name) => fields[name]);

/**
 * A part of a record as a form holds it: with these fields and no others. What else a backend keeps in it, such as the
 * time when it was read, is no change of somebody else's.
 */
export const pickFields =
  <Held extends object>(fields: Record<keyof Held & string, boolean>) =>
  (held: Held) =>
    Object.fromEntries(chosen(fields).flatMap((name) => (name in held ? [[name, held[name]]] : []))) as Held;

const isNothing = (value: unknown) =>
  value === null || value === '' || (Array.isArray(value) && !value.length);

/** Without the blanks around a text and the zeros that end an amount. */
export const asWritten = (value: unknown) =>
  typeof value === 'string' || typeof value === 'number'
    ? `${value}`.trim().replace(/^(-?\d+(\.\d*[1-9])?)\.?0*$/, '$1')
    : value;

const pick = (value: unknown, comparedFields: object | true): unknown => {
  if (isNothing(value)) return undefined;
  if (Array.isArray(value)) return value.map((entry) => JSON.stringify(pick(entry, comparedFields))).sort();
  if (!value || typeof value !== 'object') return asWritten(value);
  const fields = Object.entries(comparedFields).filter(([, isFact]) => isFact);
  return Object.fromEntries(fields.map(([name, inside]) => [name, pick(Reflect.get(value, name), inside)]));
};

/**
 * What a record tells, as one text that is the same however a backend writes it: 200 may come as "200.00", nothing as
 * null, as an empty text or list, or not at all, and fields and entries in any order.
 */
export const fingerprint = <Held>(record: Held, comparedFields: ComparedFields<NonNullable<Held>>): string =>
  JSON.stringify(pick(record, comparedFields));
