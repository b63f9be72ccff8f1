/**
 * Which fields of a record are compared. Every field of its type must be listed, so that a new one isn't
 * forgotten; a nested object is left out as a whole, or listed field by field.
 */
export type ComparedFields<Held> = Held extends readonly (infer Entry)[]
  ? ComparedFields<NonNullable<Entry>>
  : Held extends object
    ? { readonly [Name in keyof Held]-?: false | ComparedFields<NonNullable<Held[Name]>> }
    : true;

/** Returns the fields that are `true`. The others are listed, so that a new field isn't forgotten. */
export const chosen = <Name extends string>(fields: Record<Name, boolean>) =>
  (Object.keys(fields) as Name[]).filter((name) => fields[name]);

/**
 * Reduces a part of a record to the fields that a form has. Others, such as the time when the backend read
 * it, mustn't count as another user's change.
 */
export const pickFields =
  <Held extends object>(fields: Record<keyof Held & string, boolean>) =>
  (held: Held) =>
    Object.fromEntries(chosen(fields).flatMap((name) => (name in held ? [[name, held[name]]] : []))) as Held;

const isNothing = (value: unknown) =>
  value === null || value === '' || (Array.isArray(value) && !value.length);

/** Removes the spaces around a text and the trailing zeros of an amount. */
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
 * Returns the compared fields as one text, the same however a backend writes them: 200 may come as "200.00",
 * nothing as null, as an empty text or list, or not at all, and fields and entries in any order.
 */
export const fingerprint = <Held>(record: Held, comparedFields: ComparedFields<NonNullable<Held>>): string =>
  JSON.stringify(pick(record, comparedFields));
