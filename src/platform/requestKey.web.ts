/** With this key, requests to another host fail unless its CORS rules allow the header `Idempotency-Key`. */
export const acceptsIdempotencyKey = (address: string) =>
  new URL(address, location.href).origin === location.origin;
