import { useEffect, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Touchable } from '@/component/zvComponent/Touchable';
import { scaleSize } from '@/utils/ScreenUtil';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/utils/ThemeTokens';

const SHOWN_MS = 3000;
export const ESTATE_FAILED = '加载失败，请重新点击楼盘';

/** A text for `MapNotice` that disappears by itself. Each `show` restarts its time. */
export function useMapNotice() {
  const [notice, setNotice] = useState<{ text: string }>();
  useEffect(() => {
    if (!notice) return;
    const timer = setTimeout(() => setNotice(undefined), SHOWN_MS);
    return () => clearTimeout(timer);
  }, [notice]);
  return {
    text: notice?.text,
    show: (text: string) => setNotice({ text }),
    hide: () => setNotice(undefined),
  };
}

/** Shown near the top of the map; lets touches through. */
export const MapNotice = ({ text }: { text?: string }) =>
  text !== undefined && (
    <View style={styles.row} accessibilityLiveRegion="polite">
      <Text style={styles.text}>{text}</Text>
    </View>
  );

/** Shown near the lower edge if something on the map failed to load. */
export const MapFailure = ({ onRetry }: { onRetry?: () => void }) =>
  onRetry && (
    <View style={styles.failure}>
      <Touchable onPress={onRetry} hitSlop={8} accessibilityRole="button">
        <Text style={styles.text}>加载失败，点击重新加载</Text>
      </Touchable>
    </View>
  );

const row = { position: 'absolute', left: 0, right: 0, alignItems: 'center' } as const;

const styles = StyleSheet.create({
  row: { ...row, top: scaleSize(120), pointerEvents: 'none' },
  failure: { ...row, bottom: scaleSize(128), pointerEvents: 'box-none' },
  text: {
    paddingHorizontal: scaleSize(28),
    lineHeight: scaleSize(64),
    borderRadius: scaleSize(32),
    fontSize: TEXT_FONTSIZE.TEXT_13_SIZE,
    color: TEXT_COLOR.TEXT_WHITE_VII_COLOR,
    backgroundColor: TEXT_COLOR.TEXT_65_II_COLOR,
    overflow: 'hidden',
  },
});
