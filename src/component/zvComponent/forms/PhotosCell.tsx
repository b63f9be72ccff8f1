import { StyleSheet, Text, View } from 'react-native';
import { pixelRatio, scaleSize } from '@/utils/ScreenUtil';
import { LINE_COLOR, THEME_COLOR } from '@/utils/ThemeTokens';
import { ImageUploadGrid } from '../photos/ImageUploadGrid';
import { FormRow, formText, type RowProps } from './FormRow';

interface PhotosCellProps extends RowProps {
  /** Addresses of the uploaded photos. */
  value: readonly string[] | null | undefined;
  onChange: (photos: string[]) => void;
  /** Most photos. */
  limit?: number;
}

/** A row for photos, with their count beside its title. */
export function PhotosCell({ value, onChange, limit = 8, ...row }: PhotosCellProps) {
  const photos = [...(value ?? [])];
  return (
    <View style={styles.cell}>
      <FormRow
        {...row}
        style={styles.title}
        end={
          <Text style={[formText.hint, styles.count]}>
            <Text style={photos.length > 0 && styles.some}>{photos.length}</Text>/{limit}
          </Text>
        }
      />
      <ImageUploadGrid
        imageArray={photos}
        limitNum={limit}
        isOnlyShow={row.isReadOnly}
        containerStyle={styles.photos}
        updateCallBack={onChange}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  cell: {
    backgroundColor: '#FFFFFF',
    borderBottomWidth: pixelRatio(1),
    borderBottomColor: LINE_COLOR.LINE_EEEEEE,
  },
  title: { borderBottomWidth: 0 },
  count: { alignSelf: 'center' },
  some: { color: THEME_COLOR },
  photos: { paddingHorizontal: scaleSize(32), paddingBottom: scaleSize(8) },
});
