/*
 * Draws one list row from an id, a kind and a title. The picture, the floor area and the tags are
 * worked out from the id with remainders, so a row looks the same each time it is drawn and needs
 * no data beyond its three fields. Styles are shared by all rows and sized through `scaleSize`.
 */
import { StyleSheet, Text, View } from 'react-native';
import { AppImages } from '@/component/zvComponent/images';
import { Image } from '@/platform/Image';
import { pixelRatio, scaleSize } from '@/utils/ScreenUtil';
import { BACKGROUND_COLOR, LINE_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/utils/ThemeTokens';

/**
 * `id` must be a whole number from 0 up, because its remainder is used as an index into the
 * pictures.
 */
export interface GalleryRow {
  id: number;
  kind: string;
  title: string;
}

/**
 * Picked by `id % 4`: id 6 gives 2 and so `homeBgImage`.
 */
const pictures = [
  AppImages.homeOperateSmallImage,
  AppImages.homeDefaultBannerImage,
  AppImages.homeBgImage,
  AppImages.homeOperateBigImage,
];
/**
 * A row shows three neighbours starting at `id % 3`: id 5 starts at 2 and shows 精装修, 学区房 and 可报备.
 * Five tags are just enough for the highest start. The texts are also the React keys, so they must
 * differ.
 */
const tags = ['在售', '近地铁', '精装修', '学区房', '可报备'];

/** A sample row with picture, title and tags. */
export const ListRow = ({ id, kind, title }: GalleryRow) => (
  <View style={styles.row}>
    <Image source={pictures[id % pictures.length]} style={styles.picture} />
    <View style={styles.content}>
      <Text style={styles.title} numberOfLines={1}>
        {title}
      </Text>
      <Text style={styles.text} numberOfLines={1}>
        {kind}，建筑面积{80 + (id % 60)}平方米
      </Text>
      <View style={styles.tags}>
        {tags.slice(id % 3, 3 + (id % 3)).map((tag) => (
          <Text key={tag} style={styles.tag}>
            {tag}
          </Text>
        ))}
      </View>
    </View>
  </View>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    gap: scaleSize(24),
    padding: scaleSize(24),
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR,
    borderBottomWidth: pixelRatio(1),
    borderBottomColor: LINE_COLOR.LINE_EEEEEE,
  },
  picture: { width: scaleSize(216), height: scaleSize(162), borderRadius: scaleSize(8) },
  content: { flex: 1, justifyContent: 'space-between' },
  title: { fontSize: TEXT_FONTSIZE.TEXT_16_SIZE, fontWeight: '500', color: TEXT_COLOR.TEXT_VVI_COLOR },
  text: { fontSize: TEXT_FONTSIZE.TEXT_13_SIZE, color: TEXT_COLOR.TEXT_VVIII_COLOR },
  tags: { flexDirection: 'row', gap: scaleSize(12) },
  tag: {
    paddingHorizontal: scaleSize(8),
    lineHeight: scaleSize(36),
    fontSize: TEXT_FONTSIZE.TEXT_11_SIZE,
    color: TEXT_COLOR.TEXT_BLUE_CARD_COLOR,
    backgroundColor: '#F2F5FA',
    borderRadius: scaleSize(4),
  },
});
