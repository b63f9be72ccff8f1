/**
 * Types each lucide icon module as a list of tag-and-attributes pairs.
 */
declare module 'lucide/dist/esm/icons/*' {
  const node: [tag: string, attributes: Record<string, string | number>][];
  export default node;
}
