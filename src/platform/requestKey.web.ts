/** A browser asks every other host first whether it takes the header. Those that don't know it would be out of reach. */
export const acceptsIdempotencyKey = (address: string) =>
  new URL(address, location.href).origin === location.origin;
