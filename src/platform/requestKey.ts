/** Whether a request to that address may bear a key. */
export const mayBearKey = (_address: string) => true;
