import { type ComponentRef, type ReactNode, useRef, useState } from 'react';
import { Pressable, StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { useHardwareBack } from '@/core/hooks';
import { scaleSize } from '@/utils/ScreenUtil';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/utils/ThemeTokens';
import { KitTokens } from '../KitTokens';
import { Touchable } from '../Touchable';
import { OverlayPortal } from './Overlay';
import { useEscape } from './useEscape';
import { useIsVisible } from './useIsVisible';

interface TooltipProps {
  text: string;
  /** In points. By default the bubble fits its text. */
  width?: number;
  height?: number;
  /** The icon that opens the bubble. */
  children: ReactNode;
}

/** Shows an explanation in a dark bubble when its icon is pressed. */
export function Tooltip({ text, width, height, children }: TooltipProps) {
  const anchor = useRef<ComponentRef<typeof View>>(null);
  const [target, setTarget] = useState<{ x: number; top: number; bottom: number }>();
  const close = () => setTarget(undefined);
  const isVisible = useIsVisible();
  useHardwareBack(() => {
    close();
    return true;
  }, !!target && isVisible);
  useEscape(close, !!target && isVisible);

  const open = () =>
    anchor.current?.measureInWindow((left, top, anchorWidth, anchorHeight) =>
      setTarget({ x: left + anchorWidth / 2, top: top + AROUND, bottom: top + anchorHeight - AROUND }),
    );
  return (
    <Touchable
      ref={anchor}
      accessibilityRole="button"
      accessibilityLabel="说明"
      onPress={open}
      style={styles.anchor}
    >
      {children}
      {target && (
        <OverlayPortal>
          <Pressable
            style={StyleSheet.absoluteFill}
            accessibilityLabel="关闭"
            tabIndex={-1}
            onPress={close}
          />
          <Bubble {...target} {...{ text, width, height }} />
        </OverlayPortal>
      )}
    </Touchable>
  );
}

type BubbleProps = Omit<TooltipProps, 'children'> & { x: number; top: number; bottom: number };

/** Opens upwards in the window's lower half, otherwise downwards. */
function Bubble({ text, width, height, x, top, bottom }: BubbleProps) {
  const isAbove = bottom > useWindowDimensions().height / 2;
  const arrow = isAbove ? [styles.arrowDown, { top: top - ARROW }] : [styles.arrowUp, { top: bottom }];
  return (
    <View style={styles.layer}>
      <View style={[styles.arrow, ...arrow, { left: x - ARROW }]} />
      <View
        style={[
          styles.line,
          isAbove ? { top: 0, height: top - ARROW, alignItems: 'flex-end' } : { top: bottom + ARROW },
        ]}
      >
        {/* Pushes the bubble to the right, towards its arrow, as far as there is room. */}
        <View style={{ width: Math.max(0, x - 3 * ARROW - MARGIN), flexShrink: 1 }} />
        <View style={[styles.bubble, { width, height }]} role="tooltip">
          <Text style={styles.text}>{text}</Text>
        </View>
      </View>
    </View>
  );
}

/** How far the touch area extends beyond the icon, in points. */
const AROUND = 15;
const ARROW = scaleSize(12);
const MARGIN = scaleSize(24);
const color = KitTokens.MASK[75];

const styles = StyleSheet.create({
  anchor: { padding: AROUND, margin: -AROUND },
  // A tap on the bubble passes through it and closes it.
  layer: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  arrow: { position: 'absolute', borderWidth: ARROW, borderColor: 'transparent' },
  arrowUp: { borderTopWidth: 0, borderBottomColor: color },
  arrowDown: { borderBottomWidth: 0, borderTopColor: color },
  line: { position: 'absolute', left: MARGIN, right: MARGIN, flexDirection: 'row' },
  bubble: {
    maxWidth: scaleSize(500),
    flexShrink: 0,
    paddingVertical: scaleSize(16),
    paddingHorizontal: scaleSize(24),
    borderRadius: KitTokens.RADIOS[8],
    backgroundColor: color,
  },
  text: {
    color: TEXT_COLOR.TEXT_WHITE_VII_COLOR,
    fontSize: TEXT_FONTSIZE.TEXT_13_SIZE,
    lineHeight: scaleSize(38),
  },
});
