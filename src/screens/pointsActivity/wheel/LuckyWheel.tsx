/*
 * Builds the wheel page from a record in the store. The record goes through useStoredRecord to
 * useDraw, whose result is handed on to the wheel, and the pace in that result also controls
 * whether the panel below counts as shown. The header, the rules link and the price appear even
 * before there is a record, with an empty rule text and 0 points as fallbacks. A failed load adds
 * a line for retrying.
 */
import { StyleSheet, Text, View } from 'react-native';
import { AppImages } from '@/component/zvComponent/images';
import { RetryLine } from '@/component/zvComponent/lists/RetryLine';
import { ScrollPage } from '@/component/zvComponent/lists/ScrollPage';
import { PageHeader } from '@/component/zvComponent/PageHeader';
import { Touchable } from '@/component/zvComponent/Touchable';
import { AppStorage } from '@/core/AppStorage';
import { brand } from '@/core/brand';
import { NavigationService } from '@/core/NavigationService';
import { useStoredRecord } from '@/core/useRecord';
import { VisibilityProvider } from '@/core/visibility';
import { Image } from '@/platform/Image';
import { windowInsets } from '@/platform/windowInsets';
import { actions } from '@/store/Actions';
import { useSlice } from '@/store/appStore';
import { scaleSize } from '@/utils/ScreenUtil';
import { TEXT_FONTSIZE } from '@/utils/ThemeTokens';
import { useUpdateOnOpen } from '../useUpdateOnOpen';
import { useDraw } from './useDraw';
import { Wheel } from './Wheel';
import { WheelPanel } from './WheelPanel';

/** The lucky wheel (大转盘): one draw a day, paid with points. */
export default function LuckyWheel() {
  const { luckWheelDetail } = useSlice('pointsActivity');
  const id = AppStorage.get('userId') ?? '';
  // The record is read from the store slice, while the load action is passed in separately. The
  // retry line and the update on opening share the same reload.
  const { record, hasFailed, reload } = useStoredRecord({
    id,
    heldId: id,
    record: luckWheelDetail,
    load: actions.getLuckWheelDetail,
  });
  // Takes effect once, when the page mounts: a record that is already in the store then is loaded
  // again, while one that arrives later doesn't cause a second load.
  useUpdateOnOpen(!!record, reload);
  // Called here and not inside the wheel, because the panel's visibility depends on the same pace.
  const wheel = useDraw(record);

  return (
    <View style={styles.page}>
      <Image source={AppImages.luckWheelBackground} style={StyleSheet.absoluteFill} contentFit="cover" />
      <PageHeader title={`${brand.name}大转盘`} containStyle={styles.header} hideUnderLine />
      <ScrollPage contentContainerStyle={styles.content} showsVerticalScrollIndicator={false}>
        <Touchable
          accessibilityRole="link"
          hitSlop={12}
          style={styles.rule}
          onPress={() =>
            NavigationService.goPage(
              { title: '活动规则', content: record?.remark ?? '' },
              'ActivityRuleDetail',
            )
          }
        >
          <Image source={AppImages.luckWheelCorner} style={StyleSheet.absoluteFill} contentFit="fill" />
          <Text style={styles.ruleText}>活动规则</Text>
        </Touchable>
        <Text style={styles.price}>{`每日1次(${record?.lotteryIntegral ?? 0}积分)`}</Text>
        <Wheel {...wheel} />
        {hasFailed && (
          <View style={styles.failure}>
            <RetryLine what="转盘" onRetry={reload} />
          </View>
        )}
        {/* Until the wheel stops, the latest wins must not show the prize. */}
        <VisibilityProvider isShown={wheel.pace === 'idle'}>
          <WheelPanel />
        </VisibilityProvider>
      </ScrollPage>
    </View>
  );
}

/**
 * The rules link is positioned absolutely, so it takes no space in the column. It ends at 16 + 56
 * = 72 units, and the price's top margin of 88 keeps the price below it. The bottom inset is added
 * outside scaleSize, so it isn't scaled along with the design's sizes.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#E1301E' },
  header: { backgroundColor: 'transparent' },
  content: { alignItems: 'center', gap: scaleSize(40), paddingBottom: scaleSize(48) + windowInsets.bottom },
  rule: {
    position: 'absolute',
    top: scaleSize(16),
    right: 0,
    width: scaleSize(150),
    height: scaleSize(56),
    alignItems: 'center',
    justifyContent: 'center',
  },
  ruleText: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: '#FFFFFF' },
  price: {
    marginTop: scaleSize(88),
    fontSize: TEXT_FONTSIZE.TEXT_18_SIZE,
    fontWeight: 'bold',
    color: '#FFF3C4',
  },
  failure: { paddingHorizontal: scaleSize(32), borderRadius: scaleSize(44), backgroundColor: '#FFFFFF' },
});
