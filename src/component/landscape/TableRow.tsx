import { Fragment, type ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import type { ListFooterProps } from '@/component/zvComponent/lists/ListFooter';
import { pixelRatio, scaleSize, scaleTextHeight } from '@/utils/ScreenUtil';
import { BACKGROUND_COLOR, FONT_WEIGHT, LINE_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/utils/ThemeTokens';

export interface TableColumn<Row> {
  key: string;
  title: string;
  /** Replaces the title, for example with a sort button. */
  head?: ReactNode;
  text?: (row: Row) => string | number | null | undefined;
  /** Replaces `text`. */
  cell?: (row: Row) => ReactNode;
}

export interface StickyTableProps<Row> extends ListFooterProps {
  columns: readonly TableColumn<Row>[];
  data: Row[];
  keyExtractor: (row: Row, index: number) => string;
  /** The table's minimum width, in multiples of the visible width. */
  spread: number;
  /** Keeps the first column visible while scrolling sideways. */
  isFirstSticky?: boolean;
}

/** All rows have the same height, so that a long table can calculate their positions. */
export const ROW_HEIGHT = scaleTextHeight(80);
/** Minimum column width; fits an order number. */
const NARROWEST = scaleSize(256);

export const tableWidth = (
  window: number,
  { spread, columns }: { spread: number; columns: readonly unknown[] },
) => Math.max(window * spread, columns.length * NARROWEST);

interface TableRowProps<Row> {
  columns: readonly TableColumn<Row>[];
  /** Undefined for the header row. */
  row?: Row;
  width: number;
  /** Wraps the first cell so that it stays visible. */
  hold?: (cell: ReactNode) => ReactNode;
}

export const TableRow = <Row,>({ columns, row, width, hold }: TableRowProps<Row>) => (
  <View style={[styles.row, { width }]} role="row">
    {columns.map((column, index) => {
      const cell = (
        <View
          key={column.key}
          role={row === undefined ? 'columnheader' : 'cell'}
          style={[
            styles.cell,
            { width: width / columns.length },
            row === undefined && (hold && index === 0 ? styles.stickyHead : styles.head),
          ]}
        >
          {row === undefined
            ? (column.head ?? <Text style={[styles.text, styles.title]}>{column.title}</Text>)
            : (column.cell?.(row) ?? (
                <Text style={styles.text} numberOfLines={2}>
                  {column.text?.(row)}
                </Text>
              ))}
        </View>
      );
      return hold && index === 0 ? <Fragment key={column.key}>{hold(cell)}</Fragment> : cell;
    })}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', height: ROW_HEIGHT },
  cell: {
    height: ROW_HEIGHT,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: scaleSize(12),
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR,
    borderBottomWidth: pixelRatio(1),
    borderBottomColor: LINE_COLOR.LINE_EEEEEE,
  },
  head: { backgroundColor: '#E7F1FF' },
  stickyHead: { backgroundColor: '#FEEFDE' },
  text: { textAlign: 'center', fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.TEXT_VVI_COLOR },
  title: { fontWeight: FONT_WEIGHT },
});
