/*
 * Runs a house filter menu against fixed data and prints the query each application would send.
 * One definition drives both the hooks and filterQuery: it names the state fields, the options and
 * how a choice becomes query parameters. FilterBar, FilterChips and FilterPanels all work from the
 * single menu object, while this component keeps the open panel's name and the list of queries.
 * When a choice is applied, the next state goes through filterQuery and is appended as JSON text;
 * nothing is fetched.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { FilterBar } from '@/component/filterMenu/FilterBar';
import { FilterChips } from '@/component/filterMenu/FilterChips';
import { FilterPanels } from '@/component/filterMenu/FilterPanels';
import { useFilterMenu, useFilterState } from '@/component/filterMenu/useFilterMenu';
import { SeparatorLine } from '@/component/zvComponent/SeparatorLine';
import { filterQuery } from '@/core/lists/filters/choices';
import type { FilterDefinition } from '@/core/lists/filters/definition';
import type { CascadeItem, CascadeParent } from '@/utils/cascade';
import { pause } from '@/utils/pause';
import { scaleSize } from '@/utils/ScreenUtil';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/utils/ThemeTokens';

interface Tag {
  key: string;
  value: string;
}

/**
 * Most choices take two fields, one named as pending and one as applied in the definition.
 * sortIndex serves as both, so sorting has no separate draft. tags is option data for the labels,
 * not a choice.
 */
interface HouseFilters {
  cityArea: Partial<CascadeItem>;
  cityAreaFilter: Partial<CascadeItem>;
  tradeArea: Partial<CascadeItem>;
  tradeAreaFilter: Partial<CascadeItem>;
  priceIndex: number | null;
  priceFilter: number | null;
  showOutSideIndex: number;
  showOutSideFilter: number;
  labelKeys: string[];
  labelFilter: string[];
  sortIndex: number | null;
  tags: Tag[];
}

/**
 * Codes are built from the position: 尹山湖 has index 2 and becomes 320506012, and 姑苏区 becomes
 * 320600. Reordering the names therefore changes the codes, and Filters preselects by code. The
 * districts from the second map have no children, which covers the case of an empty trade area
 * column.
 */
export const regions: CascadeParent[] = [
  {
    value: '320506',
    label: '吴中区',
    children: ['木渎', '甪直', '尹山湖', '城南', '越溪', '东山镇太湖旅游度假区一带'].map((label, index) => ({
      value: `32050601${index}`,
      label,
    })),
  },
  { value: '320505', label: '虎丘区', children: [{ value: '32050501', label: '狮山' }] },
  ...['姑苏区', '相城区', '吴江区', '工业园区', '昆山市', '常熟市', '张家港市', '太仓市'].map(
    (label, index) => ({
      value: `32060${index}`,
      label,
      children: [],
    }),
  ),
];

const prices = [
  { value: '100万以下', priceStart: 0, priceEnd: 100 },
  { value: '100-150万', priceStart: 100, priceEnd: 150 },
  { value: '150-200万', priceStart: 150, priceEnd: 200 },
  { value: '200-300万', priceStart: 200, priceEnd: 300 },
  { value: '1000万以上', priceStart: 1000, priceEnd: '' },
];
const showOutSide = [
  { value: '外网呈现', key: 1 },
  { value: '下架楼盘', key: 2 },
];
const sorts = [
  { name: '默认排序', key: 'defaultSort', value: null },
  { name: '开盘时间升序', key: 'startSaleTime', value: 1 },
  { name: '单价降序', key: 'salePrice', value: 0 },
];

