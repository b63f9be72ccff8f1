/*
 * Lets the user enter an amount and withdraw it to the bound payment account. The page holds the
 * typed text and loads the balance, while `AccountRow` loads and shows the account on its own, so
 * either can fail and be retried without hiding the other. On confirmation the text goes to
 * `withdraw`, which checks the smallest amount, the current balance and the account before it
 * sends anything. It reports back through two callbacks: one reloads the balance, the other
 * empties the field.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { AppImages } from '@/component/zvComponent/images';
import { RetryLine } from '@/component/zvComponent/lists/RetryLine';
import { ScrollPage } from '@/component/zvComponent/lists/ScrollPage';
import { Toast } from '@/component/zvComponent/overlays/Toast';
import { PageHeader } from '@/component/zvComponent/PageHeader';
import { PressableThrottle } from '@/component/zvComponent/PressableThrottle';
import { SearchInput } from '@/component/zvComponent/search/SearchInput';
import { Touchable } from '@/component/zvComponent/Touchable';
import { AppStorage } from '@/core/AppStorage';
import { NavigationService } from '@/core/NavigationService';
import { useRecord } from '@/core/useRecord';
import { PointsActivityApi } from '@/data/pointsActivity/PointsActivityApi';
import { Image } from '@/platform/Image';
import { amountOf } from '@/utils/amounts';
import { priceToFixedAndThousandCut } from '@/utils/format';
import { pixelRatio, scaleSize, setSpText } from '@/utils/ScreenUtil';
import { BACKGROUND_COLOR, LINE_COLOR, TEXT_COLOR, TEXT_FONTSIZE, THEME_COLOR } from '@/utils/ThemeTokens';
import { usePayAccount } from './usePayAccount';
import { withdraw } from './withdraw';

/** Matches amounts in yuan, also while they are being typed, such as "8.". */
const AMOUNT = /^(0|[1-9]\d*)(\.\d{0,2})?$/;

/**
 * The button needs no more than a non-empty amount. The limits are left to `withdraw`: an amount
 * of 8.87 can be confirmed here, but is refused there because it is below 888 cents. The balance
 * on the page may be out of date, so `withdraw` fetches it again, and if it is too small,
 * `onShort` brings the displayed figure up to date.
 */
export default function CashoutDetail() {
  // Kept as text, since a number could not hold an unfinished entry such as "8.". `AMOUNT` matches
  // "0.5" and "8.88", but neither "08" nor "8.888".
  const [amount, setAmount] = useState('');
  const balance = useRecord({
    id: AppStorage.get('userId') ?? '',
    // The balance is wrapped in an object so that a loaded balance of 0 still gives a truthy
    // `record`. The page tests `record` to tell "not loaded", shown as "--", from "nothing to
    // withdraw". An undefined answer is passed on unwrapped and so does not count as a balance.
    request: async (userId) => {
      const cash = await PointsActivityApi.pointActivityEnvelopesBalance({ userId });
      return cash === undefined ? undefined : { cash };
    },
  });
  // This value serves both the balance text and "全部提现". The button puts the plain number into the
  // field, for example "1234.5", because the thousands separators of the displayed text would not
  // match `AMOUNT`. A balance of 0 shows a toast and leaves the field as it is.
  const cash = amountOf(balance.record?.cash);
  // `keyboardShouldPersistTaps="handled"` lets a tap on a button take effect while the keyboard is
  // open, instead of merely closing the keyboard.
  return (
    <View style={styles.page}>
      <PageHeader
        title="红包提现"
        rightTitle="提现记录"
        rightTitleColor={TEXT_COLOR.TEXT_VVV_COLOR}
        rightClick={() => NavigationService.goPage({}, 'CashoutHistoryList')}
      />
      <ScrollPage keyboardShouldPersistTaps="handled">
        <AccountRow />
        <View style={styles.card}>
          <View style={styles.field}>
            <Text style={styles.sign}>¥</Text>
            <SearchInput
              inputStyle={[styles.input, !!amount && styles.typed]}
              aria-label="提现金额"
              value={amount}
              reads="amount"
              pattern={AMOUNT}
              maxLength={10}
              placeholder="请输入提现金额"
              autoFocus={false}
              clearable
              cleansStyle={styles.cross}
              onChangeText={setAmount}
            />
          </View>
          {balance.hasFailed ? (
            <RetryLine what="余额" onRetry={balance.reload} />
          ) : (
            <View style={styles.balance}>
              <Text style={styles.grey}>
                {`当前可提现${balance.record ? priceToFixedAndThousandCut(cash, '') : '--'}元`}
              </Text>
              <Touchable
                accessibilityRole="button"
                disabled={!balance.record}
                hitSlop={12}
                onPress={() => (cash ? setAmount(String(cash)) : Toast.show('无可提现金额'))}
              >
                <Text style={styles.all}>全部提现</Text>
              </Touchable>
            </View>
          )}
        </View>
        <PressableThrottle
          disabled={!amount}
          style={[styles.button, !amount && styles.inert]}
          onPress={() => withdraw({ amount, onShort: balance.reload, onDone: () => setAmount('') })}
        >
          <Text style={styles.buttonText}>确认提现</Text>
        </PressableThrottle>
        <Text style={styles.notice}>
          提现须知：满8.88元可提现，受提现方式影响，到账时间可能稍有延迟，请留意提现平台的到账信息。
        </Text>
      </ScrollPage>
    </View>
  );
}

