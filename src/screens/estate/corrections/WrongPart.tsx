/*
 * Draws one reportable part as a checkbox row with a finding form beneath it. The component holds
 * no state: selection, expansion, text and photos live in the parent's entry, and a tap or edit
 * sends up a partial entry for the parent to merge. The expand button depends on `isSelected`
 * alone, the dividing line on `isSelected` and `isOpen` together.
 */
import { StyleSheet, Text, View } from 'react-native';
import { FormPart } from '@/component/zvComponent/forms/FormPart';
import { AppImages } from '@/component/zvComponent/images';
import { Touchable } from '@/component/zvComponent/Touchable';
import { Image } from '@/platform/Image';
import { pixelRatio, scaleSize } from '@/utils/ScreenUtil';
import { BACKGROUND_COLOR, LINE_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/utils/ThemeTokens';
import { type Finding, FindingInput } from './FindingInput';

/** A part of an estate's information that the user can report as wrong. Only selected parts are submitted. */
export interface WrongPartEntry extends Finding {
  title: string;
  key: string | number;
  isSelected: boolean;
  /**
   * The checkbox changes only `isSelected`, so unless the parent changes this too, a part
   * deselected while open is still marked open.
   */
  isOpen: boolean;
}

interface WrongPartProps {
  part: WrongPartEntry;
  /**
   * Gets { isSelected } from the checkbox, { isOpen } from the expand button, and { inputText } or
   * { imageArray } from the form.
   */
  onChange: (changes: Partial<WrongPartEntry>) => void;
}

/**
 * The whole entry serves as the form's finding because `WrongPartEntry` extends `Finding`. For the
 * same reason the form's partial finding is a valid partial entry, and `onChange` can be passed on
 * unwrapped.
 */
export const WrongPart = ({ part, onChange }: WrongPartProps) => {
  const { title, isSelected, isOpen } = part;
  return (
    <View style={styles.part}>
      <View style={[styles.head, isSelected && isOpen && styles.divided]}>
        <Touchable
          role="checkbox"
          aria-checked={isSelected}
          aria-label={title}
          style={styles.choice}
          onPress={() => onChange({ isSelected: !isSelected })}
        >
          <Image
            source={isSelected ? AppImages.commonSelectedImage : AppImages.commonUnselectedImage}
            style={styles.tick}
          />
          <Text style={styles.title}>{title}</Text>
        </Touchable>
        {isSelected && (
          <Touchable
            accessibilityRole="button"
            aria-expanded={isOpen}
            style={styles.expand}
            onPress={() => onChange({ isOpen: !isOpen })}
          >
            <Text style={styles.unfoldText}>{isOpen ? '收起' : '展开'}</Text>
            <Image source={isOpen ? AppImages.arrowUpIcon : AppImages.arrowDownIcon} style={styles.arrow} />
          </Touchable>
        )}
      </View>
      <FormPart isShown={isOpen} isSent={isSelected}>
        <FindingInput finding={part} onChange={onChange} label={title} placeholder="请输入错误信息" />
      </FormPart>
    </View>
  );
};

/**
 * Shared by the checkbox and the expand button, so that both touch areas fill the row and their
 * contents line up.
 */
const HEIGHT = scaleSize(96);

const styles = StyleSheet.create({
  part: {
    marginHorizontal: scaleSize(24),
    marginBottom: scaleSize(16),
    borderRadius: scaleSize(16),
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR,
    overflow: 'hidden',
  },
  head: { flexDirection: 'row' },
  divided: { borderBottomWidth: pixelRatio(1), borderBottomColor: LINE_COLOR.LINE_EEEEEE },
  choice: {
    flex: 1,
    height: HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleSize(16),
    paddingLeft: scaleSize(24),
  },
  tick: { width: scaleSize(36), height: scaleSize(36) },
  title: { flexShrink: 1, fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.TEXT_VVI_COLOR },
  expand: { height: HEIGHT, flexDirection: 'row', alignItems: 'center', paddingHorizontal: scaleSize(24) },
  unfoldText: { fontSize: TEXT_FONTSIZE.TEXT_13_SIZE, color: TEXT_COLOR.TEXT_VVIII_COLOR },
  arrow: { width: scaleSize(32), height: scaleSize(32), marginLeft: scaleSize(4) },
});
