/*
 * Draws one city as a pressable line of text with a separator. `LetterList` uses the exported
 * height for its letter rows too, so letters and cities are equally high.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text } from 'react-native';
import { PressableThrottle } from '@/component/zvComponent/PressableThrottle';
import { SeparatorLine } from '@/component/zvComponent/SeparatorLine';
import { scaleSize } from '@/utils/ScreenUtil';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/utils/ThemeTokens';

/** Used as line height, so that rows grow with the user's font size. */
export const ROW_HEIGHT = scaleSize(96);

/**
 * `children` is placed inside a `Text`, so it must be text or nested text, such as a highlighted
 * name. A name too long for one line is cut off, which keeps the rows equal in height.
 */
export const CityRow = ({ children, onPress }: { children: ReactNode; onPress: () => void }) => (
  <PressableThrottle onPress={onPress}>
    <Text style={styles.name} numberOfLines={1}>
      {children}
    </Text>
    <SeparatorLine type={1} />
  </PressableThrottle>
);

const styles = StyleSheet.create({
  name: {
    paddingHorizontal: scaleSize(24),
    fontSize: TEXT_FONTSIZE.TEXT_14_SIZE,
    lineHeight: ROW_HEIGHT,
    color: TEXT_COLOR.TEXT_VVI_COLOR,
  },
});
