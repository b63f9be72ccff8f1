/*
 * Puts four paged lists side by side, one for each kind of home. The `selected` index is held once
 * and given to both the tab strip and the pages, so a tap and a swipe go through the same setter
 * and can't disagree.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { TabPages } from '@/component/lists/TabPages';
import { TabStrip } from '@/component/TabStrip';
import { RefreshListView } from '@/component/zvComponent/lists/RefreshListView';
import { usePagedList } from '@/core/lists/usePagedList';
import { ListRow } from './ListRow';
import { requestRows } from './requestRows';

/**
 * Each instance calls the hook itself, so each kind keeps its own rows.
 */
const Rows = ({ kind }: { kind: string }) => {
  const { list } = usePagedList({
    keyOf: ({ id }) => id,
    reloadOn: [],
    query: { kind },
    request: requestRows,
  });
  return <RefreshListView {...list} renderItem={({ item }) => <ListRow {...item} />} />;
};

/**
 * The elements are created once, at module load, and so stay identical when `selected` changes.
 */
const pages = ['住宅', '公寓', '别墅', '商铺'].map((kind) => ({
  title: kind,
  content: <Rows kind={kind} />,
}));

/** Swipeable pages below their tabs. */
export default function Pages() {
  const [selected, setSelected] = useState(0);
  return (
    <View style={styles.page}>
      <TabStrip items={pages} selected={selected} onSelect={setSelected} />
      <TabPages pages={pages} selected={selected} onSelect={setSelected} />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
