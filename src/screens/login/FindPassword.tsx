/*
 * Resets a forgotten password by SMS code and prepares the next login with it. The form's state
 * lives in FindPassword, and sendVerification requests the code. findPasswordCommit checks the
 * fields and posts them; on success, keepLogin passes the account and the new password to the
 * login form and to storage, and the page goes back.
 */
import { useState } from 'react';
import { KeyboardAvoidingView, Platform, ScrollView, StyleSheet, View } from 'react-native';
import { Button } from '@/component/zvComponent/Button';
import { CustomerServiceButton } from '@/component/zvComponent/CustomerServiceButton';
import { Toast } from '@/component/zvComponent/overlays/Toast';
import { PageHeader } from '@/component/zvComponent/PageHeader';
import { AppStorage } from '@/core/AppStorage';
import { useParams } from '@/core/hooks';
import { NavigationService } from '@/core/NavigationService';
import { runAction } from '@/core/runAction';
import { AccountApi } from '@/data/login/AccountApi';
import { isPassword, isSmsCode } from '@/data/login/register/formFault';
import { signInformation } from '@/data/login/signInformation';
import { secureStore } from '@/platform/secureStore';
import { actions } from '@/store/Actions';
import { scaleSize } from '@/utils/ScreenUtil';
import { BACKGROUND_COLOR } from '@/utils/ThemeTokens';
import { CodeField, NewPasswordField, PhoneField } from './AccountFields';

const PHONE_LENGTH = 11;

/** The account name as a phone number; empty if it is too short for one. */
const phoneOf = (account = '') =>
  account.length >= PHONE_LENGTH ? account.replace(/\s/g, '').slice(0, PHONE_LENGTH) : '';

export default function FindPassword() {
  const params = useParams('FindPassword');
  // The initializer runs on the first render only, so it can't overwrite later typing. A login
  // name such as "123 4567 8901" has 13 characters and becomes the 11 digits without spaces.
  const [loginName, setLoginName] = useState(() => phoneOf(params?.loginName));
  const [verificationCode, setVerificationCode] = useState('');
  // The field shows the text as typed, outer spaces included; the checks, the request and the
  // stored copy use the trimmed password.
  const [typedPassword, setPassword] = useState('');
  const password = typedPassword.trim();
  const [showPwd, setShowPwd] = useState(false);
  // A password of spaces alone counts as empty, because the trimmed value is tested.
  const isFilled = !!(loginName && verificationCode && password);

  // Each check pairs a fault condition with its message, so true means that the input is wrong.
  const findPasswordCommit = () =>
    runAction({
      checks: [
        [!isFilled, '必填字段不能为空，请检查！'],
        [!isSmsCode(verificationCode), '验证码格式不正确！'],
        [!isPassword(password), '密码格式不正确'],
      ],
      request: () =>
        AccountApi.postFindPassword({ phone: loginName, code: verificationCode, freshPassword: password }),
      onSuccess: () => keepLogin(loginName, password),
      next: NavigationService.goBack,
    });

  // With "handled", a tap on a button works while the keyboard is open instead of only dismissing
  // it.
  return (
    <KeyboardAvoidingView style={styles.page} behavior={Platform.OS === 'android' ? 'padding' : undefined}>
      <PageHeader title="找回密码" />
      <ScrollView keyboardShouldPersistTaps="handled">
        <PhoneField value={loginName} onChange={setLoginName} />
        <CodeField
          value={verificationCode}
          onChange={setVerificationCode}
          phone={loginName}
          onRequest={() => sendVerification(loginName)}
        />
        <NewPasswordField
          value={typedPassword}
          onChange={setPassword}
          isShown={showPwd}
          onToggleShown={() => setShowPwd(!showPwd)}
        />
        <View style={styles.submit}>
          <Button
            type={isFilled ? 'primary' : 'disabled'}
            size="large"
            text="完成"
            style={styles.submitButton}
            onPress={findPasswordCommit}
          />
        </View>
      </ScrollView>
      <CustomerServiceButton />
    </KeyboardAvoidingView>
  );
}

const sendVerification = (phone: string) =>
  runAction({
    // Signing must finish first, as its result is the second argument. Both calls get the same
    // phone number; if signing rejects, no code is requested and the whole request rejects.
    request: async () => AccountApi.getFindPasswordCode({ phone }, await signInformation({ phone })),
    changesNothing: true,
    next: () => Toast.show('发送成功，请耐心等待！'),
  });

/** Puts the new password into the login form, and stores it for the next start. */
function keepLogin(loginName: string, password: string) {
  // The password goes to secureStore and only the account name to AppStorage; keep them apart. The
  // two saves aren't awaited, so the toast doesn't prove that they have finished.
  actions.updateLoginAccount(loginName);
  actions.updateLoginPassword(password);
  AppStorage.save('loginName', loginName);
  secureStore.savePassword(password);
  Toast.show('密码重置成功，请重新登录');
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR },
  submit: { marginTop: scaleSize(72), marginHorizontal: scaleSize(24) },
  submitButton: { width: '100%', borderRadius: scaleSize(48) },
});
