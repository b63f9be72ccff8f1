/*
 * Stacks a padded title above whatever children it is given, on a white block whose bottom margin
 * separates it from the next; it keeps no state, so the demos inside hold their own.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { scaleSize } from '@/utils/ScreenUtil';
import { BACKGROUND_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/utils/ThemeTokens';

/** One captioned block of the gallery. */
export const Example = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={styles.block}>
    <Text style={styles.title}>{title}</Text>
    {children}
  </View>
);

const styles = StyleSheet.create({
  block: { marginBottom: scaleSize(24), backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR },
  title: {
    padding: scaleSize(24),
    fontSize: TEXT_FONTSIZE.TEXT_12_SIZE,
    color: TEXT_COLOR.TEXT_VVIII_COLOR,
  },
});
