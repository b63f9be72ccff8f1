import { StyleSheet, View } from 'react-native';
import { ActionBar } from '@/component/records/ActionBar';
import { PageHeader } from '@/component/zvComponent/PageHeader';
import { WatermarkView } from '@/component/zvComponent/WatermarkView';
import { READ_BY_CALLER } from '@/core/httpRequest';
import { NavigationService } from '@/core/NavigationService';
import { onlyAsShown } from '@/core/onlyAsShown';
import { runAction } from '@/core/runAction';
import type { CombinableStateMent, CombinationPreview } from '@/core/settlement';
import { findCombinable } from '@/state/stateMent/findCombinable';
import { StateMentApi } from '@/state/stateMent/StateMentApi';
import { BACKGROUND_COLOR } from '@/utils/ThemeTokens';
import { ShopStateMentSheet } from './ShopStateMentSheet';

interface NewCombinationProps {
  preview: CombinationPreview;
  picked: CombinableStateMent[];
}

export function NewCombination({ preview, picked }: NewCombinationProps) {
  const onlyAsPicked = onlyAsShown({
    shown: picked,
    load: () => Promise.all(picked.map(findCombinable)),
    passed: (rows) => rows,
  });
  const combine = () =>
    runAction({
      loading: '生成中...',
      request: onlyAsPicked(() => StateMentApi.combinationSave(picked)),
      success: '生成成功',
      failure: '生成失败',
      next: () => NavigationService.goPage({}, 'StateMent'),
      delay: 0,
      // The list beneath shows what has become of the picks.
      onRefused: ({ code }) => code === READ_BY_CALLER && NavigationService.goBack(),
    });
  return (
    <View style={styles.page}>
      <PageHeader title="对账单" />
      <WatermarkView>
        <ShopStateMentSheet stateMent={preview} />
      </WatermarkView>
      <ActionBar actions={[{ text: '生成', onPress: combine }]} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR },
});
