/*
 * Draws the placeholder of a loading page. A function from `skeletons` turns the counts into a
 * tree of pieces, `Pieces` renders that tree as nested views, and `useFade` makes the whole of it
 * pulse.
 */
import { useEffect, useState } from 'react';
import { Animated, Platform, type StyleProp, View, type ViewStyle } from 'react-native';
import { type Piece, type SkeletonCounts, skeletons } from './skeletons';

export type SkeletonType = keyof typeof skeletons;

interface SkeletonLoaderProps extends SkeletonCounts {
  _Type?: SkeletonType;
  _Style?: StyleProp<ViewStyle>;
}

/** The grey skeleton of a loading page. Later changes of its props are ignored. */
export function SkeletonLoader(props: SkeletonLoaderProps) {
  const [{ _Type, _Style, ...counts }] = useState(props);
  const opacity = useFade();
  // The annotation gives the functions, some of which take no counts, one common signature.
  // Without a `_Type` nothing is drawn.
  const draw: ((counts: SkeletonCounts) => Piece[]) | undefined = _Type && skeletons[_Type];
  return (
    <Animated.View
      style={[_Style, { opacity }]}
      accessible
      accessibilityRole="progressbar"
      accessibilityLabel="加载中"
    >
      <Pieces of={draw?.(counts)} />
    </Animated.View>
  );
}

/**
 * Calls itself for nested parts and ends at a piece that has none.
 */
const Pieces = ({ of: pieces }: { of?: Piece[] }) =>
  pieces?.map(({ style, parts }, position) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: the pieces never move
    <View key={position} style={style}>
      <Pieces of={parts} />
    </View>
  ));

function useFade() {
  const [opacity] = useState(() => new Animated.Value(1));
  useEffect(() => {
    const to = (toValue: number) =>
      Animated.timing(opacity, { toValue, duration: 700, useNativeDriver: Platform.OS !== 'web' });
    // Starts and ends at 1, so the loop repeats every 1.4 seconds without a jump.
    const fade = Animated.loop(Animated.sequence([to(0.5), to(1)]));
    fade.start();
    return () => fade.stop();
  }, [opacity]);
  return opacity;
}
