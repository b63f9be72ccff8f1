/*
 * Draws a complete shareable poster of an estate as one view tree: a background picture, a card
 * that overlaps it, a brand line and a disclaimer. Inside the card, Photos lays out the chosen
 * pictures in rows, Facts states name, type, address, price and area, and the agent strip and QR
 * code close it off. It holds no state: each change of photos, background or code comes in through
 * props and redraws it. The pictures go through CapturedImage, or FallbackImage with isCaptured.
 */
import type { ComponentRef, Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppImages } from '@/component/zvComponent/images';
import { FallbackImage } from '@/component/zvComponent/photos/FallbackImage';
import { brand } from '@/core/brand';
import type { RouteParams } from '@/core/routes';
import type { AlbumImage, HouseInfo, PosterBackground } from '@/data/house/types';
import { CapturedImage } from '@/platform/CapturedImage';
import { PosterCode } from '@/screens/house/posters/PosterCode';
import { PosterText } from '@/screens/house/posters/PosterText';
import { returnhousekeeperType } from '@/utils/codeTexts';
import { NO_PRICE, unitPrice } from '@/utils/houseTexts';
import { scaleSize } from '@/utils/ScreenUtil';
import { BACKGROUND_COLOR, FONT_WEIGHT, LINE_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/utils/ThemeTokens';

const DISCLAIMER =
  '本网呈现的户型图为根据已拍摄的VR内容/数据，通过系统/技术手段生成的非标准的参考户型图， 不应作为您交易的决策依据，房屋面积的准确信息请您与房源业主核实， 并请以产权证明或您委托的专业机构测量结果为准。';

/**
 * The ref reaches the outermost View. That View sets collapsable to false so that Android keeps a
 * native view for it; a flattened one could not be captured as an image.
 */
interface EstatePosterProps {
  ref?: Ref<ComponentRef<typeof View>>;
  house: HouseInfo;
  /**
   * The route's userInfo may be absent, but here an object is required. Its fields may be blank:
   * without a photoId the avatar falls back to the default picture.
   */
  agent: NonNullable<RouteParams['ShareNewHouse']['userInfo']>;
  /** In display order. Of three or more, the first is the largest. */
  photos: AlbumImage[];
  /**
   * Without it the poster uses a built-in picture on white. A background without a colour also
   * gets white.
   */
  background?: PosterBackground;
  /** The QR code's URL: undefined while it loads, null if there is none. */
  code?: string | null;
}

/** An estate's poster with the chosen photos and the sharing agent's contact details. */
export const EstatePoster = ({ ref, house, agent, photos, background, code }: EstatePosterProps) => (
  <View
    ref={ref}
    testID="poster"
    collapsable={false}
    style={[
      styles.poster,
      { backgroundColor: background?.posterBgColor || BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR },
    ]}
  >
    <CapturedImage
      source={background ? { uri: background.imageUrl } : AppImages.noImageShareHouseDeep}
      style={styles.background}
    />
    <View style={styles.card}>
      <Photos photos={photos} />
      <Facts house={house} />
      <View style={styles.agent}>
        <FallbackImage
          isCaptured
          url={agent.photoId}
          imageSource={AppImages.defaultAvatar}
          imageStyle={styles.avatar}
        />
        <View style={styles.agentTexts}>
          <PosterText style={styles.agentName} numberOfLines={1}>
            {agent.name}
          </PosterText>
          <PosterText style={styles.phone}>{agent.cellPhone}</PosterText>
        </View>
      </View>
      {code !== null && <PosterCode url={code} size={120} style={styles.code} />}
    </View>
    <View style={styles.brand}>
      <View style={styles.line} />
      <PosterText style={styles.brandText}>{brand.mark}</PosterText>
      <View style={styles.line} />
    </View>
    <PosterText style={styles.disclaimer}>{DISCLAIMER}</PosterText>
  </View>
);

/** Photos per row, by the number of photos. */
const rowsOf: Record<number, number[]> = { 1: [1], 2: [1, 1], 3: [1, 2], 4: [1, 3], 5: [1, 2, 2] };
/**
 * Row height by the number of photos in that row, chosen with the width in mind. The card's 508
 * less two margins of 17 leaves 474, so a single photo is 474 by 356. Two share it with one gap of
 * 16, at 229 by 173 each, and three with two gaps, at about 147 by 112. All are close to 4:3, so a
 * change to the card's width, margins or gap calls for new heights.
 */
const rowHeights: Record<number, number> = { 1: 356, 2: 173, 3: 112 };

/**
 * Splits the photos into rows by the pattern for their number. Five give [1, 2, 2], so the slices
 * are 0 to 1, 1 to 3 and 3 to 5. A number without a pattern draws no rows at all, so a higher
 * MAX_PHOTOS also needs new entries in rowsOf.
 */
function Photos({ photos }: { photos: AlbumImage[] }) {
  // With nothing chosen, one empty photo stands in. It has no url, so a single large placeholder
  // fills the space and the poster keeps its shape.
  const shown: Partial<AlbumImage>[] = photos.length > 0 ? photos : [{}];
  // Starts from 0 on each render and is moved on by the map below, which visits the rows in order.
  let next = 0;
  return (
    <View style={styles.photos}>
      {rowsOf[shown.length]?.map((count) => {
        // Kept before next moves on. It is both the start of the slice and the row's key, unique
        // because each row holds at least one photo.
        const first = next;
        next += count;
        return (
          <View key={first} style={[styles.row, { height: scaleSize(rowHeights[count] ?? 0) }]}>
            {shown.slice(first, next).map(({ id, url }) => (
              <CapturedImage
                key={id}
                source={url ? { uri: url } : AppImages.noImageShareHouseDeep}
                style={styles.photo}
              />
            ))}
          </View>
        );
      })}
    </View>
  );
}

/**
 * The leading space separates the unit from the price, since both are part of one text line.
 */
const UNIT = ' 元/m²';

function Facts({ house }: { house: HouseInfo }) {
  // NO_PRICE is a text of its own, so the comparison below keeps the unit from following it.
  const price = unitPrice(house.price);
  // The unit is nested in the price's text so that both share a baseline despite their font sizes.
  // In the lower row the price never shrinks, so a long area text wraps instead; in the upper row
  // the name gives way to the tag.
  return (
    <View style={styles.facts}>
      <View style={styles.row}>
        <PosterText style={styles.name}>{house.name}</PosterText>
        <View style={styles.tag}>
          <PosterText style={styles.tagText}>{returnhousekeeperType(house.propertyType)}</PosterText>
        </View>
      </View>
      <PosterText style={styles.address}>{house.buildingAdress}</PosterText>
      <View style={[styles.row, styles.figures]}>
        <PosterText style={styles.price}>
          {price}
          {price !== NO_PRICE && <PosterText style={styles.unit}>{UNIT}</PosterText>}
        </PosterText>
        <View style={styles.rule} />
        <PosterText style={styles.area}>
          {house.houseArea ? `${house.houseArea} m²` : '暂无户型数据'}
        </PosterText>
      </View>
    </View>
  );
}

/**
 * Shared by poster and background so that the picture spans the full width. The card of 508 is
 * centred, leaving 27 on each side.
 */
const WIDTH = scaleSize(562);

/**
 * The card's negative margin pulls it over the lowest 120 of the 462-high background. The card
 * doesn't clip its children, so the agent strip repeats the radius of 16 on its lower corners. The
 * code is placed from the card's bottom right corner, over the strip, and the padding of 140 in
 * agentTexts ends a long name before it.
 */
const styles = StyleSheet.create({
  poster: { width: WIDTH, alignItems: 'center', paddingBottom: scaleSize(22) },
  background: { width: WIDTH, height: scaleSize(462) },
  card: {
    width: scaleSize(508),
    marginTop: -scaleSize(120),
    paddingTop: scaleSize(17),
    borderRadius: scaleSize(16),
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR,
    boxShadow: '0 4px 16px rgba(0,0,0,0.1)',
  },
  row: { flexDirection: 'row', gap: scaleSize(16) },
  photos: { marginHorizontal: scaleSize(17), gap: scaleSize(16) },
  photo: { flex: 1, borderRadius: scaleSize(8) },
  facts: { margin: scaleSize(17), marginTop: scaleSize(24), gap: scaleSize(10) },
  name: {
    flexShrink: 1,
    fontSize: TEXT_FONTSIZE.TEXT_16_SIZE,
    lineHeight: scaleSize(44),
    fontWeight: FONT_WEIGHT,
    color: TEXT_COLOR.TEXT_VVI_COLOR,
  },
  tag: {
    height: scaleSize(32),
    marginTop: scaleSize(6),
    paddingHorizontal: scaleSize(8),
    justifyContent: 'center',
    borderRadius: scaleSize(4),
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_FFECE3,
  },
  tagText: { fontSize: TEXT_FONTSIZE.TEXT_10_SIZE, color: TEXT_COLOR.TEXT_ORANGE_COLOR },
  address: {
    fontSize: TEXT_FONTSIZE.TEXT_11_SIZE,
    lineHeight: scaleSize(32),
    color: TEXT_COLOR.TEXT_VVIII_COLOR,
  },
  // Leaves room for the QR code.
  figures: { alignItems: 'center', paddingRight: scaleSize(104) },
  price: {
    flexShrink: 0,
    fontSize: TEXT_FONTSIZE.TEXT_16_SIZE,
    fontWeight: 'bold',
    color: TEXT_COLOR.TEXT_PRICE_COLOR,
  },
  unit: { fontSize: TEXT_FONTSIZE.TEXT_11_SIZE, fontWeight: 'normal' },
  rule: { width: StyleSheet.hairlineWidth, height: scaleSize(24), backgroundColor: LINE_COLOR.LINE_DDDDDD },
  area: { flexShrink: 1, fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.TEXT_VVI_COLOR },
  agent: {
    height: scaleSize(120),
    paddingHorizontal: scaleSize(17),
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleSize(16),
    borderBottomLeftRadius: scaleSize(16),
    borderBottomRightRadius: scaleSize(16),
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_V_COLOR,
  },
  avatar: { width: scaleSize(72), height: scaleSize(72), borderRadius: scaleSize(36), overflow: 'hidden' },
  agentTexts: { flex: 1, paddingRight: scaleSize(140), gap: scaleSize(4) },
  agentName: {
    fontSize: TEXT_FONTSIZE.TEXT_13_SIZE,
    fontWeight: FONT_WEIGHT,
    color: TEXT_COLOR.TEXT_VVI_COLOR,
  },
  phone: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.TEXT_VVV_COLOR },
  code: { position: 'absolute', right: scaleSize(12), bottom: scaleSize(16) },
  brand: {
    width: scaleSize(508),
    marginTop: scaleSize(24),
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleSize(16),
  },
  line: { flex: 1, height: StyleSheet.hairlineWidth, backgroundColor: 'rgba(0,0,0,0.2)' },
  brandText: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.TEXT_VVV_COLOR },
  disclaimer: {
    width: scaleSize(508),
    marginVertical: scaleSize(24),
    fontSize: TEXT_FONTSIZE.TEXT_10_SIZE,
    lineHeight: scaleSize(28),
    color: TEXT_COLOR.TEXT_VVIII_COLOR,
  },
});
