/*
 * Shows the selling points of one estate, each with an icon, a title, a text and pictures. The
 * route supplies just the estate id; `EstatePart` is given that id with `getSellingPoints` and
 * hands the resulting points to the function between its tags, so the page holds no loading state
 * of its own. Each point is drawn by `Point`, which needs the id again to pass it on to the image
 * viewer when a picture is tapped.
 */
import { StyleSheet, Text, View } from 'react-native';
import { AppImages } from '@/component/zvComponent/images';
import { ScrollPage } from '@/component/zvComponent/lists/ScrollPage';
import { PageHeader } from '@/component/zvComponent/PageHeader';
import { SeparatorLine } from '@/component/zvComponent/SeparatorLine';
import { Touchable } from '@/component/zvComponent/Touchable';
import { WatermarkView } from '@/component/zvComponent/WatermarkView';
import { config } from '@/core/config';
import { useParams } from '@/core/hooks';
import { getSellingPoints } from '@/data/house/sellingPoints';
import type { SellingPoint } from '@/data/house/types';
import { Image } from '@/platform/Image';
import { pixelRatio, scaleSize } from '@/utils/ScreenUtil';
import {
  BACKGROUND_COLOR,
  FONT_WEIGHT,
  LINE_COLOR,
  TEXT_COLOR,
  TEXT_FONTSIZE,
  THEME_COLOR,
} from '@/utils/ThemeTokens';
import { openImages } from '../album/imageViewer';
import { EstatePart } from '../EstatePart';

export default function RealeSellingPoint() {
  const { houseId } = useParams('RealeSellingPoint');
  // The index decides where lines go: the first point gets none above it, so three points are
  // parted by two lines and none trails after the last.
  return (
    <View style={styles.page}>
      <PageHeader title="楼盘卖点" />
      <WatermarkView>
        <EstatePart houseId={houseId} skeleton="message" load={getSellingPoints}>
          {(points) => (
            <ScrollPage contentContainerStyle={styles.content}>
              {points.map((point, index) => (
                // biome-ignore lint/suspicious/noArrayIndexKey: selling points have no id
                <View key={index}>
                  {index > 0 && <SeparatorLine type={1} />}
                  <Point point={point} houseId={houseId} />
                </View>
              ))}
            </ScrollPage>
          )}
        </EstatePart>
      </WatermarkView>
    </View>
  );
}

/**
 * Text and pictures are optional and leave no gap when they are missing. Both conditions are
 * turned into booleans with `!!`: for an empty picture list, `images?.length` is 0, and React
 * Native would try to render that number outside a `Text`, which is an error.
 */
function Point({ point, houseId }: { point: SellingPoint; houseId: string }) {
  // An icon or picture without a URL must not reach the string concatenation, or the source would
  // become "undefined" followed by the size suffix. The icon then has no source but keeps its
  // space, so titles stay aligned; a picture falls back to `AppImages.noImage`.
  const { title, content, activeIcon, images } = point;
  return (
    <View style={styles.point}>
      <View style={styles.line}>
        <Image
          source={activeIcon ? { uri: activeIcon + config.IMAGE_SMALL } : undefined}
          style={styles.icon}
        />
        <Text style={styles.title}>{title}</Text>
      </View>
      {!!content && <Text style={styles.text}>{content}</Text>}
      {!!images?.length && (
        <View style={styles.pictures}>
          {images.map((image, index) => (
            <Touchable
              // biome-ignore lint/suspicious/noArrayIndexKey: pictures have no id
              key={index}
              onPress={() => openImages('楼盘卖点', images, houseId)}
              accessibilityRole="button"
              accessibilityLabel={`${title}，第${index + 1}张图片`}
              style={styles.cell}
            >
              <Image
                source={image?.url ? { uri: image.url + config.IMAGE_SMALL } : AppImages.noImage}
                style={styles.picture}
              />
            </Touchable>
          ))}
        </View>
      )}
    </View>
  );
}

/**
 * Two cells take 2 × 48.86 = 97.72% of a row, and `space-between` turns the remaining 2.28% into
 * the gap between them. A third cell wraps, and a lone last one stays at the left. Widening the
 * cells to 50% or more would remove the gap or leave one picture per row. A picture's height
 * follows from its width: 200 wide gives 160 high.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR },
  content: { paddingBottom: scaleSize(28) },
  point: { paddingHorizontal: scaleSize(24), paddingTop: scaleSize(40), paddingBottom: scaleSize(32) },
  line: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(12) },
  icon: { width: scaleSize(48), height: scaleSize(48) },
  title: { flex: 1, fontSize: TEXT_FONTSIZE.TEXT_16_SIZE, fontWeight: FONT_WEIGHT, color: THEME_COLOR },
  text: {
    marginTop: scaleSize(16),
    fontSize: TEXT_FONTSIZE.TEXT_14_SIZE,
    lineHeight: scaleSize(44),
    color: TEXT_COLOR.TEXT_VVV_COLOR,
  },
  pictures: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    rowGap: scaleSize(16),
    marginTop: scaleSize(24),
  },
  cell: { width: '48.86%' },
  picture: {
    aspectRatio: 5 / 4,
    borderWidth: pixelRatio(1),
    borderColor: LINE_COLOR.LINE_EEEEEE,
    borderRadius: scaleSize(8),
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_VI_COLOR,
  },
});
