/** Removes functions missing in browsers of 2021, so that pages that need them fail their tests. */
export function forgetNewFunctions() {
  // The helper methods sit on the prototype that all built-in iterators share. It lies two steps
  // above an array's iterator, since the first step leads to the prototype of array iterators
  // alone.
  const iterator = Object.getPrototypeOf(Object.getPrototypeOf([][Symbol.iterator]()));
  const newFunctions: [owner: object, names: string[]][] = [
    [
      globalThis,
      [
        'structuredClone',
        'reportError',
        'requestIdleCallback',
        'cancelIdleCallback',
        'scheduler',
        'visualViewport',
      ],
    ],
    [Array, ['fromAsync']],
    [Array.prototype, ['at', 'findLast', 'findLastIndex', 'toSorted', 'toReversed', 'toSpliced', 'with']],
    [String.prototype, ['at', 'isWellFormed', 'toWellFormed']],
    [Object, ['hasOwn', 'groupBy']],
    [Map, ['groupBy']],
    [Promise, ['withResolvers', 'try']],
    [Set.prototype, ['union', 'intersection', 'difference', 'isSubsetOf', 'isSupersetOf', 'isDisjointFrom']],
    [iterator, ['map', 'filter', 'take', 'drop', 'flatMap', 'reduce', 'toArray', 'forEach', 'some', 'find']],
    [AbortSignal, ['any', 'timeout']],
    [AbortSignal.prototype, ['throwIfAborted']],
    [URL, ['canParse', 'parse']],
    [Navigator.prototype, ['permissions']],
    [Element.prototype, ['checkVisibility']],
    [Crypto.prototype, ['randomUUID']],
  ];
  // Deletion affects only an object's own properties, so each name has to be listed under the
  // object that really holds it, such as Navigator.prototype for permissions. Names that the
  // browser lacks do no harm.
  for (const [owner, names] of newFunctions) for (const name of names) Reflect.deleteProperty(owner, name);
}
