/*
 * Offers to save a picture or cancel, and holds the save back until the sheet is gone. Both
 * buttons note the choice in a ref and call `cancelBtnClick`, with which the parent closes the
 * sheet; `onClosed` then reads the ref and runs `saveBtnClick` if saving was chosen.
 */
import { useRef } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { BottomSheet } from '@/component/zvComponent/overlays/BottomSheet';
import { Touchable } from '@/component/zvComponent/Touchable';
import { scaleSize } from '@/utils/ScreenUtil';
import { BACKGROUND_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/utils/ThemeTokens';

interface SaveImageSheetProps {
  modalVisible?: boolean;
  /** Runs after the sheet has closed. */
  saveBtnClick: () => void;
  /** Must close the sheet. */
  cancelBtnClick: () => void;
}

export function SaveImageSheet({ modalVisible = false, saveBtnClick, cancelBtnClick }: SaveImageSheetProps) {
  const isWanted = useRef(false);
  const close = (isSaved: boolean) => {
    isWanted.current = isSaved;
    cancelBtnClick();
  };
  return (
    <BottomSheet
      isOpen={modalVisible}
      onClosed={() => {
        // Covers a close that no button started, so that the parent's state follows. After a
        // button press this is the second call, so `cancelBtnClick` must bear repeating.
        cancelBtnClick();
        if (isWanted.current) saveBtnClick();
        // Without this reset, a later close without a choice would save again.
        isWanted.current = false;
      }}
    >
      <SheetButton text="保存图片到相册" onPress={() => close(true)} />
      <View style={styles.separator} />
      <SheetButton text="取消" onPress={() => close(false)} />
    </BottomSheet>
  );
}

const SheetButton = ({ text, onPress }: { text: string; onPress: () => void }) => (
  <Touchable onPress={onPress} accessibilityRole="button" style={styles.button}>
    <Text style={styles.text}>{text}</Text>
  </Touchable>
);

const styles = StyleSheet.create({
  button: { height: scaleSize(112), alignItems: 'center', justifyContent: 'center' },
  text: { fontSize: TEXT_FONTSIZE.TEXT_16_SIZE, color: TEXT_COLOR.TEXT_VVI_COLOR },
  separator: { height: scaleSize(8), backgroundColor: BACKGROUND_COLOR.BACKGROUND_VI_COLOR },
});
