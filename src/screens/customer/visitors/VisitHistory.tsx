/*
 * Lists the visits of one visitor, loaded through usePagedList, whose list props go straight into
 * RefreshListView. The same hook returns rows and refreshState, which decide whether the heading
 * is shown and whether the list gets a failure state. Each row is a Visit that opens the house it
 * refers to.
 */
import { StyleSheet, Text, View } from 'react-native';
import { AppImages } from '@/component/zvComponent/images';
import { EmptyState } from '@/component/zvComponent/lists/EmptyState';
import { RefreshListView } from '@/component/zvComponent/lists/RefreshListView';
import { SeparatorLine } from '@/component/zvComponent/SeparatorLine';
import { Touchable } from '@/component/zvComponent/Touchable';
import { usePagedList } from '@/core/lists/usePagedList';
import { NavigationService } from '@/core/NavigationService';
import { VisitorApi, type VisitorEstateVisit } from '@/data/customer/VisitorApi';
import { Image } from '@/platform/Image';
import { RefreshState } from '@/utils/RefreshState';
import { scaleSize } from '@/utils/ScreenUtil';
import { FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE, THEME_COLOR } from '@/utils/ThemeTokens';

/** The estate pages that a visitor has opened. */
export function VisitHistory({ visitorId }: { visitorId: string }) {
  const { list, rows, refreshState } = usePagedList({
    reloadOn: ['customers'],
    query: { accId: visitorId },
    request: VisitorApi.visitorManagerDetailList,
    keepPreviousRows: true,
    // Rows are keyed by their own id rather than by houseId, so one house can occur in several
    // rows.
    keyOf: ({ id }) => id,
  });
  // The heading stands outside the list, so it stays in place while the rows scroll. It needs rows
  // or a refresh from the top, so an empty or failed result appears without it. The large failure
  // state is passed only while no rows are loaded; otherwise it would take up space next to rows
  // that are still useful.
  return (
    <View style={styles.panel}>
      {(rows.length > 0 || refreshState === RefreshState.HeaderRefreshing) && (
        <View style={styles.head}>
          <View style={styles.mark} />
          <Text style={styles.title} role="heading">
            访问详情
          </Text>
        </View>
      )}
      <RefreshListView
        {...list}
        onEndReachedThreshold={0.2}
        showsVerticalScrollIndicator={false}
        footerEmptyDataComponent={<EmptyState Type="emptyData" reduceHeight={500} TabBar />}
        footerFailureComponent={
          rows.length ? undefined : <EmptyState Type="loadingFailed" reduceHeight={500} TabBar />
        }
        renderItem={({ item }) => <Visit {...item} />}
      />
    </View>
  );
}

/**
 * The estate line is an array of texts, which are drawn one after another without a separator.
 * Null or undefined parts add nothing, so 'A', null and '90' read A90.
 */
const Visit = (visit: VisitorEstateVisit) => (
  <Touchable
    onPress={() => NavigationService.goPage({ id: visit.houseId }, 'HouseDetail')}
    accessibilityRole="button"
  >
    <SeparatorLine />
    <View style={styles.visit}>
      <View style={styles.texts}>
        <Text style={styles.estate} numberOfLines={1}>
          {[visit.houseName, visit.houseModel, visit.houseArea, visit.houseMoney]}
        </Text>
        <View style={styles.times}>
          <Text style={styles.time}>{visit.visitTime}</Text>
          <Text style={styles.time}>扫码停留时间{visit.duration}</Text>
        </View>
      </View>
      <Image source={AppImages.arrowRightIcon} style={styles.arrow} />
    </View>
  </Touchable>
);

/**
 * texts takes the width that the arrow leaves, so a long estate line is cut instead of pushing the
 * arrow out of the row. The row has a fixed height, which suits the single line allowed there.
 */
const styles = StyleSheet.create({
  panel: { flex: 1 },
  head: {
    height: scaleSize(88),
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: scaleSize(24),
  },
  mark: {
    width: scaleSize(6),
    height: scaleSize(28),
    marginRight: scaleSize(12),
    borderRadius: scaleSize(3),
    backgroundColor: THEME_COLOR,
  },
  title: { fontSize: TEXT_FONTSIZE.TEXT_16_SIZE, fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TEXT_VVI_COLOR },
  visit: {
    height: scaleSize(130),
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: scaleSize(24),
    paddingRight: scaleSize(16),
  },
  texts: { flex: 1, gap: scaleSize(8) },
  estate: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.TEXT_VVI_COLOR },
  times: { flexDirection: 'row', gap: scaleSize(32) },
  time: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.TEXT_VVIII_COLOR },
  arrow: { width: scaleSize(32), height: scaleSize(32) },
});
