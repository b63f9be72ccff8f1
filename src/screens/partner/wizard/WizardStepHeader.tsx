/*
 * Draws a wizard's progress as a row of equal columns, each with a circle, half a connecting line
 * on either side and a title. Everything is derived from `pross`: steps before it get a tick, the
 * current one shows its number in the theme colour, and later ones stay grey.
 */
import { StyleSheet, Text, View } from 'react-native';
import { AppImages } from '@/component/zvComponent/images';
import { Image } from '@/platform/Image';
import { scaleSize } from '@/utils/ScreenUtil';
import { BACKGROUND_COLOR, TEXT_COLOR, TEXT_FONTSIZE, THEME_COLOR } from '@/utils/ThemeTokens';

interface WizardStepHeaderProps {
  titleArr: readonly string[];
  /** The current step, from 0. */
  pross: number;
}

/**
 * The row is read out as one element, with steps counted from 1: `pross` 1 of 4 titles gives
 * "第2步，共4步" and the second title. `pross` must be a valid index of `titleArr`, or the label has no
 * title to name.
 */
export const WizardStepHeader = ({ titleArr, pross }: WizardStepHeaderProps) => (
  <View
    style={styles.row}
    accessible
    accessibilityLabel={`第${pross + 1}步，共${titleArr.length}步：${titleArr[pross]}`}
  >
    {titleArr.map((title, step) => {
      // The left half line is coloured up to and including the current step, the right half only
      // before it. With `pross` 1, step 0 is coloured on both sides, step 1 only on the left, and
      // step 2 on neither, so the colour ends at the current circle.
      const isReached = step <= pross;
      // Titles are the keys, so they must differ within a wizard.
      return (
        <View key={title} style={styles.step}>
          <View style={styles.markers}>
            <View style={[styles.line, isReached && styles.reached, step === 0 && styles.unseen]} />
            <View style={[styles.circle, isReached && styles.reached]}>
              {step < pross ? (
                <Image source={AppImages.storePass} style={styles.tick} />
              ) : (
                <Text style={styles.number}>{step + 1}</Text>
              )}
            </View>
            <View
              style={[
                styles.line,
                step < pross && styles.reached,
                step === titleArr.length - 1 && styles.unseen,
              ]}
            />
          </View>
          <Text style={[styles.title, isReached && styles.reachedTitle]}>{title}</Text>
        </View>
      );
    })}
  </View>
);

/**
 * `unseen` makes the outer half lines transparent instead of removing them; they still take up
 * room, which keeps the first and last circles centred over their titles.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    paddingTop: scaleSize(20),
    paddingBottom: scaleSize(24),
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR,
  },
  step: { flex: 1, alignItems: 'center' },
  markers: { flexDirection: 'row', alignItems: 'center', alignSelf: 'stretch' },
  line: { flex: 1, height: scaleSize(6), backgroundColor: TEXT_COLOR.TEXT_X_COLOR },
  reached: { backgroundColor: THEME_COLOR },
  unseen: { opacity: 0 },
  circle: {
    width: scaleSize(40),
    height: scaleSize(40),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: scaleSize(20),
    backgroundColor: TEXT_COLOR.TEXT_X_COLOR,
  },
  tick: { width: scaleSize(28), height: scaleSize(28) },
  number: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.TEXT_WHITE_VII_COLOR },
  title: {
    marginTop: scaleSize(16),
    paddingHorizontal: scaleSize(4),
    textAlign: 'center',
    fontSize: TEXT_FONTSIZE.TEXT_12_SIZE,
    color: TEXT_COLOR.TEXT_VVIII_COLOR,
  },
  reachedTitle: { color: THEME_COLOR },
});
