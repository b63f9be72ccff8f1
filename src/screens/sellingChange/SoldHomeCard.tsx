/*
 * Lays out one sale as a card with the people involved, the amounts and the places. The tag is
 * fixed and isn't read from the sale, so it suits only lists whose sales have passed the audit.
 * The channel row names a grant, which `RecordCard` receives with the row.
 */
import { RecordCard } from '@/component/records/RecordCard';
import { SalePeople } from '@/component/settlement/SalePeople';
import type { SellingChangeSaleOrderRow } from '@/data/sellingChange/types';
import { yuan } from '@/utils/format';
import { statusColors } from '@/utils/statusColors';
import { TEXT_COLOR } from '@/utils/ThemeTokens';

/**
 * Everything except `sale` is gathered in `pick` and spread onto `RecordCard` last, so a property
 * added here reaches that card too and overrides one of the same name.
 */
interface SoldHomeCardProps {
  sale: SellingChangeSaleOrderRow;
  picked?: boolean;
  onPress?: () => void;
}

/** A sale that can be picked for a change. */
export const SoldHomeCard = ({ sale, ...pick }: SoldHomeCardProps) => (
  <RecordCard
    title={sale.newHouseName}
    tag={{ text: '审核通过', color: statusColors.passed.color }}
    rows={[
      <SalePeople
        key="people"
        customerName={sale.customerName}
        customerPhones={sale.customerPhone}
        agentName={sale.agentUserName}
        agentPhone={sale.agentUserPhone}
      />,
      { label: '认购编号', value: sale.subscribeNum, copy: true },
      { label: '成销时间', value: sale.checkTime },
      { label: '成交佣金', value: yuan(sale.commission) },
      { label: '成交GMV', value: yuan(sale.signAmount) },
      { label: '楼盘地址', value: sale.newHouseAddress, lines: 2 },
      { label: '成交门店', value: sale.storeName, lines: 3 },
      {
        label: '代理商渠道',
        value: sale.cooperativeCompanyName,
        lines: 3,
        color: TEXT_COLOR.TEXT_BLUE_VII_COLOR,
        grant: 'stateMentShowCompanyName',
      },
    ]}
    {...pick}
  />
);
