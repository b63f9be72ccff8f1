/*
 * Puts a heading with an optional star and hint above an `ImageUploadGrid`. The block holds no
 * photos itself: the URLs come in through `imgModelArr`, and changes go from the grid straight to
 * `uploadImgCallBack`, so the caller must store them and pass them back.
 */
import { StyleSheet, Text, View } from 'react-native';
import { ImageUploadGrid } from '@/component/zvComponent/photos/ImageUploadGrid';
import { scaleSize } from '@/utils/ScreenUtil';
import { BACKGROUND_COLOR, FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE } from '@/utils/ThemeTokens';

interface PhotoUploadBlockProps {
  title?: string;
  isRequire?: boolean;
  /**
   * Hint in red at the right of the heading.
   */
  tipStr?: string;
  /** Photo URLs. */
  imgModelArr?: readonly string[];
  limitCount?: number;
  uploadImgCallBack?: (photos: string[]) => void;
  /** Omits the space below. */
  isHiddenLine?: boolean;
  /**
   * Hides the whole heading, so the star and `tipStr` disappear along with the title.
   */
  isHiddenTitle?: boolean;
}

/** A group of photos. `isRequire` only adds a "*": the form itself decides whether photos are required. */
export function PhotoUploadBlock(props: PhotoUploadBlockProps) {
  // `isRequire` is true unless given, so an optional group must pass false to lose its star.
  const { title = '', isRequire = true, tipStr = '', imgModelArr = [], limitCount, isHiddenLine } = props;
  // The spread gives the grid a mutable copy, since the prop is read-only; the caller's list can't
  // be changed through it.
  return (
    <View style={[styles.block, !isHiddenLine && styles.apart]}>
      {!props.isHiddenTitle && (
        <View style={styles.heading}>
          <Text style={styles.title}>
            {title}
            {isRequire && <Text style={styles.mark}> *</Text>}
          </Text>
          <Text style={styles.tip}>{tipStr}</Text>
        </View>
      )}
      <ImageUploadGrid
        imageArray={[...imgModelArr]}
        limitNum={limitCount}
        updateCallBack={props.uploadImgCallBack}
        containerStyle={styles.photos}
      />
    </View>
  );
}

/**
 * `mark` resets the weight because nested text inherits that of `title`. `flexShrink` lets a long
 * `tip` wrap beside the title.
 */
const styles = StyleSheet.create({
  block: { backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR },
  apart: { marginBottom: scaleSize(16) },
  heading: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: scaleSize(16),
    paddingTop: scaleSize(24),
    paddingHorizontal: scaleSize(24),
  },
  title: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TEXT_VVI_COLOR },
  mark: { color: TEXT_COLOR.TEXT_RED_VIII_COLOR, fontWeight: 'normal' },
  tip: {
    flexShrink: 1,
    textAlign: 'right',
    fontSize: TEXT_FONTSIZE.TEXT_12_SIZE,
    color: TEXT_COLOR.TEXT_RED_VIII_COLOR,
  },
  photos: { paddingTop: scaleSize(24), paddingHorizontal: scaleSize(24), paddingBottom: scaleSize(8) },
});
