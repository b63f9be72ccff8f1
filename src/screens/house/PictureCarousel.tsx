/*
 * Shows pictures in a swipeable carousel with a bar of category buttons and a position counter
 * over it. The carousel owns the current page and passes it to the render function for the bar,
 * which derives the highlighted button and the counter from it. A press on a category goes the
 * other way, through the carousel's ref. Without slides, a placeholder takes the carousel's place.
 */
import { useRef } from 'react';
import { Pressable, StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { Carousel, type CarouselHandle } from '@/component/Carousel';
import { NoPhoto } from '@/component/house/pictureMarks';
import { AppImages } from '@/component/zvComponent/images';
import { Image } from '@/platform/Image';
import { pixelRatio, scaleSize } from '@/utils/ScreenUtil';
import { BACKGROUND_COLOR, LINE_COLOR, TEXT_COLOR, TEXT_FONTSIZE, THEME_COLOR } from '@/utils/ThemeTokens';

/**
 * What a tap does is up to the caller through `onPress`; `isVr` only changes the badge and the
 * accessibility label.
 */
export interface Slide {
  uri: string;
  /** Marks a picture that opens a panorama when tapped. */
  isVr?: boolean;
  onPress: () => void;
}

interface PictureCarouselProps {
  /**
   * The kinds must be in ascending order of `page`, since each one ends where the next begins.
   * Their labels serve as React keys and so must be unique.
   */
  slides: Slide[];
  /** Buttons for the kinds of pictures. `page` is the index of a kind's first picture. */
  kinds: { label: string; page: number }[];
}

/** The pictures of an estate or a house type, as wide as the screen. */
export function PictureCarousel({ slides, kinds }: PictureCarouselProps) {
  // The handle is used to turn pages from the bar. No page number is kept here, so the bar cannot
  // drift from the carousel.
  const carousel = useRef<CarouselHandle>(null);
  const { width } = useWindowDimensions();
  // This return has to stay below the hooks, which React requires to run in the same order on each
  // render.
  if (slides.length === 0) return <NoPicture />;
  return (
    <Carousel
      ref={carousel}
      width={width}
      height={width * 0.75}
      pages={slides.map((slide, page) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: pictures are identified by their position
        <Picture key={page} {...slide} label={`第${page + 1}张图片`} />
      ))}
    >
      {(current) => (
        <View style={styles.bar}>
          <View style={styles.kinds} role="tablist">
            {kinds.map(({ label, page }, index) => {
              // A kind covers the pages from its own first page up to the next kind's, and the
              // last one runs to the end of the slides. With kinds at 0, 3 and 8 and 10 slides,
              // page 5 highlights the second kind and page 9 the third.
              const isShown = current >= page && current < (kinds[index + 1]?.page ?? slides.length);
              return (
                <Pressable
                  key={label}
                  role="tab"
                  aria-selected={isShown}
                  hitSlop={scaleSize(20)}
                  onPress={() => carousel.current?.turnTo(page)}
                  style={[styles.kind, isShown && styles.shownKind]}
                >
                  <Text style={styles.kindText}>{label}</Text>
                </Pressable>
              );
            })}
          </View>
          <View style={styles.counter}>
            <Image source={AppImages.imageIconDeep} style={styles.counterIcon} />
            <Text style={styles.counterText}>
              {current + 1}/{slides.length}
            </Text>
          </View>
        </View>
      )}
    </Carousel>
  );
}

/**
 * Its 4 to 3 shape matches the carousel's height of 0.75 times the width, so the space taken is
 * the same with and without pictures.
 */
export const NoPicture = () => (
  <View style={styles.empty}>
    <NoPhoto width={204} fontSize={TEXT_FONTSIZE.TEXT_14_SIZE} />
  </View>
);

/**
 * The image fills the pressable absolutely, which leaves the flex centring to the panorama badge
 * alone.
 */
const Picture = ({ uri, isVr, onPress, label }: Slide & { label: string }) => (
  <Pressable
    onPress={onPress}
    accessibilityRole="button"
    accessibilityLabel={isVr ? 'VR看房' : label}
    style={styles.picture}
  >
    <Image source={{ uri }} placeholder={AppImages.pictureCoverImage} style={StyleSheet.absoluteFill} />
    {!!isVr && (
      <View style={styles.vr}>
        <Image source={AppImages.houseServeryVr} style={styles.vrIcon} />
      </View>
    )}
  </Pressable>
);

/**
 * The height is shared by the bar, the buttons and the counter, and half of it as the radius gives
 * them fully round ends.
 */
const PILL = scaleSize(44);
/** Keeps white text legible over any picture, even a white floor plan. */
const VEIL = 'rgba(0,0,0,0.5)';

/**
 * The bar lies across the pictures, so `box-none` lets touches between its buttons reach the
 * carousel. The counter takes no touches at all, and being absolute it does not push the buttons
 * off centre.
 */
const styles = StyleSheet.create({
  empty: {
    aspectRatio: 4 / 3,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_VI_COLOR,
  },
  picture: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  vr: {
    width: scaleSize(128),
    height: scaleSize(128),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: scaleSize(64),
    borderWidth: pixelRatio(2),
    borderColor: LINE_COLOR.LINE_FFF,
    backgroundColor: TEXT_COLOR.TEXT_45_IV_COLOR,
  },
  vrIcon: { width: scaleSize(80), height: scaleSize(80) },
  bar: {
    position: 'absolute',
    bottom: scaleSize(24),
    width: '100%',
    height: PILL,
    alignItems: 'center',
    pointerEvents: 'box-none',
  },
  kinds: { flexDirection: 'row', gap: scaleSize(16) },
  kind: {
    height: PILL,
    paddingHorizontal: scaleSize(20),
    justifyContent: 'center',
    borderRadius: PILL / 2,
    backgroundColor: VEIL,
  },
  shownKind: { backgroundColor: THEME_COLOR },
  kindText: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.TEXT_WHITE_VII_COLOR },
  counter: {
    position: 'absolute',
    right: scaleSize(24),
    height: PILL,
    paddingHorizontal: scaleSize(16),
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleSize(8),
    borderRadius: PILL / 2,
    backgroundColor: VEIL,
    pointerEvents: 'none',
  },
  counterIcon: { width: scaleSize(28), height: scaleSize(28) },
  counterText: {
    fontSize: TEXT_FONTSIZE.TEXT_12_SIZE,
    color: TEXT_COLOR.TEXT_WHITE_VII_COLOR,
    fontVariant: ['tabular-nums'],
  },
});
