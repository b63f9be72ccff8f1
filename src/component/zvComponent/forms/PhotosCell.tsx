/*
 * Puts a photo grid into a form row and keeps no state: the addresses come in as `value`, and the
 * grid reports changes straight to `onChange`. Row and grid get the same `limit`, so the two can't
 * disagree.
 */
import { StyleSheet } from 'react-native';
import { scaleSize } from '@/utils/ScreenUtil';
import type { ImagePickerOptions } from '../photos/ImagePickerSheet';
import { ImageUploadGrid } from '../photos/ImageUploadGrid';
import { AttachedCell } from './AttachedCell';
import type { RowProps } from './FormRow';

interface PhotosCellProps extends RowProps, Pick<ImagePickerOptions, 'permissionTexts'> {
  /** Addresses of the uploaded photos. */
  value: readonly string[] | null | undefined;
  onChange: (photos: string[]) => void;
  /**
   * Defaults to 8.
   */
  limit?: number;
  /** Text of the cell that adds photos. */
  caption?: string;
}

/** A row for photos, with their count at its right end. */
export function PhotosCell(props: PhotosCellProps) {
  const { value, onChange, limit = 8, caption, permissionTexts, ...row } = props;
  // A copy, so the grid gets a plain array while the caller's readonly one stays out of its reach.
  // Null and undefined become an empty list with the count 0.
  const photos = [...(value ?? [])];
  return (
    <AttachedCell {...row} count={photos.length} limit={limit}>
      <ImageUploadGrid
        imageArray={photos}
        limitNum={limit}
        caption={caption}
        permissionTexts={permissionTexts}
        isOnlyShow={row.isReadOnly}
        containerStyle={styles.photos}
        updateCallBack={onChange}
      />
    </AttachedCell>
  );
}

const styles = StyleSheet.create({
  photos: { paddingHorizontal: scaleSize(24), paddingBottom: scaleSize(8) },
});
