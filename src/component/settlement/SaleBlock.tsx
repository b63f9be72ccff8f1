import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { RecordRows, type RecordRowsProps } from '@/component/records/RecordRows';
import { scaleSize } from '@/utils/ScreenUtil';
import { BACKGROUND_COLOR, THEME_COLOR } from '@/utils/ThemeTokens';

interface SaleBlockProps extends RecordRowsProps {
  /** Shown above the rows, in the block's full width. */
  head?: ReactNode;
  /** Omits the orange mark at the left edge, for a head that shows something else there. */
  isPlain?: boolean;
  /** Shown below the rows, such as a `SplitTag` and amounts. */
  children?: ReactNode;
}

/** One sale of a statement, in a white block. */
export const SaleBlock = ({ head, isPlain, children, ...rows }: SaleBlockProps) => (
  <View style={styles.block}>
    {!isPlain && <View style={styles.mark} />}
    {head}
    <RecordRows {...rows} />
    {children && <View style={styles.below}>{children}</View>}
  </View>
);

const styles = StyleSheet.create({
  block: {
    marginTop: scaleSize(24),
    marginHorizontal: scaleSize(24),
    borderRadius: scaleSize(16),
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR,
    overflow: 'hidden',
  },
  mark: {
    position: 'absolute',
    left: 0,
    top: scaleSize(31),
    width: scaleSize(5),
    height: scaleSize(28),
    backgroundColor: THEME_COLOR,
  },
  below: { gap: scaleSize(16), paddingHorizontal: scaleSize(24), paddingBottom: scaleSize(24) },
});
