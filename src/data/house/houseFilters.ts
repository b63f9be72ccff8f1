/*
 * Defines how choices in the estate filters are shown, stored and turned into request fields.
 * `houseGroups` holds the reusable groups, each with a `query` that maps the chosen option to
 * fields of `HouseQuery`. `withFields` binds a group to the state fields for its pending and
 * applied choice, and `houseFilters` arranges the bound groups into panels. `loadFilterOptions`
 * fetches the level and tag options, which the groups prefer to the lists in `AppStorage`.
 */
import { AppStorage, type EnumEntry } from '@/core/AppStorage';
import type { FilterDefinition, RegionGroup } from '@/core/lists/filters/definition';
import type { Region } from '@/core/types';
import { AccountApi } from '@/data/login/AccountApi';
import type { CascadeItem } from '@/utils/cascade';
import { deviceHeight, scaleSize } from '@/utils/ScreenUtil';

/** The filter fields of a new-home list's request. */
export interface HouseQuery {
  /** 0 means "不限". */
  countryAreaId: string | number | null;
  tradeAreaId: string | number | null;
  /** The lowest total price, in 万. `price_E` is the highest, or empty without a limit. */
  price_S: number | null;
  /**
   * Empty for the band '1000万以上', which has no upper end; null if no band is chosen.
   */
  price_E: number | '' | null;
  room: number | null;
  showState: number;
  directIssue: number | null;
  attentionType: number | null;
  status: string | number | null;
  tag: string | number | null;
  newHouseLevelId: string | number | null;
  /** `seq`: 1 ascending, 0 descending, null for the default order. */
  orderBy: { name: string; seq: number | null } | null;
}

/** Filter options loaded from the backend. They are kept in the filter state, beside the choices. */
export interface FetchedOptions {
  areaTradeData?: readonly Region[];
  houseTagsEnums?: EnumEntry[];
  houseLevelsEnums?: EnumEntry[];
}

/**
 * Builds the `query` of groups whose options carry a `key`. `??` keeps a key of 0, so '非直签盘' gives
 * `directIssue: 0`, while no choice gives null. The cast is needed because TypeScript does not
 * keep the field's name for a computed key.
 */
const keyOf =
  <Field extends keyof HouseQuery>(field: Field) =>
  (entry?: EnumEntry) =>
    ({ [field]: entry?.key ?? null }) as Pick<HouseQuery, Field>;

