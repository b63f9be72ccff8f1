/*
 * Draws a page that lists past rejections, each as a time above its reason, inside a watermark.
 * The caller supplies the list's props and a `describe` function. The props go on to
 * `RefreshListView`, and `describe` turns a row into its two texts when that row is rendered.
 */
import { StyleSheet, Text, View } from 'react-native';
import { RefreshListView, type RefreshListViewProps } from '@/component/zvComponent/lists/RefreshListView';
import { PageHeader } from '@/component/zvComponent/PageHeader';
import { WatermarkView } from '@/component/zvComponent/WatermarkView';
import { pixelRatio, scaleSize } from '@/utils/ScreenUtil';
import { BACKGROUND_COLOR, LINE_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/utils/ThemeTokens';

interface RejectHistoryProps<Row> extends Omit<RefreshListViewProps<Row>, 'renderItem'> {
  /**
   * Runs during rendering, so it must have no side effects. A null or missing part leaves its
   * `Text` empty.
   */
  describe: (row: Row) => { time?: string | null; reason?: string | null };
}

/**
 * `loaderSkeletonType` stands before the spread, so a caller can replace it; `renderItem` stands
 * after it and always wins. The comma in `<Row,>` keeps TSX from reading the type parameter as a
 * tag.
 */
export const RejectHistory = <Row,>({ describe, ...list }: RejectHistoryProps<Row>) => (
  <View style={styles.page}>
    <PageHeader title="历史驳回原因" />
    <WatermarkView>
      <RefreshListView
        loaderSkeletonType="singleLine"
        {...list}
        renderItem={({ item }) => {
          const { time, reason } = describe(item);
          return (
            <View style={styles.row}>
              <Text style={styles.time}>{time}</Text>
              <Text style={styles.reason}>{reason}</Text>
            </View>
          );
        }}
      />
    </WatermarkView>
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR },
  row: {
    gap: scaleSize(12),
    marginHorizontal: scaleSize(24),
    paddingVertical: scaleSize(24),
    borderBottomWidth: pixelRatio(1),
    borderBottomColor: LINE_COLOR.LINE_EEEEEE,
  },
  time: { fontSize: TEXT_FONTSIZE.TEXT_13_SIZE, color: TEXT_COLOR.TEXT_VVIII_COLOR },
  reason: {
    lineHeight: scaleSize(42),
    fontSize: TEXT_FONTSIZE.TEXT_14_SIZE,
    color: TEXT_COLOR.TEXT_VVI_COLOR,
  },
});
