import { Image } from 'expo-image';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { PdfLink } from '@/component/PdfLink';
import { AttachedCell } from '@/component/zvComponent/forms/AttachedCell';
import type { RowProps } from '@/component/zvComponent/forms/FormRow';
import { AppImages } from '@/component/zvComponent/images';
import { TouchIcon } from '@/component/zvComponent/TouchIcon';
import { scaleSize } from '@/utils/ScreenUtil';
import { TEXT_COLOR, TEXT_FONTSIZE, THEME_COLOR } from '@/utils/ThemeTokens';
import { uploadPdf } from './uploadPdf';

export interface PdfFile {
  name: string;
  url: string;
}

interface PdfCellProps extends RowProps {
  file: PdfFile | undefined;
  /** Receives nothing when the user removes the file. */
  onChange: (file: PdfFile | undefined) => void;
}

/** A row for one PDF file. */
export function PdfCell({ file, onChange, ...row }: PdfCellProps) {
  const color = file ? TEXT_COLOR.TEXT_VVIII_COLOR : THEME_COLOR;
  return (
    <AttachedCell
      {...row}
      count={file ? 1 : 0}
      limit={1}
      control={
        <Pressable
          style={({ pressed }) => [styles.upload, pressed && styles.pressed]}
          accessibilityRole="button"
          disabled={!!file}
          onPress={() => uploadPdf(onChange)}
        >
          <Image source={file ? AppImages.addGrayIcon : AppImages.storeAdd} style={styles.add} />
          <View>
            <Text style={[styles.hint, { color }]}>点击上传合同pdf</Text>
            <Text style={styles.small}>(不超过100m)</Text>
          </View>
        </Pressable>
      }
    >
      {file && (
        <View style={styles.file}>
          <PdfLink {...file} style={styles.document} />
          <TouchIcon
            icon={AppImages.closeCircleGrayIcon}
            label={`删除${file.name}`}
            size={scaleSize(40)}
            onPress={() => onChange(undefined)}
          />
        </View>
      )}
    </AttachedCell>
  );
}

const styles = StyleSheet.create({
  upload: { flex: 1, height: scaleSize(94), flexDirection: 'row', alignItems: 'center', gap: scaleSize(12) },
  pressed: { opacity: 0.5 },
  add: { width: scaleSize(36), height: scaleSize(36) },
  hint: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE },
  small: { fontSize: TEXT_FONTSIZE.TEXT_10_SIZE, color: TEXT_COLOR.TEXT_VVIII_COLOR },
  file: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: scaleSize(32) },
  document: { flex: 1 },
});
