/*
 * Shows a form or other content in a titled card over a dimmed page, with one or two buttons fixed
 * below it. The card keeps no state and is open for as long as the parent renders it. Its buttons
 * just call the parent, which must stop rendering the card to close it. `ModalWindow` gets neither
 * `onRequestClose` nor `onPressOutside`, so the hardware back button is swallowed and a tap beside
 * the card does nothing.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { ModalWindow } from '@/component/zvComponent/overlays/ModalWindow';
import { Image } from '@/platform/Image';
import { pixelRatio, scaleSize } from '@/utils/ScreenUtil';
import { BACKGROUND_COLOR, LINE_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/utils/ThemeTokens';
import type { ImageSource } from '../images';
import { Touchable } from '../Touchable';
import { InitialFocusText } from './InitialFocusText';

interface CentredCardProps {
  title: string;
  /** A decoration in the card's top right corner, 180 × 140 units large. */
  corner?: ImageSource;
  /** Runs on "取消". Without it, "确定" is the only button. */
  onCancel?: () => void;
  /**
   * The card stays open after this, so the parent can check the input first and remove the card
   * when it is done.
   */
  onConfirm: () => void;
  /** Disables "确定". */
  isIncomplete?: boolean;
  /**
   * Scrolls between the title and the buttons once the card has reached its maximum height.
   */
  children: ReactNode;
}

/** A card above the page that only its buttons close, so that an accidental tap loses no typed text. */
export const CentredCard = (props: CentredCardProps) => (
  <ModalWindow visible style={styles.window}>
    <View style={styles.card}>
      {props.corner && <Image source={props.corner} style={styles.corner} />}
      <InitialFocusText style={styles.title} role="heading">
        {props.title}
      </InitialFocusText>
      <ScrollView style={styles.scroll} keyboardShouldPersistTaps="handled">
        {props.children}
      </ScrollView>
      <View style={styles.buttons}>
        {props.onCancel && (
          <>
            <CardButton text="取消" color={TEXT_COLOR.TEXT_VVI_COLOR} onPress={props.onCancel} />
            <View style={styles.divider} />
          </>
        )}
        <CardButton
          text="确定"
          color={props.isIncomplete ? TEXT_COLOR.TEXT_X_COLOR : TEXT_COLOR.TEXT_ORANGE_COLOR}
          disabled={props.isIncomplete}
          onPress={props.onConfirm}
        />
      </View>
    </View>
  </ModalWindow>
);

interface CardButtonProps {
  text: string;
  color: string;
  disabled?: boolean;
  onPress: () => void;
}

/**
 * `flex: 1` splits the row evenly between two buttons and lets a single one fill it. `disabled`
 * only blocks the press, so the caller must pick a matching `color`, as "确定" does with
 * `isIncomplete`.
 */
const CardButton = ({ text, color, disabled, onPress }: CardButtonProps) => (
  <Touchable accessibilityRole="button" disabled={disabled} onPress={onPress} style={styles.button}>
    <Text style={[styles.buttonText, { color }]}>{text}</Text>
  </Touchable>
);

/**
 * `flexGrow: 0` lets a card with little content stay short instead of stretching to `maxHeight`.
 * `overflow: 'hidden'` clips the corner picture to the card's rounded edge.
 */
const styles = StyleSheet.create({
  window: { backgroundColor: 'rgba(0,0,0,0.6)' },
  card: {
    width: scaleSize(620),
    maxHeight: '90%',
    borderRadius: scaleSize(16),
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR,
    overflow: 'hidden',
  },
  corner: { position: 'absolute', top: 0, right: 0, width: scaleSize(180), height: scaleSize(140) },
  title: {
    marginVertical: scaleSize(32),
    textAlign: 'center',
    fontSize: TEXT_FONTSIZE.TEXT_18_SIZE,
    fontWeight: 'bold',
    color: TEXT_COLOR.TEXT_VVI_COLOR,
  },
  scroll: { flexGrow: 0 },
  buttons: {
    height: scaleSize(100),
    flexDirection: 'row',
    borderTopWidth: pixelRatio(1),
    borderTopColor: LINE_COLOR.LINE_EEEEEE,
  },
  divider: { width: pixelRatio(1), backgroundColor: LINE_COLOR.LINE_EEEEEE },
  button: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  buttonText: { fontSize: TEXT_FONTSIZE.TEXT_16_SIZE, fontWeight: 'bold' },
});