/** Filter groups for lists and maps of estates. */
export const houseGroups = {
  region: {
    regions: ({ areaTradeData }: FetchedOptions) => areaTradeData,
    // The items are partial because nothing may be chosen yet; that gives null, whereas '不限' keeps
    // its 0.
    query: (district: Partial<CascadeItem>, tradeArea: Partial<CascadeItem>) => ({
      countryAreaId: district.value ?? null,
      tradeAreaId: tradeArea.value ?? null,
    }),
  },
  price: {
    title: '总价',
    text: 'value',
    options: [
      { value: '100万以下', priceStart: 0, priceEnd: 100 },
      { value: '100-150万', priceStart: 100, priceEnd: 150 },
      { value: '150-200万', priceStart: 150, priceEnd: 200 },
      { value: '200-250万', priceStart: 200, priceEnd: 250 },
      { value: '250-300万', priceStart: 250, priceEnd: 300 },
      { value: '300-500万', priceStart: 300, priceEnd: 500 },
      { value: '500-1000万', priceStart: 500, priceEnd: 1000 },
      { value: '1000万以上', priceStart: 1000, priceEnd: '' },
    ],
    // `??` matters twice: the first band starts at 0 and the last ends with an empty string, and
    // `||` would turn both into null. '100-150万' gives 100 and 150.
    query: (band?: { priceStart: number; priceEnd: number | '' }) => ({
      price_S: band?.priceStart ?? null,
      price_E: band?.priceEnd ?? null,
    }),
  },
  houseType: {
    title: '户型',
    text: 'value',
    options: ['1室', '2室', '3室', '4室', '5室', '6室以上'].map((value, index) => ({
      value,
      room: index + 1,
    })),
    // The number comes from the position: '3室' has index 2 and gives 3. '6室以上' gives 6.
    query: (type?: { room: number }) => ({ room: type?.room ?? null }),
  },
  showOutSide: {
    title: '呈现状态',
    text: 'value',
    none: 0,
    options: [
      { value: '外网呈现', key: 1 },
      { value: '下架楼盘', key: 2 },
    ],
    // Unlike the other groups, no choice does not give null but 1, the same as '外网呈现'.
    query: (state?: { key: number }) => ({ showState: state?.key ?? 1 }),
  },
  directIssue: {
    title: '楼盘类型',
    text: 'value',
    options: [
      { value: '直签盘', key: 1 },
      { value: '非直签盘', key: 0 },
    ],
    query: keyOf('directIssue'),
  },
  focusBuilding: {
    title: '关注楼盘',
    text: 'value',
    options: [{ value: '关注楼盘', key: 1 }],
    query: keyOf('attentionType'),
  },
  status: {
    title: '状态',
    text: 'value',
    // A function, so storage is read when the options are asked for and not when this module
    // loads.
    options: () => AppStorage.get('enumsJson')?.newHouseSaleStatus,
    query: keyOf('status'),
  },
  label: {
    title: '标签',
    text: 'value',
    // The stored list serves only while the state has none. An empty list in the state counts as
    // present.
    options: ({ houseTagsEnums }: FetchedOptions) => houseTagsEnums ?? AppStorage.get('houseTagList'),
    query: keyOf('tag'),
  },
  level: {
    title: '楼盘等级',
    text: 'value',
    options: ({ houseLevelsEnums }: FetchedOptions) => houseLevelsEnums ?? AppStorage.get('houseLevelList'),
    query: keyOf('newHouseLevelId'),
  },
  sort: {
    text: 'name',
    options: [
      { name: '开盘时间升序', key: 'startSaleTime', value: 1 },
      { name: '开盘时间降序', key: 'startSaleTime', value: 0 },
      { name: '单价升序', key: 'salePrice', value: 1 },
      { name: '单价降序', key: 'salePrice', value: 0 },
    ],
    // '默认排序' from `sorts` has a null value and gives `{ name: 'defaultSort', seq: null }`; only a
    // missing sort makes `orderBy` itself null.
    query: (sort?: { key: string; value: number | null }) => ({
      orderBy: sort ? { name: sort.key, seq: sort.value } : null,
    }),
  },
};

/** Returns a copy of the filter group with `pending` and `applied` set. */
export const withFields = <Group extends object, Key extends string>(
  group: Group,
  pending: Key,
  applied: Key,
) => ({ ...group, pending, applied });

/**
 * Loads the filter options for levels and tags, and passes them to `change`. `levelPage` and `tagPage` are
 * the page's codes in the requests for levels and for tags.
 */
export async function loadFilterOptions(
  levelPage: number,
  tagPage: number,
  change: (key: 'houseLevelsEnums' | 'houseTagsEnums', entries: EnumEntry[]) => void,
) {
  // Neither request is awaited here, so both run at the same time. A null answer leaves the stored
  // list as it was and passes on an empty one.
  const levels = AccountApi.getHouseLevelNew(levelPage).then((entries) => {
    if (entries) AppStorage.save('houseLevelList', entries);
    return entries ?? [];
  });
  const tags = AccountApi.getHouseTag(tagPage).then((entries) => {
    if (entries) AppStorage.save('houseTagList', entries);
    return entries ?? [];
  });
  // If either request rejects, `change` is not called at all, though the other list may still be
  // saved.
  const [houseLevelsEnums, houseTagsEnums] = await Promise.all([levels, tags]);
  change('houseLevelsEnums', houseLevelsEnums);
  change('houseTagsEnums', houseTagsEnums);
}

type Choice = number | null;

