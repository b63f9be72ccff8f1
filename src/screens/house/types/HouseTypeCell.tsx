/*
 * Draws one house type as a row: a floor plan on the left, and sale status, name, layout,
 * orientation, area and price on the right. The whole row is one button, which passes the complete
 * item on to HouseTypeDetails, so that page knows what to load without a lookup. The cell keeps no
 * state and loads no data besides the picture.
 */
import { StyleSheet, Text, View } from 'react-native';
import { NoPhoto, VrMark } from '@/component/house/pictureMarks';
import { Touchable } from '@/component/zvComponent/Touchable';
import { config } from '@/core/config';
import { NavigationService } from '@/core/NavigationService';
import type { HouseTypeItem } from '@/data/house/types';
import { Image } from '@/platform/Image';
import { typePrice } from '@/utils/houseTexts';
import { pixelRatio, scaleSize } from '@/utils/ScreenUtil';
import { BACKGROUND_COLOR, FONT_WEIGHT, LINE_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/utils/ThemeTokens';
import { SaleStatus } from '../buildings/SaleStatus';

/**
 * What a list must supply for one row.
 */
interface HouseTypeCellProps {
  /**
   * Drawn here and also sent along on a tap; HouseTypeDetails takes the id for its request from
   * it.
   */
  item: HouseTypeItem;
  /**
   * The estate that the type belongs to. The row does not show it; it is only passed on, and the
   * details page needs it to open the album.
   */
  houseId: string;
}

/** A house type in a list. A tap opens its page. */
export const HouseTypeCell = ({ item, houseId }: HouseTypeCellProps) => (
  <Touchable
    onPress={() => NavigationService.goPage({ houseTypeItem: item, houseId }, 'HouseTypeDetails')}
    accessibilityRole="button"
    style={styles.cell}
  >
    <Cover {...item} />
    <View style={styles.column}>
      <View style={styles.line}>
        <SaleStatus status={item.saleStatus} />
        <Text style={styles.name} numberOfLines={1}>
          {item.name}
        </Text>
      </View>
      <Text style={styles.text} numberOfLines={1}>
        {item.houseInfo}
      </Text>
      <Text style={styles.text} numberOfLines={1}>
        {item.orientation}
        {'  '}
        {item.area}
      </Text>
      <Text style={styles.price} numberOfLines={1}>
        {typePrice(item.price)}
      </Text>
    </View>
  </Touchable>
);

/**
 * Without a picture the placeholder takes its place and the VR mark is left out too, even if isVr
 * is set. The double negations turn an empty string or 0 into false, which matters because React
 * Native would try to render such a value as text outside a Text.
 */
const Cover = ({ image, isVr }: HouseTypeItem) => (
  <View style={styles.cover}>
    {image ? (
      <Image source={{ uri: image + config.IMAGE_SMALL }} contentFit="contain" style={styles.plan} />
    ) : (
      <NoPhoto width={128} fontSize={TEXT_FONTSIZE.TEXT_12_SIZE} />
    )}
    {!!image && !!isVr && <VrMark corner="right" />}
  </View>
);

/**
 * Shared by the cover and the text column. The column spreads its lines over this height, so the
 * first and last lines stay level with the picture's edges; change both together.
 */
const HEIGHT = scaleSize(210);

/**
 * The plan fills the cover absolutely, and the cover's hidden overflow clips it to the rounded
 * corners.
 */
const styles = StyleSheet.create({
  cell: {
    flexDirection: 'row',
    marginHorizontal: scaleSize(24),
    paddingVertical: scaleSize(24),
    borderBottomWidth: pixelRatio(1),
    borderColor: LINE_COLOR.LINE_EEEEEE,
  },
  cover: {
    width: scaleSize(304),
    height: HEIGHT,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: pixelRatio(1),
    borderColor: LINE_COLOR.LINE_EEEEEE,
    borderRadius: scaleSize(8),
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_VI_COLOR,
    overflow: 'hidden',
  },
  plan: { ...StyleSheet.absoluteFill, backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR },
  column: { flex: 1, height: HEIGHT, marginLeft: scaleSize(24), justifyContent: 'space-between' },
  line: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(12) },
  name: {
    flex: 1,
    fontSize: TEXT_FONTSIZE.TEXT_16_SIZE,
    lineHeight: scaleSize(44),
    fontWeight: FONT_WEIGHT,
    color: TEXT_COLOR.TEXT_VVI_COLOR,
  },
  text: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.TEXT_VVV_COLOR },
  price: {
    fontSize: TEXT_FONTSIZE.TEXT_16_SIZE,
    lineHeight: scaleSize(44),
    fontWeight: FONT_WEIGHT,
    color: TEXT_COLOR.TEXT_PRICE_COLOR,
  },
});
