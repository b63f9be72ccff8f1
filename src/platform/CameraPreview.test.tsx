/*
 * Checks that `takePicture` gives up at once while the camera is closed, and works through the
 * same handle once it has opened. The mocked camera opens only when the test calls `open`.
 */
import { act, render } from '@testing-library/react-native';
import { createRef, type Ref, useImperativeHandle } from 'react';
import { type CameraHandle, CameraPreview } from './CameraPreview';

/**
 * Set when `MockCamera` renders, so it can be called only after `render`.
 */
let open: () => void;

function MockCamera({ ref, onCameraReady }: { ref: Ref<unknown>; onCameraReady: () => void }) {
  // Before the camera is open, Android never responds to `takePictureAsync`.
  let answer: Promise<unknown> = new Promise(() => undefined);
  open = () => {
    answer = Promise.resolve({ uri: 'photo.jpg' });
    onCameraReady();
  };
  // Reads `answer` at the time of the call, so a picture taken after `open` resolves with the
  // photo.
  useImperativeHandle(ref, () => ({ takePictureAsync: () => answer }));
  return null;
}
jest.mock('expo-camera', () => ({ Camera: {}, CameraView: MockCamera }));
jest.mock('./cameraPermission', () => ({ askForCamera: async () => true }));

test('a shutter that is pressed before the camera is open works afterwards', async () => {
  const camera = createRef<CameraHandle>();
  await render(<CameraPreview ref={camera} unavailable={null} />);
  // Would wait forever if the preview passed this call on to the camera.
  expect(await camera.current?.takePicture()).toBeUndefined();
  await act(async () => open());
  expect(await camera.current?.takePicture()).toBe('photo.jpg');
});
