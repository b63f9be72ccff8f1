/**
 * Says for every field of a record whether it is compared, such as
 * `{ name: true, note: false, store: { id: true } }`. No field may be missing, so that a new one isn't forgotten.
 */
export type ComparedFields<Held> = Held extends readonly (infer Entry)[]
  ? ComparedFields<NonNullable<Entry>>
  : Held extends object
    ? { readonly [Name in keyof Held]-?: false | ComparedFields<NonNullable<Held[Name]>> }
    : true;

/** Returns the names of the fields marked `true`. */
export const includedNames = <Name extends string>(fields: Record<Name, boolean>) =>
  (Object.keys(fields) as Name[]).filter((name) => fields[name]);

/** Returns a function that copies an object with only the fields marked `true`. */
export const pickFields =
  <Held extends object>(fields: Record<keyof Held & string, boolean>) =>
  (held: Held) =>
    Object.fromEntries(
      includedNames(fields).flatMap((name) => (name in held ? [[name, held[name]]] : [])),
    ) as Held;

const isNothing = (value: unknown) =>
  value === null || value === '' || (Array.isArray(value) && !value.length);

/** Removes spaces around a text, and trailing zeros after an amount's decimal point. */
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
 * Returns the compared fields as one text. It is the same for 200 and "200.00", for null, '', [] and a
 * missing field, and for any order of fields and array entries.
 */
export const fingerprint = <Held>(record: Held, comparedFields: ComparedFields<NonNullable<Held>>): string =>
  JSON.stringify(pick(record, comparedFields));
