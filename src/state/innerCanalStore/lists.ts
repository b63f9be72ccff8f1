import type { FilterDefinition } from '@/store/filters/definition';
import { listFamily } from '@/store/storedFamily';
import type { RefreshState } from '@/utils/RefreshState';
import type { InnerCanalStoreRecord } from './types';

export interface InnerCanalStoreList {
  ListSearchText: string;
  /** The keys of the tables below: being picked, and in force. Null without a choice. */
  ListStateKey: number[] | null;
  ListState: number[] | null;
  ListBindKey: number[] | null;
  ListBind: number[] | null;
  ListOrderBy: number | null;
  ListPage: number;
  ListData: InnerCanalStoreRecord[];
  ListLoading: RefreshState;
}

const states = [
  { key: 1, text: '已开业' },
  { key: 2, text: '未开业' },
  { key: 3, text: '已闭店' },
  { key: 4, text: '未闭店' },
];
const bindings = [
  { key: 1, text: '无负责人' },
  { key: 2, text: '无内渠运营' },
];
const orders = [
  { key: null, text: '默认排序' },
  { key: 0, text: '跟进时间正序' },
  { key: 1, text: '跟进时间倒序' },
];

const filters: FilterDefinition<InnerCanalStoreList> = {
  opening: 'applied',
  leaving: 'pending',
  panels: [
    {
      name: 'order',
      caption: '排序',
      list: true,
      label: ({ ListOrderBy: order }) =>
        order === null ? undefined : orders.find(({ key }) => key === order)?.text,
      groups: [{ options: orders, text: 'text', by: 'key', pending: 'ListOrderBy', applied: 'ListOrderBy' }],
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
          by: 'key',
          multiple: true,
          none: null,
          pending: 'ListStateKey',
          applied: 'ListState',
        },
        {
          title: '门店绑定',
          options: bindings,
          text: 'text',
          by: 'key',
          multiple: true,
          none: null,
          pending: 'ListBindKey',
          applied: 'ListBind',
        },
      ],
    },
  ],
};

export const innerCanalStoreLists = listFamily<'innderCanalStore', InnerCanalStoreList>({
  keyOf: ({ storeId }) => storeId,
  kinds: { innderCanalStore: { type: 'INNER_CANAL_STORE_LIST_UNCHECKED', filters } },
});
