/*
 * Shows one house type as a fixed-size card: picture on top, then sale status with title, layout,
 * orientation with area, and price. Both the strip with category tabs and the strip with a single
 * row render it. It keeps no state; a tap hands the whole item and the estate's id to the details
 * page. Missing values turn into placeholders here, so callers can pass items as they are.
 */
import { StyleSheet, Text, View } from 'react-native';
import { VrMark } from '@/component/house/pictureMarks';
import { NO_VALUE_TEXT } from '@/component/zvComponent/forms/InfoRow';
import { AppImages } from '@/component/zvComponent/images';
import { Touchable } from '@/component/zvComponent/Touchable';
import { config } from '@/core/config';
import { NavigationService } from '@/core/NavigationService';
import type { HouseTypeItem } from '@/data/house/types';
import { Image } from '@/platform/Image';
import { typePrice } from '@/utils/houseTexts';
import { pixelRatio, scaleSize } from '@/utils/ScreenUtil';
import { FONT_WEIGHT, LINE_COLOR, TEXT_COLOR, TEXT_FONTSIZE, THEME_COLOR } from '@/utils/ThemeTokens';
import { SaleStatus } from '../buildings/SaleStatus';
import { CARD_WIDTH, PICTURE_HEIGHT, priorityAt } from './CategoryRow';

interface HouseTypeCardProps {
  /**
   * Passed on unchanged to the details page. Without an `image` the card shows a stock picture;
   * otherwise `config.IMAGE_SMALL` is appended to the address.
   */
  type: HouseTypeItem;
  /**
   * The card's place in its row. It's used only to pick the picture's loading priority.
   */
  index: number;
  houseId: string;
}

/** A house type. A tap opens its page. */
export const HouseTypeCard = ({ type, index, houseId }: HouseTypeCardProps) => (
  <Touchable
    onPress={() => NavigationService.goPage({ houseTypeItem: type, houseId }, 'HouseTypeDetails')}
    accessibilityRole="button"
    style={styles.card}
  >
    <View style={styles.picture}>
      <Image
        source={type.image ? { uri: type.image + config.IMAGE_SMALL } : AppImages.noImage}
        priority={priorityAt(index)}
        contentFit="contain"
        style={StyleSheet.absoluteFill}
      />
      {!!type.isVr && <VrMark corner="right" />}
    </View>
    <View style={styles.text}>
      <View style={styles.line}>
        <SaleStatus status={type.saleStatus} unknownColour={THEME_COLOR} />
        <Text style={styles.title} numberOfLines={1}>
          {type.title}
        </Text>
      </View>
      <Text style={styles.fact} numberOfLines={1}>
        {type.houseType}
      </Text>
      <Text style={styles.fact} numberOfLines={1}>
        {type.orientation || NO_VALUE_TEXT} {areaText(type.area)}
      </Text>
      <Text style={styles.price} numberOfLines={1}>
        {typePrice(type.price)}
      </Text>
    </View>
  </Touchable>
);

/**
 * Adds the unit unless the value already has it: 89 gives `89m²`, and `89m²` stays as it is. Null,
 * undefined, 0 and an empty string give `- m²`. `String` is needed because `includes` exists on
 * strings but not on numbers, and `?? ''` keeps null from becoming the text "null".
 */
const areaText = (area: HouseTypeItem['area']) =>
  String(area ?? '').includes('m²') ? area : `${area || '- '}m²`;

/**
 * `overflow: 'hidden'` on the card cuts the picture to the rounded corners. The width and picture
 * height come from `CategoryRow`, as they do for `Picture`, so changing them there resizes both.
 */
const styles = StyleSheet.create({
  card: {
    width: CARD_WIDTH,
    borderWidth: pixelRatio(1),
    borderColor: LINE_COLOR.LINE_EEEEEE,
    borderRadius: scaleSize(8),
    overflow: 'hidden',
  },
  picture: { height: PICTURE_HEIGHT, borderBottomWidth: pixelRatio(1), borderColor: LINE_COLOR.LINE_EEEEEE },
  text: { padding: scaleSize(16), gap: scaleSize(8) },
  line: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(8) },
  title: {
    flex: 1,
    fontSize: TEXT_FONTSIZE.TEXT_14_SIZE,
    fontWeight: FONT_WEIGHT,
    color: TEXT_COLOR.TEXT_VVI_COLOR,
  },
  fact: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.TEXT_VVV_COLOR },
  price: {
    fontSize: TEXT_FONTSIZE.TEXT_14_SIZE,
    fontWeight: FONT_WEIGHT,
    color: TEXT_COLOR.TEXT_PRICE_COLOR,
  },
});
