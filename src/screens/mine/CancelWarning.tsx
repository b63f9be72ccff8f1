/*
 * Asks the backend whether the account may be cancelled, and meanwhile shows what cancelling
 * means. The answer decides about the button: open matters lead to `CancelWarningMore`, a pass
 * without any leads straight to the submit page.
 */
import { StyleSheet, Text } from 'react-native';
import { AppStorage } from '@/core/AppStorage';
import { brand } from '@/core/brand';
import { NavigationService } from '@/core/NavigationService';
import { useRecord } from '@/core/useRecord';
import { AccountApi } from '@/data/login/AccountApi';
import { storedUser } from '@/data/mine/userData';
import { scaleSize } from '@/utils/ScreenUtil';
import { FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE } from '@/utils/ThemeTokens';
import { AccountBox, CancelPage } from './CancelPage';

const consequences = [
  '1. 注销后，将自动在认证过门店中离职',
  `2. 无法登录、使用${brand.name}账号，并移除该账号下的 所有登录账号`,
  '3. 该账号下的个人资料和历史信息都将无法找回',
  '4. 会清空账号的所有身份信息和账号信息，包括但不限于用户名、密码手机号以及解除该账号对外授权的绑定关系',
  '5. 您在平台中的历史数据清除，包括关注、浏览记录等将被彻底清除，无法查询或更改',
  '6. 手机号重新注册后依然无法恢复当前数据',
];

/**
 * `CancelWarningMore` goes on through this function too, so both ways reach the submit page with
 * the same parameter.
 */
export const openCancelSubmit = () =>
  NavigationService.goPage({ cellPhone: storedUser().cellPhone ?? '' }, 'CancelWarningSubmit');

/** Explains the consequences of cancelling the account. */
export default function CancelWarning() {
  const check = useRecord({
    id: AppStorage.get('userId') ?? '',
    request: (userId) => AccountApi.cancelAccountInfo({ userId }),
  });
  // Until the record is there, the defaults mean not passed and nothing pending, which hides the
  // button. `message` needs the extra `??` because a default in destructuring replaces undefined
  // but not null.
  const { isPass = false, message } = check.record ?? {};
  const pending = message ?? [];

  // Pending matters come first even after a pass: with `isPass` true and one message the user sees
  // the list, which then offers the next step itself.
  const goOn = () => {
    if (pending.length > 0) NavigationService.goPage({ isPass, message: pending }, 'CancelWarningMore');
    else openCancelSubmit();
  };

  // A failed check turns the button into a retry. A refusal without messages gives no button, as
  // there is nothing to show next.
  return (
    <CancelPage
      next={
        check.hasFailed
          ? { text: '加载失败，点击重新加载', onPress: check.reload }
          : isPass || pending.length > 0
            ? { text: '下一步', onPress: goOn }
            : undefined
      }
    >
      <Text style={styles.opening}>—— 开始注销前，请阅读以下内容 ——</Text>
      <Text style={styles.heading}>
        注销前请认真阅读以下重要提醒。账号注销后，您将无法再使用该账号，包括但不限于如下情况：
      </Text>
      <AccountBox />
      {consequences.map((text) => (
        <Text key={text} style={styles.text}>
          {text}
        </Text>
      ))}
    </CancelPage>
  );
}

const styles = StyleSheet.create({
  opening: {
    textAlign: 'center',
    fontSize: TEXT_FONTSIZE.TEXT_13_SIZE,
    color: TEXT_COLOR.TEXT_VVIII_COLOR,
  },
  heading: {
    fontSize: TEXT_FONTSIZE.TEXT_15_SIZE,
    lineHeight: scaleSize(46),
    fontWeight: FONT_WEIGHT,
    color: TEXT_COLOR.TEXT_VVI_COLOR,
  },
  text: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, lineHeight: scaleSize(44), color: '#666666' },
});
