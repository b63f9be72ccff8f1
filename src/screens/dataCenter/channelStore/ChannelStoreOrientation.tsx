/*
 * Turns the params of the page into a first query, then lets `TablePage` edit that query and
 * `usePagedList` load its rows. A change made in the bar, the region filter or the sortable head
 * comes back through `setQuery`, and the new query is what the list loads next. The search type
 * decides how typing behaves: for `SPECIALIST` the table itself reloads, for other types
 * `StoreNames` suggests names to choose from.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import type { TableColumn } from '@/component/landscape/TableRow';
import { AppImages } from '@/component/zvComponent/images';
import { Tooltip } from '@/component/zvComponent/overlays/Tooltip';
import { Touchable } from '@/component/zvComponent/Touchable';
import { useParams } from '@/core/hooks';
import { usePagedList } from '@/core/lists/usePagedList';
import { ChannelStoreApi, type ChannelStoreTableRow } from '@/data/dataCenter/channelStore/ChannelStoreApi';
import { channelStoreTypeData } from '@/data/dataCenter/channelStore/filters';
import { Image } from '@/platform/Image';
import type { Region } from '@/utils/regionChoice';
import { scaleSize } from '@/utils/ScreenUtil';
import { FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE } from '@/utils/ThemeTokens';
import { rangeOf } from '../periods';
import { TablePage, type TableQuery } from '../TablePage';
import { RegionFilter } from './RegionFilter';
import { StoreNames } from './StoreNames';

/**
 * The columns from left to right. Each key names the field of the row and also identifies the
 * column, so it must not occur twice.
 */
const titles: [keyof ChannelStoreTableRow, string][] = [
  ['cityName', '运营城市'],
  ['companyName', '公司名称'],
  ['storeName', '门店名称'],
  ['areaTrade', '区域/商圈'],
  ['legalPersonName', '法人名称'],
  ['legalPersonMobile', '法人联系电话'],
  ['agentName', '经纪人名称'],
  ['reportNum', '报备次数'],
  ['externalName', '外渠人员信息'],
];

/**
 * A search type as `TablePage` holds it, counted from 1: `ChannelStore` passes its index 1 as 2.
 */
const SPECIALIST = 2;

/** The ways to sort by number of reports. `orderBy` is the index. */
const orders = [
  { icon: 'dataCenterTableDefault', name: '未排序' },
  { icon: 'dataCenterTableAsc', name: '升序' },
  { icon: 'dataCenterTableDesc', name: '降序' },
] as const;

interface StoreQuery extends TableQuery, Region {
  orderBy: number;
}

