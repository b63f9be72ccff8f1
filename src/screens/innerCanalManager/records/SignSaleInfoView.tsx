/*
 * Lays out a draft contract or a sale, which share the `SignSaleDetail` type, on one sheet.
 * `isSale` decides whether the sheet links onward to the sale and whether the sale's photos are
 * shown regardless of `order.isSell`. The remaining props are only passed along to `openRecord`.
 */
import { ContractSection } from '@/component/orders/detail/ContractSection';
import { OrderSheet } from '@/component/orders/detail/OrderSheet';
import { PhotoGroup } from '@/component/records/PhotoGroup';
import { RecordRows } from '@/component/records/RecordRows';
import { Section } from '@/component/records/Section';
import { OrderKind } from '@/data/estateOperation/codes';
import type { SignSaleDetail } from '@/data/estateOperation/types';
import { signSaleCodes, signSaleStates, wordedState } from '@/utils/orderStatus';
import { openRecord } from './openRecord';
import { RecordHead } from './RecordHead';
import { sentYuan } from './sentYuan';

interface SignSaleInfoViewProps {
  order: SignSaleDetail;
  isSale: boolean;
  /**
   * With `subscribeId`, this is gathered into `chain`: the ids of the deal's earlier orders, which
   * the sale's page needs next to its own `sellId`.
   */
  reportId: string;
  subscribeId: string;
}

/** A draft contract (草网签) or a sale, as shown to the store's channel staff. */
export function SignSaleInfoView({ order, isSale, ...chain }: SignSaleInfoViewProps) {
  // The default replaces only undefined, not null; both the commission row and each contract
  // section use the result. A missing or zero `area` leaves its row without a value, so no bare
  // "m²" appears, while 89 is shown as "89m²".
  const { status, area, commission = '', sellId } = order;
  return (
    <OrderSheet
      actions={[
        !isSale &&
          status === signSaleCodes.passed &&
          !!sellId && {
            text: '查看成销单',
            // Reached only from a passed draft that already has a `sellId`. A sale gets no such
            // link, as it would lead to itself.
            onPress: () => openRecord(OrderKind.finishedSale, { ...chain, sellId }),
          },
      ]}
    >
      <RecordHead state={wordedState(signSaleStates, order)} order={order} />
      <Section title="楼盘信息">
        <RecordRows
          rows={[
            { label: '楼盘名称', value: order.newHouseName, lines: 2 },
            { label: '房间', value: order.roomInfo, lines: 2 },
            { label: '建筑面积', value: area ? `${area}m²` : '' },
            { label: '成交佣金', value: sentYuan(commission) },
            { label: '成交奖', value: sentYuan(order.dealPrize) },
          ]}
        />
      </Section>
      {[...(order.initialInfoArr ?? []).entries()].map(([position, entry]) => (
        <ContractSection key={position} entry={entry} timeWord="日期" amount={commission} />
      ))}
      {(isSale || order.isSell) && (
        <Section title="成销单">
          <PhotoGroup title="成销单" photos={order.sellVO?.fileList} isFirst />
        </Section>
      )}
    </OrderSheet>
  );
}
