/*
 * Stacks a header, a search input, optional column titles and a refreshable list, and hands a
 * pressed row to `onPick`. The page has no state of its own: rows, keyword and current key come in
 * as props, and a press changes the tick only once the caller passes a new `current`. Rows are
 * drawn either from `columns` or by `renderRow`, and both kinds get the same press handling and
 * tick.
 */
import type { ComponentProps, ReactElement } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { HighlightedText } from '@/component/HighlightedText';
import { SearchField } from '@/component/SearchField';
import { FittedText } from '@/component/zvComponent/FittedText';
import { AppImages } from '@/component/zvComponent/images';
import { RefreshListView, type RefreshListViewProps } from '@/component/zvComponent/lists/RefreshListView';
import { PageHeader } from '@/component/zvComponent/PageHeader';
import { SearchBar } from '@/component/zvComponent/search/SearchBar';
import { Touchable } from '@/component/zvComponent/Touchable';
import { WatermarkView } from '@/component/zvComponent/WatermarkView';
import { Image } from '@/platform/Image';
import { scaleSize } from '@/utils/ScreenUtil';
import { BACKGROUND_COLOR, FONT_WEIGHT, LINE_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/utils/ThemeTokens';

/**
 * The titles are also the React keys of the title row, so they have to differ within a page. The
 * cells below are keyed by column position instead.
 */
interface PickColumn<Row> {
  /** Shown above the rows. */
  title?: string;
  text: (row: Row) => string | null | undefined;
}

/**
 * Apart from `onCancel`, these are the props of `SearchField`. They go on to whichever input
 * `PickSearch` chooses.
 */
interface Search extends ComponentProps<typeof SearchField> {
  /** Runs on "取消", which is only shown if this is set. */
  onCancel?: () => void;
}

/**
 * The union at the end makes the compiler accept either `columns` or `renderRow`, but not both.
 * `renderItem` is left out because the page builds it itself, wrapping each row in a `Touchable`.
 */
type PickOnePageProps<Row> = Omit<RefreshListViewProps<Row>, 'renderItem' | 'keyExtractor'> & {
  /**
   * Takes the row alone, without an index, because `isCurrent` also calls it outside the list's
   * own rendering.
   */
  keyExtractor: (row: Row) => string;
  header: ComponentProps<typeof PageHeader>;
  /** From `useSearchedList`. */
  search: Search;
  /** Shows the titles of the `columns` above an empty list, too. */
  keepsTitles?: boolean;
  /** The last searched keyword, highlighted in the `columns`. */
  keyword?: string;
  /**
   * Key of the current record, shown with a tick. To list the record first, pass it to `useSearchedList` as
   * `pinned`.
   */
  current?: string | number | null;
  /**
   * Also runs when the current record is pressed again.
   */
  onPick: (row: Row) => void;
} & (
    | { columns: readonly PickColumn<Row>[]; renderRow?: undefined }
    | { columns?: undefined; renderRow: (row: Row) => ReactElement }
  );

/** A page for searching and choosing one record. */
export function PickOnePage<Row>(props: PickOnePageProps<Row>) {
  // What remains in `list` after both steps goes to `RefreshListView`. It is spread after the
  // page's defaults, such as `loaderSkeletonType`, so a caller's value wins, even an explicit
  // undefined.
  const { header, search, keepsTitles, keyword = '', current, ...others } = props;
  // With `renderRow`, `columns` falls back to an empty array, so `columns.some` is false and no
  // title row appears.
  const { onPick, columns = [], renderRow, ...list } = others;
  // `current` may be a number while row keys are strings, hence the conversion: 12 matches the key
  // '12'.
  const isCurrent = (row: Row) => !isNone(current) && list.keyExtractor(row) === String(current);
  // Once `current` is set, the title row and the rows without a tick get an empty view of the
  // tick's size. Without it, their flexible columns would be wider than those of the ticked row
  // and no longer line up.
  return (
    <View style={styles.page}>
      <PageHeader {...header} />
      <PickSearch {...search} />
      {(keepsTitles || list.data.length > 0) && columns.some(({ title }) => title) && (
        <View style={[styles.row, styles.head]}>
          {columns.map(({ title }) => (
            <Text key={title} style={styles.title}>
              {title}
            </Text>
          ))}
          {!isNone(current) && <View style={styles.tick} />}
        </View>
      )}
      <WatermarkView>
        <RefreshListView
          loaderSkeletonType="singleLine"
          footerFailureText="加载失败，点击重新加载"
          isShowProView
          {...list}
          renderItem={({ item }) => (
            <Touchable accessibilityRole="button" style={styles.row} onPress={() => onPick(item)}>
              {renderRow
                ? renderRow(item)
                : columns.map(({ text }, column) => (
                    // biome-ignore lint/suspicious/noArrayIndexKey: columns keep their position
                    <FittedText key={column} style={styles.text}>
                      <HighlightedText text={text(item)} keyword={keyword} />
                    </FittedText>
                  ))}
              {isCurrent(item) ? (
                <Image
                  source={AppImages.customerChooseSelectedImg}
                  accessibilityLabel="已选"
                  style={styles.tick}
                />
              ) : (
                !isNone(current) && <View style={styles.tick} />
              )}
            </Touchable>
          )}
        />
      </WatermarkView>
    </View>
  );
}

/**
 * Tests for null and undefined rather than falsiness, so 0 and '' still count as keys.
 */
const isNone = (key: string | number | null | undefined) => key === undefined || key === null;

/**
 * `onCancel` is split off so that `SearchField` doesn't receive it. In the `SearchBar`, submitting
 * runs `onSearch` without arguments; as `onSubmit` comes after the spread, it replaces one given
 * in `search`.
 */
const PickSearch = ({ onCancel, ...search }: Search) =>
  onCancel ? (
    <SearchBar {...search} onSubmit={() => search.onSearch?.()} onCancel={onCancel} />
  ) : (
    <SearchField {...search} />
  );

/**
 * The title row combines `row` and `head`; the later `head` lowers the minimum height from 96 to
 * 72. `title` and `text` both have `flex: 1`, which gives titles and cells the same column widths.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR },
  row: {
    minHeight: scaleSize(96),
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleSize(16),
    paddingVertical: scaleSize(12),
    paddingHorizontal: scaleSize(24),
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: LINE_COLOR.LINE_EEEEEE,
  },
  head: { minHeight: scaleSize(72) },
  title: {
    flex: 1,
    fontSize: TEXT_FONTSIZE.TEXT_13_SIZE,
    fontWeight: FONT_WEIGHT,
    color: TEXT_COLOR.TEXT_VVV_COLOR,
  },
  text: { flex: 1, fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.TEXT_VVI_COLOR },
  tick: { width: scaleSize(40), height: scaleSize(40) },
});
