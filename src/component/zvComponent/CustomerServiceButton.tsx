/*
 * Draws a half-hidden button at the right edge that slides out when pressed and unfolds into a
 * panel with two choices: a sheet with a code, or a confirmation before a call. `touchedAt` drives
 * the position: while it is set, the button is fully out and a timer runs that folds everything
 * back. Opening the panel, picking a choice and closing the sheet or dialog each set it anew.
 * Scroll events push the button out of sight altogether, but only while `touchedAt` is unset.
 */
import { useEffect, useRef, useState } from 'react';
import { Animated, StyleSheet, Text, View } from 'react-native';
import { config } from '@/core/config';
import { useAppEvent } from '@/core/hooks';
import { Image } from '@/platform/Image';
import { scaleSize } from '@/utils/ScreenUtil';
import { BACKGROUND_COLOR, TEXT_COLOR, TEXT_FONTSIZE, THEME_COLOR } from '@/utils/ThemeTokens';
import { AppImages, type ImageSource } from './images';
import { lazyPart } from './lazyPart';
import { AlertDialog } from './overlays/AlertDialog';
import { dial } from './overlays/CallPhoneDialog';
import { useKeptFocus } from './overlays/useKeptFocus';
import { useReveal } from './overlays/useReveal';
import { Touchable } from './Touchable';

/** Loaded on first use, with its pictures, so that the button doesn't delay the login page. */
const ServiceCodeSheet = lazyPart(async () => {
  // The pictures have finished loading before the sheet's module is requested, so the sheet
  // doesn't appear ahead of them.
  await import('./images/features');
  return import('./overlays/ServiceCodeSheet');
});

const FOLD_BACK_MS = 2000;

/** The button comes back after this time without scrolling. */
const REST_MS = 1500;

/** A floating button at the right edge that leads to the support team. */
export function CustomerServiceButton() {
  const [isExtend, setExtend] = useState(false);
  /** When the button was last used. While this is set, the whole button is visible. */
  const [touchedAt, setTouchedAt] = useState<number>();
  // Stays `undefined` until the first choice, which keeps the sheet unmounted and its code
  // unloaded. After that it is only `true` or `false`, and the sheet stays mounted.
  const [isCodeOpen, setCodeOpen] = useState<boolean>();
  const [isAsking, setAsking] = useState(false);
  const { progress } = useReveal(touchedAt !== undefined, undefined, 200);
  // Scrolling during use has no effect at first; if it still goes on when `touchedAt` is cleared,
  // the button gives way then.
  const gaveWay = useReveal(useIsScrolling() && touchedAt === undefined, undefined, 200).progress;

  useEffect(() => {
    if (touchedAt === undefined) return;
    // Each new `touchedAt` cancels the previous timer and starts a full one: touches at 0 and 1500
    // ms fold the button back at 3500 ms, not at 2000.
    const timer = setTimeout(() => {
      setExtend(false);
      setTouchedAt(undefined);
    }, FOLD_BACK_MS);
    return () => clearTimeout(timer);
  }, [touchedAt]);

  const controls = useKeptFocus();
  const stay = () => setTouchedAt(Date.now());
  // Called while rendering, it returns the press handler for one choice. The panel folds at once,
  // so only the button remains behind the sheet or dialog.
  const choose = (open: (isOpen: boolean) => void) => () => {
    open(true);
    setExtend(false);
    stay();
  };
  // The two shifts add up. At rest the card is moved right by `HIDDEN_PART`, in use by 0, and
  // while giving way by `HIDDEN_PART + SIZE - HIDDEN_PART + SHADOW`, which is the whole card and
  // its shadow.
  const translateX = Animated.add(
    progress.interpolate({ inputRange: [0, 1], outputRange: [HIDDEN_PART, 0] }),
    gaveWay.interpolate({ inputRange: [0, 1], outputRange: [0, SIZE - HIDDEN_PART + SHADOW] }),
  );

  return (
    <>
      <View ref={controls} style={styles.place}>
        <Animated.View style={{ transform: [{ translateX }] }}>
          {isExtend ? (
            <View style={[styles.card, styles.panel]} role="dialog" aria-label="客服">
              <Choice icon={AppImages.serviceQrCodeIcon} text="二维码" onPress={choose(setCodeOpen)} />
              <Choice icon={AppImages.serviceTelephoneSmall} text="电话" onPress={choose(setAsking)} />
              <Touchable
                style={styles.fold}
                accessibilityRole="button"
                accessibilityLabel="收起"
                onPress={() => setExtend(false)}
              >
                <Image source={AppImages.arrowDownGreyIcon} style={styles.foldIcon} />
              </Touchable>
            </View>
          ) : (
            <Touchable
              style={[styles.card, styles.button]}
              accessibilityRole="button"
              onPress={() => {
                setExtend(true);
                stay();
              }}
            >
              <Image source={AppImages.serviceCustomerServiceAvatar} style={styles.icon} />
              <Text style={[styles.text, styles.buttonText]}>客服</Text>
            </Touchable>
          )}
        </Animated.View>
      </View>
      {isCodeOpen !== undefined && (
        <ServiceCodeSheet
          isOpen={isCodeOpen}
          onClosed={() => {
            // `false` rather than `undefined`, so that the sheet stays mounted for its next
            // opening.
            setCodeOpen(false);
            stay();
          }}
        />
      )}
      <AlertDialog
        type="confirm"
        modalVisible={isAsking}
        content={`电话联系  ${config.SERVICE_HOTLINE.replace(/^(\d{3})(\d{3})(\d{4})$/, '$1-$2-$3')}`}
        rightBtnClick={() => dial(config.SERVICE_HOTLINE || config.SERVICE_FALLBACK_PHONE, { alerts: true })}
        onClose={() => {
          setAsking(false);
          // The timer may have run out behind the dialog, so the button comes out again for
          // another `FOLD_BACK_MS`.
          stay();
        }}
      />
    </>
  );
}

