/*
 * Shows the points activity page: balances, sign-in panel, links to history pages, lucky wheel,
 * tasks and products. A single record from `usePointsActivity` decides which sections appear, and
 * sections whose flag or data is missing stay hidden. While the record is unknown the balances
 * show dashes, with a spinner or a retry line below them. `RedBox` and `BanNotice` stand outside
 * the scrolling part, so they don't move with it.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useRef } from 'react';
import { ActivityIndicator, StyleSheet, Text, View } from 'react-native';
import { AppImages } from '@/component/zvComponent/images';
import { RetryLine } from '@/component/zvComponent/lists/RetryLine';
import { ScrollPage } from '@/component/zvComponent/lists/ScrollPage';
import { Dialog, type DialogHandle } from '@/component/zvComponent/overlays/Dialog';
import { PageHeader } from '@/component/zvComponent/PageHeader';
import { PressableThrottle } from '@/component/zvComponent/PressableThrottle';
import { NavigationService } from '@/core/NavigationService';
import { useFirstAnswer } from '@/core/useFirstAnswer';
import { Image } from '@/platform/Image';
import { windowInsets } from '@/platform/windowInsets';
import { actions } from '@/store/Actions';
import { priceToFixedAndThousandCut } from '@/utils/format';
import { scaleSize, setSpText } from '@/utils/ScreenUtil';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/utils/ThemeTokens';
import { ProductGrid } from './ProductGrid';
import { RED_BOX_ROOM, RedBox } from './RedBox';
import { SignInPanel } from './SignInPanel';
import { TaskList } from './TaskList';
import { usePointsActivity } from './usePointsActivity';

/**
 * `as const` keeps the literal types, so that `icon` can index `AppImages` and `page` is checked
 * as a route name. `page` is also the React key of the entry, so two entries can't share a page.
 */
const entries = [
  { text: '红包提现', icon: 'pointActivityCashoutIcon', page: 'CashoutDetail' },
  { text: '积分明细', icon: 'pointActivityAddHistoryIcon', page: 'PointsAddHistoryList' },
  { text: '兑奖记录', icon: 'pointActivityExchangeHistoryIcon', page: 'PointsExchangeHistoryList' },
] as const;

/**
 * The record is the page's one source of data. `SignInPanel` and `TaskList` get their parts of it
 * as props, while `ProductGrid` loads its own list and can fail without affecting the rest.
 */
export default function PointsActivity() {
  const { record, hasFailed, reload } = usePointsActivity();
  // Before the record arrives these three are undefined, which the conditions below treat like a
  // switched-off section.
  const { isAbleTurnPlate, turnPlateVO, signInVO } = record ?? {};
  // A failed load counts as an answer too, because the entries need nothing from the record and
  // should be reachable without it. Until then they are held back, so that they don't show up
  // first and get pushed down by the sign-in panel.
  const hasEntries = useFirstAnswer(!!record || hasFailed);
  // Preloads the data of `LuckyWheel`.
  useEffect(() => {
    // Runs when the flag turns true, not on each render. A failure is swallowed because this is
    // merely a preload: the user hasn't asked for the wheel yet, so there is nothing to report
    // here.
    if (isAbleTurnPlate) actions.getLuckWheelDetail().catch(() => undefined);
  }, [isAbleTurnPlate]);

  // The background image comes first, so that its later siblings are painted over it. A failure
  // takes precedence over the spinner, and the spinner needs a missing record, so a reload with a
  // record at hand shows neither. The wheel button stays usable without an `imageUrl`, as its
  // style has a colour and a fixed height.
  return (
    <View style={styles.page}>
      <Image source={AppImages.signInPointBg} style={StyleSheet.absoluteFill} contentFit="cover" />
      <PageHeader
        midView={
          <View style={styles.titleRoom}>
            <Text style={styles.title} numberOfLines={1} role="heading">
              注册领红包 积分兑黄金
            </Text>
          </View>
        }
        containStyle={styles.header}
        hideUnderLine
      />
      <ScrollPage contentContainerStyle={styles.content} showsVerticalScrollIndicator={false}>
        <View style={[styles.card, styles.balances]}>
          <Balance
            icon="signInPointMoneyIcon"
            title="账户现金"
            text={record && `¥ ${priceToFixedAndThousandCut(record.account, '')}`}
          />
          <View style={styles.divider} />
          <Balance icon="signInPointsIcon" title="账户积分" text={record && String(record.point ?? 0)} />
        </View>
        {hasFailed ? (
          <View style={styles.card}>
            <RetryLine what="活动" onRetry={reload} />
          </View>
        ) : (
          !record && <ActivityIndicator color="#FFFFFF" accessibilityLabel="加载中" style={styles.loading} />
        )}
        {!!signInVO?.signInDayList?.length && <SignInPanel signIn={signInVO} />}
        {hasEntries && (
          <View style={[styles.card, styles.entries]}>
            {entries.map(({ text, icon, page }) => (
              <PressableThrottle
                key={page}
                style={styles.entry}
                onPress={() => NavigationService.goPage({}, page)}
              >
                <Image source={AppImages[icon]} style={styles.entryIcon} />
                <Text style={styles.entryText}>{text}</Text>
              </PressableThrottle>
            ))}
          </View>
        )}
        {!!isAbleTurnPlate && (
          <PressableThrottle
            accessibilityLabel="幸运大转盘"
            style={styles.wheel}
            onPress={() => NavigationService.goPage({}, 'LuckyWheel')}
          >
            {!!turnPlateVO?.imageUrl && (
              <Image
                source={{ uri: turnPlateVO.imageUrl }}
                style={StyleSheet.absoluteFill}
                contentFit="cover"
              />
            )}
          </PressableThrottle>
        )}
        {record && <TaskList detail={record} />}
        {!!record?.isAbleExChange && <ProductGrid />}
      </ScrollPage>
      {!!record?.isAbleRegister && <RedBox isNew={!!record.isCollarMoney} />}
      {!!record?.isUserBanned && <BanNotice />}
    </View>
  );
}

