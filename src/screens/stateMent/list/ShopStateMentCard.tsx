/*
 * Shows one store order as a card in a list, with tags for its kind, a status and up to three
 * rows. The status comes from the audit flow and the settlement way, and its text also travels to
 * the detail page when the card is tapped. A combined order can be split again from the card while
 * the operator has not confirmed it.
 */
import { StyleSheet, View } from 'react-native';
import { RecordCard } from '@/component/records/RecordCard';
import { Tag } from '@/component/records/Tag';
import { Total } from '@/component/settlement/Total';
import { useGrants } from '@/core/grants';
import { NavigationService } from '@/core/NavigationService';
import { runAction } from '@/core/runAction';
import { StateMentApi } from '@/data/stateMent/StateMentApi';
import type { CombinationOrder } from '@/data/stateMent/types';
import { isAdvance } from '@/utils/orderStatus';
import { scaleSize } from '@/utils/ScreenUtil';
import { stateMentShopStatus } from '@/utils/statusFlow';
import { TEXT_COLOR, THEME_COLOR } from '@/utils/ThemeTokens';

const COMBINATION = 2;
/** The code for 回款垫佣 in `settlementWay`. */
const ADVANCE_ON_PAYMENT = 4;

/**
 * Undoes a combination by its id; `runAction` gets the texts for the waiting, success and failure
 * cases.
 */
const splitCombination = (combinationId: string) =>
  runAction({
    loading: '取消中...',
    request: () => StateMentApi.combinationRevocation({ combinationId }),
    success: '取消成功',
    failure: '取消失败',
  });

export function ShopStateMentCard({ order }: { order: CombinationOrder }) {
  const granted = useGrants();
  const { combinationId = '', settlementWay, settlementAuditFlow } = order;
  const isCombination = order.orderType === COMBINATION;
  const isAdvanced = isAdvance(settlementWay);
  // The more specific tag is for users without the `stateMentReportDimension` grant; those who
  // hold it see the general 垫佣单.
  const tellsWay = settlementWay === ADVANCE_ON_PAYMENT && !granted('stateMentReportDimension');
  // Conditions that fail leave false in the array, and the filter removes it, so the length tells
  // whether the tag row is needed. An order of type 2 that is also advanced gets two tags; a plain
  // order gets none and no empty row.
  const kinds = [isCombination && '组合单', isAdvanced && (tellsWay ? '回款垫佣单' : '垫佣单')].filter(
    Boolean,
  );
  // `currentFlow` may be missing, so the uses below read it with `?.` and leave the tag and the
  // status param undefined.
  const step = stateMentShopStatus(settlementAuditFlow, isAdvanced).currentFlow;
  return (
    <RecordCard
      title={order.combinationNo}
      tag={{ text: step?.listStatusText, color: step?.statusStyle.color }}
      rows={[
        kinds.length > 0 && (
          <View key="kinds" style={styles.kinds}>
            {kinds.map((kind) => (
              <Tag key={String(kind)} text={String(kind)} {...kindLook} />
            ))}
          </View>
        ),
        !!order.storeName && { label: '门店名称', value: order.storeName, lines: 3 },
        !!order.houseName && { label: '楼盘名称', value: order.houseName, lines: 3 },
        { label: '本次总计可结', value: <Total amount={order.totalCommission} /> },
      ]}
      actions={[
        isCombination &&
          !settlementAuditFlow?.operatorConfirm && {
            text: '取消组合',
            grant: 'stateMentAddCombinationOrder',
            // Offered only for combined orders and only until `operatorConfirm` is set; a missing
            // audit flow counts as not confirmed.
            onPress: () => splitCombination(combinationId),
          },
      ]}
      onPress={() =>
        NavigationService.goPage(
          { combinationId, status: step?.listStatusText, isShop: true },
          'StateMentShopDetail',
        )
      }
    />
  );
}

const kindLook = { color: TEXT_COLOR.TEXT_WHITE_VII_COLOR, backgroundColor: THEME_COLOR };

const styles = StyleSheet.create({
  kinds: { flexDirection: 'row', gap: scaleSize(12), paddingHorizontal: scaleSize(24) },
});
