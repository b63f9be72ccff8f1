/*
 * Draws a confirmation window with a warning picture, two numbered consequences and two answers.
 * It holds no state: the parent decides through `modalVisible` whether it shows, so `onClose` has
 * to make the parent set that to false. Cancelling and the window's own close request both go
 * straight to `onClose`, while confirming runs `confirm` first.
 */
import { StyleSheet, Text, View } from 'react-native';
import { AppImages } from '@/component/zvComponent/images';
import { ModalWindow } from '@/component/zvComponent/overlays/ModalWindow';
import { Touchable } from '@/component/zvComponent/Touchable';
import { Image } from '@/platform/Image';
import { pixelRatio, scaleSize } from '@/utils/ScreenUtil';
import {
  BACKGROUND_COLOR,
  FONT_WEIGHT,
  LINE_COLOR,
  TEXT_COLOR,
  TEXT_FONTSIZE,
  THEME_COLOR,
} from '@/utils/ThemeTokens';

interface HouseOfflineConfirmModalProps {
  modalVisible: boolean;
  /**
   * Runs only on the confirming answer, before `onClose`. Its result is ignored.
   */
  confirm: () => void;
  /** Also runs after `confirm`. */
  onClose: () => void;
}

/** Asks whether to hide an estate from customers, and names the consequences. */
export const HouseOfflineConfirmModal = (props: HouseOfflineConfirmModalProps) => (
  <ModalWindow visible={props.modalVisible} onRequestClose={props.onClose} style={styles.window}>
    <View style={styles.card}>
      <Image source={AppImages.houseDetailOutsidePop} style={styles.picture} />
      <Text style={styles.title}>风险提示</Text>
      <Text style={styles.question}>确认下架该楼盘吗？</Text>
      <View style={styles.box}>
        <Text style={styles.line}>1. 楼盘下架后，外网将不显示该楼盘信息</Text>
        <Text style={styles.line}>2. 楼盘下架后，经纪人可以支持楼盘报备</Text>
      </View>
      <View style={styles.buttons}>
        <Answer text="取消" onPress={props.onClose} />
        <View style={styles.divider} />
        <Answer
          text="确认"
          isStressed
          onPress={() => {
            // Nothing is awaited here: if `confirm` starts asynchronous work, the window closes
            // without waiting for it. If `confirm` throws, `onClose` isn't reached and the window
            // stays open.
            props.confirm();
            props.onClose();
          }}
        />
      </View>
    </View>
  </ModalWindow>
);

/**
 * One of the two buttons at the bottom. `flex: 1` in its style gives both the same width on either
 * side of the divider. Without `isStressed` the last style entry is undefined, which React Native
 * skips, so the text keeps its normal colour.
 */
const Answer = (props: { text: string; isStressed?: boolean; onPress: () => void }) => (
  <Touchable onPress={props.onPress} accessibilityRole="button" style={styles.button}>
    <Text style={[styles.buttonText, props.isStressed && styles.stressed]}>{props.text}</Text>
  </Touchable>
);

/**
 * The picture's side, from which the card's layout follows. The picture is raised by half of it,
 * so before scaling 70 of its 140 stick out above the card and 70 lie inside. The card's top
 * padding is 70 + 16, which leaves a gap of 16 between picture and title. Keep both halves tied to
 * this constant.
 */
const PICTURE = scaleSize(140);
/**
 * Shared by the card and its buttons, so that the buttons' outer corners at the bottom match the
 * card's.
 */
const CORNER = scaleSize(20);

const styles = StyleSheet.create({
  window: { backgroundColor: 'rgba(0,0,0,0.7)' },
  card: {
    width: scaleSize(580),
    paddingTop: PICTURE / 2 + scaleSize(16),
    borderRadius: CORNER,
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR,
  },
  picture: {
    position: 'absolute',
    top: -PICTURE / 2,
    alignSelf: 'center',
    width: PICTURE,
    height: PICTURE,
  },
  title: {
    textAlign: 'center',
    fontSize: TEXT_FONTSIZE.TEXT_18_SIZE,
    fontWeight: FONT_WEIGHT,
    color: TEXT_COLOR.TEXT_VVI_COLOR,
  },
  question: {
    marginTop: scaleSize(16),
    textAlign: 'center',
    fontSize: TEXT_FONTSIZE.TEXT_15_SIZE,
    color: TEXT_COLOR.TEXT_VVV_COLOR,
  },
  box: {
    margin: scaleSize(32),
    padding: scaleSize(24),
    gap: scaleSize(8),
    borderRadius: scaleSize(8),
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_VI_COLOR,
  },
  line: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, lineHeight: scaleSize(36), color: TEXT_COLOR.TEXT_VVV_COLOR },
  buttons: {
    height: scaleSize(100),
    flexDirection: 'row',
    borderTopWidth: pixelRatio(1),
    borderColor: LINE_COLOR.LINE_DDDDDD,
  },
  divider: { width: pixelRatio(1), backgroundColor: LINE_COLOR.LINE_DDDDDD },
  button: { flex: 1, alignItems: 'center', justifyContent: 'center', borderRadius: CORNER },
  buttonText: { fontSize: TEXT_FONTSIZE.TEXT_16_SIZE, color: TEXT_COLOR.TEXT_VVI_COLOR },
  stressed: { color: THEME_COLOR },
});