/** The choices in the filter menu of the home tab and of the search results. */
export interface HouseFilterState extends FetchedOptions {
  /**
   * Choices come in pairs: the plain field is pending, its partner with `Request` is applied.
   */
  cityAreaFilter: Partial<CascadeItem>;
  cityAreaFilterRequest: Partial<CascadeItem>;
  tradeAreaFilter: Partial<CascadeItem>;
  tradeAreaFilterRequest: Partial<CascadeItem>;
  priceFilterIndex: Choice;
  priceFilterIndexRequest: Choice;
  areaFilterIndex: Choice;
  areaFilterIndexRequest: Choice;
  /**
   * Has no null, unlike the other indexes: its group sets `none` to 0.
   */
  showOutSideIndex: number;
  showOutSideIndexRequest: number;
  houseDirectIssueIndex: Choice;
  houseDirectIssueIndexRequest: Choice;
  focusBuildingIndex: Choice;
  /**
   * The applied partner of `focusBuildingIndex`, in spite of its different ending.
   */
  focusBuildingFilter: Choice;
  houseStatusIndex: Choice;
  houseStatusIndexRequest: Choice;
  houseLabelIndex: Choice;
  houseLabelIndexRequest: Choice;
  houseLevelIndex: Choice;
  houseLevelIndexRequest: Choice;
  /**
   * Serves as both pending and applied choice, so the sort has no separate unconfirmed state.
   */
  sortFilterIndex: Choice;
}

const region: RegionGroup<HouseFilterState> = {
  ...houseGroups.region,
  picker: 'selector',
  district: { pending: 'cityAreaFilter', applied: 'cityAreaFilterRequest' },
  tradeArea: { pending: 'tradeAreaFilter', applied: 'tradeAreaFilterRequest' },
};

/**
 * The extra first entry moves the others up by one: '单价升序' is at 2 in `houseGroups.sort` but at 3
 * here. An index is therefore valid only for the list it was chosen from.
 */
const sorts = [{ name: '默认排序', key: 'defaultSort', value: null }, ...houseGroups.sort.options];

/** The screen's height minus `taken`, with a minimum for phones in landscape. */
export const heightLeft = (taken: number) => Math.max(deviceHeight - scaleSize(taken), scaleSize(480));

/** The filter menu of the home tab and of the search results. */
export const houseFilters: FilterDefinition<HouseFilterState> = {
  opening: 'pending',
  leaving: 'applied',
  panels: [
    {
      name: 'location',
      caption: '区域',
      height: scaleSize(647),
      // The trade area wins over its district. '不限' has the value 0 and is passed over, so a
      // district with an unlimited trade area shows the district's label, and two unlimited
      // choices give undefined.
      label: ({ cityAreaFilterRequest: district, tradeAreaFilterRequest: tradeArea }) =>
        (tradeArea.value && tradeArea.label) || (district.value ? district.label : undefined),
      groups: [region],
    },
    {
      name: 'price',
      caption: '价格',
      height: scaleSize(336),
      groups: [
        withFields({ ...houseGroups.price, title: undefined }, 'priceFilterIndex', 'priceFilterIndexRequest'),
      ],
    },
    {
      name: 'area',
      caption: '户型',
      height: scaleSize(336),
      groups: [
        withFields(
          { ...houseGroups.houseType, title: undefined },
          'areaFilterIndex',
          'areaFilterIndexRequest',
        ),
      ],
    },
    {
      name: 'more',
      caption: '更多',
      icon: 'filter',
      height: heightLeft(800),
      groups: [
        withFields(houseGroups.showOutSide, 'showOutSideIndex', 'showOutSideIndexRequest'),
        withFields(houseGroups.directIssue, 'houseDirectIssueIndex', 'houseDirectIssueIndexRequest'),
        withFields(houseGroups.focusBuilding, 'focusBuildingIndex', 'focusBuildingFilter'),
        withFields(houseGroups.status, 'houseStatusIndex', 'houseStatusIndexRequest'),
        withFields(houseGroups.label, 'houseLabelIndex', 'houseLabelIndexRequest'),
        withFields(houseGroups.level, 'houseLevelIndex', 'houseLevelIndexRequest'),
      ],
    },
    {
      name: 'sort',
      caption: '排序',
      list: true,
      height: scaleSize(405),
      ellipsizeMode: 'head',
      // Index 0, the default order, gives no label, just like null. Index 3 gives '单价升序'.
      label: ({ sortFilterIndex }) => (sortFilterIndex ? sorts[sortFilterIndex]?.name : undefined),
      groups: [
        withFields(
          { ...houseGroups.sort, options: sorts, markedWithoutChoice: 0 },
          'sortFilterIndex',
          'sortFilterIndex',
        ),
      ],
    },
  ],
};
