/*
 * Shows a dialog with a text field, a character counter and two buttons, opened and closed through
 * the handle in `ref`. The outer component holds only whether the dialog is open, while `Card`
 * holds the text being typed. Each edit updates that text and is passed to `inputChange`, and the
 * submit button hands the current text to `commitFunc`. Cancelling, a close request from the
 * window and the handle's `close` all run the same function.
 */
import { type Ref, useImperativeHandle, useState } from 'react';
import { type StyleProp, StyleSheet, Text, type TextStyle, View } from 'react-native';
import { pixelRatio, scaleSize } from '@/utils/ScreenUtil';
import { BACKGROUND_COLOR, LINE_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/utils/ThemeTokens';
import { TextField } from '../forms/TextField';
import { PressableThrottle } from '../PressableThrottle';
import type { DialogHandle } from './Dialog';
import { ModalWindow } from './ModalWindow';

interface TextInputModalProps {
  ref?: Ref<DialogHandle>;
  title: string;
  titleStyle?: StyleProp<TextStyle>;
  placeholder?: string;
  /**
   * Limits the typed length and is shown after the slash in the counter.
   */
  maxNumber: number;
  commitText?: string;
  /** The initial text. */
  draft?: string;
  /**
   * Lets the user submit without typing anything. By default the submit button is disabled while
   * the field is empty.
   */
  takesEmpty?: boolean;
  /**
   * Called on every edit with an object shaped like a native change event, of which only `text` is
   * filled in. It isn't called for the initial `draft`.
   */
  inputChange?: (event: { nativeEvent: { text: string } }) => void;
  /** Receives the submitted text. The modal stays open: close it with the handle's `close`. */
  commitFunc: (text: string) => void;
  /**
   * Runs on every call of `close`, also when the owner closes the modal after a submit, so it
   * doesn't tell a cancel from a submit.
   */
  onClose?: () => void;
}

/** Asks for one text, such as a reject reason. */
export function TextInputModal({ ref, onClose, ...card }: TextInputModalProps) {
  const [isOpen, setOpen] = useState(false);
  const close = () => {
    setOpen(false);
    onClose?.();
  };
  // Without a dependency list the handle is rebuilt on each render, so its `close` calls the
  // latest `onClose`.
  useImperativeHandle(ref, () => ({ open: () => setOpen(true), close }));
  return (
    <ModalWindow visible={isOpen} onRequestClose={close} style={styles.window}>
      <Card {...card} onCancel={close} />
    </ModalWindow>
  );
}

/**
 * `ref` and `onClose` stay with the outer component; the card only gets `onCancel`, which closes
 * the modal.
 */
type CardProps = Omit<TextInputModalProps, 'ref' | 'onClose'> & { onCancel: () => void };

/** Has its own state, so that closing the modal discards the text. */
function Card(props: CardProps) {
  const { title, titleStyle, placeholder, maxNumber, commitText = '提交', takesEmpty = false } = props;
  const { inputChange, commitFunc, onCancel } = props;
  // `draft` is read only when the card mounts. Changing it while the card is shown doesn't replace
  // what the user typed.
  const [content, setContent] = useState(props.draft ?? '');
  // The text isn't trimmed: with `takesEmpty` false, '' blocks the button, but a single space
  // enables it and is submitted as it is.
  const canCommit = takesEmpty || !!content;
  return (
    <View style={styles.card}>
      <Text role="heading" style={[styles.title, titleStyle]}>
        {title}
      </Text>
      <View style={styles.field}>
        <TextField
          style={styles.input}
          value={content}
          placeholder={placeholder}
          placeholderTextColor={TEXT_COLOR.TEXT_X_COLOR}
          maxLength={maxNumber}
          multiline
          autoFocus
          onChangeText={(text) => {
            setContent(text);
            // Gets the new text directly, as `content` still has the old value until the next
            // render.
            inputChange?.({ nativeEvent: { text } });
          }}
        />
        <Text style={styles.counter}>
          <Text style={!!content && styles.counted}>{content.length}</Text>/{maxNumber}
        </Text>
      </View>
      <View style={styles.buttons}>
        <PressableThrottle style={styles.button} onPress={onCancel}>
          <Text style={styles.buttonText}>取消</Text>
        </PressableThrottle>
        <View style={styles.divider} />
        <PressableThrottle style={styles.button} disabled={!canCommit} onPress={() => commitFunc(content)}>
          <Text style={[styles.buttonText, styles.submit, !canCommit && styles.disabled]}>{commitText}</Text>
        </PressableThrottle>
      </View>
    </View>
  );
}

/**
 * The card's height is fixed. Of its 469 units, 48 and 24 are margins, 221 the field and 100 the
 * button row, which leaves 76 for the title. The automatic top margin keeps the buttons at the
 * bottom when the title needs less. `disabled` must come after `submit` in the button's style
 * list, so that its colour wins.
 */
const styles = StyleSheet.create({
  window: { backgroundColor: 'rgba(0,0,0,0.6)' },
  card: {
    width: scaleSize(580),
    height: scaleSize(469),
    borderRadius: scaleSize(16),
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR,
    overflow: 'hidden',
  },
  title: {
    marginTop: scaleSize(48),
    marginHorizontal: scaleSize(32),
    textAlign: 'center',
    fontSize: TEXT_FONTSIZE.TEXT_18_SIZE,
    fontWeight: 'bold',
    color: TEXT_COLOR.TEXT_VVI_COLOR,
  },
  field: {
    height: scaleSize(221),
    marginTop: scaleSize(24),
    marginHorizontal: scaleSize(32),
    padding: scaleSize(20),
    borderRadius: scaleSize(16),
    backgroundColor: '#F7F8FA',
  },
  input: {
    flex: 1,
    padding: 0,
    textAlignVertical: 'top',
    fontSize: TEXT_FONTSIZE.TEXT_14_SIZE,
    color: TEXT_COLOR.TEXT_VVI_COLOR,
  },
  counter: {
    marginTop: scaleSize(8),
    textAlign: 'right',
    fontSize: TEXT_FONTSIZE.TEXT_12_SIZE,
    color: TEXT_COLOR.TEXT_X_COLOR,
  },
  counted: { color: TEXT_COLOR.TEXT_RED_VIII_COLOR },
  buttons: {
    height: scaleSize(100),
    marginTop: 'auto',
    flexDirection: 'row',
    borderTopWidth: pixelRatio(1),
    borderTopColor: LINE_COLOR.LINE_EEEEEE,
  },
  divider: { width: pixelRatio(1), backgroundColor: LINE_COLOR.LINE_EEEEEE },
  button: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  buttonText: { fontSize: TEXT_FONTSIZE.TEXT_16_SIZE, color: TEXT_COLOR.TEXT_VVI_COLOR },
  submit: { fontWeight: 'bold', color: TEXT_COLOR.TEXT_ORANGE_COLOR },
  disabled: { color: TEXT_COLOR.TEXT_X_COLOR },
});
