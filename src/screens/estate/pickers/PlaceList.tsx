/*
 * Draws the map search's results as tappable rows, or a picture and a message when there are none.
 * It keeps no state: the parent owns the places, the keyword and the choice, and learns of a tap
 * through a callback. The ref goes to the scroll view so that the parent can scroll it. Taps on
 * rows work while the keyboard is open, without a first tap to close it.
 */
import type { ComponentRef, Ref } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { HighlightedText } from '@/component/HighlightedText';
import { SnapSheetScrollView } from '@/component/SnapSheet';
import { AppImages } from '@/component/zvComponent/images';
import { Touchable } from '@/component/zvComponent/Touchable';
import { Image } from '@/platform/Image';
import { windowInsets } from '@/platform/windowInsets';
import { pixelRatio, scaleSize } from '@/utils/ScreenUtil';
import { LINE_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/utils/ThemeTokens';
import { formatDistance, type MapSearchPlace } from './places';

/**
 * An empty list of places shows the "nothing found" message, also before the first search, since
 * the list can't tell the two apart.
 */
interface PlaceListProps {
  /**
   * Refers to the scroll view itself, which the parent scrolls back to the top after a choice.
   */
  ref: Ref<ComponentRef<typeof SnapSheetScrollView>>;
  places: MapSearchPlace[];
  /**
   * Highlighted wherever it occurs in a place's name.
   */
  keyword: string;
  /**
   * Compared by id, so the check mark survives a new search that returns the same place as a new
   * object. While it is undefined, no row is marked.
   */
  chosen?: MapSearchPlace;
  /** Whether there is a position from which to measure distances. */
  hasPosition: boolean;
  /**
   * Receives the very object from places, which lets the parent find it again by identity.
   */
  onChoose: (place: MapSearchPlace) => void;
}

/** The places found by the map search. */
export const PlaceList = ({ ref, places, keyword, chosen, hasPosition, onChoose }: PlaceListProps) => (
  <SnapSheetScrollView ref={ref} keyboardShouldPersistTaps="handled" contentContainerStyle={styles.list}>
    {places.length === 0 && (
      <View style={styles.empty}>
        <Image source={AppImages.mapPathSearchEmpty} style={styles.picture} contentFit="contain" />
        <Text style={styles.detail}>没有找到相关地点</Text>
      </View>
    )}
    {places.map((place) => (
      <Touchable key={place.id} accessibilityRole="button" style={styles.row} onPress={() => onChoose(place)}>
        <View style={styles.texts}>
          <Text style={styles.name} numberOfLines={1}>
            <HighlightedText text={place.name} keyword={keyword} everywhere />
          </Text>
          <Where place={place} hasDistance={hasPosition} />
        </View>
        {place.id === chosen?.id && (
          <Image source={AppImages.customerChooseSelectedImg} style={styles.check} />
        )}
      </Touchable>
    ))}
  </SnapSheetScrollView>
);

/**
 * The line under a place's name: the distance, if it can be measured, and then the district and
 * address.
 */
function Where({ place, hasDistance }: { place: MapSearchPlace; hasDistance: boolean }) {
  const { distance, district, address } = place;
  // Joins the two without a space, so "姑苏区" and "人民路1号" read "姑苏区人民路1号". A missing part adds
  // nothing, and if both are missing the row shows "-".
  const where = `${district ?? ''}${address ?? ''}`;
  return (
    <View style={styles.where}>
      {hasDistance && <Text style={styles.detail}>{formatDistance(distance)}</Text>}
      {hasDistance && !!distance && !!where && <View style={styles.divider} />}
      <Text style={[styles.detail, styles.address]} numberOfLines={1}>
        {where || '-'}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  list: { paddingBottom: windowInsets.bottom },
  empty: { alignItems: 'center', gap: scaleSize(16), paddingTop: scaleSize(100) },
  picture: { width: scaleSize(280), height: scaleSize(220) },
  row: {
    minHeight: scaleSize(120),
    marginHorizontal: scaleSize(24),
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleSize(16),
    borderBottomWidth: pixelRatio(1),
    borderColor: LINE_COLOR.LINE_EEEEEE,
  },
  texts: { flex: 1, gap: scaleSize(8) },
  name: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.TEXT_VVI_COLOR },
  where: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(12) },
  divider: { width: pixelRatio(1), height: scaleSize(20), backgroundColor: LINE_COLOR.LINE_DDDDDD },
  detail: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.TEXT_VVIII_COLOR },
  address: { flex: 1 },
  check: { width: scaleSize(40), height: scaleSize(40) },
});
