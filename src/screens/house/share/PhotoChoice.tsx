/*
 * Lets the user pick photos for the poster from the estate's album, one tab at a time. Only the
 * open tab is state here; the chosen photos belong to the parent, so a choice survives a change of
 * tab and can span several. A press on a Thumbnail goes up through onToggle, and the new chosen
 * list comes back down to renumber the badges.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { TabStrip } from '@/component/TabStrip';
import { Touchable } from '@/component/zvComponent/Touchable';
import { config } from '@/core/config';
import type { AlbumImage, SharePhotoTab } from '@/data/house/types';
import { Image } from '@/platform/Image';
import { scaleSize } from '@/utils/ScreenUtil';
import { BACKGROUND_COLOR, LINE_COLOR, TEXT_COLOR, TEXT_FONTSIZE, THEME_COLOR } from '@/utils/ThemeTokens';
import { Row } from '../detail/Row';

/**
 * Also enforced in ShareNewHouse's togglePhoto. EstatePoster has row patterns for up to five
 * photos, so the two must change together.
 */
export const MAX_PHOTOS = 5;

interface PhotoChoiceProps {
  tabs: SharePhotoTab[];
  /**
   * In poster order, since a photo's index here becomes its number.
   */
  chosen: AlbumImage[];
  onToggle: (photo: AlbumImage) => void;
}

/** The estate's photos. Each chosen one shows its position on the poster. */
export function PhotoChoice({ tabs, chosen, onToggle }: PhotoChoiceProps) {
  const [tab, setTab] = useState(0);
  // The key remounts the row on a change of tab, so no state of the previous row carries over.
  // findIndex gives -1 for a photo that isn't chosen, which the + 1 turns into 0; the third chosen
  // photo has index 2 and shows 3.
  return (
    <View style={styles.panel}>
      <Text style={styles.hint}>请从房源已有实勘图选择对应数量图片</Text>
      <TabStrip
        variant="fill"
        scrollable
        showCount
        items={tabs.map(({ title, num }) => ({ title, count: num }))}
        selected={tab}
        onSelect={setTab}
      />
      <Row key={tab} style={styles.photos}>
        {tabs[tab]?.images.map((photo, index) => (
          <Thumbnail
            key={photo.id}
            photo={photo}
            label={`照片${index + 1}`}
            number={chosen.findIndex(({ id }) => id === photo.id) + 1}
            isFull={chosen.length === MAX_PHOTOS}
            onPress={() => onToggle(photo)}
          />
        ))}
      </Row>
    </View>
  );
}

interface ThumbnailProps {
  photo: AlbumImage;
  label: string;
  /** Position on the poster; 0: none. */
  number: number;
  /**
   * Hides the empty badge on photos not chosen. They can still be pressed, which lets the parent
   * explain the limit.
   */
  isFull: boolean;
  onPress: () => void;
}

const Thumbnail = ({ photo, label, number, isFull, onPress }: ThumbnailProps) => (
  <Touchable onPress={onPress} role="checkbox" aria-checked={number > 0} aria-label={label}>
    <Image
      source={{ uri: photo.url + config.IMAGE_SMALL }}
      style={[styles.photo, number > 0 && styles.chosenPhoto]}
    />
    {(number > 0 || !isFull) && (
      <View style={[styles.badge, number > 0 && styles.chosenBadge]}>
        {number > 0 && <Text style={styles.number}>{number}</Text>}
      </View>
    )}
  </Touchable>
);

const SIZE = scaleSize(156);
const BADGE = scaleSize(36);

/**
 * Every photo has a border of 4, transparent until chosen, so that choosing one only changes a
 * colour and doesn't resize the picture.
 */
const styles = StyleSheet.create({
  panel: { paddingVertical: scaleSize(24), backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR },
  hint: {
    marginHorizontal: scaleSize(24),
    fontSize: TEXT_FONTSIZE.TEXT_13_SIZE,
    color: TEXT_COLOR.TEXT_VVV_COLOR,
  },
  photos: { paddingHorizontal: scaleSize(24), gap: scaleSize(16) },
  photo: {
    width: SIZE,
    height: SIZE,
    borderRadius: scaleSize(8),
    borderWidth: scaleSize(4),
    borderColor: 'transparent',
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_VI_COLOR,
  },
  chosenPhoto: { borderColor: THEME_COLOR },
  badge: {
    position: 'absolute',
    top: scaleSize(8),
    right: scaleSize(8),
    width: BADGE,
    height: BADGE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: BADGE / 2,
    borderWidth: scaleSize(2),
    borderColor: LINE_COLOR.LINE_FFF,
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_GRAY_COLOR,
  },
  chosenBadge: { backgroundColor: THEME_COLOR },
  number: { fontSize: TEXT_FONTSIZE.TEXT_11_SIZE, color: TEXT_COLOR.TEXT_WHITE_VII_COLOR },
});
