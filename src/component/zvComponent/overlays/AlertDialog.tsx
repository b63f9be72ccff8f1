/*
 * Renders a message box over the page while the parent keeps `modalVisible` true; it holds no
 * state of its own. `AlertDialog` works out which of title and message are present, and from that
 * the spacing and the text where screen readers start, then places both in a `ModalWindow`.
 * `Buttons` gets the same props and draws one or two buttons, whose presses run the caller's
 * callback and `onClose`. The box stays until the parent answers `onClose` by changing
 * `modalVisible`.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, Text, type TextStyle, View } from 'react-native';
import { pixelRatio, scaleSize, setSpText } from '@/utils/ScreenUtil';
import { BACKGROUND_COLOR, FONT_WEIGHT, PublicStyles, TEXT_COLOR, THEME_COLOR } from '@/utils/ThemeTokens';
import { PressableThrottle } from '../PressableThrottle';
import { InitialFocusText } from './InitialFocusText';
import { ModalWindow } from './ModalWindow';

interface AlertDialogProps {
  modalVisible: boolean;
  /** "confirm" has two buttons. */
  type?: 'alert' | 'confirm';
  showTitle?: boolean;
  titleText?: string;
  showContent?: boolean;
  content?: ReactNode;
  /**
   * Matters only when false, with string content and no title: the text is then left-aligned. A
   * message under a title stays centred.
   */
  contentCenter?: boolean;
  leftBtnText?: string;
  rightBtnText?: string;
  alertBtnText?: string;
  leftBtnStyle?: StyleProp<TextStyle>;
  rightBtnStyle?: StyleProp<TextStyle>;
  alertBtnStyle?: StyleProp<TextStyle>;
  /**
   * Runs on the left button only. The back button and a press outside call `onClose` alone, so
   * this doesn't report each dismissal.
   */
  leftBtnClick?: () => void;
  rightBtnClick?: () => void;
  alertBtnClick?: () => void;
  /** Must set `modalVisible` to false. */
  onClose?: () => void;
  /**
   * Only false has an effect: `ModalWindow` then gets no `onPressOutside`, which it would also
   * hand to `useEscape`. The hardware back button still runs `onClose`.
   */
  canCloseOutSide?: boolean;
}

/** A confirmation or notice whose visibility the parent controls. */
export function AlertDialog(props: AlertDialogProps) {
  const { modalVisible, titleText = '提示', showTitle = true, showContent = true, content, onClose } = props;
  const title = showTitle && titleText;
  const message = showContent && content;
  // Decides the padding. If both are present, the title has space above it only, and the message
  // uses `below` with 20 above and 50 under it. Whichever stands by itself gets 50 above and under
  // through `alone`.
  const alone = title ? !message : true;
  // One text should claim the screen reader's first focus, so the message takes that role only
  // when there is no title.
  const Message = title ? Text : InitialFocusText;
  return (
    <ModalWindow
      visible={modalVisible}
      onRequestClose={onClose}
      onPressOutside={props.canCloseOutSide === false ? undefined : onClose}
      style={styles.window}
    >
      <View style={styles.box}>
        {!!title && (
          <InitialFocusText role="heading" style={[styles.title, alone && styles.alone]}>
            {title}
          </InitialFocusText>
        )}
        {!!message && (
          <View style={alone ? styles.alone : styles.below}>
            {typeof message === 'string' ? (
              <Message
                style={[styles.content, !title && props.contentCenter === false && styles.leftAligned]}
              >
                {message}
              </Message>
            ) : (
              message
            )}
          </View>
        )}
        <View style={PublicStyles.rowSeparator} />
        <View style={styles.buttons}>
          <Buttons {...props} />
        </View>
      </View>
    </ModalWindow>
  );
}

function Buttons(props: AlertDialogProps) {
  const { type, leftBtnClick, rightBtnClick, alertBtnClick, onClose } = props;
  const run =
    (...steps: ((() => void) | undefined)[]) =>
    () => {
      // Runs the steps in order and skips missing callbacks. Nothing is awaited, and a step that
      // throws keeps the later ones from running.
      for (const step of steps) step?.();
    };
  if (type !== 'confirm') {
    return (
      <DialogButton
        text={props.alertBtnText ?? '确认'}
        style={[styles.stressed, props.alertBtnStyle]}
        onPress={run(alertBtnClick, onClose)}
      />
    );
  }
  // The left callback runs before `onClose`, the right one after it. So `rightBtnClick` may open
  // this dialog again, or another in the same slot, and the closing doesn't undo that.
  return (
    <>
      <DialogButton
        text={props.leftBtnText ?? '取消'}
        style={props.leftBtnStyle}
        onPress={run(leftBtnClick, onClose)}
      />
      <View style={PublicStyles.columnSeparator} />
      <DialogButton
        text={props.rightBtnText ?? '确认'}
        style={[styles.stressed, props.rightBtnStyle]}
        onPress={run(onClose, rightBtnClick)}
      />
    </>
  );
}

const DialogButton = (props: { text: string; style?: StyleProp<TextStyle>; onPress: () => void }) => (
  <PressableThrottle style={styles.button} onPress={props.onPress}>
    <Text style={[styles.buttonText, props.style]}>{props.text}</Text>
  </PressableThrottle>
);

const styles = StyleSheet.create({
  window: { backgroundColor: 'rgba(0,0,0,0.7)' },
  box: {
    width: scaleSize(590),
    borderRadius: scaleSize(20),
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR,
    overflow: 'hidden',
  },
  title: {
    paddingTop: scaleSize(50),
    textAlign: 'center',
    fontSize: setSpText(36),
    fontWeight: FONT_WEIGHT,
    color: TEXT_COLOR.TEXT_100_I_COLOR,
  },
  alone: { paddingVertical: scaleSize(50) },
  below: { paddingTop: scaleSize(20), paddingBottom: scaleSize(50) },
  content: {
    paddingHorizontal: scaleSize(40),
    textAlign: 'center',
    fontSize: setSpText(30),
    lineHeight: scaleSize(43),
    color: TEXT_COLOR.TEXT_GRAY_VII_COLOR,
  },
  leftAligned: { textAlign: 'left' },
  buttons: { height: scaleSize(100) + pixelRatio(1), flexDirection: 'row' },
  button: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  buttonText: { fontSize: setSpText(32), color: TEXT_COLOR.TEXT_VVI_COLOR },
  stressed: { color: THEME_COLOR },
});
