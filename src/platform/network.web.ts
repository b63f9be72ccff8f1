/** Whether the phone knows that nothing it sends can leave it. */
export const isOffline = () => !navigator.onLine;
