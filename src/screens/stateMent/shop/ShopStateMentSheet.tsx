/*
 * Lays out a store's payment: the optional status, a section with the store and the total amounts,
 * one section per sale, and the optional company data. It serves both the preview of a new
 * combination and a saved statement, and takes all it shows from its props and the viewer's
 * grants. One grant tells the store's side from platform staff; it decides which amounts appear,
 * how the settlement way is worded and which component draws each sale.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { RecordRows } from '@/component/records/RecordRows';
import { Section } from '@/component/records/Section';
import { AmountRow } from '@/component/settlement/AmountRow';
import { Total } from '@/component/settlement/Total';
import { ScrollPage } from '@/component/zvComponent/lists/ScrollPage';
import { useGrants } from '@/core/grants';
import type { CombinationPreview } from '@/data/stateMent/sales';
import { isAdvance, settlementWayDesc } from '@/utils/orderStatus';
import { scaleSize } from '@/utils/ScreenUtil';
import { BACKGROUND_COLOR } from '@/utils/ThemeTokens';
import { ShopStateMentDetailList } from './ShopStateMentDetailList';
import { ShopStateMentInfoBlock } from './ShopStateMentInfoBlock';

/**
 * Taken from the props of `AmountRow`, so the pairs built here must keep fitting that component.
 */
type Amounts = Parameters<typeof AmountRow>[0]['amounts'];

interface ShopStateMentSheetProps {
  /**
   * Partial, because a field may be missing. Missing details count as an empty list, which leaves
   * out the sale sections.
   */
  stateMent: Partial<CombinationPreview>;
  /** Shown above the amounts and sales. `company` is shown below them. */
  status?: ReactNode;
  company?: ReactNode;
}

/** A store's payment, in total and per sale. Store owners don't see the platform's income. */
export function ShopStateMentSheet({ stateMent, status, company }: ShopStateMentSheetProps) {
  // True for viewers on the store's side, false for platform staff.
  const isStoreSide = useGrants()('stateMentReportDimension');
  const { settlementWay } = stateMent;
  const details = stateMent.details ?? [];
  // The order matters, because staff get the list cut after the second pair. They have four pairs,
  // shown as 2 + 2: commission and platform income, then prize and invoice amount. The store's
  // side has three, without the income, and they fit one row. A new pair must be placed with that
  // cut in mind.
  const amounts: Amounts = [
    ['本次成交佣金', stateMent.commission],
    ...(isStoreSide ? [] : [['公司收入', stateMent.companyCommission] satisfies Amounts[number]]),
    ['成交奖', stateMent.currentDealPrize],
    ['开票金额', stateMent.amountPrice],
  ];
  return (
    <ScrollPage
      style={styles.page}
      contentContainerStyle={styles.sections}
      showsVerticalScrollIndicator={false}
    >
      {status}
      <Section title="结佣单信息">
        <RecordRows
          rows={[
            { label: '门店名称', value: stateMent.storeName },
            {
              label: '结佣方式',
              value: isStoreSide && isAdvance(settlementWay) ? '垫佣' : settlementWayDesc(settlementWay),
            },
            { label: '本次总计可结', value: <Total amount={stateMent.totalCommission} /> },
          ]}
        />
        <View style={styles.amounts}>
          {isStoreSide ? (
            <AmountRow amounts={amounts} />
          ) : (
            <>
              <AmountRow amounts={amounts.slice(0, 2)} />
              <AmountRow amounts={amounts.slice(2)} />
            </>
          )}
        </View>
      </Section>
      {[...details.entries()].map(([position, line]) => (
        <Section key={position} title={details.length > 1 ? `结佣单明细(${position + 1})` : '结佣单明细'}>
          {isStoreSide ? (
            <ShopStateMentInfoBlock detailData={line} />
          ) : (
            <ShopStateMentDetailList detailData={line} />
          )}
        </Section>
      ))}
      {company}
    </ScrollPage>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: BACKGROUND_COLOR.BACKGROUND_VI_COLOR },
  sections: { gap: scaleSize(16), paddingBottom: scaleSize(24) },
  amounts: { gap: scaleSize(8), paddingHorizontal: scaleSize(24), paddingBottom: scaleSize(24) },
});
