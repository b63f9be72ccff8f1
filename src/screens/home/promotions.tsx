/*
 * Renders the home page's banner and, below it in the data flow, its posters and topic tiles, all
 * read from the `home` slice of the store. The banner always has at least one page. `Promotions`
 * shows placeholders until the slice says the promotions are known, then hands over to two
 * sections that each render nothing when their list is empty. A press on a poster or tile opens
 * its detail page.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Carousel } from '@/component/Carousel';
import { AppImages } from '@/component/zvComponent/images';
import { FallbackImage } from '@/component/zvComponent/photos/FallbackImage';
import { Touchable } from '@/component/zvComponent/Touchable';
import { config } from '@/core/config';
import { NavigationService } from '@/core/NavigationService';
import { Image } from '@/platform/Image';
import { useSliceSelector } from '@/store/appStore';
import { scaleSize } from '@/utils/ScreenUtil';
import { BACKGROUND_COLOR } from '@/utils/ThemeTokens';

/**
 * The banner spans the window and keeps a 750 to 364 shape: a width of 375 gives a height of 182.
 */
export function Banner() {
  const { width } = useWindowDimensions();
  const bannerList = useSliceSelector('home', (home) => home.bannerList);
  // An empty list becomes one page without an address, so the carousel still has something to show
  // and `FallbackImage` gets the default banner as its image source.
  const paths = bannerList.length > 0 ? bannerList.map(({ path }) => path) : [undefined];
  return (
    <Carousel
      label="横幅"
      width={width}
      height={(width * 364) / 750}
      isEndless
      dotsAbove={scaleSize(16)}
      pages={paths.map((path, index) => (
        <FallbackImage
          // biome-ignore lint/suspicious/noArrayIndexKey: a picture may appear twice, and none moves
          key={`${index}.${path}`}
          url={path}
          imageSource={AppImages.homeDefaultBannerImage}
          retries
          imageStyle={styles.picture}
        />
      ))}
    />
  );
}

/** The home page's promotions, or placeholders while they load. */
export function Promotions() {
  // This flag separates "not loaded yet" from "loaded but empty". The list lengths alone could
  // not, and an empty result would keep the placeholders forever.
  const areKnown = useSliceSelector('home', (home) => home.arePromotionsKnown);
  if (!areKnown)
    return (
      <View style={styles.tiles}>
        <View style={[styles.tile, styles.wideTile, styles.poster]} />
        {[1, 2, 3, 4].map((index) => (
          <View key={index} style={styles.tile} />
        ))}
      </View>
    );
  return (
    <>
      <RecommendPosters />
      <OperateTiles />
    </>
  );
}

function RecommendPosters() {
  // The 48 scaled units are two side margins of 24, which line the posters up with the tiles.
  // Rounding down keeps the page width a whole number.
  const width = Math.floor(useWindowDimensions().width - scaleSize(48));
  const posterList = useSliceSelector('home', (home) => home.posterList);
  if (posterList.length === 0) return null;
  return (
    <View style={styles.posters}>
      <Carousel
        label="推荐海报"
        width={width}
        height={(width * 167) / 702}
        isEndless
        dotsAbove={scaleSize(8)}
        pages={posterList.map(({ locationId, newHouseId, imgUrl }) => (
          <Touchable
            key={locationId}
            style={styles.picture}
            onPress={() => NavigationService.goPage({ locationId, newHouseId }, 'RecommendPosterDetail')}
            accessibilityRole="button"
            accessibilityLabel="推荐海报"
          >
            <FallbackImage
              url={imgUrl}
              imageSource={AppImages.homeOperateBigImage}
              retries
              imageStyle={styles.picture}
            />
          </Touchable>
        ))}
      />
    </View>
  );
}

/** Up to four promoted topics, two per row. A single last one takes a whole row. */
function OperateTiles() {
  // Positions past the fourth are dropped before the layout is worked out, so `positions.length`
  // below is at most 4.
  const positions = useSliceSelector('home', ({ operateList }) => operateList.slice(0, 4));
  if (positions.length === 0) return null;
  return (
    <View style={styles.tiles}>
      {positions.map((position, index) => {
        // An even index starts a row, so a last tile at an even index would stand alone. With 3
        // tiles, index 2 is wide; with 4, index 3 is odd and none is; with 1, index 0 is wide.
        const isWide = index === positions.length - 1 && index % 2 === 0;
        const { locationIndexImageUrl: url, locationTitle } = position;
        return (
          <Touchable
            key={position.id}
            onPress={() => NavigationService.goPage({ operateList: position }, 'OperateDetail')}
            accessibilityRole="button"
            accessibilityLabel={locationTitle}
            style={[styles.tile, isWide && styles.wideTile]}
          >
            <Image
              source={
                url
                  ? { uri: url + config.IMAGE_COMMON }
                  : isWide
                    ? AppImages.homeOperateBigImage
                    : AppImages.homeOperateSmallImage
              }
              placeholder={AppImages.homeOperateSmallImage}
              contentFit="fill"
              style={styles.picture}
            />
          </Touchable>
        );
      })}
    </View>
  );
}

const RADIUS = scaleSize(16);

/**
 * A tile's basis of 40% lets two fit in a row but not three, and `flexGrow` stretches the pair
 * over the space left. The wide tile's basis of 100% forces it onto its own row, and its larger
 * aspect ratio keeps it about as high as the others.
 */
const styles = StyleSheet.create({
  picture: { width: '100%', height: '100%' },
  posters: { alignSelf: 'center', borderRadius: RADIUS, overflow: 'hidden' },
  tiles: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: scaleSize(16),
    marginHorizontal: scaleSize(24),
  },
  tile: {
    flexGrow: 1,
    flexBasis: '40%',
    aspectRatio: 341 / 168,
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR,
    borderRadius: RADIUS,
    overflow: 'hidden',
  },
  wideTile: { flexBasis: '100%', aspectRatio: 702 / 168 },
  poster: { marginBottom: scaleSize(8) },
});
