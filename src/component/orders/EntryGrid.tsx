/*
 * Lays out labelled values as a framed table. The grid places rows and columns and draws the lines
 * between them, and `Cell` renders one label with its values, as a button if the cell has a
 * handler.
 */
import { StyleSheet, Text, View } from 'react-native';
import { AppImages } from '@/component/zvComponent/images';
import { Touchable } from '@/component/zvComponent/Touchable';
import { Image } from '@/platform/Image';
import { pixelRatio, scaleSize } from '@/utils/ScreenUtil';
import { BACKGROUND_COLOR, LINE_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/utils/ThemeTokens';

interface EntryCell {
  /**
   * Serves as the React key within its row, and the first cell's label as the key of the row.
   * Labels must therefore differ within a row, and first labels between rows.
   */
  label: string;
  /**
   * Each entry is a text of its own, cut off after one line. A missing or empty one becomes a
   * space, so it keeps its height and the cells in a row stay aligned.
   */
  lines: (string | null | undefined)[];
  /** Makes the cell a link. */
  onPress?: () => void;
}

interface EntryGridProps {
  rows: EntryCell[][];
  /**
   * Adds a small picture in the top left corner, laid over the cells without taking up space.
   */
  showTriangle?: boolean;
}

/** Framed rows of cells, each a grey label over its value. */
export const EntryGrid = ({ rows, showTriangle }: EntryGridProps) => (
  <View style={styles.frame}>
    {rows.map((cells, row) => (
      <View key={cells[0]?.label} style={[styles.row, row > 0 && styles.below]}>
        {cells.map((cell, column) => (
          <View key={cell.label} style={[styles.place, column > 0 && styles.beside]}>
            <Cell {...cell} />
          </View>
        ))}
      </View>
    ))}
    {showTriangle && <Image source={AppImages.estateOperationTriangle} style={styles.corner} />}
  </View>
);

/**
 * Whether `onPress` is set decides three things together: the colour of the values, the arrow
 * beside them and the element around the cell.
 */
function Cell({ label, lines, onPress }: EntryCell) {
  const values = lines.map((line, index) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: the lines of a value are fixed
    <Text key={index} style={[styles.value, !!onPress && styles.link]} numberOfLines={1}>
      {line || ' '}
    </Text>
  ));
  // Built once and shared by both wrappers below, so plain and pressable cells have the same
  // layout.
  const content = (
    <>
      <Text style={styles.label}>{label}</Text>
      {onPress ? (
        <View style={styles.status}>
          {values}
          <Image source={AppImages.innerCanalBlueArrow} style={styles.arrow} />
        </View>
      ) : (
        values
      )}
    </>
  );
  // A plain view, so that screen readers don't announce a button that does nothing.
  if (!onPress) return <View style={styles.cell}>{content}</View>;
  return (
    <Touchable onPress={onPress} accessibilityRole="button" style={styles.cell}>
      {content}
    </Touchable>
  );
}

/**
 * Lines between cells are drawn only above later rows and left of later columns. The outer edge
 * comes from `frame` alone, which avoids double lines.
 */
const styles = StyleSheet.create({
  frame: {
    borderWidth: pixelRatio(1),
    borderColor: LINE_COLOR.LINE_EEEEEE,
    borderRadius: scaleSize(8),
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR,
  },
  corner: { position: 'absolute', left: 0, top: 0, width: scaleSize(16), height: scaleSize(16) },
  row: { flexDirection: 'row' },
  below: { borderTopWidth: pixelRatio(1), borderTopColor: LINE_COLOR.LINE_EEEEEE },
  place: { flex: 1 },
  beside: { borderLeftWidth: pixelRatio(1), borderLeftColor: LINE_COLOR.LINE_EEEEEE },
  cell: { flex: 1, minHeight: scaleSize(88), gap: scaleSize(4), padding: scaleSize(16) },
  label: {
    fontSize: TEXT_FONTSIZE.TEXT_12_SIZE,
    lineHeight: scaleSize(36),
    color: TEXT_COLOR.TEXT_VVIII_COLOR,
  },
  value: {
    flexShrink: 1,
    fontSize: TEXT_FONTSIZE.TEXT_13_SIZE,
    lineHeight: scaleSize(38),
    color: TEXT_COLOR.TEXT_VVI_COLOR,
  },
  link: { color: TEXT_COLOR.TEXT_BLUE_VII_COLOR },
  status: { flexDirection: 'row', alignItems: 'center' },
  arrow: { width: scaleSize(28), height: scaleSize(28) },
});
