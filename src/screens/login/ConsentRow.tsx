/*
 * Draws a checkbox for the two agreements with a link to each, and exports the functions that open
 * them. The checked state belongs to the parent; this component only draws it and reports the
 * value a tap asks for.
 */
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { AppImages } from '@/component/zvComponent/images';
import { Touchable } from '@/component/zvComponent/Touchable';
import { NavigationService } from '@/core/NavigationService';
import { Image } from '@/platform/Image';
import { scaleSize } from '@/utils/ScreenUtil';
import { TEXT_COLOR, TEXT_FONTSIZE, THEME_COLOR } from '@/utils/ThemeTokens';

export const openPrivacy = () => NavigationService.pushPage({}, 'Privacy');
export const openAgreement = () => NavigationService.pushPage({}, 'Contract');

interface ConsentRowProps {
  isChecked: boolean;
  /**
   * Gets the new value, not the old one: a tap while unchecked passes true. The tick doesn't
   * change until the parent passes the new value back.
   */
  onChange: (isChecked: boolean) => void;
  /**
   * Applied after the row's own style, so it overrides matching properties.
   */
  style?: StyleProp<ViewStyle>;
}

/** Accepts the privacy policy and the user agreement, with links to both. */
export const ConsentRow = ({ isChecked, onChange, style }: ConsentRowProps) => (
  <View style={[styles.row, style]}>
    <Touchable
      style={styles.box}
      role="checkbox"
      aria-checked={isChecked}
      aria-label="已阅读并同意"
      onPress={() => onChange(!isChecked)}
    >
      <Image
        source={isChecked ? AppImages.commonSelectedImage : AppImages.commonUnselectedImage}
        style={styles.tick}
      />
      <Text style={styles.text}>已阅读并同意</Text>
    </Touchable>
    <Link text="《隐私政策》" onPress={openPrivacy} />
    <Link text="《用户协议》" onPress={openAgreement} />
  </View>
);

/** Not a pressable `Text`: after scrolling, VoiceOver would tap it at its old position. */
const Link = ({ text, onPress }: { text: string; onPress: () => void }) => (
  <Touchable accessibilityRole="link" onPress={onPress}>
    <Text style={styles.link}>{text}</Text>
  </Touchable>
);

/**
 * In box, the padding of 14 and the margin of -14 cancel out in the layout, so they must change
 * together. The links are drawn later and so keep their taps where the enlarged area overlaps
 * them.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  /** A larger touch area than the visible one. */
  box: { flexDirection: 'row', alignItems: 'center', padding: 14, margin: -14 },
  tick: { width: scaleSize(32), height: scaleSize(32), marginRight: scaleSize(12) },
  text: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.TEXT_VVIII_COLOR },
  link: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: THEME_COLOR },
});
