/*
 * Changes the password from three typed fields and then makes the user sign in again. `change`
 * trims the input, lets `runAction` check it and sends it; after an answer the stored password is
 * forgotten and the login page opens. Each field is a `PasswordCell`, which controls its own
 * visibility while the page holds the text.
 */
import { useState } from 'react';
import { Keyboard, StyleSheet, Text, View } from 'react-native';
import { FormScroll } from '@/component/forms/FormScroll';
import { SubmitBar } from '@/component/SubmitBar';
import { InputCell } from '@/component/zvComponent/forms/InputCell';
import { AppImages } from '@/component/zvComponent/images';
import { PageHeader } from '@/component/zvComponent/PageHeader';
import { NavigationService } from '@/core/NavigationService';
import { runAction } from '@/core/runAction';
import { AccountApi } from '@/data/login/AccountApi';
import { forgetPassword, orNotice } from '@/data/mine/endSession';
import { isNewPassword, PASSWORD_RULE } from '@/data/mine/password';
import { scaleSize } from '@/utils/ScreenUtil';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/utils/ThemeTokens';

/**
 * Tells the user to try the new password first, because a lost reply leaves it open whether the
 * server made the change.
 */
const LOST_TEXT = '修改密码时未收到回复，密码可能已修改，请先用新密码登录';

export default function ChangePassword() {
  const [oldPassword, setOldPassword] = useState('');
  const [newPassword, setNewPassword] = useState('');
  const [confirmPassword, setConfirmPassword] = useState('');

  const change = () => {
    Keyboard.dismiss();
    // The checks and the request share these trimmed copies, so what is validated is what is sent:
    // " abc1 " is compared and submitted as "abc1". The button tests the untrimmed text, so a
    // field of spaces enables it but arrives here empty.
    const passwords = {
      oldPassword: oldPassword.trim(),
      newPassword: newPassword.trim(),
      confirmPassword: confirmPassword.trim(),
    };
    // Each check pairs a condition that is true when the input is wrong with the message for it.
    // `PASSWORD_RULE` is also printed under the fields, so both places state the same rule.
    runAction({
      checks: [
        [passwords.newPassword !== passwords.confirmPassword, '两次新密码不一致！'],
        [!isNewPassword(passwords.newPassword), PASSWORD_RULE],
        [passwords.oldPassword === passwords.newPassword, '旧密码和新密码不能一致'],
      ],
      request: async () => {
        const answer = await orNotice(AccountApi.changePassword(passwords), LOST_TEXT);
        // Waits for the stored password to be forgotten before the request counts as done, so the
        // login page does not open with the old one. An `undefined` answer skips this, as the old
        // password may still be valid.
        if (answer !== undefined) await forgetPassword();
        return answer;
      },
      success: '密码重置成功，请重新登录',
      onSuccess: NavigationService.resetToLoginPage,
    });
  };

  return (
    <View style={styles.page}>
      <PageHeader title="修改密码" />
      <FormScroll
        bar={
          <SubmitBar
            text="确认修改"
            disabled={!oldPassword || !newPassword || !confirmPassword}
            onPress={change}
          />
        }
      >
        <PasswordCell
          title="旧密码"
          placeholder="请输入旧密码"
          autoComplete="current-password"
          value={oldPassword}
          onChange={setOldPassword}
        />
        <PasswordCell
          title="新密码"
          placeholder="请输入新密码"
          value={newPassword}
          onChange={setNewPassword}
        />
        <PasswordCell
          title="确认密码"
          placeholder="请输入新密码"
          value={confirmPassword}
          onChange={setConfirmPassword}
        />
        <Text style={styles.rule}>{PASSWORD_RULE}</Text>
      </FormScroll>
    </View>
  );
}

interface PasswordCellProps {
  /**
   * Left out for the two new-password fields, which then get the "new-password" default in
   * `PasswordCell`.
   */
  autoComplete?: 'current-password';
  title: string;
  placeholder: string;
  value: string;
  onChange: (text: string) => void;
}

/**
 * Every cell has its own `isHidden`, so revealing one password leaves the other two masked. The
 * default `autoComplete` stands before the spread so that a caller can replace it, whereas
 * `isRequired` and the later props cannot be overridden. The icon label names the action a tap
 * performs, not the current state.
 */
function PasswordCell(props: PasswordCellProps) {
  const [isHidden, setHidden] = useState(true);
  return (
    <InputCell
      autoComplete="new-password"
      {...props}
      isRequired
      isSecret={isHidden}
      icon={isHidden ? AppImages.eyeCloseIcon : AppImages.eyeOpenIcon}
      iconLabel={`${isHidden ? '显示' : '隐藏'}${props.title}`}
      onIconPress={() => setHidden(!isHidden)}
    />
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#FFFFFF' },
  rule: {
    marginVertical: scaleSize(24),
    marginHorizontal: scaleSize(24),
    fontSize: TEXT_FONTSIZE.TEXT_12_SIZE,
    color: TEXT_COLOR.TEXT_VVIII_COLOR,
  },
});
