/*
 * Feeds the deals of a customer's page from the shared customerPool slice and from a separate
 * count request. The caller runs open() when the user comes to the deals, which starts the counts
 * and the first list. After that a chip, a pull, a change to orders or a return to the page
 * restarts lists through the same few helpers. The lists live in the slice, while the chosen kind
 * and the counts are local to the hook.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet } from 'react-native';
import { TabStrip } from '@/component/TabStrip';
import { EmptyState } from '@/component/zvComponent/lists/EmptyState';
import { useFollowing } from '@/core/sight';
import { useNewestRequest } from '@/core/useNewestRequest';
import { CustomerPoolApi } from '@/state/customerPool/CustomerPoolApi';
import type { CustomerPoolState } from '@/state/customerPool/reducer';
import type { CustomerDealCounts, CustomerDealListItem } from '@/state/customerPool/types';
import type { OrderKind } from '@/state/estateOperation/codes';
import { actions } from '@/store/Actions';
import { useSlice } from '@/store/appStore';
import { isAnswered, RefreshState } from '@/utils/RefreshState';
import { scaleSize } from '@/utils/ScreenUtil';
import { CustomerDealItem } from './CustomerDealItem';

/** What stands below the customer instead of a list. */
const place = { _Height: scaleSize(700), TabBar: true };

/**
 * Renames subscribeCount to subCount, so that a count answer spread over these values replaces it
 * under the same key.
 */
const ownCounts = ({ reportCount, takeLookCount, subscribeCount }: CustomerPoolState) => ({
  reportCount,
  takeLookCount,
  subCount: subscribeCount,
});

/** The deals of the customer whose page is open, kind by kind: the chips that choose a kind, and its list. */
export function useCustomerDeals(customId: string) {
  const slice = useSlice('customerPool');
  const [kind, setKind] = useState(0);
  const [isOpen, setOpen] = useState(false);
  const [counts, setCounts] = useState<CustomerDealCounts>({});
  const { ask } = useNewestRequest();
  useEffect(
    () => () => {
      // The slice outlives this page, so the rows must go when it unmounts, or the next customer
      // would start with them.
      actions.customerPoolClearDealInfo();
    },
    [],
  );

  const restart = (wanted: number) => actions.customerPoolDealListRefresh({ customId }, wanted);
  const count = () =>
    ask(
      () => CustomerPoolApi.customerPoolDealCount({ customId }),
      (answer) => answer && setCounts(answer),
    );
  const refreshAll = (wanted: number) => {
    count();
    restart(wanted);
  };
  // Where the counts can't be had, the lists know their own.
  const { reportCount, takeLookCount, subCount } = { ...ownCounts(slice), ...counts };
  // An entry's position is its kind, as passed to the refresh and load actions and to
  // CustomerDealItem, so the order here can't change alone.
  const lists = [
    { title: '报备', count: reportCount, rows: slice.reportList, loading: slice.reportListLoading },
    {
      title: '带看',
      count: takeLookCount,
      rows: slice.takeLookList,
      loading: slice.takeLookListLoading,
    },
    { title: '认购', count: subCount, rows: slice.subscribeList, loading: slice.subscribeListLoading },
  ];
  useFollowing(['orders'], () => {
    // Gives positions, not rows: with lists 0 and 2 answered the result is [0, 2]. The others are
    // left until they are chosen.
    const loaded = lists.flatMap(({ rows, loading }, position) =>
      isAnswered(loading, rows) ? position : [],
    );
    if (!loaded.length) return;
    count();
    for (const position of loaded) restart(position);
  });
  // The page of another customer, above this one, has emptied the lists.
  const isFocused = useIsFocused();
  // Before open() the lists are empty and idle too, so isOpen keeps the effect from loading deals
  // that nobody asked for.
  const isEmptied = isOpen && !lists[kind]?.rows.length && lists[kind]?.loading === RefreshState.Idle;
  // As an effect event it reads the current kind without making the effect run again whenever the
  // kind changes.
  const restore = useEffectEvent(() => refreshAll(kind));
  useEffect(() => {
    if (isFocused && isEmptied) restore();
  }, [isFocused, isEmptied]);
  const areCounted = Object.keys(counts).length > 0;
  const shown = lists[kind];
  return {
    /** Starts with the reports, anew each time the user comes to the deals. */
    open() {
      setOpen(true);
      setKind(0);
      // Passes 0 itself, since kind still holds the earlier choice until the next render.
      refreshAll(0);
    },
    chips: (
      <TabStrip
        variant="chip"
        items={lists.map(({ title, count, loading, rows }) => ({
          title: areCounted || isAnswered(loading, rows) ? `${title} (${count ?? 0})` : title,
        }))}
        selected={kind}
        style={styles.chips}
        onSelect={(chosen) => {
          setKind(chosen);
          // A kind that has rows is shown as it is; an empty one is asked for again.
          if (!lists[chosen]?.rows.length) restart(chosen);
        }}
      />
    ),
    list: {
      data: shown?.rows ?? [],
      refreshState: shown?.loading ?? 0,
      onHeaderRefresh: () => refreshAll(kind),
      onFooterRefresh: () => actions.customerPoolDealListLoad(kind),
      footerEmptyDataComponent: <EmptyState Type="emptyData" {...place} />,
      footerFailureComponent: shown?.rows.length ? undefined : <EmptyState Type="loadingFailed" {...place} />,
      // The same id may occur under two kinds or twice in one list, so kind and index keep the
      // keys apart.
      keyExtractor: ({ id }: CustomerDealListItem, index: number) => `${id}.${kind}.${index}`,
      renderItem: ({ item, index }: { item: CustomerDealListItem; index: number }) => (
        <CustomerDealItem deal={item} kind={kind as OrderKind} index={index} />
      ),
    },
  };
}

const styles = StyleSheet.create({ chips: { paddingHorizontal: scaleSize(8) } });
