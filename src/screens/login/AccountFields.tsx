/*
 * Provides the phone, SMS code and new password inputs for account forms. The fields are
 * controlled: the parent holds the values and the password's visibility, sends the code, and gets
 * changes through callbacks. The one check made here is that of the phone number, before a code is
 * requested.
 */
import { StyleSheet, Text } from 'react-native';
import { InputCell } from '@/component/zvComponent/forms/InputCell';
import { AppImages } from '@/component/zvComponent/images';
import { Toast } from '@/component/zvComponent/overlays/Toast';
import { RegularUtil } from '@/utils/RegularUtil';
import { scaleSize } from '@/utils/ScreenUtil';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/utils/ThemeTokens';

interface FieldProps {
  value: string;
  onChange: (text: string) => void;
}

export const PhoneField = ({ value, onChange }: FieldProps) => (
  <InputCell
    title="手机号"
    isRequired
    placeholder="请输入"
    reads="phone"
    maxLength={11}
    value={value}
    onChange={onChange}
  />
);

interface CodeFieldProps extends FieldProps {
  /**
   * The number the code is sent to; it is checked only when a code is requested.
   */
  phone: string;
  onRequest: () => void;
}

/** The SMS code that verifies the phone number. */
export function CodeField({ value, onChange, phone, onRequest }: CodeFieldProps) {
  // The check's result goes back to InputCell through sendCode. A malformed number shows a toast
  // and skips onRequest. A pass says nothing about the sending itself, because onRequest isn't
  // awaited and may still fail.
  const requestCode = () => {
    const isPhone = RegularUtil.checkout_mobliePhone(phone);
    if (isPhone) onRequest();
    else Toast.show('请输入正确的手机号！');
    return isPhone;
  };
  return (
    <InputCell
      title="验证码"
      isRequired
      placeholder="请输入验证码"
      keyboardType="numeric"
      reads="code"
      maxLength={6}
      value={value}
      onChange={onChange}
      sendCode={requestCode}
    />
  );
}

interface NewPasswordFieldProps extends FieldProps {
  /**
   * One flag drives the masking, the eye icon and its label, so the three can't disagree.
   */
  isShown: boolean;
  onToggleShown: () => void;
}

export const NewPasswordField = ({ value, onChange, isShown, onToggleShown }: NewPasswordFieldProps) => (
  <>
    <InputCell
      title="设置密码"
      isRequired
      placeholder="请输入"
      isSecret={!isShown}
      autoComplete="new-password"
      value={value}
      onChange={onChange}
      icon={isShown ? AppImages.loginEyeOpenGrayImage : AppImages.loginEyeCloseGrayImage}
      iconLabel={isShown ? '隐藏密码' : '显示密码'}
      onIconPress={onToggleShown}
    />
    <Text style={styles.hint}>密码为8~16位的大小写、英文和数字</Text>
  </>
);

const styles = StyleSheet.create({
  hint: {
    marginVertical: scaleSize(16),
    marginHorizontal: scaleSize(24),
    fontSize: TEXT_FONTSIZE.TEXT_12_SIZE,
    color: TEXT_COLOR.TEXT_VVIII_COLOR,
  },
});
