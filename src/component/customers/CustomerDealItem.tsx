import { Image } from 'expo-image';
import { Pressable, StyleSheet, Text } from 'react-native';
import { RecordCard } from '@/component/records/RecordCard';
import { AppImages, type ImageSource } from '@/component/zvComponent/images';
import { Line } from '@/component/zvComponent/Line';
import { useGrants } from '@/core/grants';
import { NavigationService } from '@/core/NavigationService';
import { OPERATE_REPORT, OPERATE_SUBSCRIBE, OPERATE_TAKELOOK } from '@/state/customerPool/actions';
import type { CustomerDealListItem } from '@/state/customerPool/types';
import { actions } from '@/store/Actions';
import { numberWithComma } from '@/utils/format';
import { type OrderState, subscribeStates } from '@/utils/orderStatus';
import { maskPhones } from '@/utils/RegularUtil';
import { scaleSize } from '@/utils/ScreenUtil';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/utils/ThemeTokens';
import { RecordedSubscriptions } from './RecordedSubscriptions';

const PASSED = 1;
const REJECTED = 2;

const storeLabels = ['报备门店', '带看门店', '成交门店'];

const stamps: Record<NonNullable<OrderState['end']>, ImageSource> = {
  rejected: AppImages.estateOperationStampReject,
  invalid: AppImages.estateOperationStampInvalid,
  withdrawing: AppImages.estateOperationStampInChargeback,
  withdrawn: AppImages.estateOperationStampChargeback,
};

interface CustomerDealItemProps {
  deal: CustomerDealListItem;
  /** Report, viewing or subscription. */
  kind: number;
  /** The row in its list. */
  index: number;
}

/** A report, viewing or subscription of a customer. */
export function CustomerDealItem({ deal, kind, index }: CustomerDealItemProps) {
  const granted = useGrants();
  const { id, status, reportId = '', takeLookId = '' } = deal;
  const state = subscribeStates[status];
  const isOver = !!state?.end;
  const phone = granted('showCustomerPhoneList')
    ? granted('desensitizationCustomerPhoneList')
      ? maskPhones(deal.customPhone)
      : deal.customPhone
    : '';

  const open = () => {
    if (kind === OPERATE_REPORT) NavigationService.goPage({ reportId: id }, 'CustomerReportDetail');
    else if (kind === OPERATE_TAKELOOK)
      NavigationService.goPage({ add: false, id, reportId }, 'CustomerTakeLookDetail');
    else openSubscription(id);
  };
  const openSubscription = (subscribeId: string) =>
    NavigationService.goPage({ id: subscribeId, reportId, takeLookId }, 'CustomeSubscribeDetail');

  const time = (label: string, value: string | null | undefined) => !!value && { label, value };
  const amount = (label: string, value: number | null | undefined) =>
    !!value && { label, value: `￥${numberWithComma(value)}` };
  const subscriptions = deal.subscribeLists ?? [];
  return (
    <RecordCard
      title={deal.estateName}
      tag={state}
      muted={isOver}
      stamp={state?.end && stamps[state.end]}
      rejectReason={status === REJECTED ? (deal.checkRemark ?? '') : undefined}
      rows={[
        { label: '报备单号', value: deal.reportNum, copy: true },
        kind === OPERATE_SUBSCRIBE && { label: '认购编号', value: deal.subscribeNo, copy: true },
        {
          label: '客源',
          value: [deal.customName, phone].filter(Boolean).join(' '),
          lines: 2,
          color: isOver ? undefined : TEXT_COLOR.TEXT_BLUE_CARD_COLOR,
        },
        time('预计到访时间', deal.expectArriveTime),
        time('带看时间', deal.takeLookTime),
        time('认购时间', deal.subscribeTime),
        time('草网签时间', deal.draftTime),
        time('成销时间', deal.finishedSaleTime),
        amount('成交佣金', deal.commission),
        amount('成交GMV', deal.money),
        { label: '楼盘地址', value: deal.estateAddress, lines: 2 },
        { label: storeLabels[kind] ?? '', value: deal.storeName },
        {
          label: '代理商渠道',
          value: deal.cooperativeCompanyName,
          color: isOver ? undefined : TEXT_COLOR.TEXT_BLUE_VII_COLOR,
          grant: 'stateMentShowCompanyName',
        },
      ]}
      actions={[
        kind === OPERATE_REPORT &&
          status === PASSED &&
          !!deal.isTakeLook && {
            text: '查看带看单',
            grant: 'estateOperationReadTookLookBtn',
            onPress: () =>
              NavigationService.goPage({ id: takeLookId, reportId: id }, 'CustomerTakeLookDetail'),
          },
      ]}
      onPress={open}
    >
      {kind === OPERATE_TAKELOOK &&
        status === PASSED &&
        subscriptions.length > 0 &&
        granted('estateOperationReadSubscribeBtn') && (
          <>
            <Line />
            <Pressable
              style={({ pressed }) => [styles.toggle, pressed && styles.pressed]}
              accessibilityRole="button"
              aria-expanded={!!deal.isUnfold}
              onPress={() => actions.customerPoolReloadTakeLookList(index, deal)}
            >
              <Text style={styles.toggleText}>已录认购({subscriptions.length})</Text>
              <Image
                source={deal.isUnfold ? AppImages.estateOperationUp : AppImages.estateOperationDown}
                style={styles.arrow}
              />
            </Pressable>
            {deal.isUnfold && (
              <RecordedSubscriptions
                entries={subscriptions}
                onOpen={({ subscribeId }) => openSubscription(subscribeId)}
              />
            )}
          </>
        )}
    </RecordCard>
  );
}

const styles = StyleSheet.create({
  toggle: {
    height: scaleSize(88),
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: scaleSize(24),
    gap: scaleSize(8),
  },
  pressed: { opacity: 0.5 },
  toggleText: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.TEXT_VVI_COLOR },
  arrow: { width: scaleSize(32), height: scaleSize(32) },
});
