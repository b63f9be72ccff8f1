/*
 * Shows one product and lets the user exchange points for it. The loaded detail goes through
 * `obstacle`, whose answer both disables the button and becomes its label. If nothing stands in
 * the way, a press runs `exchange`, which asks for confirmation, sends the request and shows the
 * resulting code in a modal. The footer with the button is drawn in each state, also while loading
 * or after a failure.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, Text, View } from 'react-native';
import { LoadingFailed } from '@/component/LoadingFailed';
import { ScrollPage } from '@/component/zvComponent/lists/ScrollPage';
import { PageHeader } from '@/component/zvComponent/PageHeader';
import { PressableThrottle } from '@/component/zvComponent/PressableThrottle';
import { SeparatorLine } from '@/component/zvComponent/SeparatorLine';
import { AppStorage, currentCityCode } from '@/core/AppStorage';
import { useParams } from '@/core/hooks';
import { runAction } from '@/core/runAction';
import { useRecord } from '@/core/useRecord';
import { PointsActivityApi } from '@/data/pointsActivity/PointsActivityApi';
import type { PointsExchangeDetail } from '@/data/pointsActivity/types';
import { Image } from '@/platform/Image';
import { windowInsets } from '@/platform/windowInsets';
import { scaleSize } from '@/utils/ScreenUtil';
import { FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE } from '@/utils/ThemeTokens';
import { ExchangeCode } from './modals/ExchangeCode';
import { PointsModal } from './modals/PointsModal';

/** Returns why the user can't exchange points for the product, or undefined if they can. */
function obstacle({ isOverLimit, stock, prizePoint, restPoint }: PointsExchangeDetail) {
  // The order sets which reason is shown when several apply: a user over the limit sees that, even
  // if the product is also out of stock.
  if (isOverLimit) return '超出个人上限';
  // Comparing as text accepts both the number 0 and the string "0". A missing stock becomes
  // "undefined" or "null" and doesn't block the exchange.
  if (String(stock) === '0') return '库存不足';
  // Converts first, because two strings would be compared character by character: "1000" > "200"
  // is false, while 1000 > 200 is true and gives the reason. Equal values pass, so the user may
  // spend their last point.
  if (Number(prizePoint ?? 0) > Number(restPoint ?? 0)) return '积分不足';
  return undefined;
}

/**
 * Built on `runAction`, which is given the question, the loading text and the failure text, so
 * this function doesn't handle those steps itself.
 */
const exchange = (awardId: string) =>
  runAction({
    question: '您确认兑换该商品吗？',
    loading: '兑换中...',
    // The user and the city are read when the request runs, not when the page is opened, so they
    // are current at that moment.
    request: () =>
      PointsActivityApi.pointActivityExchange({
        userId: AppStorage.get('userId') ?? '',
        awardId,
        cityCode: currentCityCode(),
      }),
    failure: '兑换失败',
    staysOnPage: true,
    // An empty reply opens no modal. A reply without a code still opens it, with an empty string.
    next: (reply) => {
      if (reply) PointsModal.show(<ExchangeCode code={reply.code ?? ''} />);
    },
  });

/**
 * The page needs its `awardId`: unlike the rule page, it has no fallback for missing parameters.
 */
export default function PointsProductDetail() {
  const { awardId } = useParams('PointsProductDetail');
  // `awardId` serves as the record's id and as the request's argument, so the two can't differ.
  const { record, hasFailed, reload } = useRecord({
    id: awardId,
    request: () =>
      PointsActivityApi.pointActivityExchangeDetail({ userId: AppStorage.get('userId') ?? '', awardId }),
  });
  // Undefined has two meanings here: the record isn't loaded yet, or nothing stands in the way.
  // The next line tells them apart.
  const reason = record && obstacle(record);
  // Without the check for the record, the button would be enabled before the limit, stock and
  // points are known.
  const isOpen = !!record && !reason;
  // The button's label falls back to the normal one while there is no reason, so during loading it
  // reads as usual but is grey and disabled. The picture is drawn before the record exists, which
  // keeps its square in place.
  return (
    <View style={styles.page}>
      <PageHeader title="商品详情" />
      {hasFailed ? (
        <LoadingFailed onRetry={reload} />
      ) : (
        <ScrollPage>
          <Image source={{ uri: record?.imageUrl ?? undefined }} style={styles.picture} />
          {record && (
            <>
              <View style={styles.head}>
                <Text style={styles.name} numberOfLines={1}>
                  {record.prizeName}
                </Text>
                <Text style={styles.price}>{`${record.prizePoint ?? 0} 积分`}</Text>
              </View>
              <SeparatorLine type={1} />
              <View style={styles.head}>
                <Text style={styles.title} role="heading">
                  权益说明
                </Text>
                <Text style={styles.remark}>{record.remark}</Text>
              </View>
            </>
          )}
        </ScrollPage>
      )}
      <View style={styles.foot}>
        <PressableThrottle disabled={!isOpen} onPress={() => exchange(awardId)}>
          <LinearGradient
            colors={isOpen ? ['#FF3E00', '#FF8E00'] : ['#CCCCCC', '#CCCCCC']}
            start={{ x: 0, y: 0 }}
            end={{ x: 1, y: 0 }}
            style={styles.button}
          >
            <Text style={styles.buttonText}>{reason ?? '立即兑换'}</Text>
          </LinearGradient>
        </PressableThrottle>
      </View>
    </View>
  );
}

/**
 * `foot` takes the larger of the two paddings and not their sum: with a scaled padding of 8, an
 * inset of 34 gives 34 and an inset of 0 gives 8. The picture's `aspectRatio` of 1 reserves its
 * height before the image has loaded.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#FFFFFF' },
  picture: { aspectRatio: 1, backgroundColor: '#EEEEEE' },
  head: { gap: scaleSize(16), paddingVertical: scaleSize(28), paddingHorizontal: scaleSize(24) },
  name: { fontSize: TEXT_FONTSIZE.TEXT_18_SIZE, fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TEXT_VVI_COLOR },
  price: { fontSize: TEXT_FONTSIZE.TEXT_20_SIZE, fontWeight: 'bold', color: TEXT_COLOR.TEXT_PRICE_COLOR },
  title: { fontSize: TEXT_FONTSIZE.TEXT_16_SIZE, fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TEXT_VVI_COLOR },
  remark: {
    fontSize: TEXT_FONTSIZE.TEXT_14_SIZE,
    lineHeight: scaleSize(48),
    color: TEXT_COLOR.TEXT_VVV_COLOR,
  },
  foot: {
    paddingTop: scaleSize(16),
    paddingHorizontal: scaleSize(24),
    paddingBottom: Math.max(scaleSize(16), windowInsets.bottom),
  },
  button: {
    height: scaleSize(96),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: scaleSize(48),
  },
  buttonText: { fontSize: TEXT_FONTSIZE.TEXT_16_SIZE, fontWeight: 'bold', color: '#FFFFFF' },
});
