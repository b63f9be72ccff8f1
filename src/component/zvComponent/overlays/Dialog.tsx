/*
 * Offers one dialog look in two ways: `Dialog.show` opens it from any code through a shared
 * overlay slot, while `<Dialog ref>` is rendered by a page and opened through its handle. Both
 * draw their text with `Message` and share the styles, but they close differently. A shown
 * "confirm" stays open after the right button until the caller hides it, and a press on the
 * backdrop closes it without a callback. The placed dialog closes on each button and ignores
 * presses outside.
 */
import { type ReactNode, type Ref, useImperativeHandle, useState } from 'react';
import { Pressable, type StyleProp, StyleSheet, Text, type TextStyle, View } from 'react-native';
import { useHardwareBack } from '@/core/hooks';
import { pixelRatio, scaleSize } from '@/utils/ScreenUtil';
import { BACKGROUND_COLOR } from '@/utils/ThemeTokens';
import { Button } from '../Button';
import { KitTokens } from '../KitTokens';
import { Divider } from '../Line';
import { PressableThrottle } from '../PressableThrottle';
import { InitialFocusText } from './InitialFocusText';
import { ModalWindow } from './ModalWindow';
import { overlaySlot } from './Overlay';
import { useEscape } from './useEscape';

interface DialogContent {
  title?: string;
  content?: string;
  contentStyle?: StyleProp<TextStyle>;
  /** Replaces title and message. */
  contentComponent?: ReactNode;
}

interface DialogOptions extends DialogContent {
  /** "confirm" has two buttons. */
  type?: 'alert' | 'confirm';
  leftText?: string;
  leftTextStyle?: StyleProp<TextStyle>;
  rightText?: string;
  rightTextStyle?: StyleProp<TextStyle>;
  /**
   * In a shown dialog, only the left button runs this. In a placed one the back button does too,
   * even with the type "alert".
   */
  onCancel?: () => void;
  onConfirm?: () => void;
}

/**
 * One slot serves all callers, so a new `show` takes the place of the dialog before it, and `hide`
 * closes whichever is open.
 */
const slot = overlaySlot({ isModal: true });

/** Shows a dialog. With the type "confirm", `onConfirm` must call `hide`, or the dialog stays open. */
const show = (options: DialogOptions) => slot.show(<ShownDialog {...options} />);

function ShownDialog(options: DialogOptions) {
  const { type = 'alert', leftText = '取消', rightText = '确定', onCancel, onConfirm } = options;
  // The back button closes neither the dialog nor the page below.
  useHardwareBack(() => true);
  // Like a press on the backdrop, this hides the dialog without running `onCancel`, so a caller
  // can't count on hearing of each dismissal.
  useEscape(hide, true);
  return (
    <View style={StyleSheet.absoluteFill} role="alertdialog" aria-modal>
      <Pressable style={styles.window} onPress={hide} accessible={false} tabIndex={-1}>
        <View style={styles.box}>
          <Message {...options} />
          <Divider />
          <View style={styles.buttons}>
            {type === 'confirm' && (
              <View style={[styles.button, styles.leftButton]}>
                <Button
                  text={leftText}
                  style={styles.wide}
                  textStyle={[styles.leftText, options.leftTextStyle]}
                  onPress={() => {
                    // Hiding comes first so that `onCancel` may call `show` again. In the reverse
                    // order `hide` would close the new dialog, since both use the same slot.
                    hide();
                    onCancel?.();
                  }}
                />
              </View>
            )}
            <View style={styles.button}>
              <Button
                text={rightText}
                style={styles.wide}
                textStyle={[styles.rightText, options.rightTextStyle]}
                onPress={() => {
                  // An alert is finished with one press. A confirmation stays open, so `onConfirm`
                  // can check something or wait for a request before it calls `hide`.
                  if (type === 'alert') hide();
                  onConfirm?.();
                }}
              />
            </View>
          </View>
        </View>
      </Pressable>
    </View>
  );
}

/**
 * Takes no arguments, so the press event from `Pressable` doesn't reach the slot.
 */
const hide = () => slot.hide();