/**
 * Shows the account that will receive the money and opens the page where it is managed.
 */
function AccountRow() {
  const { account, hasFailed, reload } = usePayAccount();
  if (hasFailed) return <RetryLine what="账户" onRetry={reload} />;
  // Undefined must not be shown as unbound: until the account is known, both grey texts stay
  // empty. Null then gives "未绑定" and the request to bind an account.
  const isKnown = account !== undefined;
  return (
    <PressableThrottle
      style={styles.account}
      onPress={() => NavigationService.goPage({}, 'CashoutAccountManage')}
    >
      <Image source={AppImages.alipayIcon} style={styles.icon} />
      <View style={styles.texts}>
        <Text style={styles.service}>支付宝</Text>
        <Text style={styles.grey} numberOfLines={1}>
          {isKnown ? account?.accountName || '未绑定' : ''}
        </Text>
      </View>
      <Text style={styles.grey}>{isKnown && (account ? '帐号管理' : '请绑定收款账户')}</Text>
      <Image source={AppImages.arrowRightIcon} style={styles.arrow} />
    </PressableThrottle>
  );
}

/**
 * `typed` and `inert` are laid over `input` and `button`, and the later style wins. The
 * placeholder thus has the smaller font of `input`, and typed digits the larger one.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: BACKGROUND_COLOR.BACKGROUND_VI_COLOR },
  account: {
    minHeight: scaleSize(144),
    marginTop: scaleSize(16),
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleSize(16),
    paddingHorizontal: scaleSize(24),
    backgroundColor: '#FFFFFF',
  },
  icon: { width: scaleSize(72), height: scaleSize(72) },
  texts: { flex: 1, gap: scaleSize(8) },
  service: { fontSize: TEXT_FONTSIZE.TEXT_16_SIZE, color: TEXT_COLOR.TEXT_VVI_COLOR },
  grey: { fontSize: TEXT_FONTSIZE.TEXT_13_SIZE, color: TEXT_COLOR.TEXT_VVIII_COLOR },
  arrow: { width: scaleSize(32), height: scaleSize(32) },
  card: { marginTop: scaleSize(16), paddingHorizontal: scaleSize(24), backgroundColor: '#FFFFFF' },
  field: {
    height: scaleSize(136),
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleSize(16),
    borderBottomWidth: pixelRatio(1),
    borderBottomColor: LINE_COLOR.LINE_EEEEEE,
  },
  sign: { fontSize: setSpText(48), fontWeight: 'bold', color: TEXT_COLOR.TEXT_VVI_COLOR },
  input: { height: scaleSize(96), fontSize: setSpText(32) },
  cross: { left: scaleSize(8), width: scaleSize(36), height: scaleSize(36) },
  typed: { fontSize: setSpText(48), fontWeight: 'bold' },
  balance: {
    height: scaleSize(96),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  all: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: THEME_COLOR },
  button: {
    height: scaleSize(96),
    marginTop: scaleSize(64),
    marginHorizontal: scaleSize(24),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: scaleSize(48),
    backgroundColor: THEME_COLOR,
  },
  inert: { backgroundColor: '#CCCCCC' },
  buttonText: { fontSize: TEXT_FONTSIZE.TEXT_16_SIZE, fontWeight: 'bold', color: '#FFFFFF' },
  notice: {
    margin: scaleSize(24),
    fontSize: TEXT_FONTSIZE.TEXT_12_SIZE,
    lineHeight: scaleSize(40),
    color: TEXT_COLOR.TEXT_VVIII_COLOR,
  },
});
