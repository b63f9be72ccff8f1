/*
 * Previews several picked statements as one combined statement and asks the backend to save the
 * combination. The picked rows are kept in state, and the sheet's sums are worked out from them at
 * each render, so replacing the rows changes the totals too. The button's request is wrapped in a
 * check that reads the rows again and compares their amounts before `combinationSave` is called.
 * The failure handler is built with the setter of that state.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ActionBar } from '@/component/records/ActionBar';
import { useRowsLeft } from '@/component/records/usePicks';
import { PageHeader } from '@/component/zvComponent/PageHeader';
import { WatermarkView } from '@/component/zvComponent/WatermarkView';
import { ifUnchanged } from '@/core/ifUnchanged';
import { runAction } from '@/core/runAction';
import { findCombinable } from '@/data/stateMent/findCombinable';
import { StateMentApi } from '@/data/stateMent/StateMentApi';
import type { CombinableStateMent, CombinationPreview, ShopAmounts } from '@/data/stateMent/sales';
import { sumOf } from '@/utils/amounts';
import { BACKGROUND_COLOR } from '@/utils/ThemeTokens';
import { ShopStateMentSheet } from './ShopStateMentSheet';

interface NewCombinationProps {
  picked: CombinableStateMent[];
  /** Runs if the backend refuses to combine `picked`. Resolves with those that can still be combined. */
  onApiError?: () => Promise<CombinableStateMent[]>;
}

/** Returns a preview of the combined statements, with their sums. */
function sumUp(picked: CombinableStateMent[]): CombinationPreview {
  const sum = (name: keyof ShopAmounts) => sumOf(picked.map((row) => row[name]));
  // Store and settlement way come from the first row alone, so all rows must agree on both; the
  // selection list refuses a mixed pick. Without rows, both are undefined. For `commission`, a
  // `currentCommission` of 0 counts as 0, because `??` falls back only on null or undefined.
  return {
    storeName: picked[0]?.storeName,
    settlementWay: picked[0]?.settlementWay,
    totalCommission: sum('totalCommission'),
    commission: sumOf(picked.map((row) => row.currentCommission ?? row.commission)),
    companyCommission: sum('companyCommission'),
    currentDealPrize: sum('currentDealPrize'),
    amountPrice: sum('amountPrice'),
    details: picked,
  };
}

export function NewCombination(props: NewCombinationProps) {
  // The prop is only the initial value. Later changes go through `pick`.
  const [picked, pick] = useState(props.picked);
  const onApiError = useRowsLeft(props.onApiError, picked.length, pick);
  const ifPickUnchanged = ifUnchanged<readonly (Partial<ShopAmounts> | null)[]>({
    shown: picked,
    load: async () => {
      const now = await Promise.all(picked.map(findCombinable));
      // One row that is no longer found makes the whole result undefined, so a shortened list is
      // never compared with the shown one.
      return now.every((row) => row !== undefined) ? now : undefined;
    },
    comparedFields: {
      totalCommission: true,
      commission: true,
      companyCommission: true,
      currentDealPrize: true,
      amountPrice: true,
    },
  });
  const combine = () =>
    runAction({
      loading: '生成中...',
      request: ifPickUnchanged(() => StateMentApi.combinationSave(picked)),
      success: '生成成功',
      failure: '生成失败',
      returnsTo: 'StateMent',
      onApiError,
    });
  return (
    <View style={styles.page}>
      <PageHeader title="对账单" />
      <WatermarkView>
        <ShopStateMentSheet stateMent={sumUp(picked)} />
      </WatermarkView>
      <ActionBar actions={[{ text: '生成', onPress: combine }]} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR },
});
