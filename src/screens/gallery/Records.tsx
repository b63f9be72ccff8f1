/**
 * Renders nothing either; it takes no props and returns null.
 */
export default function Records() {
  return null;
}
