/** Whether a request to this address may carry an idempotency key. */
export const acceptsIdempotencyKey = (_address: string) => true;
