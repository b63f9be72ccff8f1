import { addNetworkStateListener, getNetworkStateAsync, type NetworkState } from 'expo-network';

let isConnected = true;
/** Whoever knows nothing may send. */
const note = (state?: NetworkState) => {
  isConnected = state?.isConnected !== false;
};
addNetworkStateListener(note);
getNetworkStateAsync().then(note, () => undefined);

/** Whether the phone knows that nothing it sends can leave it. */
export const isOffline = () => !isConnected;
