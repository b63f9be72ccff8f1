import { Camera } from 'expo-camera';

/** Resolves with true once the user lets the app use the camera. */
export const askForCamera = async () => (await Camera.requestCameraPermissionsAsync()).granted;
