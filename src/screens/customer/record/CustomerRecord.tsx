/*
 * Builds a customer's page on a single list, so that the cards and the deals scroll together. The
 * cards and the tab strip form the list's header, and only the deals tab supplies real rows. Notes
 * and deals are held by hooks at this level, so switching tabs does not lose them. The selected
 * tab decides both the header's last part and what a pull-to-refresh reloads.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { TabStrip } from '@/component/TabStrip';
import { RefreshListView } from '@/component/zvComponent/lists/RefreshListView';
import { SeparatorLine } from '@/component/zvComponent/SeparatorLine';
import type { CustomerDealListItem } from '@/data/customer/pool/types';
import { RefreshState } from '@/utils/RefreshState';
import { scaleSize } from '@/utils/ScreenUtil';
import { BACKGROUND_COLOR } from '@/utils/ThemeTokens';
import { CustomerBasicInfoCard, type CustomerCardProps } from './CustomerBasicInfoCard';
import { CustomerDemandCard } from './CustomerDemandCard';
import { CustomerFollowCard, useNewestNotes } from './CustomerFollowCard';
import { CustomerRoleCard } from './CustomerRoleCard';
import { useCustomerDeals } from './useCustomerDeals';

/**
 * The order must match `contents` below, and `DEALS` must remain the index of "成交详情".
 */
const tabs = [{ title: '需求详情' }, { title: '跟进详情' }, { title: '成交详情' }, { title: '角色人' }];
const DEALS = 2;

interface CustomerRecordProps extends CustomerCardProps {
  /** Reloads the customer on a pull-to-refresh, except in the tab "成交详情". */
  onRefresh: () => void;
}

/** A customer's page in one scroll view: basic data, and below it one of four tabs. */
export function CustomerRecord({ onRefresh, ...card }: CustomerRecordProps) {
  const { id, isCustomerPool } = card;
  const [tab, setTab] = useState(0);
  const notes = useNewestNotes(id);
  const deals = useCustomerDeals(id);

  // A tap on the current tab does nothing, so it does not reload the deals. Coming from another
  // tab calls `open`, without which the deal lists stay disabled.
  const select = (index: number) => {
    if (index === tab) return;
    setTab(index);
    if (index === DEALS) deals.open();
  };
  // All four elements are created, but only the selected one is mounted. For the deals it is just
  // the chips, as the orders themselves are rows of the list.
  const contents = [
    <CustomerDemandCard key="demand" {...card} />,
    <CustomerFollowCard key="notes" customId={id} isCustomerPool={isCustomerPool} {...notes} />,
    deals.chips,
    <CustomerRoleCard key="roles" {...card} />,
  ];
  // The other tabs use an empty, idle list, which leaves the header as the whole content.
  const list =
    tab === DEALS
      ? deals.list
      : {
          data: [] as CustomerDealListItem[],
          refreshState: RefreshState.Idle,
          // Reloads the notes along with the customer, whichever of the three other tabs is open.
          onHeaderRefresh: () => {
            onRefresh();
            notes.reload();
          },
          renderItem: () => null,
        };
  return (
    <RefreshListView
      {...list}
      isShowProView
      style={styles.page}
      showsVerticalScrollIndicator={false}
      onEndReachedThreshold={0.2}
      ListHeaderComponent={
        <>
          <CustomerBasicInfoCard {...card} />
          <View style={styles.tabs}>
            <TabStrip items={tabs} selected={tab} onSelect={select} />
          </View>
          <SeparatorLine type={1} />
          {contents[tab]}
        </>
      }
    />
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: BACKGROUND_COLOR.BACKGROUND_VI_COLOR },
  tabs: { marginTop: scaleSize(16) },
});
