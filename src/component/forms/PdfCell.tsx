import { StyleSheet, Text, View } from 'react-native';
import { PdfLink } from '@/component/PdfLink';
import { AttachedCell } from '@/component/zvComponent/forms/AttachedCell';
import type { RowProps } from '@/component/zvComponent/forms/FormRow';
import { useUploads } from '@/component/zvComponent/forms/useUploads';
import { AppImages } from '@/component/zvComponent/images';
import { PressableIcon } from '@/component/zvComponent/PressableIcon';
import { Touchable } from '@/component/zvComponent/Touchable';
import { Image } from '@/platform/Image';
import { scaleSize } from '@/utils/ScreenUtil';
import { LINE_COLOR, TEXT_COLOR, TEXT_FONTSIZE, THEME_COLOR } from '@/utils/ThemeTokens';
import { uploadPdf } from './uploadPdf';

export interface PdfFile {
  name: string;
  url: string;
}

interface PdfCellProps extends RowProps {
  file: PdfFile | undefined;
  /** Receives undefined when the user removes the file. */
  onChange: (file: PdfFile | undefined) => void;
}

export function PdfCell({ file, onChange, ...row }: PdfCellProps) {
  const { uploads, upload } = useUploads();
  const isTaken = !!file || uploads.length > 0;
  const color = isTaken ? TEXT_COLOR.TEXT_VVIII_COLOR : THEME_COLOR;
  return (
    <AttachedCell
      {...row}
      count={file ? 1 : 0}
      limit={1}
      control={
        <Touchable
          style={styles.upload}
          accessibilityRole="button"
          disabled={isTaken}
          onPress={() => uploadPdf(upload, onChange)}
        >
          <Image source={isTaken ? AppImages.addGrayIcon : AppImages.storeAdd} style={styles.add} />
          <View>
            <Text style={[styles.hint, { color }]}>点击上传合同pdf</Text>
            <Text style={styles.small}>(不超过100m)</Text>
          </View>
        </Touchable>
      }
    >
      {uploads.map(({ key, percent, stop }) => (
        <View key={key} style={styles.file}>
          <View style={styles.document} accessible role="progressbar" aria-valuenow={percent}>
            <Text style={styles.percent}>上传中 {percent}%</Text>
            <View style={styles.track}>
              <View style={[styles.sent, { width: `${percent}%` }]} />
            </View>
          </View>
          <PressableIcon
            icon={AppImages.closeCircleGrayIcon}
            label="停止上传"
            size={scaleSize(40)}
            onPress={stop}
          />
        </View>
      ))}
      {file && (
        <View style={styles.file}>
          <PdfLink {...file} style={styles.document} />
          <PressableIcon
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
  add: { width: scaleSize(36), height: scaleSize(36) },
  hint: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE },
  small: { fontSize: TEXT_FONTSIZE.TEXT_10_SIZE, color: TEXT_COLOR.TEXT_VVIII_COLOR },
  file: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: scaleSize(24) },
  document: { flex: 1, marginRight: scaleSize(24) },
  percent: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.TEXT_VVIII_COLOR },
  track: {
    height: scaleSize(6),
    marginTop: scaleSize(8),
    borderRadius: scaleSize(3),
    backgroundColor: LINE_COLOR.LINE_EEEEEE,
    overflow: 'hidden',
  },
  sent: { height: '100%', backgroundColor: THEME_COLOR },
});
