import { type ReactNode, useState } from 'react';
import { type ImageStyle, type StyleProp, StyleSheet, View } from 'react-native';
import { CapturedImage } from '@/platform/CapturedImage';
import { Image, type ImageProps } from '@/platform/Image';
import { retryLater } from '@/platform/retries';
import type { ImageSource } from '../images';

interface FallbackImageProps {
  url?: string | null;
  /** Shown if `url` is missing or fails to load. After a failure, no other `url` is tried. */
  imageSource: ImageSource;
  /** Tries again after a failure, once the network is back or the user returns to the app. */
  retries?: boolean;
  imageStyle?: StyleProp<ImageStyle>;
  resizeMode?: ImageProps['contentFit'];
  /** Whether the image is part of a view that is saved as a picture. */
  isCaptured?: boolean;
  /** Shown over the picture on the screen, but left out of saved pictures (`isCaptured`). */
  children?: ReactNode;
}

export function FallbackImage(props: FallbackImageProps) {
  const { url, imageSource, retries, imageStyle, resizeMode, isCaptured, children } = props;
  const [remoteLoadedFailed, setRemoteLoadedFailed] = useState(false);
  const picture = {
    source: url && !remoteLoadedFailed ? { uri: url } : imageSource,
    contentFit: resizeMode,
    onError: () => {
      setRemoteLoadedFailed(true);
      if (retries) retryLater(() => setRemoteLoadedFailed(false));
    },
  };
  if (isCaptured) return <CapturedImage {...picture} style={imageStyle} />;
  if (!children) return <Image {...picture} style={imageStyle} />;
  return (
    <View style={imageStyle}>
      <Image {...picture} style={StyleSheet.absoluteFill} />
      {children}
    </View>
  );
}
