/*
 * Lists point exchanges in two tabs, waiting and handed out, and lets a store hand out a product.
 * A record is reached either by pressing its row, which calls `openExchange`, or by typing its
 * code into `CodeField`, which calls `findExchange`. The tab and the search text feed one paged
 * list, which is also told to reload on `points`. The code field keeps its text apart from that
 * list, so typing a code doesn't filter it.
 */
import { useRef, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Stamp } from '@/component/records/Stamp';
import { SearchLayer, type SearchLayerHandle, searchIcon } from '@/component/SearchLayer';
import { TabStrip } from '@/component/TabStrip';
import { EmptyState } from '@/component/zvComponent/lists/EmptyState';
import { RefreshListView } from '@/component/zvComponent/lists/RefreshListView';
import { PageHeader } from '@/component/zvComponent/PageHeader';
import { PressableThrottle } from '@/component/zvComponent/PressableThrottle';
import { SearchInput } from '@/component/zvComponent/search/SearchInput';
import { WatermarkView } from '@/component/zvComponent/WatermarkView';
import { currentCityCode } from '@/core/AppStorage';
import { usePagedList } from '@/core/lists/usePagedList';
import { PointsActivityApi } from '@/data/pointsActivity/PointsActivityApi';
import type { PointsExchangeRecord } from '@/data/pointsActivity/types';
import { scaleSize } from '@/utils/ScreenUtil';
import { BACKGROUND_COLOR, TEXT_COLOR, TEXT_FONTSIZE, THEME_COLOR } from '@/utils/ThemeTokens';
import { agentOf, isHandedOut, known } from './exchangeTexts';
import { findExchange, openExchange } from './verify';

/**
 * The order matters: index 0 stands for status 1 and index 1 for status 2, and the page converts
 * between them in both directions.
 */
const tabs = [{ title: '未核销' }, { title: '已核销' }];

/** Products bought with points, for stores to hand out. */
export default function PointsAwardConfirmList() {
  // Holds the value sent to the server, not the tab's index. The strip therefore gets `status -
  // 1`: status 2 selects index 1.
  const [status, setStatus] = useState<1 | 2>(1);
  const [searchText, setSearchText] = useState('');
  // `currentCityCode` is passed uncalled, so React runs it once, on the first render. The city
  // then stays the same for all requests of this page, which keeps later pages of the list
  // consistent with the first.
  const [cityCode] = useState(currentCityCode);
  // The search layer is opened through this handle by the header's button; its text lives in
  // `searchText` above.
  const layer = useRef<SearchLayerHandle>(null);
  // `status` goes in as part of the query and the text as a separate keyword, so the hook can tell
  // them apart. `restart` serves both searching and clearing in the layer, and `appliedKeyword`
  // determines the header's icon.
  const { list, appliedKeyword, restart } = usePagedList({
    reloadOn: ['points'],
    query: { status },
    keyword: searchText,
    // Renames the keyword to the `searchText` that the API expects. The city is added here and not
    // in `query`, as it can't change while the page is mounted.
    request: (query, keyword) =>
      PointsActivityApi.pointActivityAwardList({ ...query, searchText: keyword, cityCode }),
    size: 15,
    // Joins both parts, so rows that share an `id` still get different keys. For example, id 7
    // with codes A1 and A2 gives "7 A1" and "7 A2".
    keyOf: ({ id, exchangeCode }) => `${id} ${exchangeCode}`,
  });

  // The list's state and handlers come in one spread from `usePagedList`; the props written after
  // the spread win over it. `CodeField` is placed outside the list, so it stays in view while the
  // rows scroll.
  return (
    <WatermarkView style={styles.page}>
      <PageHeader
        midView={
          <TabStrip
            items={tabs}
            variant="text"
            selected={status - 1}
            onSelect={(index) => setStatus(index === 0 ? 1 : 2)}
            style={styles.tabs}
          />
        }
        rightIcon={searchIcon(appliedKeyword)}
        rightLabel="搜索"
        rightClick={() => layer.current?.open()}
      />
      <CodeField />
      <RefreshListView
        {...list}
        loaderSkeletonType="renderCustomerList"
        onEndReachedThreshold={0.2}
        isShowProView
        footerEmptyDataComponent={<EmptyState Type="emptyData" TabBar StatesText="您还没有兑换记录" />}
        renderItem={({ item }) => <Exchange {...item} />}
      />
      <SearchLayer
        ref={layer}
        keyword={searchText}
        placeholder="请输入经纪人姓名、手机号、门店、兑换码"
        onChangeKeyword={setSearchText}
        onClear={restart}
        onSearch={restart}
      />
    </WatermarkView>
  );
}

/**
 * A component of its own, so that a keystroke renders this bar again and not the whole list.
 */
