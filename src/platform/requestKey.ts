/** Whether a request to that address may bear a key. */
export const acceptsIdempotencyKey = (_address: string) => true;
