/*
 * Draws one news item beside a vertical rail, with a ring at its title and a line that leads to
 * the next item. It holds no state: the parent decides whether the pictures are shown, whether the
 * day stands above it and whether the line is drawn. Pressing the toggle or a picture reports back
 * through the callbacks, and the parent then renders the item again with new props.
 */
import { StyleSheet, Text, View } from 'react-native';
import { AppImages } from '@/component/zvComponent/images';
import { Touchable } from '@/component/zvComponent/Touchable';
import { config } from '@/core/config';
import type { EstateNewsItem } from '@/data/house/types';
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
import { Row } from '../detail/Row';

/**
 * The parent works out `day` and `isLast` from the neighbouring items, which this component can't
 * see.
 */
interface NewsItemProps {
  item: EstateNewsItem;
  /** The date above the item. Undefined unless the item is the first of its day. */
  day?: string;
  /**
   * The last item has no line below its ring, because nothing follows that it could lead to.
   */
  isLast: boolean;
  /** Whether the item's pictures are shown. */
  isExpanded: boolean;
  /**
   * Asks the parent to flip `isExpanded`; nothing changes here until the prop does.
   */
  onToggle: () => void;
  /**
   * Gets all pictures of the item and the index of the pressed one, counted from 0, so that a
   * viewer can page through the rest. The urls are passed without the small image suffix that the
   * thumbnails add.
   */
  onPressImage: (images: string[], index: number) => void;
}

/** A news item on a timeline. */
export function NewsItem({ item, day, isLast, isExpanded, onToggle, onPressImage }: NewsItemProps) {
  // Missing pictures count as none, which also leaves out the toggle. The empty text of a missing
  // or blank `content` is left out in the same way, so it takes up no margin.
  const images = item.images ?? [];
  return (
    <View>
      {day !== undefined && <Text style={styles.day}>{day}</Text>}
      <View style={styles.item}>
        <View style={styles.rail}>
          <View style={styles.ring} />
          {!isLast && <View style={styles.line} />}
        </View>
        <View style={styles.body}>
          <Text style={styles.title} numberOfLines={1}>
            {item.title}
          </Text>
          {!!item.content && <Text style={styles.content}>{item.content}</Text>}
          {isExpanded && (
            <Row style={styles.images}>
              {images.map((url, index) => (
                <Touchable
                  // biome-ignore lint/suspicious/noArrayIndexKey: pictures have no id
                  key={index}
                  onPress={() => onPressImage(images, index)}
                  accessibilityRole="button"
                  accessibilityLabel={`查看图片${index + 1}`}
                >
                  <Image source={{ uri: url + config.IMAGE_SMALL }} style={styles.image} />
                </Touchable>
              ))}
            </Row>
          )}
          {images.length > 0 && (
            <Touchable
              onPress={onToggle}
              accessibilityRole="button"
              aria-expanded={isExpanded}
              hitSlop={{ left: scaleSize(24), right: scaleSize(24) }}
              style={styles.toggle}
            >
              <Text style={styles.toggleText}>{isExpanded ? '收起' : '展开'}</Text>
              <Image
                source={isExpanded ? AppImages.upLineDeep : AppImages.downLineDeep}
                style={styles.arrow}
              />
            </Touchable>
          )}
        </View>
      </View>
    </View>
  );
}

/**
 * Width of the rail and size of the ring. Half of it is the ring's radius, which makes the ring a
 * circle that fills the rail.
 */
const RING = scaleSize(20);

/**
 * The ring is centred on the title's first line: its top margin of 12 plus half its size, 10,
 * gives 22, which is half the title's line height of 44. The space between items is padding of
 * `body`, not a margin around the item, so the rail stretches over it and the line reaches the
 * next item without a break.
 */
const styles = StyleSheet.create({
  day: {
    paddingHorizontal: scaleSize(24),
    paddingTop: scaleSize(16),
    paddingBottom: scaleSize(16),
    fontSize: TEXT_FONTSIZE.TEXT_14_SIZE,
    fontVariant: ['tabular-nums'],
    color: TEXT_COLOR.TEXT_VVIII_COLOR,
  },
  item: { flexDirection: 'row', paddingHorizontal: scaleSize(24) },
  rail: { width: RING, alignItems: 'center' },
  ring: {
    width: RING,
    height: RING,
    marginTop: scaleSize(12),
    borderWidth: scaleSize(4),
    borderColor: THEME_COLOR,
    borderRadius: RING / 2,
  },
  line: { flex: 1, width: pixelRatio(2), backgroundColor: LINE_COLOR.LINE_EEEEEE },
  body: { flex: 1, marginLeft: scaleSize(20), paddingBottom: scaleSize(24) },
  title: {
    fontSize: TEXT_FONTSIZE.TEXT_15_SIZE,
    lineHeight: scaleSize(44),
    fontWeight: FONT_WEIGHT,
    color: TEXT_COLOR.TEXT_VVI_COLOR,
  },
  content: {
    marginTop: scaleSize(8),
    fontSize: TEXT_FONTSIZE.TEXT_13_SIZE,
    lineHeight: scaleSize(40),
    color: TEXT_COLOR.TEXT_VVIII_COLOR,
  },
  images: { gap: scaleSize(16), marginTop: scaleSize(16) },
  image: {
    width: scaleSize(88),
    height: scaleSize(88),
    borderRadius: scaleSize(4),
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_VI_COLOR,
  },
  toggle: { height: scaleSize(72), flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start' },
  toggleText: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.TEXT_VVIII_COLOR },
  arrow: { width: scaleSize(32), height: scaleSize(32) },
});
