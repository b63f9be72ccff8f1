import { Accuracy, getCurrentPositionAsync } from 'expo-location';
import { remember } from './calls';
import { toMapPosition } from './mapPosition';

export async function currentPosition() {
  remember('location', 'currentPosition');
  const { coords } = await getCurrentPositionAsync({ accuracy: Accuracy.Balanced });
  return toMapPosition(coords);
}