function Message({ title, content, contentStyle, contentComponent }: DialogContent) {
  // The message is where screen readers start only if no title claims that role.
  const Content = title ? Text : InitialFocusText;
  // Just null and undefined fall back to title and message. Custom content must bring its own
  // `InitialFocusText` if screen readers are to start there.
  return (
    contentComponent ?? (
      <View style={styles.message}>
        {!!title && (
          <InitialFocusText style={styles.title} numberOfLines={1} role="heading">
            {title}
          </InitialFocusText>
        )}
        {!!content && (
          <Content style={[styles.content, !!title && styles.contentBelow, contentStyle]} numberOfLines={3}>
            {content}
          </Content>
        )}
      </View>
    )
  );
}

export interface DialogHandle {
  open(): void;
  close(): void;
}

/**
 * The two text styles are left out because the placed dialog gives its button texts fixed styles.
 */
interface PlacedDialogProps extends Omit<DialogOptions, 'leftTextStyle' | 'rightTextStyle'> {
  ref?: Ref<DialogHandle>;
}

/** A dialog that a page renders itself. Each button closes the dialog, then runs its callback. */
function PlacedDialog({ ref, type = 'alert', title = '提示', ...props }: PlacedDialogProps) {
  const [visible, setVisible] = useState(false);
  // The empty dependency list keeps one handle while the dialog is mounted. That is enough,
  // because `setVisible` never changes.
  useImperativeHandle(ref, () => ({ open: () => setVisible(true), close: () => setVisible(false) }), []);

  // Builds a press handler. The state is cleared before the callback runs, so a callback that
  // calls `open` wins: React applies false, then true, and the dialog stays.
  const answer = (callback?: () => void) => () => {
    setVisible(false);
    callback?.();
  };
  return (
    <ModalWindow visible={visible} onRequestClose={answer(props.onCancel)}>
      <View style={styles.box}>
        <Message {...props} title={title} />
        <Divider />
        <View style={styles.buttons}>
          {type === 'confirm' && (
            <PressableThrottle
              style={[styles.button, styles.wide, styles.leftButton]}
              onPress={answer(props.onCancel)}
            >
              <Text style={styles.leftText}>{props.leftText ?? '取消'}</Text>
            </PressableThrottle>
          )}
          <PressableThrottle style={[styles.button, styles.wide]} onPress={answer(props.onConfirm)}>
            <Text style={styles.rightText}>{props.rightText ?? '确定'}</Text>
          </PressableThrottle>
        </View>
      </View>
    </ModalWindow>
  );
}

/**
 * Adds the functions to the component itself, so `<Dialog>` and `Dialog.show()` share one name.
 * `hide` and `isShown` concern only the slot, not dialogs that pages have placed.
 */
export const Dialog = Object.assign(PlacedDialog, { show, hide, isShown: slot.isShown });

/**
 * Must stand above `styles`, which reads these values while the module loads.
 */
const { BORDER_COLOR, FONT_SIZE, MASK, RADIOS, TEXT_COLOR } = KitTokens;

const styles = StyleSheet.create({
  window: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: MASK[50],
  },
  box: {
    width: scaleSize(580),
    borderRadius: RADIOS[16],
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR,
    overflow: 'hidden',
  },
  message: { alignItems: 'center', paddingVertical: scaleSize(48), paddingHorizontal: scaleSize(40) },
  title: { fontSize: FONT_SIZE.PX_36, fontWeight: '600', color: TEXT_COLOR.TITLE },
  content: { fontSize: FONT_SIZE.PX_32, lineHeight: scaleSize(48), color: TEXT_COLOR.SUBTITLE },
  contentBelow: { marginTop: scaleSize(32) },
  buttons: { flexDirection: 'row' },
  button: { flex: 1 },
  leftButton: { borderRightWidth: pixelRatio(1), borderRightColor: BORDER_COLOR.B_DDD },
  wide: {
    width: '100%',
    height: scaleSize(94),
    borderRadius: 0,
    alignItems: 'center',
    justifyContent: 'center',
  },
  leftText: { fontSize: FONT_SIZE.PX_32, color: TEXT_COLOR.T_999 },
  rightText: { fontSize: FONT_SIZE.PX_32, color: TEXT_COLOR.THEME, fontWeight: '600' },
});
