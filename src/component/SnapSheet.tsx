import GorhomSheet, { BottomSheetScrollView } from '@gorhom/bottom-sheet';
import { type ReactNode, type Ref, useImperativeHandle, useRef } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { BACKGROUND_COLOR } from '@/utils/ThemeTokens';

/** For long content, which scrolls only while the sheet is at its highest snap point. */
export const SnapSheetScrollView = BottomSheetScrollView;

export interface SnapSheetHandle {
  /** Moves the sheet to `snapPoints[index]`. */
  snapTo(index: number): void;
}

export interface SnapSheetProps {
  ref?: Ref<SnapSheetHandle>;
  /** Heights in points, highest first. A final 0 is the closed sheet. */
  snapPoints: number[];
  initialIndex: number;
  /** Runs when the sheet leaves its lowest snap point. */
  onOpenStart?: () => void;
  /** Runs when the sheet has reached its highest snap point. */
  onOpenEnd?: () => void;
  /** Runs when the sheet leaves its highest snap point. */
  onCloseStart?: () => void;
  /** Runs when the sheet has reached its lowest snap point. */
  onCloseEnd?: () => void;
  radius?: number;
  children: ReactNode;
}

/** The distance, in points, after which a drag counts as vertical or sideways. */
const EITHER_WAY: [number, number] = [-10, 10];

/**
 * A sheet that the user drags between fixed heights. The uncovered part of the page, such as a map, stays
 * usable.
 */
export function SnapSheet(props: SnapSheetProps) {
  const { ref, snapPoints, initialIndex, radius = 8, children } = props;
  const sheet = useRef<GorhomSheet>(null);
  const canClose = snapPoints.at(-1) === 0;
  // The library numbers the open snap points upwards, from 0 for the lowest; -1 is the closed sheet.
  const heights = snapPoints.filter((height) => height > 0).reverse();
  const top = heights.length - 1;
  const lowest = canClose ? -1 : 0;
  const positionOf = (index: number) => top - index;

  useImperativeHandle(ref, () => ({
    snapTo(index) {
      const position = positionOf(index);
      if (position < 0) sheet.current?.close();
      else sheet.current?.snapToIndex(position);
    },
  }));

  return (
    <View style={styles.area}>
      <GorhomSheet
        ref={sheet}
        snapPoints={heights}
        index={positionOf(initialIndex)}
        enableDynamicSizing={false}
        enablePanDownToClose={canClose}
        handleComponent={null}
        // Leaves sideways swipes to the sheet's rows.
        activeOffsetY={EITHER_WAY}
        failOffsetX={EITHER_WAY}
        // By default, screen readers would see the sheet as one element, without its content.
        accessible={null}
        accessibilityRole={null}
        accessibilityLabel={null}
        backgroundComponent={Ground}
        backgroundStyle={{ borderRadius: radius }}
        onAnimate={(from, to) => {
          if (from === lowest && to > from) props.onOpenStart?.();
          if (from === top && to < from) props.onCloseStart?.();
        }}
        onChange={(position) => {
          if (position === top) props.onOpenEnd?.();
          if (position === lowest) props.onCloseEnd?.();
        }}
      >
        {children}
      </GorhomSheet>
    </View>
  );
}

/** Replaces the library's own background, which screen readers read aloud. */
const Ground = ({ style }: { style?: StyleProp<ViewStyle> }) => <View style={[styles.ground, style]} />;

const styles = StyleSheet.create({
  area: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none' },
  ground: { backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR, pointerEvents: 'none' },
});
