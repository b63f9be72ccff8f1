/*
 * Requests camera access through Expo and reduces the answer to a boolean.
 */
import { Camera } from 'expo-camera';

export const askForCamera = async () => (await Camera.requestCameraPermissionsAsync()).granted;
