import { addNetworkStateListener, getNetworkStateAsync, type NetworkState } from 'expo-network';

let isConnected = true;
/** Remembers whether the device is online. If that is unknown, it counts as online. */
const note = (state?: NetworkState) => {
  isConnected = state?.isConnected !== false;
};
addNetworkStateListener(note);
getNetworkStateAsync().then(note, () => undefined);

export const isOffline = () => !isConnected;
