/** Browsers send this header to another host only if its CORS rules allow it; otherwise the request fails. */
export const acceptsIdempotencyKey = (address: string) =>
  new URL(address, location.href).origin === location.origin;
