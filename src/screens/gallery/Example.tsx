/*
 * Lays out a caption in small type above the children it is given, on a white block with a gap
 * below.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { scaleSize } from '@/utils/ScreenUtil';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/utils/ThemeTokens';

/** One captioned block of the gallery. */
export const Example = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={styles.block}>
    <Text style={styles.title}>{title}</Text>
    {children}
  </View>
);

/**
 * Only the title has padding, so the children can use the block's full width.
 */
const styles = StyleSheet.create({
  block: { marginBottom: scaleSize(24), backgroundColor: '#FFFFFF' },
  title: {
    padding: scaleSize(24),
    fontSize: TEXT_FONTSIZE.TEXT_12_SIZE,
    color: TEXT_COLOR.TEXT_VVIII_COLOR,
  },
});
