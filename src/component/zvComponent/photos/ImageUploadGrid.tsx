/*
 * Lays out images as square cells in rows of four, then the running uploads and, while there is
 * room, a cell that adds more. The caller owns the list: additions and deletions go through
 * `change` as functions from one list to the next, and the grid draws what comes back in
 * `imageArray`. Uploads come from `useUploads`, whose `upload` is handed to the picker sheet, and
 * they count towards the limit before their addresses are in the list. Tapping an image opens the
 * viewer with the whole list.
 */
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { config } from '@/core/config';
import { Image } from '@/platform/Image';
import { pixelRatio, scaleSize } from '@/utils/ScreenUtil';
import { BACKGROUND_COLOR, LINE_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/utils/ThemeTokens';
import { NO_VALUE_TEXT } from '../forms/InfoRow';
import { useListEdit } from '../forms/useListEdit';
import { useUploads } from '../forms/useUploads';
import { AppImages, type ImageSource } from '../images';
import { shieldTaps } from '../overlays/Overlay';
import { Touchable } from '../Touchable';
import { FullScreenImageViewer } from './FullScreenImageViewer';
import { type ImagePickerOptions, ImagePickerSheet } from './ImagePickerSheet';

interface ImageUploadGridProps extends Pick<ImagePickerOptions, 'permissionTexts'> {
  /** Addresses of the images. The array isn't changed. */
  imageArray?: string[] | null;
  /**
   * Counts images and running uploads together. At the limit only the adding cell goes away;
   * images beyond it still show.
   */
  limitNum?: number;
  /** Receives a new array after an upload or a deletion. */
  updateCallBack?: (images: string[]) => void;
  containerStyle?: StyleProp<ViewStyle>;
  isPictureClipping?: boolean;
  /** Makes the grid read-only. Without images, it shows "暂无数据". */
  isOnlyShow?: boolean;
  /** Fills the cell that adds an image. */
  uploadCenterImage?: ImageSource;
  /** Replaces "上传" in the cell that adds an image. */
  caption?: string;
  /** The images before this position can't be deleted. */
  ableEditStartIndex?: number;
}

/**
 * Only sets how many fillers follow the cells. The rows themselves wrap by width, so a change here
 * needs a matching change of `CELL`.
 */
const COLUMNS = 4;

/** Lets the user view, add and delete photos. */
export function ImageUploadGrid(props: ImageUploadGridProps) {
  const { limitNum = 1, updateCallBack, containerStyle, isPictureClipping } = props;
  const { isOnlyShow = false, uploadCenterImage, caption, ableEditStartIndex = 0 } = props;
  // A default in the destructuring would replace only undefined, but callers may pass null as
  // well.
  const imageArray = props.imageArray ?? [];
  const { uploads, upload } = useUploads();
  // With `limitNum` 9, five images and two uploads take 7 places, so the adding cell still shows
  // and `cells` is 8.
  const taken = imageArray.length + uploads.length;
  const canAdd = !isOnlyShow && taken < limitNum;
  // The grid spreads each row over its full width, so a short last row needs fillers: 6 cells get
  // 2. With 8 cells, the 4 fillers wrap into a row of their own, which has no height.
  const cells = taken + (canAdd ? 1 : 0);

  const change = useListEdit(imageArray, updateCallBack);
  // The sheet gets one empty string for each place taken, so that running uploads, which have no
  // address yet, use up the limit as well. With three images and one upload, it starts from 4
  // entries; if it answers with 6, `slice(4)` keeps the 2 new ones. Both counts come from the same
  // render, so they agree even if an upload ends while the sheet is open.
  const pick = () =>
    ImagePickerSheet.show({
      imageArray: Array.from({ length: taken }, () => ''),
      limitNum,
      isPictureClipping,
      upload,
      permissionTexts: props.permissionTexts,
      callBackFun: (added: string[]) => change((images) => [...images, ...added.slice(taken)]),
    });
  if (isOnlyShow && imageArray.length === 0) {
    return (
      <View style={[styles.grid, containerStyle]}>
        <Text style={styles.none}>{NO_VALUE_TEXT}</Text>
      </View>
    );
  }
  // Deletion goes by position, so of two equal addresses only the pressed one disappears. The
  // cells behind it then get new keys and mount again. With `ableEditStartIndex` 2, the first two
  // images have no cross.
  return (
    <View style={[styles.grid, containerStyle]}>
      {imageArray.map((address, position) => (
        <View
          // biome-ignore lint/suspicious/noArrayIndexKey: the same image may be there twice
          key={`${position} ${address}`}
          style={styles.cell}
        >
          <Touchable
            style={styles.fill}
            accessibilityRole="button"
            accessibilityLabel={`查看图片${position + 1}`}
            onPress={() =>
              FullScreenImageViewer.show({
                sourceImgArr: imageArray,
                // The viewer leaves out empty addresses.
                initIndex: imageArray.slice(0, position).filter(Boolean).length,
              })
            }
          >
            <Image
              source={{ uri: address + config.IMAGE_SMALL }}
              cachePolicy="memory"
              style={styles.fill}
              contentFit="cover"
              contentPosition="top"
            />
          </Touchable>
          {!isOnlyShow && position >= ableEditStartIndex && (
            <Cross
              label={`删除图片${position + 1}`}
              onPress={() => change((images) => images.filter((_, other) => other !== position))}
            />
          )}
        </View>
      ))}
      {uploads.map(({ key, percent, stop }) => (
        <View key={key} style={[styles.cell, styles.add]}>
          <Text style={styles.percent} role="progressbar" aria-valuenow={percent}>
            {percent}%
          </Text>
          <Cross label="停止上传" onPress={stop} />
        </View>
      ))}
      {canAdd && (
        <Touchable
          style={[styles.cell, styles.add]}
          accessibilityRole="button"
          accessibilityLabel="上传图片"
          onPress={pick}
        >
          {uploadCenterImage ? (
            <Image source={uploadCenterImage} style={styles.fill} />
          ) : (
            <>
              <Image source={AppImages.estateContractAddImage} style={styles.addIcon} />
              <Text style={[styles.count, !!caption && styles.twoLines]}>
                {`${caption ? `${caption}\n` : '上传'}${imageArray.length}/${limitNum}`}
              </Text>
            </>
          )}
        </Touchable>
      )}
      {/* Aligns the last row to the left. */}
      {Array.from({ length: COLUMNS - (cells % COLUMNS) }, (_, filler) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: all are the same
        <View key={filler} style={styles.filler} />
      ))}
    </View>
  );
}