/** Whether a page or list is scrolling or has just scrolled. The button hides then, unless it is in use. */
function useIsScrolling() {
  const [isScrolling, setScrolling] = useState(false);
  const rest = useRef<ReturnType<typeof setTimeout>>(undefined);
  // Without this, a timer still pending at unmount would set state on a component that is gone.
  useEffect(() => () => clearTimeout(rest.current), []);
  useAppEvent('listScrolled', () => {
    // Every event postpones the end, so the button returns `REST_MS` after the last event, not
    // after the first.
    clearTimeout(rest.current);
    rest.current = setTimeout(() => setScrolling(false), REST_MS);
    setScrolling(true);
  });
  return isScrolling;
}

const Choice = ({ icon, text, onPress }: { icon: ImageSource; text: string; onPress: () => void }) => (
  <Touchable style={styles.choice} accessibilityRole="button" onPress={onPress}>
    <Image source={icon} style={styles.icon} />
    <Text style={styles.text}>{text}</Text>
  </Touchable>
);

const SIZE = scaleSize(96);
const HIDDEN_PART = scaleSize(48);
/**
 * How far the card's shadow reaches down: 2 offset plus 8 blur in `boxShadow`. Change them
 * together, or `place` clips the shadow. It isn't scaled because `boxShadow` isn't either.
 */
const SHADOW = 10;

/**
 * `place` sits `SHADOW` lower to make up for its own padding, so the card's bottom edge stays at
 * `scaleSize(224)`. The panel's height has to hold its contents: 24 padding, two choices of 92 and
 * the fold button of 48 make 256 of the 257.
 */
const styles = StyleSheet.create({
  // Clips the hidden part of the button, but not its shadow.
  place: {
    position: 'absolute',
    right: 0,
    bottom: scaleSize(224) - SHADOW,
    paddingLeft: SHADOW,
    paddingVertical: SHADOW,
    overflow: 'hidden',
    pointerEvents: 'box-none',
  },
  card: {
    width: SIZE,
    borderRadius: SIZE / 2,
    alignItems: 'center',
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR,
    boxShadow: '0 2px 8px rgba(0,0,0,0.15)',
  },
  button: { height: SIZE, justifyContent: 'center' },
  panel: { height: scaleSize(257), paddingTop: scaleSize(24) },
  choice: { width: '100%', height: scaleSize(92), alignItems: 'center' },
  icon: { width: scaleSize(48), height: scaleSize(48) },
  text: { fontSize: TEXT_FONTSIZE.TEXT_10_SIZE, color: TEXT_COLOR.TEXT_VVV_COLOR },
  buttonText: { color: THEME_COLOR },
  fold: { width: SIZE, height: scaleSize(48), alignItems: 'center', justifyContent: 'center' },
  foldIcon: { width: scaleSize(32), height: scaleSize(32) },
});
