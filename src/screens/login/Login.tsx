/*
 * Draws the sign-in screen, whose account, password, focus flags and consent tick live in the
 * store's 'login' slice, not in the components. Login opens the consent dialog when storage holds
 * no truthy 'Agree', and asks the store to fill the form once on mount. Form and Links then write
 * each edit back through startActions. Both the button and the keyboard's done key end in submit,
 * which checks the slice's values, sends a click report and starts the login.
 */
import { uuid } from 'expo';
import { useDeferredValue, useEffect, useState } from 'react';
import { KeyboardAvoidingView, Platform, ScrollView, StyleSheet, Text, View } from 'react-native';
import { Button } from '@/component/zvComponent/Button';
import { CustomerServiceButton } from '@/component/zvComponent/CustomerServiceButton';
import { changeBetween } from '@/component/zvComponent/forms/typed';
import { AppImages } from '@/component/zvComponent/images';
import { Toast } from '@/component/zvComponent/overlays/Toast';
import { FallbackImage } from '@/component/zvComponent/photos/FallbackImage';
import { StatusBarSpacer } from '@/component/zvComponent/StatusBarSpacer';
import { Touchable } from '@/component/zvComponent/Touchable';
import { AppStorage } from '@/core/AppStorage';
import { brand } from '@/core/brand';
import { NavigationService } from '@/core/NavigationService';
import { usePageView } from '@/core/usePageView';
import { Image } from '@/platform/Image';
import { useSlice } from '@/store/appStore';
import { startActions } from '@/store/startActions';
import { scaleSize, setSpText } from '@/utils/ScreenUtil';
import { BACKGROUND_COLOR, TEXT_COLOR, TEXT_FONTSIZE, THEME_COLOR } from '@/utils/ThemeTokens';
import { AgreementAlertModal } from './AgreementAlertModal';
import { ConsentRow, openAgreement, openPrivacy } from './ConsentRow';
import { LoginField } from './LoginField';

export default function Login() {
  // The account goes into the page view below, so the report names whoever is in the field,
  // including nobody while it is empty.
  const { account } = useSlice('login');
  // The initializer function reads storage once, on mount. Closing the dialog changes this state
  // alone; nothing here writes 'Agree'.
  const [isConsentOpen, setConsentOpen] = useState(() => !AppStorage.get('Agree'));
  // Renders the consent dialog first, then the form beneath it.
  const isPageShown = useDeferredValue(true, !isConsentOpen);

  // Runs once per mount, so each visit to the screen gets a new id. The id is saved before the
  // form is filled.
  useEffect(() => {
    AppStorage.save('BuriedPointGuid', uuid.v4());
    startActions.fillLoginForm();
  }, []);
  // A failed report on leaving is swallowed, because nobody could act on it and it would otherwise
  // surface as an unhandled rejection.
  usePageView({
    pageName: 'Login',
    pageUrl: './login/login',
    userName: account,
    onLeave: () => startActions.dealBuriedPointData().catch(() => undefined),
  });

  // On Android padding makes room for the keyboard; elsewhere an undefined behavior leaves the
  // layout alone. With "handled", a tap on a button works at once while the keyboard is open
  // instead of merely closing it.
  return (
    <KeyboardAvoidingView style={styles.page} behavior={Platform.OS === 'android' ? 'padding' : undefined}>
      <ScrollView contentContainerStyle={styles.content} keyboardShouldPersistTaps="handled">
        <Header />
        {isPageShown && (
          <>
            <Form />
            <Links />
          </>
        )}
      </ScrollView>
      {isPageShown && <CustomerServiceButton />}
      <AgreementAlertModal
        visible={isConsentOpen}
        onClose={() => setConsentOpen(false)}
        pushToPrivacy={openPrivacy}
        pushToAgreement={openAgreement}
      />
    </KeyboardAvoidingView>
  );
}

/**
 * The picture is absolutely positioned and comes first, so the spacer, logo and slogan are laid
 * out as if it weren't there and are drawn over it.
 */
function Header() {
  const { skinResource } = useSlice('app');
  return (
    <View>
      <FallbackImage
        url={skinResource.loginPageTopImage}
        imageSource={AppImages.loginBgImage}
        imageStyle={styles.top}
        resizeMode="cover"
      />
      <StatusBarSpacer containStyle={styles.spacer} />
      <Image source={AppImages.loginLogoImage} style={styles.logo} contentFit="contain" />
      <Text style={styles.slogan}>{brand.slogan}</Text>
    </View>
  );
}

/**
 * Passes the whole slice to submit, so the checks see the same values as the fields show.
 */
