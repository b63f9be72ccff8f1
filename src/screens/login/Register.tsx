/*
 * Registers either a platform account or a store account, chosen by the route's accountType. The
 * fields are kept in the store's 'register' slice, while the consent tick and the success notice
 * are local state. Submitting checks the form, sends a click report and hands the data over with a
 * callback for the next step: a notice for platform accounts, the login page for others. Leaving
 * the page clears the slice.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FormScroll } from '@/component/forms/FormScroll';
import { Button } from '@/component/zvComponent/Button';
import { CustomerServiceButton } from '@/component/zvComponent/CustomerServiceButton';
import { DateCell } from '@/component/zvComponent/forms/DateCell';
import { InputCell } from '@/component/zvComponent/forms/InputCell';
import { SelectCell } from '@/component/zvComponent/forms/SelectCell';
import { ValueCell } from '@/component/zvComponent/forms/ValueCell';
import { Toast } from '@/component/zvComponent/overlays/Toast';
import { PageHeader } from '@/component/zvComponent/PageHeader';
import { useParams } from '@/core/hooks';
import { NavigationService } from '@/core/NavigationService';
import { usePageViewWhileMounted } from '@/core/usePageView';
import { formFault, isFilled } from '@/data/login/register/formFault';
import { actions } from '@/store/Actions';
import { useSlice } from '@/store/appStore';
import { scaleSize } from '@/utils/ScreenUtil';
import { BACKGROUND_COLOR } from '@/utils/ThemeTokens';
import { CodeField, NewPasswordField, PhoneField } from './AccountFields';
import { ConsentRow } from './ConsentRow';
import { RegisteredNotice } from './RegisteredNotice';

const PLATFORM = 2;
const openLogin = () => NavigationService.goPage({}, 'Login');

/**
 * Strips spaces from both ends before storing, so " 138 " becomes "138"; spaces inside stay. Name
 * and password are not wrapped, so their spaces are kept.
 */
const trimmed = (change: (text: string) => unknown) => (text: string) => {
  change(text.trim());
};

export default function Register() {
  // Opening the page without params, or without accountType, gives 1 and so the store form.
  const accountType = useParams('Register')?.accountType ?? 1;
  const isPlatform = accountType === PLATFORM;
  const form = useSlice('register');
  // Local, so consent starts unticked on each visit and has to be passed to formFault separately.
  const [isAgreed, setAgreed] = useState(false);
  const [isRegistered, setRegistered] = useState(false);

  usePageViewWhileMounted({
    pageName: 'ChooseAccountType',
    pageUrl: './login/register',
    userName: form.account,
    extraInfo: String(accountType),
    // Clearing follows at once, without waiting for the report, so input doesn't carry over to the
    // next visit.
    onLeave: () => {
      actions.dealBuriedPointData().catch(() => undefined);
      actions.clearRegisterPageData();
    },
  });

  // formFault returns the text to show, or something falsy when the form may be sent. It needs
  // isPlatform because the platform form has additional fields.
  const submit = () => {
    const fault = formFault(form, isPlatform, isAgreed);
    if (fault) return Toast.show(fault);
    // Not awaited, and a failure is dropped: registration goes on without the report.
    actions
      .dealButtonBuriedPointData({
        eventType: 2,
        pageName: 'ChooseAccountType',
        pageUrl: './login/chooseAccountType',
        userName: form.account,
      })
      .catch(() => undefined);
    // The second argument is what follows a registration. A platform account first gets the
    // notice, since it must wait for its rights; a store account goes straight to the login page.
    actions.registerBtnPressed(accountType, isPlatform ? () => setRegistered(true) : openLogin);
  };

  // The button is dimmed until isFilled is satisfied but can still be pressed, so submit can name
  // the fault. A missing consent doesn't dim it, because isFilled isn't given isAgreed.
  return (
    <View style={styles.page}>
      <PageHeader title={isPlatform ? '平台账号注册' : '门店账号注册'} />
      <FormScroll style={styles.page}>
        {isPlatform && <ValueCell title="公司" value={form.company.cityCompanyName} placeholder="请绑定" />}
        <InputCell
          title="姓名"
          isRequired
          placeholder="请输入不超过十位数的姓名"
          maxLength={10}
          value={form.name}
          onChange={actions.updateRegisterName}
        />
        <PhoneField value={form.phoneNum} onChange={trimmed(actions.updateRegisterPhoneNum)} />
        {isPlatform && <PlatformFields />}
        <DateCell
          title="生日"
          days="BirthdayDate"
          value={form.birthday}
          onChange={(date) => actions.updateRegitsterParam('birthday', date)}
        />
        <NewPasswordField
          value={form.password}
          onChange={actions.updateRegitsterPwd}
          isShown={form.showPwd}
          onToggleShown={() => actions.updateRegitsterShowPwdStatus(!form.showPwd)}
        />
        <CodeField
          value={form.verificationCode}
          onChange={trimmed(actions.updateRegitsterVerificationCode)}
          phone={form.phoneNum}
          onRequest={actions.getVerificationCodeByPhone}
        />
        <View style={[styles.submit, !isFilled(form, isPlatform) && styles.incomplete]}>
          <Button type="primary" size="large" text="注册" style={styles.submitButton} onPress={submit} />
        </View>
        <ConsentRow isChecked={isAgreed} onChange={setAgreed} style={styles.consent} />
      </FormScroll>
      <CustomerServiceButton />
      <RegisteredNotice
        isOpen={isRegistered}
        onClose={() => {
          // The notice is closed before the page changes, so it doesn't stay open over the login
          // page.
          setRegistered(false);
          openLogin();
        }}
      />
    </View>
  );
}

/**
 * The single choice; its value is what goes into idCardType.
 */
const certificateTypes = [{ value: 1, text: '身份证' }];

/**
 * The fields that a store account doesn't have. They read and write the same slice as the page, so
 * submit sees them without any props.
 */
function PlatformFields() {
  // If the selection is cleared, idCardType becomes 0, which matches none of the options above.
  const { account, idCardType, idCardSn } = useSlice('register');
  return (
    <>
      <InputCell
        title="账号"
        isRequired
        placeholder="请输入"
        reads="code"
        maxLength={11}
        value={account}
        onChange={trimmed((text) => actions.updateRegitsterParam('account', text))}
      />
      <SelectCell
        title="证件类型"
        isRequired
        options={certificateTypes}
        value={idCardType}
        onChange={(type = 0) => actions.updateRegitsterParam('idCardType', type)}
      />
      <InputCell
        title="证件号"
        isRequired
        placeholder="请输入"
        reads="code"
        maxLength={18}
        value={idCardSn}
        onChange={trimmed((text) => actions.updateRegitsterParam('idCardSn', text))}
      />
    </>
  );
}

/**
 * The page style serves both the outer view and the scroll area, so both fill the height and share
 * the white background.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR },
  submit: { marginTop: scaleSize(72), marginHorizontal: scaleSize(24) },
  incomplete: { opacity: 0.4 },
  submitButton: { width: '100%', borderRadius: scaleSize(48) },
  consent: { marginVertical: scaleSize(48) },
});
