/*
 * Frames the figures table with a title, an explanation, a choice of period and, for a store, a
 * link to the details. The card keeps no state: the chosen period comes in as a prop, and each
 * choice goes out through `callback`, upon which the home page loads the figures. A failed load
 * replaces the table with a line that can be pressed to try again.
 */
import { StyleSheet, Text, View } from 'react-native';
import { TabStrip } from '@/component/TabStrip';
import { AppImages } from '@/component/zvComponent/images';
import { Tooltip } from '@/component/zvComponent/overlays/Tooltip';
import { Touchable } from '@/component/zvComponent/Touchable';
import { NavigationService } from '@/core/NavigationService';
import type { ReportKanban } from '@/data/home/HomeApi';
import { Image } from '@/platform/Image';
import { scaleSize } from '@/utils/ScreenUtil';
import { BACKGROUND_COLOR, FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE } from '@/utils/ThemeTokens';
import { KanbanTable } from './KanbanTable';

/**
 * `hasFailed` takes precedence over `infoData`, so old figures aren't shown after a failure.
 */
interface ReportStoreKanbanCardProps {
  /**
   * Null while nothing has loaded; the table then shows dashes in place of numbers.
   */
  infoData: ReportKanban | null;
  /** Whether loading the chosen period has failed. */
  hasFailed: boolean;
  /** Whether the figures are the whole store's, not the user's own. */
  isStore: boolean;
  /** 1 this week, 2 this month. */
  selectType: number;
  /**
   * Gets the period, counted from 1. The retry passes the current `selectType`, so the receiver
   * must load even if the period hasn't changed.
   */
  callback: (selectType: number) => void;
}

/**
 * The order is tied to the period numbers, as the tab's index is the period less one. Period 2
 * selects index 1, this month, and pressing index 0 reports period 1. A new tab in front would
 * shift them all.
 */
const periods = [{ title: '本周' }, { title: '本月' }];

/** The store's or the user's own figures of this week or month. */
export const ReportStoreKanbanCard = ({
  infoData,
  hasFailed,
  isStore,
  selectType,
  callback,
}: ReportStoreKanbanCardProps) => (
  <View style={styles.card}>
    <View style={styles.line}>
      <Text style={styles.title}>{isStore ? '门店作业' : '我的作业'}</Text>
      <Tooltip text={`统计选中时间下${isStore ? '门店内' : ''}审核通过的作业数据`}>
        <Image source={AppImages.dataCenterTableInfo} style={styles.info} />
      </Tooltip>
    </View>
    <View style={styles.line}>
      <TabStrip
        items={periods}
        selected={selectType - 1}
        onSelect={(index) => callback(index + 1)}
        style={styles.periods}
      />
      {isStore && (
        <Touchable
          onPress={() => NavigationService.goPage({}, 'ReportStoreKanbanDetail')}
          accessibilityRole="button"
          style={styles.more}
        >
          <Text style={styles.moreText}>查看更多</Text>
          <Image source={AppImages.arrowRightIcon} style={styles.arrow} />
        </Touchable>
      )}
    </View>
    {hasFailed ? (
      <Touchable onPress={() => callback(selectType)} accessibilityRole="button" style={styles.failure}>
        <Text style={styles.moreText}>加载失败，点击重新加载</Text>
      </Touchable>
    ) : (
      <KanbanTable infoData={infoData} isStore={isStore} isHighlighted />
    )}
  </View>
);

/**
 * The tabs' negative left margin of 24 cancels the card's padding, so the strip begins at the
 * card's edge. The automatic margin pushes the details link to the right end of the line.
 */
const styles = StyleSheet.create({
  card: {
    marginHorizontal: scaleSize(24),
    padding: scaleSize(24),
    borderRadius: scaleSize(16),
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR,
  },
  line: { flexDirection: 'row', alignItems: 'center' },
  title: {
    fontSize: TEXT_FONTSIZE.TEXT_16_SIZE,
    fontWeight: FONT_WEIGHT,
    color: TEXT_COLOR.TEXT_VVI_COLOR,
  },
  info: { width: scaleSize(28), height: scaleSize(28), marginLeft: scaleSize(8) },
  periods: { width: scaleSize(230), marginLeft: -scaleSize(24), marginBottom: scaleSize(24) },
  more: { height: scaleSize(88), marginLeft: 'auto', flexDirection: 'row', alignItems: 'center' },
  failure: { height: scaleSize(160), alignItems: 'center', justifyContent: 'center' },
  moreText: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.TEXT_VVIII_COLOR },
  arrow: { width: scaleSize(28), height: scaleSize(28) },
});
