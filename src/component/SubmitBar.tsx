/*
 * Lays out a submit button, and on request a second button before it, in a bar that keeps clear of
 * the bottom window inset. Each button sits in a place with `flex: 1`, so two share the width
 * equally and one alone fills it.
 */
import { StyleSheet, View } from 'react-native';
import { Button } from '@/component/zvComponent/Button';
import { DoubleTapGuard } from '@/component/zvComponent/overlays/DoubleTapGuard';
import { windowInsets } from '@/platform/windowInsets';
import { pixelRatio, scaleSize } from '@/utils/ScreenUtil';
import { BACKGROUND_COLOR, LINE_COLOR } from '@/utils/ThemeTokens';

interface SubmitBarProps {
  text: string;
  disabled?: boolean;
  /** Greys the button, but keeps it pressable to show what is missing. */
  isIncomplete?: boolean;
  onPress: () => void;
  /** An outlined button left of the submit button, for going back. */
  before?: { text: string; onPress: () => void };
}

/**
 * `disabled` and `isIncomplete` give the same grey look, but only `disabled` is handed on to the
 * button, so a press on an incomplete form still reaches `onPress`.
 */
export const SubmitBar = ({ disabled, isIncomplete, before, ...button }: SubmitBarProps) => (
  <View style={styles.bar}>
    {before && (
      <View style={styles.place}>
        <Button type="primary" line size="large" style={styles.button} {...before} />
      </View>
    )}
    <View style={styles.place}>
      <Button
        type={disabled || isIncomplete ? 'disabled' : 'primary'}
        size="large"
        style={styles.button}
        disabled={disabled}
        {...button}
      />
    </View>
    <DoubleTapGuard />
  </View>
);

/**
 * Worked out once, when the module loads, so the bottom padding doesn't follow a later change of
 * the inset.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    gap: scaleSize(24),
    paddingTop: scaleSize(16),
    paddingHorizontal: scaleSize(24),
    paddingBottom: Math.max(scaleSize(16), windowInsets.bottom),
    borderTopWidth: pixelRatio(1),
    borderTopColor: LINE_COLOR.LINE_EEEEEE,
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR,
  },
  place: { flex: 1 },
  button: { width: '100%', borderRadius: scaleSize(48) },
});
