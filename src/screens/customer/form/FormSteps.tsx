/*
 * Draws two numbered circles joined by a bar, purely from `current`. With 1, the first circle and
 * its title are highlighted, and the bar and the second step stay grey. With 2, the first number
 * gives way to a tick, and the bar, the second circle and its title are highlighted as well.
 */
import { StyleSheet, Text, View } from 'react-native';
import { AppImages } from '@/component/zvComponent/images';
import { Image } from '@/platform/Image';
import { pixelRatio, scaleSize } from '@/utils/ScreenUtil';
import { BACKGROUND_COLOR, LINE_COLOR, TEXT_COLOR, TEXT_FONTSIZE, THEME_COLOR } from '@/utils/ThemeTokens';

/** The progress bar of the two steps for adding a customer. */
export const FormSteps = ({ current }: { current: 1 | 2 }) => (
  <View style={styles.steps}>
    <View style={[styles.circle, styles.reached]}>
      {current > 1 ? (
        <Image source={AppImages.storePass} style={styles.done} />
      ) : (
        <Text style={styles.number}>1</Text>
      )}
    </View>
    <Text style={[styles.title, styles.reachedTitle]}>基本信息</Text>
    <View style={[styles.bar, current > 1 && styles.reached]} />
    <View style={[styles.circle, current > 1 && styles.reached]}>
      <Text style={styles.number}>2</Text>
    </View>
    <Text style={[styles.title, current > 1 && styles.reachedTitle]}>需求详情</Text>
  </View>
);

/**
 * Width, height and corner radius derive from this one value; a radius of half the width makes the
 * square a circle, so the three have to change together.
 */
const CIRCLE = scaleSize(40);

/**
 * `reached` sets nothing but the background and works on both the circles and the bar. It must
 * come after the base style in the arrays above, since later entries win; a false entry is
 * ignored.
 */
const styles = StyleSheet.create({
  steps: {
    height: scaleSize(96),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR,
    borderBottomWidth: pixelRatio(1),
    borderBottomColor: LINE_COLOR.LINE_EEEEEE,
  },
  circle: {
    width: CIRCLE,
    height: CIRCLE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: CIRCLE / 2,
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_VII_COLOR,
  },
  reached: { backgroundColor: THEME_COLOR },
  done: { width: scaleSize(28), height: scaleSize(28) },
  number: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.TEXT_WHITE_VII_COLOR },
  title: {
    marginLeft: scaleSize(12),
    fontSize: TEXT_FONTSIZE.TEXT_14_SIZE,
    color: TEXT_COLOR.TEXT_VVIII_COLOR,
  },
  reachedTitle: { color: THEME_COLOR },
  bar: {
    width: scaleSize(96),
    height: scaleSize(4),
    marginHorizontal: scaleSize(24),
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_GRAY_III_COLOR,
  },
});
