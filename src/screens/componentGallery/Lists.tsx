/*
 * Shows one of five list demonstrations at a time, below a row of buttons that choose it. The
 * chosen name is looked up in `pages` and the component found there is mounted, so switching
 * unmounts the former page and drops its state. Two pages load rows through `usePagedList` and
 * `requestRows`, one hands a fixed array to the list, and two walk the keys of a registry to show
 * its entries.
 */
import { useState } from 'react';
import { Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import { EmptyState, type EmptyStateType, emptyStates } from '@/component/zvComponent/lists/EmptyState';
import { RefreshListView } from '@/component/zvComponent/lists/RefreshListView';
import { SkeletonLoader, type SkeletonType } from '@/component/zvComponent/lists/SkeletonLoader';
import { StickyBarList } from '@/component/zvComponent/lists/StickyBarList';
import { skeletons } from '@/component/zvComponent/lists/skeletons';
import { usePagedList } from '@/core/lists/usePagedList';
import { RefreshState } from '@/utils/RefreshState';
import { scaleSize } from '@/utils/ScreenUtil';
import { BACKGROUND_COLOR, TEXT_COLOR, TEXT_FONTSIZE, THEME_COLOR } from '@/utils/ThemeTokens';
import { Example } from './Example';
import { type GalleryRow, ListRow } from './ListRow';
import { requestRows } from './requestRows';

export default function Lists() {
  // `pages` is declared further down. That works because it is read only while rendering, after
  // the whole module has run.
  const [name, setName] = useState<keyof typeof pages>('分页列表');
  const Page = pages[name];
  return (
    <View style={styles.page}>
      <Choices names={Object.keys(pages) as (keyof typeof pages)[]} chosen={name} onChoose={setName} />
      <Page />
    </View>
  );
}

/**
 * Generic over the names, so `onChoose` takes the same narrow union as `chosen` and a `useState`
 * setter can be passed in directly. It holds no state: the caller's `chosen` decides which text is
 * highlighted. Names double as keys and must be unique.
 */
function Choices<Name extends string>(props: {
  names: Name[];
  chosen: Name;
  onChoose: (name: Name) => void;
}) {
  return (
    <View style={styles.choices}>
      {props.names.map((name) => (
        <Pressable
          key={name}
          style={styles.choice}
          onPress={() => props.onChoose(name)}
          accessibilityRole="button"
        >
          <Text style={[styles.choiceText, name === props.chosen && styles.chosen]}>{name}</Text>
        </Pressable>
      ))}
    </View>
  );
}

/**
 * Row ids are numbers, while React Native lists expect string keys. Standing outside the
 * components, this function and `renderRow` stay the same between renders.
 */
const keyOf = ({ id }: GalleryRow) => String(id);
const renderRow = ({ item }: { item: GalleryRow }) => <ListRow {...item} />;

function Paged() {
  const [kind, setKind] = useState('全部');
  // 全部 is only a label and is swapped for an empty `kind` in the query; the other choices are sent
  // as they stand.
  const { list, total } = usePagedList({
    reloadOn: [],
    query: { kind: kind === '全部' ? '' : kind },
    request: requestRows,
    keyOf,
  });
  return (
    <>
      <Choices names={['全部', '住宅', '公寓', '别墅', '商铺']} chosen={kind} onChoose={setKind} />
      <Text style={styles.total}>共 {total} 个</Text>
      <RefreshListView {...list} renderItem={renderRow} />
    </>
  );
}

/**
 * Ids start at 1 to agree with the titles: index 0 becomes id 1 and 第 1 行.
 */
const manyRows = Array.from({ length: 2000 }, (_, index) => ({
  id: index + 1,
  kind: '住宅',
  title: `第 ${index + 1} 行`,
}));

/**
 * All 2000 rows are handed over at once, so the state is fixed at `NoMoreData` and no load handler
 * is passed.
 */
const Long = () => (
  <RefreshListView
    data={manyRows}
    refreshState={RefreshState.NoMoreData}
    keyExtractor={keyOf}
    renderItem={renderRow}
  />
);

/**
 * Takes single parts of the hook's result and wires `reload` and `load` by hand. `stickyHeight`
 * repeats the height in the `bar` style, `scaleSize(84)`, so change both together.
 */
function Spring() {
  const { rows, refreshState, reload, load } = usePagedList({
    reloadOn: [],
    query: { kind: '别墅' },
    request: requestRows,
    keyOf,
  });
  return (
    <StickyBarList
      data={rows}
      keyExtractor={keyOf}
      renderItem={renderRow}
      header={<View style={styles.header} />}
      stickyBar={<Text style={styles.bar}>区域　价格　户型　更多　排序</Text>}
      stickyHeight={scaleSize(84)}
      refreshState={refreshState}
      onRefresh={reload}
      onLoadMore={load}
    />
  );
}

/**
 * `Object.keys` is typed as `string[]`, hence the cast. An entry added to `skeletons` shows up
 * here by itself.
 */
const Skeletons = () => (
  <ScrollView>
    {(Object.keys(skeletons) as SkeletonType[]).map((type) => (
      <Example key={type} title={type}>
        <SkeletonLoader _Type={type} />
      </Example>
    ))}
  </ScrollView>
);

const EmptyStates = () => (
  <ScrollView>
    {(Object.keys(emptyStates) as EmptyStateType[]).map((type) => (
      <Example key={type} title={type}>
        <EmptyState Type={type} _Height={360} />
      </Example>
    ))}
  </ScrollView>
);

/**
 * The keys are both button labels and lookup keys, and their order is the order of the buttons.
 * The table must stay below `Long`, `Skeletons` and `EmptyStates`, which are constants and can't
 * be read before their definitions.
 */
const pages = {
  分页列表: Paged,
  长列表: Long,
  弹性列表: Spring,
  骨架屏: Skeletons,
  空状态: EmptyStates,
};

const styles = StyleSheet.create({
  page: { flex: 1 },
  choices: { flexDirection: 'row', backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR },
  choice: { flex: 1, height: 44, alignItems: 'center', justifyContent: 'center' },
  choiceText: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.TEXT_VVV_COLOR },
  chosen: { color: THEME_COLOR, fontWeight: '500' },
  total: { padding: scaleSize(16), fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.TEXT_VVIII_COLOR },
  header: { height: scaleSize(400), backgroundColor: BACKGROUND_COLOR.BACKGROUND_FFECE3 },
  bar: {
    height: scaleSize(84),
    lineHeight: scaleSize(84),
    textAlign: 'center',
    fontSize: TEXT_FONTSIZE.TEXT_14_SIZE,
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR,
  },
});
