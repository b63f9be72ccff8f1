/*
 * Draws one estate as a card: picture on the left, and name, details, tags, address and price on
 * the right. `NewHouseCell` passes the item on to small components, each of which handles its own
 * missing values. Missing texts become "-", so the lines keep their place, whereas a missing type
 * or grade takes up no room. The card holds no state of its own, and a tap navigates by `houseId`.
 */
import { StyleSheet, Text, View } from 'react-native';
import { AppImages } from '@/component/zvComponent/images';
import { Touchable } from '@/component/zvComponent/Touchable';
import { brand } from '@/core/brand';
import { config } from '@/core/config';
import { NavigationService } from '@/core/NavigationService';
import { useEnum } from '@/core/useEnum';
import type { NewHouseListItem } from '@/data/house/HouseApi';
import { Image } from '@/platform/Image';
import { unitPrice } from '@/utils/houseTexts';
import { pixelRatio, scaleSize, scaleTextHeight, setSpText } from '@/utils/ScreenUtil';
import { BACKGROUND_COLOR, FONT_WEIGHT, LINE_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/utils/ThemeTokens';
import { NoPhoto, VrMark } from './pictureMarks';

interface NewHouseCellProps {
  /**
   * `houseId` is enough to render a card; everything else may be missing.
   */
  item: NewHouseListItem;
  /** Shows only the tags that fit into one line. */
  isCompact?: boolean;
}

/** An estate in a list. A tap opens its page. */
export function NewHouseCell({ item, isCompact }: NewHouseCellProps) {
  const { houseId, name, houseDetail, address, newHouseLevel } = item;
  return (
    <Touchable
      onPress={() => NavigationService.goPage({ id: houseId }, 'HouseDetail')}
      accessibilityRole="button"
      style={styles.card}
    >
      <Cover {...item} />
      <View style={styles.column}>
        <View style={styles.line}>
          <Text style={styles.name} numberOfLines={1}>
            {name || '-'}
          </Text>
          <TypeLabel type={item.type} />
        </View>
        <Text style={styles.text} numberOfLines={1}>
          {houseDetail || '-'}
        </Text>
        <Tags {...item} isCompact={isCompact} />
        <Text style={styles.text} numberOfLines={1}>
          {address || '-'}
        </Text>
        <View style={styles.line}>
          <Price price={item.price} />
          {!!newHouseLevel && (
            <Text style={styles.level} numberOfLines={1}>
              {newHouseLevel}
            </Text>
          )}
        </View>
      </View>
      <View style={styles.separator} />
    </Touchable>
  );
}

/**
 * Defined once at module level, so a list gets the same function on each render. It doesn't set
 * `isCompact`, so tags may wrap.
 */
export const renderHouse = ({ item }: { item: NewHouseListItem }) => <NewHouseCell item={item} />;

/**
 * `config.IMAGE_COMMON` is appended to the picture's address. `recyclingKey` tells the image that
 * a reused cell now belongs to another estate, so the previous picture shouldn't linger. The VR
 * mark doesn't depend on a picture and can also lie over the placeholder.
 */
const Cover = ({ houseId, url, isVr }: NewHouseListItem) => (
  <View style={styles.cover}>
    {url ? (
      <Image
        source={{ uri: url + config.IMAGE_COMMON }}
        placeholder={AppImages.pictureCoverImage}
        placeholderContentFit="cover"
        recyclingKey={houseId}
        style={StyleSheet.absoluteFill}
      />
    ) : (
      <NoPhoto width={102} fontSize={TEXT_FONTSIZE.TEXT_11_SIZE} />
    )}
    {!!isVr && <VrMark corner="left" />}
  </View>
);

function TypeLabel({ type }: Pick<NewHouseListItem, 'type'>) {
  // `useEnum` returns a lookup function. An unknown type finds no entry and renders nothing, while
  // an entry with an empty value shows "-".
  const entry = useEnum('houseKeeperType')(type);
  return (
    entry && (
      <Text style={styles.type} numberOfLines={1}>
        {entry.value || '-'}
      </Text>
    )
  );
}

/** About as many characters as fit into the line of tags. */
const TAG_CHARACTERS = 20;

function Tags({ prizeTags, operatingTags, isCompact }: NewHouseListItem & { isCompact?: boolean }) {
  // The brand's mark leads on every card, even if the estate has no awards. Awards are not limited
  // in number, but they use up characters that the other tags would need.
  const awards = [brand.mark, ...(prizeTags ?? []).map(({ name }) => name)];
  // Keeps a tag while the awards and all tags up to and including it have fewer than
  // `TAG_CHARACTERS` characters. The sum never falls, so once a tag is too long, those after it go
  // as well. With "DAdu", "成交大奖" and "带看奖" the awards take 11: "近地铁" makes 14 and "精装交付" 18, but
  // "三个字" would make 21 and is dropped. The limit applies whether or not the card is compact.
  const others = (operatingTags ?? [])
    .slice(0, 3)
    .filter((_, index, tags) => [...awards, ...tags.slice(0, index + 1)].join('').length < TAG_CHARACTERS);
  // The character count ignores padding and gaps, so a compact card also forbids wrapping and
  // clips the overflow. Awards may shrink there to an ellipsis, but the brand's mark keeps its
  // full width.
  return (
    <View style={[styles.tags, isCompact && styles.oneLine]}>
      {awards.map((tag) => (
        <Text
          key={tag}
          style={[styles.tag, styles.award, isCompact && { flexShrink: tag === brand.mark ? 0 : 1 }]}
          numberOfLines={isCompact ? 1 : undefined}
        >
          {tag}
        </Text>
      ))}
      {others.map((tag) => (
        <Text key={tag} style={styles.tag}>
          {tag}
        </Text>
      ))}
    </View>
  );
}

/**
 * `unitPrice` words the price, and the unit is decided separately. Commas are removed first, as
 * `Number('34,000')` is NaN. A range, a text or a missing price also gives NaN, and 0 isn't above
 * 0, so none of these gets a unit.
 */
const Price = ({ price }: Pick<NewHouseListItem, 'price'>) => (
  <Text style={styles.price} numberOfLines={1}>
    {unitPrice(price)}
    {Number(String(price).replaceAll(',', '')) > 0 && <Text style={styles.unit}> 元/m²</Text>}
  </Text>
);

/**
 * In the first line the name shrinks and the type doesn't, so a long name is cut before it can
 * push the type out. `price` grows to fill its line, which moves the grade to the right edge.
 */
const styles = StyleSheet.create({
  card: {
    minHeight: scaleSize(280),
    paddingVertical: scaleSize(24),
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: scaleSize(24),
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR,
  },
  cover: {
    width: scaleSize(216),
    height: scaleSize(216),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: scaleSize(8),
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_VI_COLOR,
    overflow: 'hidden',
  },
  column: {
    flex: 1,
    minHeight: scaleSize(216),
    marginLeft: scaleSize(24),
    gap: scaleSize(4),
    justifyContent: 'space-between',
  },
  line: { flexDirection: 'row', alignItems: 'center' },
  name: {
    flexShrink: 1,
    fontSize: TEXT_FONTSIZE.TEXT_16_SIZE,
    lineHeight: scaleSize(44),
    fontWeight: FONT_WEIGHT,
    color: TEXT_COLOR.TEXT_VVI_COLOR,
  },
  type: {
    flexShrink: 0,
    marginLeft: scaleSize(12),
    paddingHorizontal: scaleSize(8),
    lineHeight: scaleSize(30),
    fontSize: TEXT_FONTSIZE.TEXT_10_SIZE,
    color: TEXT_COLOR.TEXT_VVV_COLOR,
    borderWidth: pixelRatio(1),
    borderColor: TEXT_COLOR.TEXT_X_COLOR,
    borderRadius: scaleSize(4),
  },
  text: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.TEXT_VVV_COLOR },
  tags: { flexDirection: 'row', flexWrap: 'wrap', gap: scaleSize(4) },
  oneLine: { flexWrap: 'nowrap', height: scaleTextHeight(34), overflow: 'hidden' },
  tag: {
    paddingHorizontal: scaleSize(3),
    lineHeight: scaleSize(34),
    fontSize: TEXT_FONTSIZE.TEXT_10_SIZE,
    color: TEXT_COLOR.TEXT_VVV_COLOR,
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_VI_COLOR,
    borderRadius: scaleSize(4),
    overflow: 'hidden',
  },
  award: { color: TEXT_COLOR.TEXT_ORANGE_COLOR, backgroundColor: '#FDF0E6' },
  price: {
    flexGrow: 1,
    flexShrink: 1,
    fontSize: setSpText(36),
    lineHeight: scaleSize(44),
    fontWeight: FONT_WEIGHT,
    fontVariant: ['tabular-nums'],
    color: TEXT_COLOR.TEXT_PRICE_COLOR,
  },
  unit: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, fontWeight: '400' },
  level: {
    maxWidth: scaleSize(160),
    marginLeft: scaleSize(16),
    fontSize: TEXT_FONTSIZE.TEXT_12_SIZE,
    color: TEXT_COLOR.TEXT_ORANGE_COLOR,
  },
  separator: {
    position: 'absolute',
    left: scaleSize(24),
    right: scaleSize(24),
    bottom: 0,
    // A border, because a view this thin may not be rendered.
    borderBottomWidth: pixelRatio(0.5),
    borderBottomColor: LINE_COLOR.LINE_EEEEEE,
  },
});
