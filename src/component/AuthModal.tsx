/*
 * Shows a bottom sheet that asks the user to complete one of three certifications. The type
 * selects the texts, the picture and whether logging out is offered. The sheet keeps no visibility
 * state: the caller owns `modalVisible` and has to clear it in `cancelBtnClick`. The close icon, a
 * downward swipe, logging out and the sheet's own closing all lead to that callback.
 */
import { useRef } from 'react';
import { type GestureResponderEvent, StyleSheet, Text, View } from 'react-native';
import { Button } from '@/component/zvComponent/Button';
import { AppImages } from '@/component/zvComponent/images';
import { BottomSheet } from '@/component/zvComponent/overlays/BottomSheet';
import { InitialFocusText } from '@/component/zvComponent/overlays/InitialFocusText';
import { PressableIcon } from '@/component/zvComponent/PressableIcon';
import { Touchable } from '@/component/zvComponent/Touchable';
import { NavigationService } from '@/core/NavigationService';
import type { ModalType } from '@/core/types';
import { Image } from '@/platform/Image';
import { windowInsets } from '@/platform/windowInsets';
import { scaleSize } from '@/utils/ScreenUtil';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/utils/ThemeTokens';

/**
 * `as const` keeps each `picture` a literal type, so the compiler can check it as a key of
 * `AppImages`.
 */
const kinds = {
  Autonym: {
    title: '实名认证',
    sentence: '为确保信息安全，请进行身份认证',
    picture: 'autonymImage',
    canLogOut: false,
  },
  Store: {
    title: '门店认证',
    sentence: '尚未完成门店认证，请先认证',
    picture: 'storeImage',
    canLogOut: true,
  },
  Company: {
    title: '公司认证',
    sentence: '请先绑定平台公司，进行注册',
    picture: 'storeImage',
    canLogOut: false,
  },
} as const;

interface AuthModalProps {
  modalVisible?: boolean;
  type?: ModalType;
  /** Runs when the user closes the sheet or logs out. */
  cancelBtnClick: () => void;
  /**
   * Runs on the main button. The sheet doesn't close itself then, so the caller decides whether it
   * stays open.
   */
  commitBtnClick: () => void;
}

/** Prompts the user to certify their identity, store or company. */
export function AuthModal(props: AuthModalProps) {
  const { modalVisible = false, type = 'Autonym', cancelBtnClick, commitBtnClick } = props;
  const { title, sentence, picture, canLogOut } = kinds[type];
  const swipe = useSwipeDown(cancelBtnClick);
  // The caller is told first, so it can clear its visible flag before the navigation is reset to
  // the login page.
  const logOut = () => {
    cancelBtnClick();
    NavigationService.resetToLoginPage();
  };
  // `onClosed` is passed on only while `modalVisible` is still true, so a close that the caller
  // began by clearing it isn't reported back. The bottom inset is added outside `scaleSize`,
  // because it isn't a design size.
  return (
    <BottomSheet
      isOpen={modalVisible}
      onClosed={() => modalVisible && cancelBtnClick()}
      height={scaleSize(canLogOut ? 816 : 728) + windowInsets.bottom}
    >
      <View style={styles.content} {...swipe}>
        <Image source={AppImages[picture]} style={styles.picture} contentFit="contain" />
        <InitialFocusText style={styles.title} role="heading">
          {title}
        </InitialFocusText>
        <Text style={styles.sentence}>{sentence}</Text>
        <View style={styles.wide}>
          <Button type="primary" size="large" text="去认证" style={styles.commit} onPress={commitBtnClick} />
        </View>
        {canLogOut && (
          <Touchable style={styles.logOut} accessibilityRole="button" onPress={logOut}>
            <Text style={styles.logOutText}>退出登录</Text>
          </Touchable>
        )}
        <PressableIcon
          icon={AppImages.closeIcon}
          label="关闭"
          size={scaleSize(48)}
          style={styles.close}
          onPress={cancelBtnClick}
        />
      </View>
    </BottomSheet>
  );
}

/**
 * In the units of `pageY`, not scaled. A touch from 200 to 260 is no swipe yet, one to 261 is.
 */
const SWIPE_LENGTH = 60;
/**
 * Reads `changedTouches`, because a lifted finger is no longer in `touches` when the touch ends.
 */
const heightOf = ({ nativeEvent }: GestureResponderEvent) => nativeEvent.changedTouches[0]?.pageY ?? 0;

/**
 * Compares only where the touch starts and ends, so speed and sideways movement don't matter.
 * These plain touch events don't claim the gesture, so the buttons inside the sheet still get
 * their presses.
 */
function useSwipeDown(onSwipe: () => void) {
  // A ref, because the value must outlast renders during the touch and needn't cause one.
  const start = useRef(0);
  return {
    onTouchStart: (event: GestureResponderEvent) => {
      start.current = heightOf(event);
    },
    onTouchEnd: (event: GestureResponderEvent) => {
      if (heightOf(event) - start.current > SWIPE_LENGTH) onSwipe();
    },
  };
}

const styles = StyleSheet.create({
  content: { flex: 1, alignItems: 'center', paddingTop: scaleSize(64), paddingHorizontal: scaleSize(48) },
  picture: { width: scaleSize(320), height: scaleSize(300) },
  title: {
    marginTop: scaleSize(16),
    fontSize: TEXT_FONTSIZE.TEXT_18_SIZE,
    fontWeight: '600',
    color: TEXT_COLOR.TEXT_VVI_COLOR,
  },
  sentence: {
    marginTop: scaleSize(16),
    fontSize: TEXT_FONTSIZE.TEXT_14_SIZE,
    color: TEXT_COLOR.TEXT_VVV_COLOR,
  },
  wide: { alignSelf: 'stretch', marginTop: scaleSize(56) },
  commit: { width: '100%', borderRadius: scaleSize(48) },
  logOut: { alignSelf: 'stretch', height: scaleSize(96), alignItems: 'center', justifyContent: 'center' },
  logOutText: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.TEXT_VVIII_COLOR },
  close: { position: 'absolute', top: scaleSize(32), right: scaleSize(32) },
});
