import { Camera, CameraView } from 'expo-camera';
import { type ReactNode, type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { AppState, type StyleProp, type ViewStyle } from 'react-native';
import { askForCamera } from './cameraPermission';

export interface CameraHandle {
  /** Resolves with a JPEG file's address, or undefined if the camera isn't ready. */
  takePicture(): Promise<string | undefined>;
}

export interface CameraPreviewProps {
  ref?: Ref<CameraHandle>;
  style?: StyleProp<ViewStyle>;
  onReady?: () => void;
  /** Receives a QR code's text, again and again while the camera sees the code. */
  onCode?: (text: string) => void;
  unavailable: ReactNode;
}

export function CameraPreview({ ref, style, onReady, onCode, unavailable }: CameraPreviewProps) {
  const isAllowed = useCameraPermission();
  const camera = useRef<CameraView>(null);
  const isReady = useRef(false);
  useImperativeHandle(
    ref,
    () => ({
      async takePicture() {
        // Before the camera is ready, Android never responds to `takePictureAsync`.
        if (!isReady.current) return undefined;
        return (await camera.current?.takePictureAsync({ quality: 0.5 }))?.uri;
      },
    }),
    [],
  );
  if (isAllowed === undefined) return null;
  if (!isAllowed) return unavailable;
  return (
    <CameraView
      ref={camera}
      style={style}
      facing="back"
      pictureSize="1920x1080"
      barcodeScannerSettings={{ barcodeTypes: ['qr'] }}
      onCameraReady={() => {
        isReady.current = true;
        onReady?.();
      }}
      onBarcodeScanned={onCode && (({ data }) => onCode(data))}
    />
  );
}

/** Whether the camera is allowed; undefined while the user is being asked. */
function useCameraPermission() {
  const [isAllowed, setAllowed] = useState<boolean>();
  useEffect(() => {
    askForCamera().then(setAllowed, () => setAllowed(false));
    // When the user returns to the app, the camera may have been allowed in the phone's settings.
    const subscription = AppState.addEventListener('change', async (state) => {
      if (state === 'active' && (await Camera.getCameraPermissionsAsync()).granted) setAllowed(true);
    });
    return () => subscription.remove();
  }, []);
  return isAllowed;
}
