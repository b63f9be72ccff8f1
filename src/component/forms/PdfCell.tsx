/*
 * Lists a contract's PDF files with their running uploads, and offers a control to add one. The
 * caller owns the finished files, while `useUploads` tracks those still being sent. A press starts
 * `uploadPdf`, whose callback appends the finished file through `change`, the same path that
 * deletions take.
 */
import { StyleSheet, Text, View } from 'react-native';
import { PdfLink } from '@/component/PdfLink';
import { AttachedCell } from '@/component/zvComponent/forms/AttachedCell';
import type { RowProps } from '@/component/zvComponent/forms/FormRow';
import { useListEdit } from '@/component/zvComponent/forms/useListEdit';
import { useUploads } from '@/component/zvComponent/forms/useUploads';
import { AppImages } from '@/component/zvComponent/images';
import { shieldTaps } from '@/component/zvComponent/overlays/Overlay';
import { PressableIcon } from '@/component/zvComponent/PressableIcon';
import { Touchable } from '@/component/zvComponent/Touchable';
import type { ContractFile } from '@/data/estate/types';
import { Image } from '@/platform/Image';
import { scaleSize } from '@/utils/ScreenUtil';
import { LINE_COLOR, TEXT_COLOR, TEXT_FONTSIZE, THEME_COLOR } from '@/utils/ThemeTokens';
import { uploadPdf } from './uploadPdf';

interface PdfCellProps extends RowProps {
  /** The user can add one file, but a loaded contract may have several. */
  files: ContractFile[];
  /**
   * Receives the whole list after an edit, not just the added or removed file.
   */
  onChange: (files: ContractFile[]) => void;
}

export function PdfCell({ files, onChange, ...row }: PdfCellProps) {
  const { uploads, upload } = useUploads();
  // Running uploads count as well, so a second one can't start before the first has ended: no
  // files and one upload already disable the control. A contract loaded with three files shows
  // them all, and the control returns only when all three are deleted.
  const isTaken = files.length + uploads.length > 0;
  // Edits are functions of the list. An upload ends long after the press that began it, so its
  // callback must not build on the `files` of that earlier render.
  const change = useListEdit(files, onChange);
  const color = isTaken ? TEXT_COLOR.TEXT_VVIII_COLOR : THEME_COLOR;
  return (
    <AttachedCell
      {...row}
      count={files.length}
      limit={1}
      control={
        <Touchable
          style={styles.upload}
          accessibilityRole="button"
          disabled={isTaken}
          onPress={() => uploadPdf(upload, (file) => change((others) => [...others, file]))}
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
      {[...files.entries()].map(([position, { name, imgUrl }]) => (
        <View key={position} style={styles.file}>
          <PdfLink name={name} url={imgUrl} style={styles.document} />
          <PressableIcon
            icon={AppImages.closeCircleGrayIcon}
            label={`删除${name}`}
            size={scaleSize(40)}
            onPress={() => {
              // Must precede the removal, after which the files below move up to where the finger
              // has just pressed.
              shieldTaps();
              // Removes by position, as names may repeat: deleting position 2 of a, b, a leaves a,
              // b. A file added meanwhile goes to the end and so doesn't shift the position.
              change((all) => all.filter((_, other) => other !== position));
            }}
          />
        </View>
      ))}
    </AttachedCell>
  );
}

/**
 * Uploads and finished files share `file` and `document`, which keeps their icons aligned at the
 * right. `track` clips `sent`, whose width is the percentage, to its rounded ends.
 */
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
