/*
 * Lays out a title and a wrapping grid of square thumbnails, and remembers which one was tapped
 * last. All thumbnails share one `ImagePreviewModal`: a tap stores the photo's position, then
 * opens the modal through its ref. Grid and modal get the same array in the same order, so a
 * position means the same photo in both.
 */
import { useRef, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import type { DialogHandle } from '@/component/zvComponent/overlays/Dialog';
import { ImagePreviewModal } from '@/component/zvComponent/photos/ImagePreviewModal';
import { Touchable } from '@/component/zvComponent/Touchable';
import { config } from '@/core/config';
import { Image } from '@/platform/Image';
import { pixelRatio, scaleSize } from '@/utils/ScreenUtil';
import { BACKGROUND_COLOR, LINE_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/utils/ThemeTokens';

interface PhotoGroupProps {
  title: string;
  /**
   * Null or a missing list leaves the title with an empty grid. The grid appends
   * `config.IMAGE_SMALL` to each entry, while the preview receives the entries unchanged.
   */
  photos?: string[] | null;
  /** Whether the group is at the top of its section, where it needs space above. */
  isFirst?: boolean;
}

/** Photos under a common title, four in a row. A tap enlarges a photo. */
export function PhotoGroup({ title, photos, isFirst }: PhotoGroupProps) {
  const preview = useRef<DialogHandle>(null);
  // Counts from 0, unlike the accessibility labels: position 0 is labelled with the title and "1".
  const [first, setFirst] = useState(0);
  return (
    <View style={[styles.group, isFirst && styles.first]}>
      <Text style={styles.title}>{title}：</Text>
      <View style={styles.photos}>
        {[...(photos ?? []).entries()].map(([position, photo]) => (
          <Touchable
            key={position}
            accessibilityRole="button"
            accessibilityLabel={`${title}${position + 1}`}
            style={styles.photo}
            onPress={() => {
              // The new position reaches the modal as `initindex` with the next render.
              setFirst(position);
              preview.current?.open();
            }}
          >
            <Image
              source={{ uri: photo + config.IMAGE_SMALL }}
              cachePolicy="memory"
              style={styles.picture}
              contentFit="contain"
            />
          </Touchable>
        ))}
      </View>
      <ImagePreviewModal ref={preview} selectImage={photos ?? []} initindex={first} />
    </View>
  );
}

/**
 * Four photos and three gaps take 4 × 23.1% + 3 × 2.5% = 99.9% of the width. Anything wider would
 * push the fourth photo onto the next line.
 */
const styles = StyleSheet.create({
  group: { paddingHorizontal: scaleSize(24), paddingBottom: scaleSize(24), gap: scaleSize(16) },
  first: { paddingTop: scaleSize(24) },
  title: {
    fontSize: TEXT_FONTSIZE.TEXT_14_SIZE,
    lineHeight: scaleSize(42),
    color: TEXT_COLOR.TEXT_VVIII_COLOR,
  },
  photos: { flexDirection: 'row', flexWrap: 'wrap', columnGap: '2.5%', rowGap: scaleSize(16) },
  photo: { width: '23.1%' },
  picture: {
    aspectRatio: 1,
    borderRadius: scaleSize(8),
    borderWidth: pixelRatio(1),
    borderColor: LINE_COLOR.LINE_DDDDDD,
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_VI_COLOR,
  },
});
