/*
 * Shows whether a payment account is bound and leads on from there: to the detail page if there is
 * one, or into the binding flow if there is none. `usePayAccount` supplies the state, and a failed
 * load replaces the row with a retry line. Leaving the page also ends a binding in progress.
 */
import { useEffect } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { AppImages } from '@/component/zvComponent/images';
import { RetryLine } from '@/component/zvComponent/lists/RetryLine';
import { Toast } from '@/component/zvComponent/overlays/Toast';
import { PageHeader } from '@/component/zvComponent/PageHeader';
import { PressableThrottle } from '@/component/zvComponent/PressableThrottle';
import { NavigationService } from '@/core/NavigationService';
import { Image } from '@/platform/Image';
import { scaleSize } from '@/utils/ScreenUtil';
import { BACKGROUND_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/utils/ThemeTokens';
import { AlipayBindingDialog } from './AlipayBindingDialog';
import { bindAlipay } from './bindAlipay';
import { usePayAccount } from './usePayAccount';

export default function CashoutAccountManage() {
  const { account, hasFailed, reload } = usePayAccount();
  // The effect returns `hide` as its cleanup, so the dialog closes when the page unmounts. Closing
  // it runs the callback with which `bindAlipay` gives up waiting for the user's consent.
  useEffect(() => AlipayBindingDialog.hide, []);
  return (
    <View style={styles.page}>
      <PageHeader title="帐号管理" />
      {hasFailed ? (
        <RetryLine what="账户" onRetry={reload} />
      ) : (
        <PressableThrottle
          style={styles.row}
          onPress={() => {
            // The checks separate three states: an account, null for none, and undefined for not
            // yet known.
            if (account) return NavigationService.goPage({}, 'CashoutAccountDetail');
            // The strict comparison matters: with a plain falsy test, a tap during loading would
            // start binding although an account may already exist.
            if (account === null) return bindAlipay();
            Toast.show('正在加载，请稍候');
            return false;
          }}
        >
          <Image source={AppImages.alipayIcon} style={styles.icon} />
          <Text style={styles.title}>绑定支付宝账号</Text>
          {account !== undefined && <Text style={styles.state}>{account ? '已绑定' : '未绑定'}</Text>}
          <Image source={AppImages.arrowRightIcon} style={styles.arrow} />
        </PressableThrottle>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: BACKGROUND_COLOR.BACKGROUND_VI_COLOR },
  row: {
    height: scaleSize(120),
    marginTop: scaleSize(16),
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleSize(16),
    paddingHorizontal: scaleSize(24),
    backgroundColor: '#FFFFFF',
  },
  icon: { width: scaleSize(56), height: scaleSize(56) },
  title: { flex: 1, fontSize: TEXT_FONTSIZE.TEXT_16_SIZE, color: TEXT_COLOR.TEXT_VVI_COLOR },
  state: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.TEXT_VVIII_COLOR },
  arrow: { width: scaleSize(32), height: scaleSize(32) },
});
