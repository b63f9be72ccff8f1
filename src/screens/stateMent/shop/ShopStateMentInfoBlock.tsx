/*
 * Lists one sale of a statement for the store's side, in four groups of rows: numbers and
 * customer, seller, property, and amounts. Two parts vary: the phone rows depend on the viewer's
 * grants and on how many numbers the sale has, and the split amount depends on the customer
 * source.
 */
import { RecordRows } from '@/component/records/RecordRows';
import { tagColors } from '@/component/records/Tag';
import { SeparatorLine } from '@/component/zvComponent/SeparatorLine';
import { useGrants } from '@/core/grants';
import type { CombinationLine } from '@/data/stateMent/sales';
import { yuan } from '@/utils/format';
import { maskPhones } from '@/utils/RegularUtil';
import { TEXT_COLOR, THEME_COLOR } from '@/utils/ThemeTokens';

/** The amount split off the commission (分账). Only some customer sources have one. */
const splitOf = ({ businessCustomSource, qyCommission, flowPoolCommission }: CombinationLine) => {
  // Source 101 shows `qyCommission` and 103 shows `flowPoolCommission`. For any other source the
  // result is false, and so is the entry at the end of the amounts, which leaves no split to show.
  if (businessCustomSource === 101) return { label: '全员分账金额', value: yuan(qyCommission) };
  return businessCustomSource === 103 && { label: '流量池分账金额', value: yuan(flowPoolCommission) };
};

/** A sale for which the store is paid, as its owner sees it. */
export function ShopStateMentInfoBlock({ detailData: line }: { detailData: CombinationLine }) {
  const granted = useGrants();
  // This grant restricts: having it means that numbers are masked.
  const isMasked = granted('desensitizationCustomerPhoneDetail');
  const split = splitOf(line);
  // The field may hold several numbers separated by commas: "A,B" gives A as 客源号码 and B as 备用号码,
  // and further ones are 备用号码 too. Without a number, splitting the empty string still gives one
  // part, so one row with an empty value remains. Masking changes only the shown text; `call` gets
  // the number as it was sent, and is falsy without its grant or without a number.
  const phones = (line.customPhone ?? '').split(',').map((phone, position) => ({
    label: position === 0 ? '客源号码' : '备用号码',
    value: isMasked ? maskPhones(phone) : phone,
    color: THEME_COLOR,
    call: granted('showCustomerPhoneBtn') && phone,
    grant: 'showCustomerPhoneDetail' as const,
  }));
  return (
    <>
      <RecordRows
        rows={[
          { label: '报备单号', value: line.reportNo, copy: true },
          { label: '认购编号', value: line.subscribeNum, copy: true },
          { label: '结佣单号', value: line.combinationNo, copy: true },
          { label: '客源姓名', value: line.customName },
          ...phones,
        ]}
      />
      <SeparatorLine />
      <RecordRows
        rows={[
          { label: '成交人姓名', value: line.agentName, tag: { text: '成交人', ...tagColors.role } },
          { label: '成交电话', value: line.agentPhone, color: THEME_COLOR, copy: true, call: true },
          { label: '对账门店', value: line.storeName },
        ]}
      />
      <SeparatorLine />
      <RecordRows
        rows={[
          { label: '认购时间', value: line.subscribeTime },
          { label: '楼盘名称', value: line.houseName },
          { label: '楼盘地址', value: line.houseAddress, lines: 2 },
          { label: '房间', value: line.roomInfo },
          { label: '建筑面积', value: `${line.roomArea || 0}m²` },
        ]}
      />
      <SeparatorLine />
      <RecordRows
        rows={[
          { label: '总成交佣金', value: yuan(line.commission) },
          { label: '本次确认佣金', value: yuan(line.currentCommission) },
          { label: '本次成交奖', value: yuan(line.currentDealPrize) },
          { label: '开票金额', value: yuan(line.amountPrice) },
          split && { ...split, color: TEXT_COLOR.TEXT_RED_VIII_COLOR },
        ]}
      />
    </>
  );
}
