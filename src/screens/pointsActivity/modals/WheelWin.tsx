/*
 * Puts the points won over a full-size picture and closes PointsModal on a tap in its lower part.
 * Text and touch area are placed by fixed offsets, so another picture may need other offsets.
 */
import { StyleSheet, Text, View } from 'react-native';
import { AppImages } from '@/component/zvComponent/images';
import { Touchable } from '@/component/zvComponent/Touchable';
import { Image } from '@/platform/Image';
import { scaleSize, setSpText } from '@/utils/ScreenUtil';
import { PointsModal } from './PointsModal';

/**
 * The touch area has no text inside, so its accessibility label is what a screen reader can
 * announce.
 */
export const WheelWin = ({ point }: { point: number }) => (
  <View style={styles.card}>
    <Image source={AppImages.luckWheelCoinModal} style={StyleSheet.absoluteFill} contentFit="fill" />
    <Text style={styles.points}>{`+${point} 积分`}</Text>
    <Touchable
      onPress={PointsModal.hide}
      accessibilityRole="button"
      accessibilityLabel="开心收下"
      style={styles.button}
    />
  </View>
);

const styles = StyleSheet.create({
  card: { width: scaleSize(600), height: scaleSize(720), alignItems: 'center' },
  points: {
    marginTop: scaleSize(320),
    fontSize: setSpText(64),
    lineHeight: setSpText(90),
    fontWeight: 'bold',
    color: '#E1301E',
  },
  /** Invisible: the background picture already shows the button. */
  button: { position: 'absolute', top: scaleSize(540), width: scaleSize(400), height: scaleSize(120) },
});
