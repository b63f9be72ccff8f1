/*
 * Defines the inner channel's store list, with its sort order, its filters and its request. The
 * sort choice has one field for pending and applied, while the panel "筛选" keeps the two apart
 * until "确定". `request` reads the applied fields and translates them into the backend's query.
 */
import type { FilterDefinition } from '@/core/lists/filters/definition';
import type { ListsDefinition } from '@/core/lists/listsDefinition';
import { InnerCanalStoreApi } from './InnerCanalStoreApi';
import type { InnerCanalStoreRecord } from './types';

/** The chosen filter options. "确定" copies `stateKeys` to `states`, and `bindingKeys` to `bindings`. */
export interface InnerStoreChoices {
  stateKeys: number[] | null;
  states: number[] | null;
  bindingKeys: number[] | null;
  bindings: number[] | null;
  /**
   * Null is the default order, which differs from 0, the oldest follow-up first.
   */
  order: number | null;
}

const states = [
  { key: 1, text: '已开业' },
  { key: 2, text: '未开业' },
  { key: 3, text: '已闭店' },
  { key: 4, text: '未闭店' },
];
/**
 * `request` tests for these keys by number, so a changed key has to be changed there too.
 */
const bindings = [
  { key: 1, text: '无负责人' },
  { key: 2, text: '无内渠运营' },
];
const orders = [
  { key: null, text: '默认排序' },
  { key: 0, text: '跟进时间正序' },
  { key: 1, text: '跟进时间倒序' },
];

const filters: FilterDefinition<InnerStoreChoices> = {
  opening: 'applied',
  leaving: 'pending',
  panels: [
    {
      name: 'order',
      caption: '排序',
      list: true,
      // The default order gives no label. The test is against null because 0 is a real choice.
      label: ({ order }) => (order === null ? undefined : orders.find(({ key }) => key === order)?.text),
      groups: [{ options: orders, text: 'text', valueField: 'key', pending: 'order', applied: 'order' }],
    },
    {
      name: 'filter',
      caption: '筛选',
      icon: 'filter',
      groups: [
        {
          title: '状态',
          options: states,
          text: 'text',
          valueField: 'key',
          multiple: true,
          none: null,
          pending: 'stateKeys',
          applied: 'states',
        },
        {
          title: '门店绑定',
          options: bindings,
          text: 'text',
          valueField: 'key',
          multiple: true,
          none: null,
          pending: 'bindingKeys',
          applied: 'bindings',
        },
      ],
    },
  ],
};

export const innerStoreLists: ListsDefinition<'store', InnerStoreChoices, InnerCanalStoreRecord> = {
  lists: { store: { filters } },
  keyOf: ({ storeId }) => storeId,
  reloadOn: ['partners', 'orders'],
  // Bindings [2] send `isNullManager` false and `isNullOperate` true; null sends neither field.
  // The order null becomes `seq` 1, the same as "跟进时间倒序", while `??` keeps a chosen 0.
  request: ({ keyword, states: statusList, bindings: bound, order }, _, paging) =>
    InnerCanalStoreApi.getStoreList({
      ...paging,
      searchText: keyword,
      statusList,
      ...(bound && { isNullManager: bound.includes(1), isNullOperate: bound.includes(2) }),
      orderByVO: { seq: order ?? 1 },
    }),
};
