import { PhotoGroup } from '@/component/records/PhotoGroup';
import { RecordRows } from '@/component/records/RecordRows';
import { type Amount, amountOf } from '@/utils/amounts';
import { AmountCells, enteredYuan } from './AmountCells';

type Text = string | null;

interface SubscribeInfoProps {
  subscription: {
    roomInfo?: Text;
    buildingArea?: Amount;
    commission?: Amount;
    companyIncome?: Amount;
    money?: Amount;
    dealPrize?: Amount;
    payment?: Amount;
    subscribeTime?: Text;
    remark?: Text;
    subscribeArray?: string[] | null;
    customIdArray?: string[] | null;
    paymentVoucherArray?: string[] | null;
  };
  number?: Text;
  /** Shows the remark, and up to five amounts instead of two. */
  hasReportInfo?: boolean;
  /** Labels of the amounts to show, all by default. Ignored without `hasReportInfo`. */
  shownAmounts?: string[];
  isRemarkFirst?: boolean;
}

/** A reserved home, its price and documents. */
export const SubscribeInfo = (props: SubscribeInfoProps) => {
  const { subscription, number, hasReportInfo, shownAmounts, isRemarkFirst } = props;
  const { buildingArea, commission, companyIncome, money, dealPrize, payment } = subscription;
  const time = { label: '认购时间', value: subscription.subscribeTime };
  const remark = hasReportInfo && { label: '认购备注', value: subscription.remark, lines: 100 };
  return (
    <>
      <RecordRows
        rows={[
          { label: '认购编号', value: number, copy: true },
          { label: '房间', value: subscription.roomInfo, lines: 2 },
          { label: '建筑面积', value: amountOf(buildingArea) ? `${amountOf(buildingArea)}m²` : '' },
          hasReportInfo && (
            <AmountCells
              amounts={(
                [
                  ['成交佣金', commission],
                  ['公司收入', companyIncome],
                  ['成交GMV', money],
                  ['成交奖', dealPrize],
                  ['供应商打款', payment],
                ] as [string, Amount?][]
              ).filter(([label]) => !shownAmounts || shownAmounts.includes(label))}
            />
          ),
          !hasReportInfo && { label: '成交佣金', value: enteredYuan(commission) },
          !hasReportInfo && { label: '成交GMV', value: enteredYuan(money) },
          ...(isRemarkFirst ? [remark, time] : [time, remark]),
        ]}
      />
      <PhotoGroup title="认购书" photos={subscription.subscribeArray} />
      <PhotoGroup title="客户证件" photos={subscription.customIdArray} />
      <PhotoGroup title="交款凭证" photos={subscription.paymentVoucherArray} />
    </>
  );
};
