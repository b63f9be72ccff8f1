/*
 * Lays out a draft contract or a sale from top to bottom: status, home and amounts, one section
 * per contract entry, then the sale papers. One component serves both kinds, and `isSale` decides
 * whether the sale papers are forced to appear and where a rejection is explained.
 */
import { StyleSheet, View } from 'react-native';
import { AmountCells } from '@/component/orders/detail/AmountCells';
import { ContractSection } from '@/component/orders/detail/ContractSection';
import { OrderSheet } from '@/component/orders/detail/OrderSheet';
import { RejectBox } from '@/component/orders/detail/RejectBox';
import { PhotoGroup } from '@/component/records/PhotoGroup';
import { RecordRows } from '@/component/records/RecordRows';
import { RecordStatus } from '@/component/records/RecordStatus';
import { Section } from '@/component/records/Section';
import type { SignSaleDetail } from '@/data/estateOperation/types';
import { signSaleCodes, signSaleStates } from '@/utils/orderStatus';
import { scaleSize } from '@/utils/ScreenUtil';
import { TEXT_COLOR } from '@/utils/ThemeTokens';

interface OperationSignSaleInfoViewProps {
  /**
   * Any field may be missing, so the name, the contract entries and the sale papers are read with
   * fallbacks or optional access.
   */
  order: Partial<SignSaleDetail>;
  /**
   * For a draft contract the sale section still appears if the order has `isSell` set.
   */
  isSale: boolean;
}

/**
 * The entry type under which the rejection of a draft contract is shown.
 */
const ONLINE_CONTRACT = 2;

/** A draft contract (草网签) or a sale: the home, its amounts and the signed papers. */
export function OperationSignSaleInfoView({ order, isSale }: OperationSignSaleInfoViewProps) {
  // `area` and `invoice` are turned into text below. An area of 89 becomes '89m²', while 0 or a
  // missing area gives an empty string. Only an `invoice` of 1 reads '是'; every other value, also
  // a missing one, reads '否'.
  const { status, area, commission, companyIncome, signAmount, dealPrize, invoice, payment } = order;
  // The rejection has a different place for each kind: a rejected sale explains it in the sale
  // section, a rejected draft contract inside its entries of type `ONLINE_CONTRACT`. Both tests
  // include `isSale`, so the two places are never used together.
  const isRejected = status === signSaleCodes.rejected;
  return (
    <OrderSheet>
      <RecordStatus state={signSaleStates[status ?? -1]} />
      <Section title={`楼盘名称：${order.newHouseName ?? ''}`}>
        <RecordRows
          rows={[
            {
              label: '代理商渠道',
              value: order.cooperativeCompanyName,
              lines: 10,
              color: TEXT_COLOR.TEXT_BLUE_VII_COLOR,
              grant: 'stateMentShowCompanyName',
            },
            { label: '房间', value: order.roomInfo, lines: 2 },
            { label: '建筑面积', value: area ? `${area}m²` : '' },
          ]}
        />
        <View style={styles.amounts}>
          <AmountCells
            amounts={[
              ['成交佣金', commission],
              ['公司收入', companyIncome],
              ['成交GMV', signAmount],
              ['成交奖', dealPrize],
              ['成交奖开票', { text: invoice === 1 ? '是' : '否' }],
              ['供应商打款', payment],
            ]}
          />
        </View>
      </Section>
      {[...(order.initialInfoArr ?? []).entries()].map(([position, entry]) => (
        <ContractSection key={position} entry={entry} timeWord="时间">
          {!isSale && isRejected && entry.type === ONLINE_CONTRACT && <RejectBox {...order} />}
        </ContractSection>
      ))}
      {(isSale || order.isSell) && (
        <Section title="成销单">
          <PhotoGroup title="成销单" photos={order.sellVO?.fileList} isFirst />
          {isSale && isRejected && <RejectBox {...order} />}
        </Section>
      )}
    </OrderSheet>
  );
}

const styles = StyleSheet.create({ amounts: { paddingBottom: scaleSize(24) } });
