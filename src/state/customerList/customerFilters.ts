/*
 * Describes the menu of the customer list as data: one panel sorts by visits, the other narrows by
 * wish level and number of visits. Each group names its state fields for the pending and the
 * applied choice and turns the chosen entry into a request field. Sorting uses a single field for
 * both, so it has no separate pending value.
 */
import type { ChoiceGroup, FilterDefinition } from '@/store/filters/definition';
import { CustomerFilterData } from './customerFilterData';

/** The choices by which customers are narrowed and sorted, pending and in force. */
export interface CustomerFilterState {
  /**
   * The `Index` fields hold pending choices, their partners without the suffix those in force.
   */
  customerWishesIndex: number | null;
  customerWishes?: number | null;
  customerTakeLookCountIndex: number | null;
  customerTakeLookCount?: number | null;
  /** Few visits first, or last. */
  customerTakeLookOrder: boolean | null;
}

/**
 * The keys are what the state stores and the request sends: true for few visits first, false for
 * many, null for the default.
 */
const orders = [
  { key: null, value: '默认排序' },
  { key: true, value: '带看次数正序' },
  { key: false, value: '带看次数倒序' },
];

/**
 * Fills in what the groups of the filter panel have in common; the caller adds the state fields
 * and the query.
 */
const groupOf = (
  { nameCN, value }: { nameCN: string; value: readonly object[] },
  fields: Pick<ChoiceGroup<CustomerFilterState>, 'pending' | 'applied' | 'query'>,
): ChoiceGroup<CustomerFilterState> => ({
  ...fields,
  title: nameCN,
  options: value,
  text: 'name',
  keeps: 'status',
});

/**
 * Gives undefined only when there is no entry. A status of 0 is a real choice, "0次", and must not
 * be tested for truthiness.
 */
const statusOf = (entry: object | undefined) => (entry as { status: number } | undefined)?.status;

/** The menu of every list of customers. */
export const customerFilters: FilterDefinition<CustomerFilterState> = {
  opening: 'applied',
  leaving: 'pending',
  panels: [
    {
      name: 'order',
      caption: '排序',
      list: true,
      ellipsizeMode: 'middle',
      // The default order gives no label of its own, while true gives "带看次数正序".
      label: ({ customerTakeLookOrder: order }) =>
        order === null ? undefined : orders.find(({ key }) => key === order)?.value,
      groups: [
        {
          pending: 'customerTakeLookOrder',
          applied: 'customerTakeLookOrder',
          options: orders,
          text: 'value',
          by: 'key',
          // `??` lets false through, so the descending order is sent as false; `||` would turn it
          // into null, the default order.
          query: (order) => ({ takeLookOrder: (order as (typeof orders)[number] | undefined)?.key ?? null }),
        },
      ],
    },
    {
      name: 'filter',
      caption: '筛选',
      icon: 'filter',
      groups: [
        groupOf(CustomerFilterData.customerWishesData, {
          pending: 'customerWishesIndex',
          applied: 'customerWishes',
          query: (entry) => ({ customerWishes: statusOf(entry) }),
        }),
        groupOf(CustomerFilterData.customerTakeLookCountData, {
          pending: 'customerTakeLookCountIndex',
          applied: 'customerTakeLookCount',
          // The request's name differs from the state's `customerTakeLookCount`; "5次以上" is sent as
          // 6.
          query: (entry) => ({ takeLookCount: statusOf(entry) }),
        }),
      ],
    },
  ],
};
