/** What the PDF library calls and web views before version 98 lack. Phones without a store keep the one they came with. */
function add(target: object, functions: object) {
  for (const [name, value] of Object.entries(functions))
    if (!(name in target)) Object.defineProperty(target, name, { value });
}

for (const type of [Array, String, Object.getPrototypeOf(Int8Array)])
  add(type.prototype, {
    at(this: ArrayLike<unknown>, index: number) {
      return this[index < 0 ? this.length + index : index];
    },
  });

add(String.prototype, {
  replaceAll(this: string, part: string | RegExp, by: string) {
    return typeof part === 'string' ? this.split(part).join(by) : this.replace(part, by);
  },
});

/** The library empties the lists that it has sent. Whatever else it sends, it leaves alone. */
function structuredClone(value: unknown): unknown {
  if (Array.isArray(value)) return value.map(structuredClone);
  if (Object.prototype.toString.call(value) !== '[object Object]') return value;
  return Object.fromEntries(
    Object.entries(value as object).map(([key, part]) => [key, structuredClone(part)]),
  );
}
add(globalThis, { structuredClone });
