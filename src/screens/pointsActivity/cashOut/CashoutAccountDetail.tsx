/*
 * Shows the bound payment account and lets the user unbind it. The account comes from
 * `usePayAccount`, and the button passes it to `unbind`, which asks for confirmation before the
 * request. Success clears the account in the store that the hook reads, so this page and the
 * others using the hook see the change.
 */
import { StyleSheet, Text, View } from 'react-native';
import { Button } from '@/component/zvComponent/Button';
import { PageHeader } from '@/component/zvComponent/PageHeader';
import { SeparatorLine } from '@/component/zvComponent/SeparatorLine';
import { AppStorage } from '@/core/AppStorage';
import { NavigationService } from '@/core/NavigationService';
import { runAction } from '@/core/runAction';
import { PointsActivityApi } from '@/data/pointsActivity/PointsActivityApi';
import type { PayAccount } from '@/data/pointsActivity/types';
import { actions } from '@/store/Actions';
import { scaleSize } from '@/utils/ScreenUtil';
import { BACKGROUND_COLOR, FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE } from '@/utils/ThemeTokens';
import { usePayAccount } from './usePayAccount';

/**
 * Takes the account as an argument, so the request concerns the one that was on the page at the
 * tap.
 */
const unbind = (account: PayAccount) =>
  runAction({
    question: '您确认解绑支付宝账户吗？',
    loading: '解绑中...',
    // `userId` follows the spread, so the stored user id wins over a field of that name in the
    // account.
    request: () =>
      PointsActivityApi.pointActivityEnvelopesUnboundAgentAccount({
        ...account,
        userId: AppStorage.get('userId') ?? '',
      }),
    failure: '解绑失败',
    // Null states that no account is bound. Undefined would mean unknown, and the pages would no
    // longer show "未绑定".
    onSuccess: () => actions.updatePointsActivityParam('accountInfo', null),
    next: NavigationService.goBack,
  });

/**
 * While the account is undefined, the name stays blank and the button is disabled. Null disables
 * the button too, but shows "未绑定".
 */
export default function CashoutAccountDetail() {
  const { account } = usePayAccount();
  return (
    <View style={styles.page}>
      <PageHeader title="已绑定账户" />
      <View style={styles.card}>
        <Text style={styles.title} role="heading">
          支付宝账号
        </Text>
        <SeparatorLine />
        <View style={styles.row}>
          <Text style={styles.label}>已绑定支付宝账号</Text>
          <Text style={styles.name} numberOfLines={1}>
            {account === null ? '未绑定' : account?.accountName}
          </Text>
        </View>
      </View>
      <Button
        type={account ? 'primary' : 'disabled'}
        disabled={!account}
        size="large"
        text="解除绑定"
        style={styles.button}
        onPress={() => account && unbind(account)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: BACKGROUND_COLOR.BACKGROUND_VI_COLOR },
  card: { marginTop: scaleSize(16), paddingHorizontal: scaleSize(24), backgroundColor: '#FFFFFF' },
  title: {
    fontSize: TEXT_FONTSIZE.TEXT_16_SIZE,
    lineHeight: scaleSize(100),
    fontWeight: FONT_WEIGHT,
    color: TEXT_COLOR.TEXT_VVI_COLOR,
  },
  row: { height: scaleSize(112), flexDirection: 'row', alignItems: 'center', gap: scaleSize(24) },
  label: { fontSize: TEXT_FONTSIZE.TEXT_15_SIZE, color: TEXT_COLOR.TEXT_VVV_COLOR },
  name: {
    flex: 1,
    textAlign: 'right',
    fontSize: TEXT_FONTSIZE.TEXT_15_SIZE,
    color: TEXT_COLOR.TEXT_VVI_COLOR,
  },
  button: {
    width: 'auto',
    marginTop: scaleSize(64),
    marginHorizontal: scaleSize(24),
    borderRadius: scaleSize(48),
  },
});
