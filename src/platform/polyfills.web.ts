function at<Item>(this: ArrayLike<Item>, index: number) {
  return this[index < 0 ? this.length + index : index];
}

type Condition<Item> = (item: Item, index: number, all: Item[]) => unknown;

function findLastIndex<Item>(this: Item[], isWanted: Condition<Item>) {
  let index = this.length - 1;
  while (index >= 0 && !isWanted(this[index] as Item, index, this)) index -= 1;
  return index;
}

function findLast<Item>(this: Item[], isWanted: Condition<Item>) {
  return this[findLastIndex.call(this, isWanted as Condition<unknown>)];
}

function replaceAll(this: string, part: string | RegExp, by: string) {
  return typeof part === 'string' ? this.split(part).join(by) : this.replace(part, by);
}

function checkVisibility(this: Element) {
  return this.getClientRects().length > 0 && getComputedStyle(this).visibility === 'visible';
}

/** Copies data deeply, except special objects (dates, blobs) and the entries of sets. */
function structuredClone(value: unknown): unknown {
  if (Array.isArray(value)) return value.map((part) => structuredClone(part));
  if (value instanceof Map)
    return new Map([...value].map((entry) => structuredClone(entry) as [unknown, unknown]));
  if (value instanceof Set) return new Set(value);
  if (value instanceof ArrayBuffer) return value.slice(0);
  if (ArrayBuffer.isView(value) && 'slice' in value) return (value as Uint8Array).slice();
  if (Object.prototype.toString.call(value) !== '[object Object]') return value;
  return Object.fromEntries(Object.entries(value as object).map((entry) => structuredClone(entry) as []));
}

/** Replaces each 0 and 1 of the template by a random hexadecimal digit, and the 8 by one from 8 to b. */
const randomUUID = () =>
  '10000000-1000-4000-8000-100000000000'.replace(/[018]/g, (place) => {
    const [bits = 0] = crypto.getRandomValues(new Uint8Array(1));
    return (Number(place) ^ (bits & (15 >> (Number(place) / 4)))).toString(16);
  });

const functions: [owner: object, functions: object][] = [
  [Array.prototype, { at, findLast, findLastIndex }],
  [Object.getPrototypeOf(Int8Array.prototype), { at }],
  [String.prototype, { at, replaceAll }],
  [Object, { hasOwn: (owner: object, name: PropertyKey) => !!Object.getOwnPropertyDescriptor(owner, name) }],
  [Element.prototype, { checkVisibility }],
  [
    globalThis,
    {
      structuredClone,
      reportError: (error: unknown) => dispatchEvent(new ErrorEvent('error', { error })),
    },
  ],
  // Even new browsers lack `randomUUID` on pages without https.
  [Crypto.prototype, { randomUUID }],
];

/** Adds functions that the app and its packages need, but browsers of 2021 lack. */
export function addPolyfills() {
  for (const [owner, missing] of functions)
    for (const [name, value] of Object.entries(missing))
      if (!(name in owner)) Object.defineProperty(owner, name, { value, writable: true, configurable: true });
}
