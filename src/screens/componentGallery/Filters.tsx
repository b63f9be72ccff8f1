/*
 * Shows the search, filter, time range, tab, check box and region controls in one scrolling page.
 * Each section is a component with its own state, so using one does not disturb the others. Within
 * a section, several controls often share one state value, which makes it visible that they follow
 * the value they are given. The region demos reuse the data exported by FilteredHouses, and the
 * counters and notes on the page show how often a callback ran.
 */
import { useRef, useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { SearchBox } from '@/component/SearchBox';
import { SearchLayer, type SearchLayerHandle } from '@/component/SearchLayer';
import { TabStrip } from '@/component/TabStrip';
import { useTimeRange } from '@/component/useTimeRange';
import { AppImages } from '@/component/zvComponent/images';
import { PageHeader } from '@/component/zvComponent/PageHeader';
import { CalendarRangeModal } from '@/component/zvComponent/pickers/CalendarRangeModal';
import { Cascader } from '@/component/zvComponent/pickers/Cascader';
import { CascadeSelector } from '@/component/zvComponent/pickers/CascadeSelector';
import { CheckBox } from '@/component/zvComponent/pickers/CheckBox';
import { TimeRangeButtons } from '@/component/zvComponent/pickers/TimeRangeButtons';
import { SearchInput } from '@/component/zvComponent/search/SearchInput';
import type { CascadeItem } from '@/utils/cascade';
import { scaleSize } from '@/utils/ScreenUtil';
import { BACKGROUND_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/utils/ThemeTokens';
import { Example } from './Example';
import { FilteredHouses, regions } from './FilteredHouses';

export default function Filters() {
  // With "handled", a tap on a button while the keyboard is up reaches that button at once; by
  // default the first tap would just dismiss the keyboard.
  return (
    <ScrollView keyboardShouldPersistTaps="handled">
      <SearchedList />
      <Example title="筛选菜单">
        <FilteredHouses />
      </Example>
      <Statistics />
      <Tabs />
      <Choices />
      <Regions />
    </ScrollView>
  );
}

/**
 * The header icon and the search box both open the same layer through its ref, and the layer edits
 * the same keyword that the box displays. Clearing the box empties the keyword without recording a
 * search.
 */
function SearchedList() {
  const layer = useRef<SearchLayerHandle>(null);
  const [keyword, setKeyword] = useState('');
  const [searches, setSearches] = useState<string[]>([]);
  // Records the keyword as of the latest render, so the layer has to report the text through
  // onChangeKeyword before it calls onSearch. Repeated and empty keywords are appended like
  // others, an empty one showing as “”.
  const search = () => setSearches([...searches, keyword]);
  return (
    <Example title="搜索">
      <PageHeader
        title="客源池"
        showLeftIcon={false}
        rightIcon={AppImages.blackSearchIcon}
        rightLabel="搜索"
        rightClick={() => layer.current?.open()}
      />
      <View style={styles.padded}>
        <SearchBox
          keyword={keyword}
          placeholder="搜索楼盘"
          onPress={() => layer.current?.open()}
          onClear={() => setKeyword('')}
        />
        <Text style={styles.note}>{`已搜索：${searches.map((text) => `“${text}”`).join(' ')}`}</Text>
        <View style={styles.field}>
          <SearchInput placeholder="行内搜索框" clearable autoFocus={false} />
        </View>
      </View>
      <SearchLayer
        ref={layer}
        keyword={keyword}
        placeholder="请输入姓名、联系方式、客户编号、备注"
        onChangeKeyword={setKeyword}
        onSearch={search}
      />
    </Example>
  );
}

function Statistics() {
  const [loads, setLoads] = useState(0);
  // The hook supplies the props for the top buttons and for the calendar, so both must be rendered
  // from the same result. Each reported change adds one to the load count; no data is loaded.
  const time = useTimeRange({ onChange: () => setLoads(loads + 1) });
  // Shared by the two lower button groups, bordered and frameless, so a tap in either moves both.
  // The top group ignores it and follows the hook.
  const [selected, setSelected] = useState(1);
  return (
    <Example title="时间范围">
      <View style={styles.statistics}>
        <View style={styles.timeRow}>
          <TimeRangeButtons
            {...time.buttons}
            isShowBorder={false}
            addStyle={styles.timeButtons}
            selectedStyle={styles.bold}
          />
        </View>
        <View style={styles.body}>
          <Text
            style={styles.note}
          >{`${time.range.startTime} 至 ${time.range.endTime}，加载${loads}次`}</Text>
          <View style={styles.padded}>
            <TimeRangeButtons currentSeletedIndex={selected} buttonClickFunc={setSelected} />
          </View>
          <View style={styles.padded}>
            <TimeRangeButtons
              currentSeletedIndex={selected}
              buttonClickFunc={setSelected}
              isShowBorder={false}
              addStyle={styles.frameless}
              showLine
              selectedVStyle={styles.line}
            />
          </View>
          <CalendarRangeModal {...time.calendar} />
        </View>
      </View>
    </Example>
  );
}

/**
 * The counts are multiples of 7, from 0 for 全部 to 42 for 预售证, so a zero and a two-digit count both
 * appear.
 */
const categories = ['全部', '效果图', '实景图', '样板间', '交通配套图', '户型', '预售证'].map(
  (title, index) => ({
    title,
    count: index * 7,
  }),
);
/**
 * Without as const the elements would widen to string, and the variant prop would lose the literal
 * types.
 */
const variants = ['pill', 'underline', 'chip', 'fill', 'dark', 'text'] as const;

/**
 * One selection drives all the strips, so a tap in one variant moves the mark in the others. The
 * last strip holds just the first four items; selecting index 4 to 6 above gives it an index
 * outside its own items.
 */
function Tabs() {
  const [selected, setSelected] = useState(0);
  return (
    <Example title="标签条">
      {variants.map((variant) => (
        <View key={variant} style={styles.strip}>
          <TabStrip
            items={categories}
            selected={selected}
            onSelect={setSelected}
            variant={variant}
            showCount={variant === 'chip' || variant === 'fill'}
            scrollable
          />
        </View>
      ))}
      <TabStrip
        items={categories.slice(0, 4)}
        selected={selected}
        onSelect={setSelected}
        variant="pill"
        restTime={500}
      />
    </Example>
  );
}

/**
 * The value is the position in the list, so the preset [0, 3] in Choices refers to 三星 and
 * 暂无意向等级的客户. Inserting a level earlier in the list would shift what that preset means.
 */
const levels = ['三星', '二星', '一星', '暂无意向等级的客户', '其他'].map((label, value) => ({
  label,
  value,
}));

const Choices = () => (
  <>
    <Example title="单选与多选">
      <CheckBox title="意愿等级" listData={levels} />
      <View style={styles.gap} />
      <CheckBox title="可多选，每行三个" listData={levels} multiple column={3} value={[0, 3]} />
      <View style={styles.gap} />
    </Example>
    <Example title="列表单选">
      <CheckBox type="list" listData={levels} />
    </Example>
  </>
);

/**
 * The selector starts from a fixed pair of codes, 吴中区 and its second child 甪直, which must exist in
 * regions. The Cascader below is independent of it and is controlled by the two states here.
 */
function Regions() {
  const [district, setDistrict] = useState<CascadeItem>();
  const [tradeArea, setTradeArea] = useState<CascadeItem>();
  return (
    <Example title="区域与商圈">
      <CascadeSelector data={regions} value={['320506', '320506011']} style={styles.picker} />
      <View style={styles.gap} />
      <View style={styles.picker}>
        <Cascader
          data={regions as CascadeItem[]}
          leftActive={district?.value}
          rightActive={tradeArea?.value}
          clickNav={(item) => {
            // A trade area belongs to one district, so choosing a district also drops the old
            // area. After 吴中区 and 木渎, a tap on 虎丘区 leaves no right-hand item active; without the
            // reset the code of 木渎 would still be passed.
            setDistrict(item);
            setTradeArea(undefined);
          }}
          clickItem={setTradeArea}
        />
      </View>
    </Example>
  );
}

/**
 * timeRow needs its zIndex because body comes later among its siblings and would otherwise be
 * painted over anything that reaches down out of the row. The fixed heights give the flex children
 * inside the ScrollView something to fill.
 */
const styles = StyleSheet.create({
  padded: { padding: scaleSize(24) },
  note: { padding: scaleSize(24), fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.TEXT_VVV_COLOR },
  field: { height: scaleSize(88) },
  statistics: { height: scaleSize(920) },
  timeRow: {
    height: scaleSize(84),
    justifyContent: 'center',
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR,
    zIndex: 3,
  },
  timeButtons: { width: scaleSize(500), borderWidth: 0, marginLeft: scaleSize(12) },
  bold: { fontWeight: '600' },
  body: { flex: 1 },
  frameless: { borderWidth: 0 },
  line: { backgroundColor: TEXT_COLOR.TEXT_ORANGE_COLOR },
  strip: { marginBottom: scaleSize(16) },
  gap: { height: scaleSize(32) },
  picker: { height: scaleSize(524) },
});
