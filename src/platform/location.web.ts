/*
 * Gets the position from the browser and shifts it to GCJ-02, which maps of mainland China use.
 */
import { Accuracy, getCurrentPositionAsync } from 'expo-location';
import { logPlatformCall } from './calls';
import { wgs84ToGcj02 } from './mapPosition';

export async function currentPosition() {
  logPlatformCall('location', 'currentPosition');
  const { coords } = await getCurrentPositionAsync({ accuracy: Accuracy.Balanced });
  return wgs84ToGcj02(coords);
}
