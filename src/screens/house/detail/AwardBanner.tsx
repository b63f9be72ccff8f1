/*
 * Draws a banner with the award's amounts and period, which opens the estate's award list when
 * tapped. `AwardBanner` decides whether there is anything to show and which amounts appear, and
 * `Amount` formats each of them.
 */
import { StyleSheet, Text, View } from 'react-native';
import { AppImages } from '@/component/zvComponent/images';
import { Touchable } from '@/component/zvComponent/Touchable';
import { asWritten } from '@/core/comparedFields';
import { NavigationService } from '@/core/NavigationService';
import type { TakeLookAward } from '@/data/house/types';
import { Image } from '@/platform/Image';
import { pixelRatio, scaleSize } from '@/utils/ScreenUtil';
import { FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE, THEME_COLOR } from '@/utils/ThemeTokens';

/**
 * The award may be null or absent, so a caller can pass on what it has without checking first.
 */
interface AwardBannerProps {
  houseId: string;
  award?: TakeLookAward | null;
}

/** The award for showing the estate to customers. */
export function AwardBanner({ houseId, award }: AwardBannerProps) {
  // `isShowOutPrize` governs the whole banner: when it is off, nothing appears, even if
  // `isShowInPrize` is on.
  if (!award?.id || !award.isShowOutPrize) return null;
  const { isShowInPrize, inPrize, outPrize, startTime, endTime } = award;
  // With `isShowInPrize` both amounts appear with labels, above a dashed rule; otherwise the outer
  // amount stands alone without a label. The period depends on the start: a start without an end
  // leaves the part after ～ empty, while an end without a start still reads 暂无时间.
  return (
    <Touchable
      onPress={() => NavigationService.goPage({ houseId }, 'ProjectTakeLookAwardList')}
      accessibilityRole="button"
      style={styles.banner}
    >
      <View style={styles.stamp}>
        <Image source={AppImages.houseProjectAwardInfoImage} style={StyleSheet.absoluteFill} />
        <Image source={AppImages.houseProjectAwardTakeLookImage} style={styles.medal} />
      </View>
      <View style={styles.column}>
        {isShowInPrize ? (
          <>
            <Amount label="内渠奖金" amount={inPrize} />
            <Amount label="外渠奖金" amount={outPrize} />
            <View style={styles.rule} />
          </>
        ) : (
          <Amount amount={outPrize} />
        )}
        <Text style={styles.period} numberOfLines={1}>
          {startTime ? `${startTime}～${endTime ?? ''}` : '暂无时间'}
        </Text>
      </View>
      <Text style={styles.more}>查看详情</Text>
      <Image source={AppImages.houseOrangeArrow} style={styles.arrow} />
    </Touchable>
  );
}

/**
 * A null, undefined or empty amount becomes 0, so the line reads "0 元" and never "null 元". The
 * label brings its own trailing space, so an amount without a label starts at the left edge.
 */
const Amount = ({ label, amount }: { label?: string; amount?: number | string | null }) => (
  <Text style={styles.label} numberOfLines={1}>
    {label && `${label} `}
    <Text style={styles.amount}>{String(asWritten(amount || 0))}</Text> 元
  </Text>
);

/**
 * Must stay above `styles`, which reads it while the module loads.
 */
const BROWN = '#8A4B08';

/**
 * `stamp` stretches to the height of the banner, so its background image fills the left side
 * however many lines the column has. The banner's `overflow` clips that image to the rounded
 * corners.
 */
const styles = StyleSheet.create({
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    marginTop: scaleSize(24),
    paddingRight: scaleSize(16),
    borderRadius: scaleSize(12),
    backgroundColor: '#FFF7E8',
    overflow: 'hidden',
  },
  stamp: {
    alignSelf: 'stretch',
    width: scaleSize(148),
    minHeight: scaleSize(128),
    paddingRight: scaleSize(12),
    alignItems: 'center',
    justifyContent: 'center',
  },
  medal: { width: scaleSize(96), height: scaleSize(96) },
  column: { flex: 1, marginHorizontal: scaleSize(16), paddingVertical: scaleSize(16) },
  label: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, lineHeight: scaleSize(40), color: BROWN },
  amount: {
    fontSize: TEXT_FONTSIZE.TEXT_16_SIZE,
    fontWeight: FONT_WEIGHT,
    color: TEXT_COLOR.TEXT_RED_VIII_COLOR,
  },
  rule: {
    marginVertical: scaleSize(8),
    borderTopWidth: pixelRatio(1),
    borderStyle: 'dashed',
    borderColor: '#F0C98A',
  },
  period: { fontSize: TEXT_FONTSIZE.TEXT_11_SIZE, color: BROWN },
  more: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: THEME_COLOR },
  arrow: { width: scaleSize(28), height: scaleSize(28) },
});
