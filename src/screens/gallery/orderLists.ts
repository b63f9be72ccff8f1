import { familyStore } from '@/component/lists/familyStore';
import { type FamilyState, listFamily } from '@/component/lists/listFamily';
import { listFilters } from '@/component/lists/listFilters';
import type { MarkedDates } from '@/component/zvComponent/choices/dayRange';
import { RefreshState } from '@/component/zvComponent/lists/RefreshState';
import { httpRequest } from '@/core/httpRequest';
import type { PageResult } from '@/core/types';
import { ActionTypes } from '@/store/ActionTypes';
import { createSlice } from '@/store/createSlice';

export interface OrderRow {
  id: number;
  number: string;
  estate: string;
  customer: string;
  status: number;
}

interface OrderList {
  ListSearchText: string;
  TimeModalShowData: MarkedDates;
  ListDateRange: string[];
  UsedListDateRange: string[];
  ListStatusKeys: number[];
  ListStatus: number[];
  ListCompanyKeys: string[];
  ListCompanyId: string;
  ListPage: number;
  ListData: OrderRow[];
  ListLoading: RefreshState;
  /** Of revisits alone. */
  ListCountKeys?: number[];
  ListCount?: number[];
  /** The agencies that the page has fetched. */
  companies?: { key: string; value: string }[];
}

const statuses = ['待审核', '审核通过', '驳回', '无效'].map((value, key) => ({ key, value }));
const counts = ['复访一次', '复访二次', '复访三次'].map((value, index) => ({ key: index + 1, value }));

const filters = (title: string, options = statuses, listed = false) =>
  listFilters<OrderList>({
    days: {
      pending: 'ListDateRange',
      applied: 'UsedListDateRange',
      marks: 'TimeModalShowData',
      sameDayTwice: true,
      keepsDraft: true,
    },
    groups: [
      {
        title,
        options,
        text: 'value',
        by: 'key',
        pending: 'ListStatusKeys',
        applied: 'ListStatus',
        ...(listed ? { listed, column: 3 } : { multiple: true }),
      },
      ...(listed
        ? [
            {
              title: '复访次数',
              options: counts,
              text: 'value',
              by: 'key',
              listed,
              column: 3,
              pending: 'ListCountKeys' as const,
              applied: 'ListCount' as const,
            },
          ]
        : []),
      {
        title: '代理商渠道',
        options: ({ companies }) => companies,
        text: 'value',
        by: 'key',
        listed: true,
        pending: 'ListCompanyKeys',
        applied: 'ListCompanyId',
        keeps: 'key',
        keepsNone: '',
      },
    ],
  });

const orderLists = listFamily({
  empty: {
    ListSearchText: '',
    TimeModalShowData: {},
    ListDateRange: [],
    UsedListDateRange: [],
    ListStatusKeys: [],
    ListStatus: [],
    ListCompanyKeys: [],
    ListCompanyId: '',
    ListPage: 1,
    ListData: [],
    ListLoading: RefreshState.Idle,
  } as OrderList,
  kinds: {
    report: { type: 'ESTATE_OPERATION_REPORT', filters: filters('报备单状态') },
    takeLook: { type: 'ESTATE_OPERATION_TAKE_LOOK', filters: filters('带看单状态') },
    takeLookAgain: {
      type: 'ESTATE_OPERATION_TAKE_LOOK_AGAIN',
      filters: filters('复访单状态', statuses, true),
      initial: { ListCountKeys: [], ListCount: [] },
    },
    subscribe: {
      type: 'ESTATE_OPERATION_SUBSCRIBE',
      filters: filters('认购单状态', [...statuses, { key: 5, value: '退单中' }, { key: 6, value: '已退单' }]),
    },
  },
});

type Kind = keyof typeof orderLists.lists;
type OrderState = FamilyState<Kind, OrderList> & { tabIndex: number };

const initialState: OrderState = { tabIndex: 0, ...orderLists.initialState };

export const orderReducer = createSlice<OrderState>(initialState, {
  ...orderLists.handlers,
  ESTATE_OPERATION_SWITCH_TAB: ({ tabIndex }) => ({ tabIndex }),
  ESTATE_OPERATION_CHANGE_PARA: ({ paraType, paraValue }) => ({ [paraType]: paraValue }),
  RESET_ESTATE_OPERATION_STATE: () => initialState,
});

export const orderStore = familyStore({
  family: orderLists,
  slice: 'estateOperation',
  change: (paraType: keyof OrderState, paraValue) => ({
    type: ActionTypes.ESTATE_OPERATION_CHANGE_PARA,
    paraType,
    paraValue,
  }),
  selectTab: (tabIndex) => ({ type: ActionTypes.ESTATE_OPERATION_SWITCH_TAB, tabIndex }),
  reset: () => ({ type: ActionTypes.RESET_ESTATE_OPERATION_STATE }),
  request: (list, kind) => {
    const [createTimeStart = null, createTimeEnd = createTimeStart] = list.UsedListDateRange;
    const query = {
      kind,
      searchText: list.ListSearchText,
      status: list.ListStatus,
      cooperativeCompanyId: list.ListCompanyId,
      createTimeStart,
      createTimeEnd,
    };
    return (paging) =>
      httpRequest<PageResult<OrderRow>>({
        url: '/gallery/orders',
        method: 'POST',
        params: { ...paging, ...query },
      });
  },
});
