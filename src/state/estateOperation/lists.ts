import type { MarkedDates } from '@/component/zvComponent/choices/dayRange';
import { RefreshState } from '@/component/zvComponent/lists/RefreshState';
import { storeList } from '@/store/storeList';
import type { OperationListItem, TakeLookAgainRecord } from './types';

/** What the slice keeps of each list, behind the list's name. */
export interface OrderList {
  ListSearchText: string;
  TimeModalShowData: MarkedDates;
  /** The days being picked, and those in force. */
  ListDateRange: string[];
  UsedListDateRange: string[];
  ListStatusKeys: number[];
  ListStatus: number[];
  ListCompanyKeys: string[];
  ListCompanyId: string;
  ListPage: number;
  ListData: OperationListItem[];
  ListLoading: RefreshState;
}

const stems = {
  report: 'ESTATE_OPERATION_REPORT',
  takeLook: 'ESTATE_OPERATION_TAKE_LOOK',
  subscribe: 'ESTATE_OPERATION_SUBSCRIBE',
  draft: 'ESTATE_OPERATION_DRAFT',
  finishedSale: 'ESTATE_OPERATION_FINISHED_SALE',
  agent: 'ESTATE_OPERATION_AGENT',
  takeLookAgain: 'ESTATE_OPERATION_TAKE_LOOK_AGAIN',
} as const;

export type OrderListName = keyof typeof stems;
export const orderListNames = Object.keys(stems) as OrderListName[];

export type OrderLists = {
  [Key in keyof OrderList as `${OrderListName}${Key}`]: OrderList[Key];
} & {
  takeLookAgainListData: TakeLookAgainRecord[];
  takeLookAgainListCountKeys: number[];
  takeLookAgainListCount: number[];
};

const emptyOrderList: OrderList = {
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
};

export const emptyOrderLists = {
  ...Object.fromEntries(
    orderListNames.flatMap((name) =>
      Object.entries(emptyOrderList).map(([key, value]) => [`${name}${key}`, value]),
    ),
  ),
  takeLookAgainListCountKeys: [],
  takeLookAgainListCount: [],
} as unknown as OrderLists;

export const orderListOf = (slice: OrderLists, name: OrderListName) =>
  Object.fromEntries(
    Object.keys(emptyOrderList).map((key) => [key, slice[`${name}${key as keyof OrderList}`]]),
  ) as unknown as OrderList;

export const orderLists = Object.fromEntries(
  orderListNames.map((name) => [
    name,
    storeList<OrderLists, OperationListItem>({
      type: stems[name],
      fields: { page: `${name}ListPage`, rows: `${name}ListData`, loading: `${name}ListLoading` },
      noChoice: {
        [`${name}ListStatusKeys`]: [],
        [`${name}ListCompanyKeys`]: [],
        ...(name === 'takeLookAgain' && { takeLookAgainListCountKeys: [] }),
      },
    }),
  ]),
) as Record<OrderListName, ReturnType<typeof storeList<OrderLists, OperationListItem>>>;
