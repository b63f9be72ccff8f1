import { StyleSheet, Text } from 'react-native';
import { InputCell, SEND_MSG_TYPE } from '@/component/zvComponent/forms/InputCell';
import { AppImages } from '@/component/zvComponent/images';
import { Toast } from '@/component/zvComponent/layers/Toast';
import { RegularUtil } from '@/utils/RegularUtil';
import { scaleSize } from '@/utils/ScreenUtil';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/utils/ThemeTokens';

interface FieldProps {
  value: string;
  onChange: (text: string) => void;
}

export const PhoneField = ({ value, onChange }: FieldProps) => (
  <InputCell
    lable="手机号"
    placeholder="请输入"
    keyboardType="numeric"
    maxLength={11}
    showClearIcon
    inputText={value}
    inputChange={onChange}
  />
);

interface CodeFieldProps extends FieldProps {
  /** Where the code goes. */
  phone: string;
  onRequest: () => void;
}

/** The code of the text message that proves the phone number. */
export function CodeField({ value, onChange, phone, onRequest }: CodeFieldProps) {
  const requestCode = () => {
    const isPhone = RegularUtil.checkout_mobliePhone(phone);
    if (isPhone) onRequest();
    else Toast.show('请输入正确的手机号！');
    return isPhone;
  };
  return (
    <InputCell
      lable="验证码"
      type={SEND_MSG_TYPE}
      placeholder="请输入验证码"
      keyboardType="numeric"
      maxLength={6}
      inputText={value}
      inputChange={onChange}
      pressGetCodeBtn={requestCode}
    />
  );
}

interface NewPasswordFieldProps extends FieldProps {
  isShown: boolean;
  onToggleShown: () => void;
}

export const NewPasswordField = ({ value, onChange, isShown, onToggleShown }: NewPasswordFieldProps) => (
  <>
    <InputCell
      lable="设置密码"
      placeholder="请输入"
      maxLength={16}
      showClearIcon
      secureTextEntry={!isShown}
      inputText={value}
      inputChange={onChange}
      iconResource={isShown ? AppImages.loginEyeOpenGrayImage : AppImages.loginEyeCloseGrayImage}
      iconLabel={isShown ? '隐藏密码' : '显示密码'}
      onIconPressed={onToggleShown}
    />
    <Text style={styles.hint}>密码为8~16位的大小写、英文和数字</Text>
  </>
);

const styles = StyleSheet.create({
  hint: {
    marginVertical: scaleSize(16),
    marginHorizontal: scaleSize(32),
    fontSize: TEXT_FONTSIZE.TEXT_12_SIZE,
    color: TEXT_COLOR.TEXT_VVIII_COLOR,
  },
});