function CodeField() {
  // The keyboard's done key and the button both pass this text to `findExchange` unchanged, even
  // when it is empty, so checking the code is left to that function. The text isn't cleared here
  // afterwards.
  const [code, setCode] = useState('');
  return (
    <View style={styles.bar}>
      <View style={styles.field}>
        <SearchInput
          inputStyle={styles.input}
          value={code}
          placeholder="请输入兑换码进行核销"
          autoFocus={false}
          maxLength={undefined}
          clearable
          cleansStyle={styles.cross}
          returnKeyType="done"
          reads="code"
          onChangeText={setCode}
          onSubmitEditing={() => findExchange(code)}
        />
      </View>
      <PressableThrottle onPress={() => findExchange(code)} style={styles.button}>
        <Text style={styles.buttonText}>核销</Text>
      </PressableThrottle>
    </View>
  );
}

/**
 * Takes the record's fields as its props, since the list spreads the item, so `record` can be
 * handed on whole to `openExchange`.
 */
function Exchange(record: PointsExchangeRecord) {
  // The look depends on the record itself and not on the selected tab, so a row is drawn correctly
  // whichever list it came from.
  const isDone = isHandedOut(record);
  // Either false or a style; React Native ignores false in a style array, so the lines below can
  // use it without a condition.
  const struck = isDone && styles.struck;
  // A row that is handed out remains pressable. It is dimmed and stamped, loses the open label,
  // and shows the time of the handover in place of the time of the exchange.
  return (
    <PressableThrottle style={[styles.card, isDone && styles.done]} onPress={() => openExchange(record)}>
      <View style={styles.head}>
        <Text style={[styles.code, struck]}>{known(record.exchangeCode)}</Text>
        {!isDone && <Text style={styles.open}>未核销</Text>}
      </View>
      <Text style={[styles.product, struck]} numberOfLines={1}>
        {known(record.awardName)}
      </Text>
      <Text style={styles.line} numberOfLines={1}>{`经纪人：${agentOf(record)}`}</Text>
      <Text style={styles.line} numberOfLines={1}>{`门店名称：${known(record.storeName)}`}</Text>
      <Text style={styles.line}>
        {isDone ? `核销时间：${known(record.verifyTime)}` : `兑换时间：${known(record.operateTime)}`}
      </Text>
      {isDone && <Stamp word="已核销" style={styles.stamp} />}
    </PressableThrottle>
  );
}

/**
 * `stamp` is positioned absolutely, so it overlays the card's right side without changing the
 * row's height. In a struck text `struck` comes after the base style, so its grey replaces the
 * base colour.
 */
const styles = StyleSheet.create({
  page: { backgroundColor: BACKGROUND_COLOR.BACKGROUND_VI_COLOR },
  tabs: { alignSelf: 'stretch' },
  bar: {
    flexDirection: 'row',
    gap: scaleSize(16),
    paddingVertical: scaleSize(16),
    paddingHorizontal: scaleSize(24),
    backgroundColor: '#FFFFFF',
  },
  field: {
    flex: 1,
    height: scaleSize(88),
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: scaleSize(24),
    borderRadius: scaleSize(12),
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_VI_COLOR,
  },
  input: { height: scaleSize(88), fontSize: TEXT_FONTSIZE.TEXT_15_SIZE },
  cross: { left: scaleSize(8), width: scaleSize(36), height: scaleSize(36) },
  button: {
    width: scaleSize(144),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: scaleSize(12),
    backgroundColor: THEME_COLOR,
  },
  buttonText: { fontSize: TEXT_FONTSIZE.TEXT_16_SIZE, color: '#FFFFFF' },
  card: {
    marginTop: scaleSize(16),
    marginHorizontal: scaleSize(24),
    gap: scaleSize(12),
    padding: scaleSize(24),
    borderRadius: scaleSize(16),
    backgroundColor: '#FFFFFF',
  },
  done: { opacity: 0.8 },
  head: { flexDirection: 'row', justifyContent: 'space-between' },
  code: { fontSize: TEXT_FONTSIZE.TEXT_18_SIZE, fontWeight: 'bold', color: TEXT_COLOR.TEXT_VVI_COLOR },
  struck: { color: TEXT_COLOR.TEXT_VVIII_COLOR, textDecorationLine: 'line-through' },
  open: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: THEME_COLOR },
  product: { fontSize: TEXT_FONTSIZE.TEXT_15_SIZE, color: TEXT_COLOR.TEXT_VVI_COLOR },
  line: { fontSize: TEXT_FONTSIZE.TEXT_13_SIZE, color: TEXT_COLOR.TEXT_VVV_COLOR },
  stamp: {
    position: 'absolute',
    right: scaleSize(24),
    top: scaleSize(72),
    width: scaleSize(140),
    height: scaleSize(140),
  },
});
