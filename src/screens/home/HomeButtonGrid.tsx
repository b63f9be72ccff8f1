/*
 * Draws the home page's buttons from the `home` slice, after giving each one the picture addresses
 * of the current skin. The buttons are then split by `isTopButton`: the top ones go into a single
 * row, the rest into carousel pages of ten. Presses are handed to a different function for each of
 * the two kinds. The carousel needs its height in advance, so it is computed from the first page
 * and the same button height that the styles use.
 */
import { StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { Carousel } from '@/component/Carousel';
import { FittedText } from '@/component/zvComponent/FittedText';
import { AppImages } from '@/component/zvComponent/images';
import { FallbackImage } from '@/component/zvComponent/photos/FallbackImage';
import { Touchable } from '@/component/zvComponent/Touchable';
import { config } from '@/core/config';
import type { SkinResource } from '@/data/app/reducer';
import { BTN_NAME_OBJ, type HomeButtonDescriptor } from '@/data/home/homeButtons';
import { Image } from '@/platform/Image';
import { useSlice, useSliceSelector } from '@/store/appStore';
import { groupArray } from '@/utils/format';
import { scaleSize, scaleTextHeight } from '@/utils/ScreenUtil';
import { BACKGROUND_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/utils/ThemeTokens';
import { isTopButton, pressPageButton, pressTopButton } from './homeButtons';

/**
 * Sets both the row count and the button width, so the two can't drift apart.
 */
const COLUMNS = 5;
/**
 * Two full rows of `COLUMNS`. The carousel takes its height from the first page, so a page may not
 * need more rows than that one.
 */
const PAGE_SIZE = 10;
/**
 * Serves as the limit of the top row and as the sort position of buttons that have no `sortIndex`.
 */
const TOP_SIZE = 4;

/** Buttons for the pages that the user may open: up to four large ones above swipeable small ones. */
export function HomeButtonGrid() {
  const { width } = useWindowDimensions();
  const { skinResource } = useSlice('app');
  // The selector returns the stored list itself. The skin is applied outside it, so a new skin
  // also changes the pictures while the list stays the same.
  const buttons = useSliceSelector('home', ({ btnList }) => btnList).map((button) =>
    dressed(button, skinResource),
  );
  const pages = groupArray(
    buttons.filter((button) => !isTopButton(button)),
    PAGE_SIZE,
  );
  const [firstPage] = pages;
  // Without small buttons nothing is drawn, the top row included.
  if (!firstPage) return null;
  // A first page of 7 buttons gives ceil(7 / 5) = 2 rows, one of 3 gives 1 row, so a short page
  // leaves no empty row below it.
  const rows = Math.ceil(firstPage.length / COLUMNS);
  return (
    <View style={styles.grid}>
      <TopRow buttons={buttons.filter(isTopButton)} captionColor={skinResource.homeFourBtnTextColor} />
      <Carousel
        label="功能"
        width={width}
        height={rows * BUTTON_HEIGHT}
        pages={pages.map((page) => <Page key={page[0]?.name} buttons={page} />)}
      />
    </View>
  );
}

/**
 * Returns a copy, so the button in the store keeps its keys and can be dressed again for another
 * skin. A button without `bgUrlKey` gets no `bgUrl`.
 */
const dressed = (button: HomeButtonDescriptor, skin: SkinResource): HomeButtonDescriptor => ({
  ...button,
  url: skin[button.urlKey],
  bgUrl: button.bgUrlKey && skin[button.bgUrlKey],
});

function TopRow({ buttons, captionColor }: { buttons: HomeButtonDescriptor[]; captionColor?: string }) {
  // Sorts a copy because `sort` changes its array in place. A missing index counts as 4: the
  // indexes 2, none, 0 become 0, 2, none. Equal indexes keep their order, and buttons after the
  // fourth are dropped.
  const sorted = [...buttons].sort((a, b) => (a.sortIndex ?? TOP_SIZE) - (b.sortIndex ?? TOP_SIZE));
  return (
    <View style={styles.topRow}>
      {sorted.slice(0, TOP_SIZE).map((button) => {
        // The house button shows just one picture, with a bundled one to fall back on. The others
        // stack an optional background, an icon and a caption.
        const isHouse = button.name === BTN_NAME_OBJ.house;
        return (
          <Touchable
            key={button.name}
            onPress={() => pressTopButton(button)}
            accessibilityRole="button"
            accessibilityLabel={button.name}
            style={isHouse ? styles.houses : styles.top}
          >
            {isHouse ? (
              <FallbackImage
                url={button.bgUrl && button.bgUrl + config.IMAGE_COMMON}
                imageSource={AppImages.homeBtnHouseImageBg}
                imageStyle={StyleSheet.absoluteFill}
              />
            ) : (
              <>
                {button.bgUrl && (
                  <Image
                    source={{ uri: button.bgUrl + config.IMAGE_COMMON }}
                    style={StyleSheet.absoluteFill}
                  />
                )}
                <FallbackImage
                  url={button.url && button.url + config.IMAGE_COMMON}
                  imageSource={AppImages[button.icon]}
                  imageStyle={styles.topIcon}
                />
                <Text style={[styles.caption, captionColor ? { color: captionColor } : null]}>
                  {button.name}
                </Text>
              </>
            )}
          </Touchable>
        );
      })}
    </View>
  );
}

const Page = ({ buttons }: { buttons: HomeButtonDescriptor[] }) => (
  <View style={styles.page}>
    {buttons.map((button) => (
      <Touchable
        // Neither `name` nor `urlKey` is unique.
        key={`${button.name}.${button.urlKey}`}
        onPress={() => pressPageButton(button)}
        accessibilityRole="button"
        style={styles.button}
      >
        <FallbackImage url={button.url} imageSource={AppImages[button.icon]} imageStyle={styles.icon} />
        <FittedText style={styles.caption}>{button.name}</FittedText>
      </Touchable>
    ))}
  </View>
);

/**
 * The carousel's height is a multiple of this, so the button style must use the same value or rows
 * would be cut off. The constants below the components are read when these render, after the
 * module has loaded.
 */
const BUTTON_HEIGHT = scaleTextHeight(142);
/**
 * `as const` keeps values such as 'center' as literal types, which the style types require. The
 * hidden overflow clips the filling pictures to the rounded corners.
 */
const box = {
  height: scaleSize(126),
  alignItems: 'center',
  justifyContent: 'center',
  borderRadius: scaleSize(12),
  overflow: 'hidden',
} as const;

/**
 * A width of 100 / 5 = 20% makes the sixth button wrap into the second row. In the top row the
 * houses button has a fixed width and the others share what remains.
 */
const styles = StyleSheet.create({
  grid: { paddingBottom: scaleSize(12), backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR },
  topRow: { flexDirection: 'row', gap: scaleSize(12), padding: scaleSize(24), paddingBottom: scaleSize(12) },
  /** This button's picture contains its caption. */
  houses: { ...box, width: scaleSize(222) },
  top: { ...box, flex: 1, backgroundColor: '#FEF0E6' },
  topIcon: { width: scaleSize(48), height: scaleSize(48) },
  caption: {
    marginTop: scaleSize(8),
    fontSize: TEXT_FONTSIZE.TEXT_12_SIZE,
    color: TEXT_COLOR.TEXT_VVI_COLOR,
  },
  page: { flexDirection: 'row', flexWrap: 'wrap' },
  button: {
    width: `${100 / COLUMNS}%`,
    height: BUTTON_HEIGHT,
    paddingHorizontal: scaleSize(4),
    alignItems: 'center',
    justifyContent: 'center',
  },
  icon: { width: scaleSize(72), height: scaleSize(72) },
});
