import { type ReactNode, useState } from 'react';
import {
  Animated,
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { AppStorage } from '@/core/AppStorage';
import { WATER_STYLE } from '@/utils/ThemeTokens';

interface WatermarkViewProps {
  /** Defaults to the user's `userCode`. An empty text shows no watermark. Later changes are ignored. */
  watermark?: string | null;
  /** Shows the text over the content instead of under it. */
  foreground?: boolean;
  itemWidth?: number;
  itemHeight?: number;
  /** In degrees. */
  rotateZ?: number;
  watermarkTextStyle?: StyleProp<TextStyle>;
  /** May follow a scroll. */
  watermarkTopPosition?: number | Animated.AnimatedInterpolation<number>;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** Repeats a faint text across its content. Touches pass through the text. */
export function WatermarkView({
  watermark,
  foreground = WATER_STYLE.foreground,
  itemWidth = WATER_STYLE.itemWidth,
  itemHeight = WATER_STYLE.itemHeight,
  rotateZ = WATER_STYLE.rotateZ,
  watermarkTextStyle = WATER_STYLE.watermarkTextStyle,
  watermarkTopPosition = 0,
  style,
  children,
}: WatermarkViewProps) {
  const [text] = useState(() => watermark ?? (AppStorage.get('userCode') || 'DAdu'));
  const window = useWindowDimensions();
  const count = Math.floor(window.width / itemWidth) * Math.floor(window.height / itemHeight);
  const tile = { width: itemWidth, height: itemHeight, transform: [{ rotateZ: `${rotateZ}deg` }] };
  const tiles = !!text && (
    <Animated.View style={[styles.tiles, { transform: [{ translateY: watermarkTopPosition }] }]} aria-hidden>
      {Array.from({ length: count }, (_, position) => position).map((position) => (
        <View key={position} style={[styles.tile, tile]}>
          <Text style={[styles.text, watermarkTextStyle]} allowFontScaling={false}>
            {text}
          </Text>
        </View>
      ))}
    </Animated.View>
  );
  return (
    <View style={[styles.view, style]}>
      {!foreground && tiles}
      {children}
      {foreground && tiles}
    </View>
  );
}

const styles = StyleSheet.create({
  view: { flex: 1, overflow: 'hidden' },
  tiles: {
    ...StyleSheet.absoluteFill,
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    alignContent: 'center',
    overflow: 'hidden',
    pointerEvents: 'none',
  },
  tile: { alignItems: 'center', justifyContent: 'center' },
  // Wider than the tile, or phones would wrap long texts, even within a word.
  text: {
    width: '200%',
    textAlign: 'center',
    fontSize: 20,
    color: 'rgba(0,0,0,0.2)',
    userSelect: 'none',
  },
});
