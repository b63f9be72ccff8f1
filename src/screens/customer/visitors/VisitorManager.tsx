/*
 * Shows two visitor lists as tabs, one per type. The tab strip and the pages share one selected
 * index, so a change made in either of them moves the other along.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { TabPages } from '@/component/lists/TabPages';
import { TabStrip } from '@/component/TabStrip';
import { PageHeader } from '@/component/zvComponent/PageHeader';
import { SeparatorLine } from '@/component/zvComponent/SeparatorLine';
import { WatermarkView } from '@/component/zvComponent/WatermarkView';
import { BACKGROUND_COLOR } from '@/utils/ThemeTokens';
import { VisitorList } from './VisitorList';

/**
 * An entry's position is its value of selected. The elements are built once at load, so they stay
 * the same objects when the page renders again after a tab change.
 */
const pages = [
  { title: '可维护', content: <VisitorList type={0} /> },
  { title: '已录入', content: <VisitorList type={1} /> },
];

/** People who have opened pages that the agent shared. */
export default function VisitorManager() {
  const [selected, select] = useState(0);
  return (
    <View style={styles.page}>
      <PageHeader title="访客管理" />
      <TabStrip items={pages} selected={selected} onSelect={select} />
      <SeparatorLine />
      <WatermarkView style={styles.lists}>
        <TabPages pages={pages} selected={selected} onSelect={select} />
      </WatermarkView>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR },
  lists: { backgroundColor: BACKGROUND_COLOR.BACKGROUND_VI_COLOR },
});
