/*
 * Draws the two choices as a radio group in a form row. It keeps no state: the form passes `isNew`
 * in, and a press reports the wanted value through `onChange`, even when that choice is already
 * the current one.
 */
import { StyleSheet, Text, View } from 'react-native';
import { FormRow } from '@/component/zvComponent/forms/FormRow';
import { AppImages } from '@/component/zvComponent/images';
import { Touchable } from '@/component/zvComponent/Touchable';
import { useGrants } from '@/core/grants';
import { Image } from '@/platform/Image';
import { pixelRatio, scaleSize } from '@/utils/ScreenUtil';
import { BACKGROUND_COLOR, TEXT_COLOR, TEXT_FONTSIZE, THEME_COLOR } from '@/utils/ThemeTokens';

interface CustomerSourceProps {
  isNew: boolean;
  onChange: (isNew: boolean) => void;
}

/** Chooses between an existing and a new customer. Only some users may add new ones. */
export function CustomerSource({ isNew, onChange }: CustomerSourceProps) {
  // Without this grant 已有客源 is the only choice, so `onChange(true)` can't come from here.
  // `ReportCustomerList` ties its own 新增客源 button to the same key, so the two ways to add a
  // customer open and close together.
  const mayAdd = useGrants()('customerBottomTab');
  return (
    <FormRow title="添加客源" isRequired>
      <View style={styles.choices} role="radiogroup" aria-label="添加客源">
        <Choice text="已有客源" isChosen={!isNew} onPress={() => onChange(false)} />
        {mayAdd && <Choice text="新增客源" isChosen={isNew} onPress={() => onChange(true)} />}
      </View>
    </FormRow>
  );
}

interface ChoiceProps {
  text: string;
  isChosen: boolean;
  onPress: () => void;
}

/**
 * The role and `aria-checked` tell a screen reader what sighted users learn from the color and the
 * corner mark.
 */
const Choice = ({ text, isChosen, onPress }: ChoiceProps) => (
  <Touchable
    role="radio"
    aria-checked={isChosen}
    onPress={onPress}
    hitSlop={scaleSize(16)}
    style={[styles.choice, isChosen && styles.chosen]}
  >
    <Text style={[styles.text, isChosen && styles.chosenText]}>{text}</Text>
    {isChosen && <Image source={AppImages.houseTypeSelected} style={styles.mark} />}
  </Touchable>
);

/**
 * `chosen` follows `choice` in the style array and so replaces its colors. Until then the border
 * has the color of the background and can't be seen. `overflow: 'hidden'` clips the mark to the
 * rounded corner.
 */
const styles = StyleSheet.create({
  choices: { flex: 1, flexDirection: 'row', gap: scaleSize(24) },
  choice: {
    width: scaleSize(176),
    height: scaleSize(64),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: scaleSize(8),
    borderWidth: pixelRatio(1),
    borderColor: BACKGROUND_COLOR.BACKGROUND_VI_COLOR,
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_VI_COLOR,
    overflow: 'hidden',
  },
  chosen: { borderColor: THEME_COLOR, backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR },
  text: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.TEXT_VVV_COLOR },
  chosenText: { color: THEME_COLOR },
  mark: { position: 'absolute', right: 0, bottom: 0, width: scaleSize(32), height: scaleSize(32) },
});
