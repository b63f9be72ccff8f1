/** With an `Idempotency-Key`, requests to another host fail unless its CORS rules allow this header. */
export const acceptsIdempotencyKey = (address: string) =>
  new URL(address, location.href).origin === location.origin;
