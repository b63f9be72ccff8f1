/**
 * Before a request with this header, a browser asks every other host; those that don't know it would be
 * unreachable.
 */
export const acceptsIdempotencyKey = (address: string) =>
  new URL(address, location.href).origin === location.origin;
