/*
 * Shows the store that a page is about, as a full-width block with the same title bar and rows as
 * the cards in a list. Brand and address are fixed, and the rest is either the caller's `children`
 * or the rows of the store's people.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { RecordRows } from '@/component/records/RecordRows';
import type { StoreStatisticsRow } from '@/data/innerCanalManager/statistics/types';
import { useSlice } from '@/store/appStore';
import { pixelRatio } from '@/utils/ScreenUtil';
import { BACKGROUND_COLOR, LINE_COLOR } from '@/utils/ThemeTokens';
import { CardTitle } from './StatisticsCard';
import { storeAddress, storeBrand, storePeople } from './storeRows';

interface StoreHeaderCardProps {
  store: StoreStatisticsRow;
  /** Shown instead of the rows with the store's manager and operator. */
  children?: ReactNode;
}

/** The store whose agents or orders are listed below. */
export function StoreHeaderCard({ store, children }: StoreHeaderCardProps) {
  // Decides how the operator's row is labelled in `storePeople`.
  const { isInnerCanal } = useSlice('innerCanalData');
  return (
    <View style={styles.card}>
      <CardTitle title={store.storeName || '-'} />
      <RecordRows
        rows={[storeBrand(store), storeAddress(store), ...(children ? [] : storePeople(store, isInnerCanal))]}
      />
      {children}
    </View>
  );
}

/**
 * Unlike the cards in a list, it has no margin or rounded corners, and a thin line separates it
 * from what follows.
 */
const styles = StyleSheet.create({
  card: {
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR,
    borderBottomWidth: pixelRatio(1),
    borderBottomColor: LINE_COLOR.LINE_EEEEEE,
  },
});
