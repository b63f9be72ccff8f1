/*
 * Covers the window with a dialog until the user accepts the agreements. The parent controls
 * visibility and navigation through props; the component itself remembers only whether the user
 * has refused. Agreeing stores the consent, announces it through events and then closes; refusing
 * tries to exit and leaves a notice in case the app stays open.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Button } from '@/component/zvComponent/Button';
import { InitialFocusText } from '@/component/zvComponent/overlays/InitialFocusText';
import { OverlayPortal } from '@/component/zvComponent/overlays/Overlay';
import { Touchable } from '@/component/zvComponent/Touchable';
import { AppStorage } from '@/core/AppStorage';
import { brand } from '@/core/brand';
import { emit } from '@/core/events';
import { exitApp } from '@/platform/hardwareBack';
import { Device } from '@/utils/Device';
import { scaleSize, setSpText } from '@/utils/ScreenUtil';
import { BACKGROUND_COLOR, TEXT_COLOR, TEXT_FONTSIZE, THEME_COLOR } from '@/utils/ThemeTokens';

interface AgreementAlertModalProps {
  /**
   * The parent must set this to false while a text is open: the links only call back and change
   * nothing here.
   */
  visible: boolean;
  onClose: () => void;
  pushToPrivacy: () => void;
  pushToAgreement: () => void;
}

/**
 * Asks the user to accept the privacy policy and the user agreement; only "同意" closes the dialog. It hides
 * while one of the two texts is open.
 */
export function AgreementAlertModal({
  visible,
  onClose,
  pushToPrivacy,
  pushToAgreement,
}: AgreementAlertModalProps) {
  // Must stay above the early return, because React needs the same hooks on every render, hidden
  // or not. Nothing sets it back to false, so after a refusal the notice is still there when the
  // dialog returns from one of the texts, as long as the component stays mounted.
  const [isRefused, setRefused] = useState(false);
  if (!visible) return null;
  const agree = () => {
    // The save isn't awaited, so the events and the closing don't wait for storage.
    AppStorage.save('Agree', true);
    // This dialog announces push setup only on consent; emitting it outside agree would do so
    // before the user has accepted.
    emit('jPushInit');
    if (Device.isAndroid) emit('notificationPermission');
    onClose();
  };
  const refuse = () => {
    // Asks the user to close the app: on iOS and in some browsers, it can't close itself.
    setRefused(true);
    // Where this has no effect, the dialog stays up with the notice, and the user can still agree.
    exitApp();
  };
  return (
    <OverlayPortal>
      <View style={styles.window} role="dialog" aria-modal>
        <View style={styles.card}>
          <InitialFocusText style={styles.title}>在线服务协议和隐私协议</InitialFocusText>
          <Text style={styles.text}>
            {`在使用本“软件”前，您需要仔细阅读《${brand.name}用户隐私协议》（本协议）的条款。需要您直接接受本协议的全部条款，否则不能使用本“软件”。您的使用行为即视为您已阅读并同意本协议全部条款的约束。`}
          </Text>
          <View style={styles.texts}>
            <Text style={styles.text}>查看完整版</Text>
            <Touchable accessibilityRole="link" onPress={pushToPrivacy}>
              <Text style={[styles.text, styles.link]}>隐私政策</Text>
            </Touchable>
            <Text style={styles.text}>和</Text>
            <Touchable accessibilityRole="link" onPress={pushToAgreement}>
              <Text style={[styles.text, styles.link]}>用户协议</Text>
            </Touchable>
          </View>
          {isRefused && (
            <Text style={styles.refused} role="alert">
              未同意上述协议，无法使用本应用。如不同意，请直接关闭应用。
            </Text>
          )}
          <View style={styles.agree}>
            <Button type="primary" text="同意" style={styles.agreeButton} onPress={agree} />
          </View>
          <Touchable style={styles.refuse} accessibilityRole="button" onPress={refuse}>
            <Text style={styles.refuseText}>拒绝</Text>
          </Touchable>
        </View>
      </View>
    </OverlayPortal>
  );
}

/**
 * The window style fills its parent and dims what is behind. That view has no press handler, so a
 * tap outside the card doesn't close the dialog.
 */
const styles = StyleSheet.create({
  window: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0,0,0,0.6)',
  },
  card: {
    width: scaleSize(610),
    paddingTop: scaleSize(48),
    paddingHorizontal: scaleSize(40),
    borderRadius: scaleSize(24),
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR,
  },
  title: {
    marginBottom: scaleSize(24),
    textAlign: 'center',
    fontSize: setSpText(34),
    fontWeight: '600',
    color: TEXT_COLOR.TEXT_VVI_COLOR,
  },
  text: {
    marginBottom: scaleSize(16),
    fontSize: TEXT_FONTSIZE.TEXT_14_SIZE,
    lineHeight: scaleSize(44),
    color: TEXT_COLOR.TEXT_VVV_COLOR,
  },
  refused: {
    fontSize: TEXT_FONTSIZE.TEXT_13_SIZE,
    lineHeight: scaleSize(40),
    color: TEXT_COLOR.TEXT_RED_VIII_COLOR,
  },
  texts: { flexDirection: 'row' },
  link: { color: THEME_COLOR },
  agree: { marginTop: scaleSize(24) },
  agreeButton: { width: '100%', borderRadius: scaleSize(44) },
  refuse: { height: scaleSize(100), alignItems: 'center', justifyContent: 'center' },
  refuseText: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.TEXT_VVIII_COLOR },
});
