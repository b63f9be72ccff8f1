import { Camera } from 'expo-camera';

/** Asks for the camera. Resolves with whether the user allows it. */
export const askForCamera = async () => (await Camera.requestCameraPermissionsAsync()).granted;
