/*
 * Starts the retries once the browser is online again, and tells whether it's offline.
 */
import { runRetries } from './retries';

addEventListener('online', runRetries);

export const isOffline = () => !navigator.onLine;