/** The stores behind the figures of `ChannelStore`, as a wide table with its own filters. */
export default function ChannelStoreOrientation() {
  const { screenData } = useParams('channelStoreOrientation');
  // The params are read once, for the first render. From then on the query changes only through
  // `setQuery`. A missing `endTime` falls back to `startTime`, which makes a range of a single
  // day.
  const [query, setQuery] = useState<StoreQuery>(() => {
    const { timeType, startTime, endTime, searchType, searchText, cityId, areaId, tradeId } = screenData;
    return {
      range: rangeOf(timeType, startTime, endTime ?? startTime),
      searchType,
      search: searchText,
      cityId,
      areaId,
      tradeId,
      orderBy: 0,
      reloadCount: 0,
    };
  });
  const { list } = usePagedList({
    reloadOn: ['partners', 'orders'],
    query,
    size: 50,
    keepPreviousRows: true,
    debounced: query.searchType === SPECIALIST,
    // Names each field it sends, so `reloadCount` makes the query differ without reaching the
    // server. The range is reduced to its start and end.
    request: ({ range, searchType, search, cityId, areaId, tradeId, orderBy, page, size }) =>
      ChannelStoreApi.getChannelStoreTableData({
        page,
        size,
        orderBy,
        cityId,
        areaId,
        tradeId,
        search,
        queryType: String(searchType),
        startTime: range.startTime,
        endTime: range.endTime,
      }),
    // Joins the id with the names, so rows that share an id but differ in city, company or store
    // still get different keys.
    keyOf: ({ id, cityName, companyName, storeName }) => `${id} ${cityName} ${companyName} ${storeName}`,
  });
  // Called by `TablePage` on each render with its own `apply`, so the head is built with the
  // current `orderBy`.
  const columns = (apply: (changes: Partial<StoreQuery>) => void) => {
    // Each tap moves to the next order and wraps around at the end: 0, 1, 2, then (2 + 1) % 3 = 0.
    // Going through `apply` keeps the other choices.
    const sort = () => apply({ orderBy: (query.orderBy + 1) % orders.length });
    // What differs from a plain text column, by key. It is spread last in the map below, so it
    // adds to or replaces the defaults.
    const special: Partial<Record<keyof ChannelStoreTableRow, Partial<TableColumn<ChannelStoreTableRow>>>> = {
      reportNum: { head: <SortHead orderBy={query.orderBy} onPress={sort} /> },
      agentName: { cell: ({ agentName }) => <Agents names={agentName} /> },
    };
    return titles.map(([key, title]) => ({
      key,
      title,
      // Also kept for `agentName`, next to its own `cell`.
      text: (row: ChannelStoreTableRow) => row[key],
      ...special[key],
    }));
  };
  return (
    <TablePage
      {...list}
      columns={columns}
      spread={1.5}
      query={query}
      onQuery={setQuery}
      searchTypes={channelStoreTypeData}
      debounced={(type) => type === SPECIALIST}
      suggestions={(text, choose) => <StoreNames keyword={text} size={20} onChoose={choose} />}
      isFiltered={!!(query.cityId || query.areaId || query.tradeId)}
      filter={(isOpen, close, apply) => (
        <RegionFilter
          isOpen={isOpen}
          value={query}
          onConfirm={({ cityId, areaId, tradeId }) => apply({ cityId, areaId, tradeId })}
          onClosed={close}
          style={styles.regions}
        />
      )}
    />
  );
}

const SortHead = ({ orderBy, onPress }: { orderBy: number; onPress: () => void }) => {
  // An `orderBy` outside the list is shown as unsorted.
  const order = orders[orderBy] ?? orders[0];
  return (
    <Touchable
      accessibilityRole="button"
      accessibilityLabel={`报备次数，${order.name}`}
      onPress={onPress}
      style={styles.sort}
    >
      <Text style={styles.title}>报备次数</Text>
      <Image source={AppImages[order.icon]} style={styles.icon} />
    </Touchable>
  );
};

/**
 * The cell cuts the names off after two lines, so the tooltip repeats them in full. `!!` turns an
 * empty string into false, which renders nothing, instead of a bare string outside a `Text`.
 */
const Agents = ({ names }: { names?: string }) =>
  !!names && (
    <View style={styles.agents}>
      <Text style={styles.text} numberOfLines={2}>
        {names}
      </Text>
      <Tooltip text={names}>
        <Image source={AppImages.dataCenterTableInfo} style={styles.icon} />
      </Tooltip>
    </View>
  );

const styles = StyleSheet.create({
  regions: { height: scaleSize(524), maxHeight: '100%' },
  sort: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'stretch',
    justifyContent: 'center',
    flex: 1,
  },
  title: {
    flexShrink: 1,
    fontSize: TEXT_FONTSIZE.TEXT_12_SIZE,
    fontWeight: FONT_WEIGHT,
    color: TEXT_COLOR.TEXT_VVI_COLOR,
  },
  icon: { width: scaleSize(28), height: scaleSize(28) },
  agents: { flexDirection: 'row', alignItems: 'center' },
  text: {
    flexShrink: 1,
    textAlign: 'center',
    fontSize: TEXT_FONTSIZE.TEXT_12_SIZE,
    color: TEXT_COLOR.TEXT_VVI_COLOR,
  },
});
