import { StyleSheet, View } from 'react-native';
import { Button } from '@/component/zvComponent/Button';
import { windowInsets } from '@/platform/windowInsets';
import { pixelRatio, scaleSize } from '@/utils/ScreenUtil';
import { LINE_COLOR, TEXT_COLOR } from '@/utils/ThemeTokens';

interface SubmitBarProps {
  text: string;
  disabled?: boolean;
  onPress: () => void;
}

/** The button at the foot of a page. A form keeps it inert until it is complete. */
export const SubmitBar = ({ disabled, ...button }: SubmitBarProps) => (
  <View style={styles.bar}>
    <Button
      type={disabled ? 'disabled' : 'primary'}
      size="large"
      style={styles.button}
      textStyle={disabled && styles.greyed}
      disabled={disabled}
      {...button}
    />
  </View>
);

const styles = StyleSheet.create({
  bar: {
    paddingTop: scaleSize(16),
    paddingHorizontal: scaleSize(32),
    paddingBottom: Math.max(scaleSize(16), windowInsets.bottom),
    borderTopWidth: pixelRatio(1),
    borderTopColor: LINE_COLOR.LINE_EEEEEE,
    backgroundColor: '#FFFFFF',
  },
  // The button veils its text while it is disabled.
  greyed: { color: TEXT_COLOR.TEXT_VVI_COLOR },
  button: { width: '100%', borderRadius: scaleSize(48) },
});