const definition: FilterDefinition<HouseFilters> = {
  opening: 'applied',
  leaving: 'pending',
  chipOrder: ['cityAreaFilter', 'tradeAreaFilter', 'priceFilter', 'showOutSideFilter', 'labelFilter'],
  panels: [
    {
      name: 'region',
      caption: '区域',
      height: scaleSize(680),
      // An unset label adds an empty string, so 吴中区 alone reads 吴中区, and with 木渎 it reads 吴中区木渎.
      label: ({ cityAreaFilter, tradeAreaFilter }) =>
        `${cityAreaFilter.label ?? ''}${tradeAreaFilter.label ?? ''}`,
      groups: [
        {
          regions: () => regions,
          picker: 'cascader',
          district: { pending: 'cityArea', applied: 'cityAreaFilter' },
          tradeArea: { pending: 'tradeArea', applied: 'tradeAreaFilter' },
          query: (district, tradeArea) => ({
            countryAreaId: district.value ?? null,
            tradeAreaId: tradeArea.value ?? null,
          }),
        },
      ],
    },
    {
      name: 'price',
      caption: '价格',
      height: scaleSize(336),
      groups: [
        {
          options: prices,
          text: 'value',
          pending: 'priceIndex',
          applied: 'priceFilter',
          // Only a missing price becomes null, because ?? leaves other falsy values alone: 100万以下
          // sends a start of 0, and 1000万以上 sends an empty string as its end.
          query: (price?: (typeof prices)[number]) => ({
            price_S: price?.priceStart ?? null,
            price_E: price?.priceEnd ?? null,
          }),
        },
      ],
    },
    {
      name: 'more',
      caption: '更多',
      icon: 'filter',
      height: scaleSize(600),
      groups: [
        {
          title: '呈现状态',
          options: showOutSide,
          text: 'value',
          pending: 'showOutSideIndex',
          applied: 'showOutSideFilter',
          none: 0,
          // Without an entry the state sent is 1, the same key as 外网呈现, so this parameter is never
          // null.
          query: (entry?: (typeof showOutSide)[number]) => ({ showState: entry?.key ?? 1 }),
        },
        {
          title: '标签',
          options: ({ tags }) => tags,
          text: 'value',
          valueField: 'key',
          multiple: true,
          pending: 'labelKeys',
          applied: 'labelFilter',
          // A multiple group reads its choices from the second argument; with none chosen it sends
          // an empty array, not null.
          query: (_, entries: Tag[]) => ({ tags: entries.map(({ key }) => key) }),
        },
      ],
    },
    {
      name: 'sort',
      caption: '排序',
      list: true,
      height: scaleSize(245),
      ellipsizeMode: 'head',
      // The truthiness test treats index 0, 默认排序, like null and yields no label, whereas index 2
      // yields 单价降序.
      label: ({ sortIndex }) => (sortIndex ? sorts[sortIndex]?.name : undefined),
      groups: [
        {
          options: sorts,
          text: 'name',
          pending: 'sortIndex',
          applied: 'sortIndex',
          markedWithoutChoice: 0,
          // No sort sends null, but 默认排序 chosen explicitly sends an object with the name
          // defaultSort and a null seq.
          query: (sort?: (typeof sorts)[number]) => ({
            orderBy: sort ? { name: sort.key, seq: sort.value } : null,
          }),
        },
      ],
    },
  ],
};

/** Simulates the request for the tags. */
const loadTags = () => pause(150);

/** A filter menu. Below it are the number of queries that it has made, and the latest query. */
export function FilteredHouses() {
  const [state, change] = useFilterState(definition, {
    tags: ['近地铁', '现房', '精装修交付', '低首付', '学区房'].map((value, key) => ({
      key: `T${key}`,
      value,
    })),
  });
  // Holding one name instead of a flag per panel means that at most one panel can be open.
  const [open, setOpen] = useState<string>();
  const [requests, setRequests] = useState<string[]>([]);
  const menu = useFilterMenu(definition, {
    state,
    change,
    open,
    onOpenChange: (name, isOpen) => setOpen(isOpen ? name : undefined),
    // The name must match the panel's name in the definition; the other panels get undefined and
    // have nothing to wait for.
    beforeOpen: (name) => (name === 'more' ? loadTags() : undefined),
    onApply: (next) => setRequests([...requests, JSON.stringify(filterQuery(definition, next), null, 1)]),
  });
  return (
    <View style={styles.page}>
      <FilterBar menu={menu} />
      <SeparatorLine />
      <View style={styles.list}>
        <FilterChips chips={menu.chips} onRemove={menu.removeChip} />
        <Text style={styles.text}>{`查询${requests.length}次`}</Text>
        <Text style={styles.text} testID="query">
          {requests.at(-1)}
        </Text>
        <FilterPanels menu={menu} />
      </View>
    </View>
  );
}

/**
 * The page has a fixed height because Filters places it inside a ScrollView, where the list's flex
 * would have no bounded height to fill.
 */
const styles = StyleSheet.create({
  page: { height: scaleSize(1000) },
  list: { flex: 1 },
  text: {
    marginTop: scaleSize(24),
    marginHorizontal: scaleSize(24),
    fontSize: TEXT_FONTSIZE.TEXT_12_SIZE,
    color: TEXT_COLOR.TEXT_VVV_COLOR,
  },
});
