/*
 * Shows the camera in a `video` element, takes pictures from it and looks for QR codes. One effect
 * opens the stream and stops it on unmount; another reads the current frame on a timer while there
 * is an `onCode`. If the camera can't be opened, `unavailable` replaces the video and the timer
 * stops.
 */
import { useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { CameraHandle, CameraPreviewProps } from './CameraPreview';
import { readCode } from './qrCode.web';

export type { CameraHandle, CameraPreviewProps };

const READ_INTERVAL_MS = 250;

/**
 * `async` turns the error from a missing `mediaDevices` into a rejection, which the effect handles
 * like a refused permission.
 */
const openCamera = async () =>
  // Rejects on pages without https, where `mediaDevices` is missing.
  navigator.mediaDevices.getUserMedia({
    video: { facingMode: 'environment', width: { ideal: 1920 }, height: { ideal: 1080 } },
  });

/**
 * The browser keeps the camera on until its tracks are stopped.
 */
const stop = (stream: MediaStream) => {
  for (const track of stream.getTracks()) track.stop();
};

export function CameraPreview({ ref, style, onReady, onCode, unavailable }: CameraPreviewProps) {
  const video = useRef<HTMLVideoElement>(null);
  const [isUnavailable, setUnavailable] = useState(false);
  useImperativeHandle(ref, () => ({ takePicture: () => takePicture(video.current) }), []);

  useEffect(() => {
    let isGone = false;
    const opening = openCamera();
    opening.then(
      (stream) => {
        // The user may allow the camera after the preview has gone, when there is no element left
        // to play the stream.
        if (isGone || !video.current) return stop(stream);
        video.current.srcObject = stream;
      },
      () => setUnavailable(true),
    );
    return () => {
      isGone = true;
      // The stream may still be opening, so it is stopped through the promise. Stopping a track
      // twice does no harm.
      opening.then(stop, () => undefined);
    };
  }, []);

  // Calls the latest `onCode` without restarting the timer.
  const read = useEffectEvent(() => {
    const picture = video.current;
    // The width is 0 until the video's size is known, and then there is nothing to read.
    const text = picture?.videoWidth && readCode(picture, picture.videoWidth, picture.videoHeight);
    if (text) onCode?.(text);
  });
  // A boolean, so that a new `onCode` function on each render doesn't restart the timer.
  const isReading = !!onCode && !isUnavailable;
  useEffect(() => {
    if (!isReading) return;
    const timer = setInterval(() => read(), READ_INTERVAL_MS);
    return () => clearInterval(timer);
  }, [isReading]);

  if (isUnavailable) return unavailable;
  return (
    <View style={style}>
      <video ref={video} style={styles.video} autoPlay playsInline muted onLoadedData={onReady} />
    </View>
  );
}

/**
 * Draws the current frame at the stream's own size, not at its size on the page. Resolves with
 * undefined if the video has no size yet or the JPEG can't be made.
 */
async function takePicture(video: HTMLVideoElement | null) {
  if (!video?.videoWidth) return undefined;
  const canvas = document.createElement('canvas');
  canvas.width = video.videoWidth;
  canvas.height = video.videoHeight;
  canvas.getContext('2d')?.drawImage(video, 0, 0);
  const file = await new Promise<Blob | null>((resolve) => canvas.toBlob(resolve, 'image/jpeg', 0.5));
  return file ? URL.createObjectURL(file) : undefined;
}

const styles = StyleSheet.create({ video: { width: '100%', height: '100%', objectFit: 'cover' } });