/**
 * Serves both for deleting an image and for stopping an upload. It may stand below the grid
 * because it is read only on rendering, after the module has loaded.
 */
const Cross = ({ label, onPress }: { label: string; onPress: () => void }) => (
  <Touchable
    style={styles.delete}
    accessibilityRole="button"
    accessibilityLabel={label}
    onPress={() => {
      // The next picture moves under the finger, and a double tap would remove it, too.
      shieldTaps();
      onPress();
    }}
  >
    <Image source={AppImages.closeCircleIcon} style={styles.cross} />
  </Touchable>
);

/**
 * Four cells take 624 scaled units of a row, and the width left over becomes the gaps between
 * them. The container must be at least that wide, or fewer than four fit.
 */
const CELL = scaleSize(156);

/**
 * The press area of `delete` reaches 88 down, past the middle of the cell at 78, but only 72 in
 * from the right, which keeps the centre free for opening the photo.
 */
const styles = StyleSheet.create({
  grid: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    alignItems: 'flex-start',
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR,
  },
  cell: {
    width: CELL,
    height: CELL,
    marginBottom: scaleSize(16),
    borderRadius: scaleSize(4),
    borderWidth: pixelRatio(1),
    borderColor: LINE_COLOR.LINE_EEEEEE,
    overflow: 'hidden',
  },
  none: {
    marginBottom: scaleSize(16),
    fontSize: TEXT_FONTSIZE.TEXT_14_SIZE,
    color: TEXT_COLOR.TEXT_VVIII_COLOR,
  },
  fill: { width: '100%', height: '100%' },
  filler: { width: CELL },
  // Larger than its icon for easier tapping, but without covering the middle of the photo.
  delete: {
    position: 'absolute',
    top: 0,
    right: 0,
    width: scaleSize(72),
    height: scaleSize(88),
    padding: scaleSize(4),
    alignItems: 'flex-end',
  },
  cross: { width: scaleSize(36), height: scaleSize(36) },
  add: { alignItems: 'center', justifyContent: 'center' },
  percent: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.TEXT_VVIII_COLOR },
  addIcon: { width: scaleSize(54), height: scaleSize(54) },
  count: {
    marginTop: scaleSize(16),
    fontSize: TEXT_FONTSIZE.TEXT_12_SIZE,
    color: TEXT_COLOR.TEXT_X_COLOR,
  },
  twoLines: { marginTop: scaleSize(4), textAlign: 'center' },
});
