/*
 * Turns the survey entries of an estate into one flat row of carousel slides, with a label for
 * each kind of picture. `slidesOf` makes the slides of one entry and `kindsOf` says where each
 * kind begins; both rely on `isVrTitle`, so slide and label agree on what a panorama is. An
 * ordinary slide opens the album, a VR slide opens its own link. While `isShowOutSide` is falsy,
 * an offline tag lies over the top right corner.
 */
import { StyleSheet, Text, View } from 'react-native';
import { AppImages } from '@/component/zvComponent/images';
import { config } from '@/core/config';
import { NavigationService } from '@/core/NavigationService';
import type { HouseState } from '@/data/house/reducer';
import type { SurveyEntry } from '@/data/house/types';
import { Image } from '@/platform/Image';
import { PictureCarousel, type Slide } from '@/screens/house/PictureCarousel';
import { scaleSize } from '@/utils/ScreenUtil';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/utils/ThemeTokens';
import { openAlbum } from './albumViewer';

/** The pictures taken at the estate. */
export function Survey({ house }: { house: HouseState }) {
  const { houseSurveyArray, houseData } = house;
  const openPictures = () => openAlbum(house);
  return (
    <View>
      <PictureCarousel
        slides={houseSurveyArray.flatMap((entry) => slidesOf(entry, openPictures))}
        kinds={kindsOf(houseSurveyArray)}
      />
      {!houseData.isShowOutSide && (
        <View style={styles.offline}>
          <Image source={AppImages.houseOfflineTag} style={StyleSheet.absoluteFill} />
          <Text style={styles.offlineText}>已下架</Text>
        </View>
      )}
    </View>
  );
}

/**
 * A missing title counts as no panorama. The match is case-sensitive and finds "VR" anywhere in
 * the title.
 */
const isVrTitle = (title: SurveyEntry['title']) => title?.includes('VR') ?? false;

/**
 * An entry with a `url` but no title gives a single slide with the small image suffix. Any other
 * entry gives one slide per image, and none if `images` is missing.
 */
function slidesOf(entry: SurveyEntry, openPictures: () => void): Slide[] {
  if (!entry.title && entry.url) return [{ uri: entry.url + config.IMAGE_SMALL, onPress: openPictures }];
  const isVr = isVrTitle(entry.title);
  return (entry.images ?? []).map(({ url, linkUrl }) => ({
    uri: url + config.IMAGE_COMMON,
    isVr,
    onPress: isVr ? () => NavigationService.goPage({ vrUrl: linkUrl ?? '' }, 'VrLink') : openPictures,
  }));
}

/** Each kind of picture, with the index of its first slide. The only panorama, if any, comes first. */
function kindsOf(entries: SurveyEntry[]) {
  // Labels jump to slide indexes. With a VR entry of one image followed by a 图片 entry of three,
  // the slides are 0 to 3, so VR gets page 0 and 图片 page 1. A second panorama slide, or one placed
  // later, would make these pages wrong.
  const pictures = { label: '图片', page: 0 };
  if (!entries.some(({ title }) => isVrTitle(title))) return [pictures];
  const panorama = { label: 'VR', page: 0 };
  return entries.some(({ title }) => title?.includes('图片'))
    ? [panorama, { ...pictures, page: 1 }]
    : [panorama];
}

const styles = StyleSheet.create({
  offline: {
    position: 'absolute',
    top: 0,
    right: 0,
    width: scaleSize(120),
    height: scaleSize(48),
    alignItems: 'center',
    justifyContent: 'center',
  },
  offlineText: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.TEXT_WHITE_VII_COLOR },
});
