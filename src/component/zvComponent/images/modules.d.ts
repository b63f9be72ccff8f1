/**
 * Gives the compiler types for lucide icon modules and GIF imports.
 */
declare module 'lucide/dist/esm/icons/*' {
  const node: [tag: string, attributes: Record<string, string | number>][];
  export default node;
}

declare module '*.gif' {
  const source: import('./svg').ImageSource;
  export default source;
}
