type Entries = readonly string[] | Readonly<Record<number, string>>;

/**
 * How a code finds its entry:
 * - `number`: the code must be a number, so "1" and null match nothing;
 * - `numericValue`: the code is converted to a number, so "1" matches 1 and null matches 0.
 */
type Matching = 'number' | 'numericValue';

/** Returns a function that finds a backend code's entry, such as its text or colour. */
export const codeTable =
  <Fallback extends string | undefined>(matching: Matching, entries: Entries, fallback: Fallback) =>
  (code: unknown): string | Fallback => {
    const key = matching === 'numericValue' ? Number(code) : code;
    return typeof key === 'number' ? (entries[key] ?? fallback) : fallback;
  };