/**
 * `icon` is limited to the two image keys in use, so a wrong key fails at compile time.
 */
interface BalanceProps {
  icon: 'signInPointMoneyIcon' | 'signInPointsIcon';
  title: string;
  /** Undefined while unknown. */
  text: string | undefined;
}

/**
 * `??` replaces just a missing text: a loaded balance of zero points arrives as the string "0" and
 * is shown, while an unknown one becomes "--". Long amounts shrink to stay on one line beside the
 * other balance.
 */
const Balance = ({ icon, title, text }: BalanceProps) => (
  <View style={styles.balance}>
    <View style={styles.balanceTitle}>
      <Image source={AppImages[icon]} style={styles.balanceIcon} />
      <Text style={styles.balanceName}>{title}</Text>
    </View>
    <Text style={styles.amount} numberOfLines={1} adjustsFontSizeToFit>
      {text ?? '--'}
    </Text>
  </View>
);

/** Tells users that they are banned, whenever the page is in front. They can only go back. */
function BanNotice() {
  // The dialog is opened and closed through its handle, because it must follow the page's focus
  // and not just the mounting of this component.
  const dialog = useRef<DialogHandle>(null);
  // The callback needs a stable identity: without `useCallback`, each render would pass a new
  // function and the effect would close and reopen the dialog. With the empty dependency list it
  // reruns just when focus changes.
  useFocusEffect(
    useCallback(() => {
      // Returning to the page opens the notice again, even if it was closed when the page lost
      // focus.
      dialog.current?.open();
      // Runs on blur and on unmount, so the notice doesn't stay above another page. On unmount the
      // ref may already be cleared, hence the optional call.
      return () => dialog.current?.close();
    }, []),
  );
  // Confirm and cancel both leave the page, so neither button gives access to the activity.
  return (
    <Dialog
      ref={dialog}
      content="您已被管理员封禁，暂时无法参与门店活动"
      contentStyle={styles.notice}
      onConfirm={NavigationService.goBack}
      onCancel={NavigationService.goBack}
    />
  );
}

/**
 * `content` adds the bottom inset to `RED_BOX_ROOM` because `RedBox` is itself raised by that
 * inset; change the two together. The padding is there whether or not the box is shown. The fixed
 * `height` of `wheel` gives its absolutely placed picture an area to fill.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#FF7A3D' },
  header: { backgroundColor: 'transparent' },
  /** Lets the long title use the empty space beside the back arrow. */
  titleRoom: { width: scaleSize(520) },
  title: {
    textAlign: 'center',
    fontSize: TEXT_FONTSIZE.TEXT_18_SIZE,
    fontWeight: '500',
    color: TEXT_COLOR.TEXT_VVI_COLOR,
  },
  content: {
    gap: scaleSize(24),
    paddingTop: scaleSize(16),
    paddingHorizontal: scaleSize(24),
    paddingBottom: RED_BOX_ROOM + windowInsets.bottom,
  },
  card: { borderRadius: scaleSize(24), backgroundColor: '#FFFFFF', overflow: 'hidden' },
  /** As high as `RetryLine`, so that a retry doesn't move the entries. */
  loading: { height: scaleSize(88) },
  balances: { flexDirection: 'row', alignItems: 'center', paddingVertical: scaleSize(32) },
  divider: { width: 1, height: scaleSize(72), backgroundColor: '#FFE3D1' },
  balance: { flex: 1, alignItems: 'center', gap: scaleSize(8), paddingHorizontal: scaleSize(16) },
  balanceTitle: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(8) },
  balanceIcon: { width: scaleSize(40), height: scaleSize(40) },
  balanceName: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.TEXT_VVV_COLOR },
  amount: { fontSize: setSpText(48), fontWeight: 'bold', color: TEXT_COLOR.TEXT_VVI_COLOR },
  entries: { flexDirection: 'row', paddingVertical: scaleSize(24) },
  entry: { flex: 1, alignItems: 'center', gap: scaleSize(12) },
  entryIcon: { width: scaleSize(88), height: scaleSize(88) },
  entryText: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.TEXT_VVI_COLOR },
  wheel: {
    height: scaleSize(188),
    borderRadius: scaleSize(24),
    backgroundColor: '#FF9A5A',
    overflow: 'hidden',
  },
  notice: { textAlign: 'center' },
});
