/*
 * Describes the filter menu of customer lists as data: a panel for the order and one with two
 * groups, star rating and viewing count. Each group names the state fields it uses and a `query`
 * that turns the chosen entry into request parameters. The order has one field for both pending
 * and applied, while the other groups keep an index as pending and the entry's `status` as
 * applied.
 */
import type { FilterDefinition, FilterPanel } from '@/core/lists/filters/definition';

/**
 * Filters and order of a list of customers. A tap on "三星" sets `customerWishesIndex` to 0. "确定" then sets
 * `customerWishes` to 3.
 */
export interface CustomerFilterState {
  customerWishesIndex: number | null;
  customerWishes?: number | null;
  customerTakeLookCountIndex: number | null;
  customerTakeLookCount?: number | null;
  /** `true`: fewest viewings first, `false`: most first, null: default order. */
  customerTakeLookOrder: boolean | null;
}

const orders = [
  { key: null, value: '默认排序' },
  { key: true, value: '带看次数正序' },
  { key: false, value: '带看次数倒序' },
];

const wishes = [
  { name: '三星', status: 3 },
  { name: '二星', status: 2 },
  { name: '一星', status: 1 },
];

/**
 * The index doubles as the code: '0次' gives 0 and '5次以上' gives 6.
 */
const takeLookCounts = ['0次', '1次', '2次', '3次', '4次', '5次', '5次以上'].map((name, status) => ({
  name,
  status,
}));

/**
 * Undefined if nothing is chosen. A `status` of 0 is kept, so '0次' remains a real filter.
 */
const statusOf = (entry: object | undefined) => (entry as { status: number } | undefined)?.status;

const choicesPanel: FilterPanel<CustomerFilterState> = {
  name: 'filter',
  caption: '筛选',
  icon: 'filter',
  groups: [
    {
      title: '意愿等级',
      options: wishes,
      text: 'name',
      appliedField: 'status',
      pending: 'customerWishesIndex',
      applied: 'customerWishes',
      query: (entry) => ({ customerWishes: statusOf(entry) }),
    },
    {
      title: '带看次数',
      options: takeLookCounts,
      text: 'name',
      appliedField: 'status',
      pending: 'customerTakeLookCountIndex',
      applied: 'customerTakeLookCount',
      // The request's name for this differs from the state's `customerTakeLookCount`.
      query: (entry) => ({ takeLookCount: statusOf(entry) }),
    },
  ],
};

/** The filter menu of the agent's customers and of the customer pool. */
export const customerFilters: FilterDefinition<CustomerFilterState> = {
  opening: 'applied',
  leaving: 'pending',
  panels: [
    {
      name: 'order',
      caption: '排序',
      list: true,
      ellipsizeMode: 'middle',
      // Null is checked first because `orders` has an entry for it, whose text '默认排序' would
      // otherwise become the label.
      label: ({ customerTakeLookOrder: order }) =>
        order === null ? undefined : orders.find(({ key }) => key === order)?.value,
      groups: [
        {
          pending: 'customerTakeLookOrder',
          applied: 'customerTakeLookOrder',
          options: orders,
          text: 'value',
          valueField: 'key',
          // `??` keeps `false`, the order with most viewings first; `||` would turn it into null,
          // the default order.
          query: (order) => ({ takeLookOrder: (order as (typeof orders)[number] | undefined)?.key ?? null }),
        },
      ],
    },
    choicesPanel,
  ],
};
