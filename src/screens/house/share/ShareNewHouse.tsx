/*
 * Loads an estate's album and poster backgrounds, lets the user choose photos, and previews one
 * poster per background in a carousel. The album is essential: its failure shows the retry view,
 * and an empty one the empty state. Failed backgrounds only reduce the carousel to a single
 * default poster. The chosen photos and the QR code are shared by all pages, while the poster ref
 * and the image watcher follow the current page, so PosterActions works on the poster in view.
 */
import { type ComponentRef, useRef, useState } from 'react';
import { ScrollView, StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { Carousel } from '@/component/Carousel';
import { LoadingFailed } from '@/component/LoadingFailed';
import { AppImages } from '@/component/zvComponent/images';
import { EmptyState } from '@/component/zvComponent/lists/EmptyState';
import { SkeletonLoader } from '@/component/zvComponent/lists/SkeletonLoader';
import { Toast } from '@/component/zvComponent/overlays/Toast';
import { PageHeader } from '@/component/zvComponent/PageHeader';
import { Touchable } from '@/component/zvComponent/Touchable';
import { useParams } from '@/core/hooks';
import { rowsOf } from '@/core/lists/pagedList';
import { reloadFailed, useRecord } from '@/core/useRecord';
import { HouseDetailApi } from '@/data/house/HouseDetailApi';
import type { AlbumImage, AlbumTab, HouseInfo } from '@/data/house/types';
import { CapturedImages, useCapturedImages } from '@/platform/CapturedImage';
import { Image } from '@/platform/Image';
import { PosterActions } from '@/screens/house/posters/PosterActions';
import { usePosterCode } from '@/screens/house/posters/usePosterCode';
import { scaleSize } from '@/utils/ScreenUtil';
import { BACKGROUND_COLOR, TEXT_COLOR, TEXT_FONTSIZE, THEME_COLOR } from '@/utils/ThemeTokens';
import { EstatePoster } from './EstatePoster';
import { MAX_PHOTOS, PhotoChoice } from './PhotoChoice';

const getBackgrounds = async (houseId: string) => rowsOf(await HouseDetailApi.getPosterBackground(houseId));

/** The photos of an album tab, to choose from. */
const choicesIn = ({ title, num, listData }: AlbumTab) => ({
  title,
  num,
  images: (listData ?? []).flatMap(({ images }) =>
    (images ?? []).map(({ id, url }) => ({ selectedNum: 0, id, url })),
  ),
});

/** Makes a poster of an estate. */
export default function ShareNewHouse() {
  // cardData must be present, as house.isShowOutSide is read on the first render. userInfo may be
  // missing, which leaves the agent's details blank.
  const { cardData, cardId, userInfo = {} } = useParams('ShareNewHouse');
  const house = cardData as HouseInfo;
  const { width } = useWindowDimensions();
  const album = useRecord({ id: cardId, request: HouseDetailApi.floorPhotos, once: true });
  const grounds = useRecord({ id: cardId, request: getBackgrounds, once: true });
  const isMissing = album.hasFailed;
  const retry = () => reloadFailed(album, grounds);
  // The poster is also shown if its backgrounds fail to load.
  const isReady = !!album.record && (!!grounds.record || grounds.hasFailed);
  const tabs = (album.record ?? []).map(choicesIn);
  const hasPoster = isReady && tabs.length > 0;
  // Anything but true for isShowOutSide means no code. A failed album also switches the code off;
  // when that failure clears, isWanted becomes true again and the hook requests a new code, so one
  // retry covers both.
  const code = usePosterCode(cardId, house.isShowOutSide === true && !isMissing);

  // Closing the panel unmounts PhotoChoice, so it reopens on the first tab. The chosen photos are
  // kept, as they live here.
  const [isChoosing, setChoosing] = useState(true);
  // The order of choice is the order on the poster.
  const [photos, setPhotos] = useState<AlbumImage[]>([]);
  // Adds a photo or removes it if it was chosen. With [a, b] chosen, a press on a leaves [b],
  // which is shorter, so b remains; a press on c leaves [a, b] unchanged in length, so c is
  // appended.
  const togglePhoto = (photo: AlbumImage) => {
    const others = photos.filter(({ id }) => id !== photo.id);
    // Counts the others, not all the photos, so that with five chosen a press on one of them
    // leaves four and still removes it. Only a sixth finds five others and gets the message.
    if (others.length === MAX_PHOTOS) return Toast.show(`最多选择${MAX_PHOTOS}张图片`);
    setPhotos(others.length < photos.length ? others : [...photos, photo]);
  };

  const poster = useRef<ComponentRef<typeof View>>(null);
  const images = useCapturedImages();
  // The poster's height depends on its texts and photos, so it is measured by onLayout and is 0
  // until then. The carousel needs a number, and grows once the measurement arrives.
  const [posterHeight, setPosterHeight] = useState(0);
  const [current, setCurrent] = useState(0);
  const backgrounds = grounds.record ?? [];
  // A single undefined entry still yields one page, which EstatePoster draws with its default
  // background.
  const pages = backgrounds.length > 0 ? backgrounds : [undefined];

  // Before hasPoster is true, the body shows a failure, a skeleton or the empty state. The
  // measured height excludes the frame's margins, so the carousel adds them. Only the current page
  // gets the ref and the watcher; if all did, the ref would end up on the last page, whichever was
  // in view.
  return (
    <View style={styles.page}>
      <PageHeader midView={<Title isOpen={isChoosing} onPress={() => setChoosing(!isChoosing)} />} />
      <View style={styles.body}>
        {isMissing && <LoadingFailed onRetry={retry} />}
        {!isReady && !isMissing && <SkeletonLoader _Type="details" />}
        {isReady && !hasPoster && <EmptyState Type="noUpload" _Flex />}
        {hasPoster && (
          <ScrollView>
            {isChoosing && <PhotoChoice tabs={tabs} chosen={photos} onToggle={togglePhoto} />}
            <Carousel
              width={width}
              height={posterHeight + MARGIN_TOP + MARGIN_BOTTOM}
              onTurned={setCurrent}
              pages={pages.map((background, index) => (
                <View
                  key={background?.id ?? 'none'}
                  style={styles.frame}
                  onLayout={({ nativeEvent }) => setPosterHeight(nativeEvent.layout.height)}
                >
                  <CapturedImages value={index === current ? images.watch : undefined}>
                    <EstatePoster
                      ref={index === current ? poster : undefined}
                      house={house}
                      agent={userInfo}
                      photos={photos}
                      background={background}
                      code={code}
                    />
                  </CapturedImages>
                </View>
              ))}
            >
              {() => null}
            </Carousel>
          </ScrollView>
        )}
      </View>
      {hasPoster && (
        <>
          <PageNumbers count={backgrounds.length} current={current} />
          <PosterActions kind="own" poster={poster} images={images} hasCode={!!code} />
        </>
      )}
    </View>
  );
}

/**
 * The label names what a press will do, while the arrow shows the panel's present state.
 */
const Title = ({ isOpen, onPress }: { isOpen: boolean; onPress: () => void }) => (
  <Touchable
    style={styles.title}
    onPress={onPress}
    accessibilityRole="button"
    accessibilityLabel={isOpen ? '收起图片' : '选择图片'}
  >
    <Text style={styles.titleText}>生成海报</Text>
    <Image source={isOpen ? AppImages.cUpDeep : AppImages.cDownDeep} style={styles.arrow} />
  </Touchable>
);

/**
 * current counts from 0, hence the + 1 in texts and label. With no backgrounds, count is 0 and no
 * numbers appear, though the row keeps its height. The row is one accessible element, so a screen
 * reader announces its label instead of each number.
 */
const PageNumbers = ({ count, current }: { count: number; current: number }) => (
  <View style={styles.numbers} accessible aria-label={`第${current + 1}张海报`}>
    {Array.from({ length: count }, (_, index) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: the numbers never move
      <View key={index} style={[styles.number, index === current && styles.currentNumber]}>
        <Text style={[styles.numberText, index === current && styles.currentText]}>{index + 1}</Text>
      </View>
    ))}
  </View>
);

