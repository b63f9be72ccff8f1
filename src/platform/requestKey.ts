/**
 * Outside browsers no CORS rules apply, so all addresses qualify.
 */
export const acceptsIdempotencyKey = (_address: string) => true;
