/** Other origins may refuse the header `Idempotency-Key` (CORS). */
export const acceptsIdempotencyKey = (address: string) =>
  new URL(address, location.href).origin === location.origin;