function Form() {
  const form = useSlice('login');
  const { skinResource } = useSlice('app');
  const { account, password, showPwd } = form;
  // Read once on mount; a notice stored later appears when the form is mounted again.
  const [notice] = useState(() => AppStorage.get('loginNotice'));
  /** The last password that the user typed from scratch. Only this one can be made visible. */
  const [typed, setTyped] = useState('');
  // True while the password in the store is exactly what was typed here. A filled-in password
  // differs from the initial '' and so counts as remembered. The store must keep the text
  // unchanged, or this comparison fails and the eye stops working.
  const isTyped = password === typed;
  // Text counts as typed if it continues a typed password or replaces the old one entirely.
  // Example: adding "x" to a remembered "abc" inserts "x", not "abcx", so typed stays '' and the
  // result remains hidden. Typing "d" over a fully selected "abc" inserts all of the new text, so
  // it can be shown.
  const typePassword = (text: string) => {
    if (isTyped || changeBetween(password, text).inserted === text) setTyped(text);
    startActions.updateLoginPassword(text);
  };
  const isTyping = form.accountInputFoucsed || form.pwdInputFoucsed;
  // Depends on the combined flag, so prepareLogin isn't repeated while either field keeps the
  // focus. It runs again when the user returns after both have lost it.
  useEffect(() => {
    if (isTyping) startActions.prepareLogin();
  }, [isTyping]);
  // An incomplete form merely dims the button. It stays pressable, so that submit can tell the
  // user what is missing.
  return (
    <View style={styles.form}>
      {!!notice && <Text style={styles.notice}>{notice}</Text>}
      <LoginField
        value={account}
        placeholder="请输入账号/手机号"
        isFocused={form.accountInputFoucsed}
        onChange={startActions.updateLoginAccount}
        onFocusChange={startActions.updateAccountFocusedStatus}
      />
      <LoginField
        value={password}
        placeholder="请输入登录密码"
        isFocused={form.pwdInputFoucsed}
        onChange={typePassword}
        onFocusChange={startActions.updatePWDFocusedStatus}
        isHidden={!showPwd || !isTyped}
        onToggleHidden={() =>
          isTyped
            ? startActions.updateShowPwdStatus(!showPwd)
            : Toast.show('已记住的密码不能查看，请重新输入')
        }
        onSubmit={() => submit(form)}
      />
      <View style={[styles.submit, !(account && password) && styles.incomplete]}>
        <Button
          type="primary"
          size="large"
          text="登录"
          style={[styles.submitButton, { backgroundColor: skinResource.btnThemeColor ?? THEME_COLOR }]}
          onPress={() => submit(form)}
        />
      </View>
      <Touchable
        style={styles.recover}
        hitSlop={12}
        accessibilityRole="link"
        onPress={() => NavigationService.pushPage({ loginName: account }, 'FindPassword')}
      >
        <Text style={styles.plainLink}>找回密码</Text>
      </Touchable>
    </View>
  );
}

/**
 * Stops at the first failed check, so one toast appears at a time: consent, then account, then
 * password.
 */
function submit({ isChecked, account, password }: { isChecked: boolean; account: string; password: string }) {
  if (!isChecked) return Toast.show('请阅读并同意隐私政策与用户协议');
  if (!account) return Toast.show('账号不能为空！');
  if (!password) return Toast.show('密码不能为空！');
  // The report isn't awaited and its rejection is dropped, so a slow or failed report can't hold
  // up the login.
  startActions
    .dealButtonBuriedPointData({
      eventType: 2,
      pageName: 'Login',
      pageUrl: './login/login',
      userName: account,
    })
    .catch(() => undefined);
  startActions.login();
}

/**
 * Sets the consent tick that submit reads from the same slice. Registration opens without params,
 * which the page treats as the step before a registration.
 */
function Links() {
  const { isChecked } = useSlice('login');
  return (
    <View style={styles.foot}>
      <Touchable
        hitSlop={12}
        accessibilityRole="link"
        onPress={() => NavigationService.pushPage(undefined, 'ChooseAccountType')}
      >
        <Text style={styles.register}>用户注册</Text>
      </Touchable>
      <ConsentRow
        isChecked={isChecked}
        onChange={startActions.updateIsCheckedStatus}
        style={styles.consent}
      />
    </View>
  );
}

/**
 * flexGrow on the content and flex on the foot push the links to the bottom of a tall screen,
 * while a short one scrolls. The header picture starts 110 above the top and is 560 high, so
 * before scaling it reaches 450 down.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR },
  content: { flexGrow: 1 },
  top: { position: 'absolute', top: -scaleSize(110), width: '100%', height: scaleSize(560) },
  spacer: { backgroundColor: 'transparent' },
  logo: {
    width: scaleSize(232),
    height: scaleSize(84),
    marginTop: scaleSize(148),
    marginLeft: scaleSize(60),
  },
  slogan: {
    marginTop: scaleSize(24),
    marginLeft: scaleSize(60),
    fontSize: setSpText(36),
    fontWeight: '600',
    color: TEXT_COLOR.TEXT_VVI_COLOR,
  },
  /** Starts at the lower edge of the skyline in the header picture. */
  form: { marginTop: scaleSize(160), paddingHorizontal: scaleSize(60) },
  notice: { marginBottom: scaleSize(24), fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: THEME_COLOR },
  submit: { marginTop: scaleSize(72) },
  incomplete: { opacity: 0.4 },
  submitButton: { width: '100%', borderRadius: scaleSize(48) },
  recover: { alignSelf: 'flex-end', marginTop: scaleSize(32) },
  plainLink: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.TEXT_VVV_COLOR },
  foot: {
    flex: 1,
    justifyContent: 'flex-end',
    alignItems: 'center',
    paddingTop: scaleSize(60),
    paddingBottom: scaleSize(72),
  },
  register: { fontSize: TEXT_FONTSIZE.TEXT_16_SIZE, color: THEME_COLOR },
  consent: { marginTop: scaleSize(48) },
});
