import { addNetworkStateListener, getNetworkStateAsync, type NetworkState } from 'expo-network';
import { runRetries } from './retries';

let isConnected = true;
/** Remembers whether the device is online. If that is unknown, it counts as online. */
const note = (state?: NetworkState) => {
  const wasConnected = isConnected;
  isConnected = state?.isConnected !== false;
  if (isConnected && !wasConnected) runRetries();
};
addNetworkStateListener(note);
getNetworkStateAsync().then(note, () => undefined);

export const isOffline = () => !isConnected;
