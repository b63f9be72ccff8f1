/**
 * Renders nothing: the component returns null, so its screen stays empty.
 */
export default function Photos() {
  return null;
}
