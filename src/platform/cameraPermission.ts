import { Camera } from 'expo-camera';

/** Resolves with whether the user allows the camera. */
export const askForCamera = async () => (await Camera.requestCameraPermissionsAsync()).granted;
