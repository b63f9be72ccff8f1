import { Location } from 'expo-location/next';
import { logPlatformCall } from './calls';
import { wgs84ToGcj02 } from './mapPosition';

/** In seconds. */
const NEWEST = { maxCachedAge: 60, timeout: 10 };

/** The device's position in GCJ-02, for Chinese maps. Also works on phones without Google's services. */
export async function currentPosition() {
  logPlatformCall('location', 'currentPosition');
  const position = await Location.getPosition(NEWEST);
  if (!position) throw new Error('The device has no position');
  return wgs84ToGcj02(position.coordinates);
}
