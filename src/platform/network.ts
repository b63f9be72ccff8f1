import { addNetworkStateListener, getNetworkStateAsync, type NetworkState } from 'expo-network';

let isConnected = true;
/** An unknown state counts as connected. */
const note = (state?: NetworkState) => {
  isConnected = state?.isConnected !== false;
};
addNetworkStateListener(note);
getNetworkStateAsync().then(note, () => undefined);

export const isOffline = () => !isConnected;
