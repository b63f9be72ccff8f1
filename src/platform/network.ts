import { addNetworkStateListener, getNetworkStateAsync, type NetworkState } from 'expo-network';

let isConnected = true;
/** An unknown state counts as connected. */
const note = (state?: NetworkState) => {
  isConnected = state?.isConnected !== false;
};
addNetworkStateListener(note);
getNetworkStateAsync().then(note, () => undefined);

/** Whether the device is known to be offline. */
export const isOffline = () => !isConnected;