/**
 * Used in the frame's style and in the carousel's height, which have to agree or the poster would
 * be cut off. Declaring it below the component works because the component runs only after the
 * module has loaded.
 */
const MARGIN_TOP = scaleSize(24);
/**
 * Exists only as extra carousel height; no style sets it.
 */
const MARGIN_BOTTOM = scaleSize(36);

/**
 * The frame clips the poster to rounded corners for the preview. The poster ref points to a view
 * inside it, so the rounding isn't part of that view.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: BACKGROUND_COLOR.BACKGROUND_VI_COLOR },
  body: { flex: 1 },
  title: { height: scaleSize(88), flexDirection: 'row', alignItems: 'center', gap: scaleSize(8) },
  titleText: { fontSize: TEXT_FONTSIZE.TEXT_18_SIZE, fontWeight: '500', color: TEXT_COLOR.TEXT_VVI_COLOR },
  arrow: { width: scaleSize(32), height: scaleSize(32) },
  frame: {
    marginTop: MARGIN_TOP,
    alignSelf: 'center',
    borderRadius: scaleSize(12),
    overflow: 'hidden',
  },
  numbers: {
    height: scaleSize(64),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: scaleSize(20),
  },
  number: { width: scaleSize(36), height: scaleSize(36), alignItems: 'center', justifyContent: 'center' },
  currentNumber: { borderRadius: scaleSize(18), backgroundColor: THEME_COLOR },
  numberText: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.TEXT_VVIII_COLOR },
  currentText: { color: TEXT_COLOR.TEXT_WHITE_VII_COLOR },
});
