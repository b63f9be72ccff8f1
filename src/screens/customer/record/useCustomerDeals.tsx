/*
 * Keeps three lists of a customer's orders and returns the parts that the page needs: the chips,
 * the props of the visible list and `open`. Nothing is requested until `open` has run; after that
 * each list is enabled when its chip is first chosen. A separate request supplies the numbers on
 * the chips, so they can appear before the lists themselves have loaded.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useExpanded } from '@/component/orders/useExpanded';
import { TabStrip } from '@/component/TabStrip';
import { EmptyState } from '@/component/zvComponent/lists/EmptyState';
import { usePagedList } from '@/core/lists/usePagedList';
import { useRecord } from '@/core/useRecord';
import { CustomerPoolApi } from '@/data/customer/pool/CustomerPoolApi';
import type { CustomerDealListItem } from '@/data/customer/pool/types';
import type { OrderKind } from '@/data/estateOperation/codes';
import { hasListResult } from '@/utils/RefreshState';
import { scaleSize } from '@/utils/ScreenUtil';
import { CustomerDealItem } from './CustomerDealItem';

/** Layout of the placeholder for an empty or failed list. */
const place = { _Height: scaleSize(700), TabBar: true };

/**
 * The three lists differ only in their request. Each one reloads on changes to orders, and
 * `enabled` holds it back until the user opens it.
 */
const useDeals = (
  customId: string,
  request: typeof CustomerPoolApi.customerPoolReportList,
  enabled: boolean,
) => usePagedList({ query: { customId }, request, keyOf: ({ id }) => id, reloadOn: ['orders'], enabled });

/** A customer's reports, viewings and subscriptions: one list of each, with chips to switch between them. */
export function useCustomerDeals(customId: string) {
  // An index into `lists`, which is also cast to `OrderKind` for the rows. The order of `lists`,
  // of the chips and of the values in `OrderKind` must therefore agree.
  const [kind, setKind] = useState(0);
  /** Indexes of the lists that the user has opened. */
  const [seen, setSeen] = useState<readonly number[]>([]);
  // Kept outside the rows, so unfolded viewings stay unfolded when the user switches between
  // chips.
  const subscriptions = useExpanded();
  // Without an id there is no customer to count for, so the counts wait for the first opened list.
  const counts = useRecord({
    id: seen.length > 0 ? customId : undefined,
    request: () => CustomerPoolApi.customerPoolDealCount({ customId }),
  });
  const reports = useDeals(customId, CustomerPoolApi.customerPoolReportList, seen.includes(0));
  const takeLooks = useDeals(customId, CustomerPoolApi.customerPoolTakeLookList, seen.includes(1));
  const subscribes = useDeals(customId, CustomerPoolApi.customerPoolSubscribeList, seen.includes(2));
  const lists = [reports, takeLooks, subscribes];
  const { list, rows, reload } = lists[kind] ?? reports;

  // A count of 0 is kept, giving "报备 (0)", because `??` replaces only null and undefined. If
  // neither the counts nor the list has a result, the chip shows the title alone.
  const chip = (title: string, { refreshState, rows, total }: typeof reports, counted?: number) => {
    // Until the counts have loaded, uses the lists' own totals.
    const count = counted ?? (hasListResult(refreshState, rows) ? total : undefined);
    return { title: count === undefined ? title : `${title} (${count})` };
  };
  // `seen` only grows, so a list stays enabled after the user moves to another one.
  const show = (wanted: number) => {
    setKind(wanted);
    if (!seen.includes(wanted)) setSeen([...seen, wanted]);
  };
  return {
    /** Shows the list of reports and reloads it. Must be called when the user opens the tab "成交详情". */
    open() {
      // Returning to the tab therefore starts at the reports, whichever chip was chosen before.
      show(0);
      counts.reload();
      reports.reload();
    },
    chips: (
      <TabStrip
        variant="chip"
        items={[
          chip('报备', reports, counts.record?.reportCount),
          chip('带看', takeLooks, counts.record?.takeLookCount),
          chip('认购', subscribes, counts.record?.subCount),
        ]}
        selected={kind}
        style={styles.chips}
        onSelect={(chosen) => {
          show(chosen);
          // A list that has rows is shown as it is. One without rows, whether new, empty or
          // failed, is requested again.
          if (!lists[chosen]?.rows.length) lists[chosen]?.reload();
        }}
      />
    ),
    list: {
      ...list,
      // Reloads the counts and the visible list only; the other two keep their rows.
      onHeaderRefresh() {
        counts.reload();
        reload();
      },
      footerEmptyDataComponent: <EmptyState Type="emptyData" {...place} />,
      footerFailureComponent: rows.length ? undefined : <EmptyState Type="loadingFailed" {...place} />,
      renderItem: ({ item }: { item: CustomerDealListItem }) => (
        <CustomerDealItem deal={item} kind={kind as OrderKind} subscriptions={subscriptions} />
      ),
    },
  };
}

const styles = StyleSheet.create({ chips: { paddingHorizontal: scaleSize(8) } });
