/*
 * Cancels the user's account once a phone number from the route and a typed SMS code pass local
 * checks and the user confirms in a dialog. The code field requests a code through
 * `sendVerification`, the submit button validates and opens the dialog, and the dialog's confirm
 * button starts the request. Local account data is cleared only after an answer arrives, and
 * success leads back to the login page.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Button } from '@/component/zvComponent/Button';
import { InputCell } from '@/component/zvComponent/forms/InputCell';
import { AppImages } from '@/component/zvComponent/images';
import { AlertDialog } from '@/component/zvComponent/overlays/AlertDialog';
import { Toast } from '@/component/zvComponent/overlays/Toast';
import { PageHeader } from '@/component/zvComponent/PageHeader';
import { AppStorage } from '@/core/AppStorage';
import { useParams } from '@/core/hooks';
import { NavigationService } from '@/core/NavigationService';
import { runAction } from '@/core/runAction';
import { AccountApi } from '@/data/login/AccountApi';
import { isSmsCode } from '@/data/login/register/formFault';
import { RegisterApi } from '@/data/login/register/RegisterApi';
import { forgetAccount, orNotice } from '@/data/mine/endSession';
import { Image } from '@/platform/Image';
import { CodeField } from '@/screens/login/AccountFields';
import { phoneNumberShield } from '@/utils/format';
import { RegularUtil } from '@/utils/RegularUtil';
import { scaleSize } from '@/utils/ScreenUtil';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/utils/ThemeTokens';

/**
 * Says that no reply came and that the account may already be cancelled. Without a reply the
 * outcome is unknown, so the wording must not claim that the cancellation failed.
 */
const LOST_TEXT = '注销账号时未收到回复，账号可能已注销';

const sendVerification = (phone: string) =>
  runAction({
    changesNothing: true,
    request: () => RegisterApi.getVerificationCode({ phone }),
    next: () => Toast.show('发送成功，请耐心等待！'),
  });

/** Cancels the account for good, after an SMS code confirms the user's phone. */
export default function CancelWarningSubmit() {
  const { cellPhone } = useParams('CancelWarningSubmit');
  const [code, setCode] = useState('');
  const [isAsking, setAsking] = useState(false);
  // Tests presence only. It dims and disables the button, while the format checks wait for
  // `submit`, so a short code can still be submitted and gets a message instead.
  const isFilled = !!cellPhone && !!code;

  // Shows at most one message: a bad phone number hides a bad code until the phone is right.
  // Nothing is sent here; passing both checks just opens the confirmation.
  const submit = () => {
    if (!RegularUtil.checkout_mobliePhone(cellPhone)) Toast.show('请输入正确的手机号！');
    else if (!isSmsCode(code)) Toast.show('验证码格式不正确！');
    else setAsking(true);
  };
  const cancelAccountCommit = () =>
    runAction({
      // The cleanup belongs inside the request, so the action is not finished until
      // `forgetAccount` is. Moving it after the return would let the login page open with the old
      // account's data still stored.
      request: async () => {
        const userId = AppStorage.get('userId') ?? '';
        const cancellation = AccountApi.cancelUserAccount({ code, phone: cellPhone, userId });
        const answer = await orNotice(cancellation, LOST_TEXT);
        // An `undefined` answer means the cancellation is unconfirmed, so the stored account
        // stays. Any other value, `null` included, counts as an answer and clears it.
        if (answer !== undefined) await forgetAccount();
        return answer;
      },
      success: '注销成功',
      failure: '注销失败',
      onSuccess: NavigationService.resetToLoginPage,
    });

  return (
    <View style={styles.page}>
      <PageHeader title="账号注销" />
      <InputCell title="手机号" isReadOnly value={phoneNumberShield(cellPhone)} />
      <CodeField
        value={code}
        onChange={setCode}
        phone={cellPhone}
        onRequest={() => sendVerification(cellPhone)}
      />
      <View style={[styles.submit, !isFilled && styles.incomplete]}>
        <Button
          type="danger"
          size="large"
          text="提交注销"
          disabled={!isFilled}
          style={styles.button}
          onPress={submit}
        />
      </View>
      <AlertDialog
        type="confirm"
        modalVisible={isAsking}
        titleText="风险提示"
        content={
          <View style={styles.risk}>
            <Image source={AppImages.cancelWarningIcon} style={styles.icon} />
            <Text style={styles.riskText}>确认要账号注销吗，注销后将不可恢复</Text>
          </View>
        }
        rightBtnClick={cancelAccountCommit}
        onClose={() => setAsking(false)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#FFFFFF' },
  submit: { marginTop: scaleSize(72), marginHorizontal: scaleSize(24) },
  incomplete: { opacity: 0.6 },
  button: { width: '100%', borderRadius: scaleSize(48) },
  risk: { alignItems: 'center', paddingHorizontal: scaleSize(40), gap: scaleSize(24) },
  icon: { width: scaleSize(80), height: scaleSize(80) },
  riskText: { textAlign: 'center', fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.TEXT_VVI_COLOR },
});
