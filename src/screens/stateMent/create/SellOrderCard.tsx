/*
 * Shows a sale as a card in the list from which a statement's sales are picked. It only formats
 * the sale's fields into rows; the picked state and the tap handler pass straight through to
 * `RecordCard`. The agency row carries a `grant`, the same one as in `SaleLine`, so both places
 * name the same permission.
 */
import { RecordCard } from '@/component/records/RecordCard';
import { SalePeople } from '@/component/settlement/SalePeople';
import type { SellOrder } from '@/data/stateMent/sales';
import { yuan } from '@/utils/format';
import { developersSettleTypeDesc, settlementWayDesc } from '@/utils/orderStatus';
import { TEXT_COLOR } from '@/utils/ThemeTokens';

interface SellOrderCardProps {
  order: SellOrder;
  /**
   * Optional, like `onPick`, because the list may render a row without any picking props.
   */
  picked?: boolean;
  onPick?: () => void;
}

/** A sale that a statement can settle. */
export const SellOrderCard = ({ order, ...pick }: SellOrderCardProps) => (
  <RecordCard
    title={order.houseName}
    {...pick}
    rows={[
      <SalePeople
        key="people"
        customerName={order.customName}
        customerPhones={order.customPhone}
        isPhoneOptional
        agentName={order.agentName}
        agentPhone={order.agentPhone}
      />,
      { label: '报备单号', value: order.reportNo, copy: true },
      { label: '认购编号', value: order.subscribeNum, copy: true },
      { label: '成销时间', value: order.sellTime },
      { label: '成交佣金', value: yuan(order.commission) },
      { label: '成交GMV', value: yuan(order.gmv) },
      { label: '楼盘地址', value: order.houseAddress, lines: 3 },
      { label: '成交门店', value: order.storeName, lines: 3 },
      { label: '门店结佣方式', value: settlementWayDesc(order.settlementWay) },
      {
        label: '代理商渠道',
        value: order.cooperativeCompanyName,
        lines: 3,
        color: TEXT_COLOR.TEXT_BLUE_VIII_COLOR,
        grant: 'stateMentShowCompanyName',
      },
      { label: '开发商结算方式', value: developersSettleTypeDesc(order.developersSettleType) },
    ]}
  />
);
