export const isOffline = () => !navigator.onLine;
