/** Whether the device is known to be offline. */
export const isOffline = () => !navigator.onLine;
