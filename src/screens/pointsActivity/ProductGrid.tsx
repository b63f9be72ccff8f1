/*
 * Shows a card with products in two columns, and opens a product's detail page when one is
 * pressed. It loads the products itself when it is mounted, apart from the activity's record. The
 * card appears once there are products or the load has failed, so an empty list leaves no trace on
 * the page.
 */
import { StyleSheet, Text, View } from 'react-native';
import { RetryLine } from '@/component/zvComponent/lists/RetryLine';
import { Touchable } from '@/component/zvComponent/Touchable';
import { config } from '@/core/config';
import { rowsIfLoaded } from '@/core/lists/pagedList';
import { NavigationService } from '@/core/NavigationService';
import { useRecord } from '@/core/useRecord';
import { PointsActivityApi } from '@/data/pointsActivity/PointsActivityApi';
import { Image } from '@/platform/Image';
import { scaleSize } from '@/utils/ScreenUtil';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/utils/ThemeTokens';
import { known } from './exchangeTexts';
import { Heading } from './Heading';

/** Products to exchange for points. */
export function ProductGrid() {
  // The list depends on nothing, so the id is a constant.
  const { record, hasFailed, reload } = useRecord({
    id: 'products',
    // Asks for the first page alone, so at most 20 products are requested and scrolling loads no
    // more.
    request: async () =>
      rowsIfLoaded(await PointsActivityApi.pointActivityProductList({ page: 1, size: 20 })),
  });
  // Covers both loading and an empty list, so no spinner is shown here. A failure gets past this
  // check because its retry line needs the card.
  if (!hasFailed && !record?.length) return null;
  // The image suffix is added just when there is a URL; otherwise the text "undefined" or "null"
  // would become part of an address. Without an image, the grey background of `picture` fills the
  // square.
  return (
    <View style={styles.card}>
      <Heading text="积分兑换" />
      {hasFailed && <RetryLine what="商品" onRetry={reload} />}
      <View style={styles.grid}>
        {record?.map(({ awardId, awardName, awardImgUrl, integral }) => (
          <Touchable
            key={awardId}
            accessibilityRole="button"
            style={styles.product}
            onPress={() => NavigationService.goPage({ awardId }, 'PointsProductDetail')}
          >
            <Image
              source={awardImgUrl ? { uri: awardImgUrl + config.IMAGE_SMALL } : undefined}
              style={styles.picture}
            />
            <Text style={styles.name} numberOfLines={2}>
              {known(awardName)}
            </Text>
            <Text style={styles.price}>{`${integral ?? 0} 积分`}</Text>
          </Touchable>
        ))}
      </View>
    </View>
  );
}

/**
 * Two products take 97% of the row and `space-between` leaves the remaining 3% as the gap. A third
 * one would not fit, so it wraps, and a single product in the last row stays on the left.
 */
const styles = StyleSheet.create({
  card: {
    paddingHorizontal: scaleSize(24),
    paddingBottom: scaleSize(24),
    borderRadius: scaleSize(24),
    backgroundColor: '#FFFFFF',
  },
  grid: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: scaleSize(24) },
  product: { width: '48.5%' },
  picture: { width: '100%', aspectRatio: 1, borderRadius: scaleSize(16), backgroundColor: '#EEEEEE' },
  name: {
    marginTop: scaleSize(12),
    fontSize: TEXT_FONTSIZE.TEXT_14_SIZE,
    lineHeight: scaleSize(40),
    color: TEXT_COLOR.TEXT_VVI_COLOR,
  },
  price: {
    marginTop: scaleSize(4),
    fontSize: TEXT_FONTSIZE.TEXT_15_SIZE,
    fontWeight: 'bold',
    color: TEXT_COLOR.TEXT_PRICE_COLOR,
  },
});
