/*
 * Keeps the state of the statement pages in one slice: three paged lists, and the open statement
 * with the key it was loaded for. Each `sliceList` is told which fields it works on and
 * contributes its handlers to the reducer, which adds those for single fields, the detail and the
 * resets. The lists have separate page, row and loading fields, so one can load without disturbing
 * another.
 */
import type { CombinableStateMent } from '@/core/settlement';
import { createSlice } from '@/store/createSlice';
import { sliceList } from '@/store/sliceList';
import { RefreshState } from '@/utils/RefreshState';
import type {
  CombinationOrder,
  HouseStateMentDetail,
  ShopStateMentDetail,
  StateMentRecord,
  StateMentReject,
} from './types';

/** The list of developers' or of stores' statements, one open statement, its rejections, and what can be combined. */
export interface StateMentState {
  /** The list shows what stores are paid. */
  isShop: boolean;
  page: number;
  listData: (StateMentRecord | CombinationOrder)[];
  listLoading: RefreshState;
  keyword: string;
  /** The word for which the list was asked. */
  keywordInForce: string;
  /** For which statement the detail is kept. */
  stateMentDetailKey: string;
  /**
   * Partial because it is an empty object until a detail has arrived.
   */
  stateMentDetail: Partial<HouseStateMentDetail | ShopStateMentDetail>;
  /** The days being picked, and those in force. */
  ListDateRange: string[];
  UsedListDateRange: string[];
  /** A store owner looks at the list. */
  isShopKeeper: boolean;
  /**
   * The statuses in force, while `statusIndexKeys` holds those still being picked.
   */
  statusIndex: number[];
  statusIndexKeys: number[];
  /** Counts at once. */
  refIndexKeys: number | '';
  rejectPage: number;
  rejectListData: StateMentReject[];
  rejectListLoading: RefreshState;
  addChangeSelectListSearchText: string;
  addChangeSelectListWordInForce: string;
  addChangeSelectListPage: number;
  addChangeSelectListData: CombinableStateMent[];
  addChangeSelectListLoading: RefreshState;
}

/**
 * Used for the initial state and for the reset, so both agree on what an empty selection is.
 */
const nothingToCombine = {
  addChangeSelectListSearchText: '',
  addChangeSelectListWordInForce: '',
  addChangeSelectListPage: 1,
  addChangeSelectListData: [],
  addChangeSelectListLoading: RefreshState.Idle,
};

const initialState: StateMentState = {
  isShop: false,
  page: 1,
  listData: [],
  listLoading: RefreshState.Idle,
  keyword: '',
  keywordInForce: '',
  stateMentDetailKey: '',
  stateMentDetail: {},
  ListDateRange: [],
  UsedListDateRange: [],
  isShopKeeper: false,
  statusIndex: [],
  statusIndexKeys: [],
  refIndexKeys: '',
  rejectPage: 1,
  rejectListData: [],
  rejectListLoading: RefreshState.Idle,
  ...nothingToCombine,
};

export const stateMents = sliceList<StateMentState, StateMentRecord | CombinationOrder>({
  type: 'STATEMENT_LIST',
  // The presence of `combinationId` tells a store's row from a developer's, so the key doesn't
  // depend on `isShop`.
  keyOf: (row) => {
    if ('combinationId' in row) return row.combinationId;
    // A statement may stand in several rows, one for each report.
    const { settlementId, reportNo } = row as StateMentRecord;
    // Statement 7 with the reports A and B gives the keys `7 A` and `7 B`; by the id alone the two
    // rows would count as one.
    return `${settlementId} ${reportNo}`;
  },
  fields: { page: 'page', rows: 'listData', loading: 'listLoading' },
  search: { typed: 'keyword', inForce: 'keywordInForce' },
  noChoice: { statusIndexKeys: [], refIndexKeys: '' },
});

export const rejects = sliceList<StateMentState, StateMentReject>({
  type: 'STATEMENT_REJECT_LIST',
  // Two rejections could share a time, so the message is part of the key; two that agree in both
  // have the same key.
  keyOf: ({ createTime, message }) => `${createTime} ${message}`,
  fields: { page: 'rejectPage', rows: 'rejectListData', loading: 'rejectListLoading' },
});

export const combinables = sliceList<StateMentState, CombinableStateMent>({
  type: 'STATEMENT_ADD_CHANGE_SELECT',
  keyOf: ({ combinationId }) => combinationId,
  fields: {
    page: 'addChangeSelectListPage',
    rows: 'addChangeSelectListData',
    loading: 'addChangeSelectListLoading',
  },
  search: { typed: 'addChangeSelectListSearchText', inForce: 'addChangeSelectListWordInForce' },
});

export const stateMentReducer = createSlice(initialState, {
  ...stateMents.handlers,
  ...rejects.handlers,
  ...combinables.handlers,
  STATEMENT_IS_SHOP_KEEPER: ['isShopKeeper'],
  UPDATE_STATEMENT_SEARCH: ['keyword'],
  // Detail and key are stored in one step, so that they can't disagree between two renders.
  // Without a `key` the present one stays, but an empty string does replace it, because `??` only
  // passes over null and undefined.
  STATEMENT_DETAIL_GET_SUCCESS: (
    { stateMentDetail, key }: Pick<StateMentState, 'stateMentDetail'> & { key?: string },
    { stateMentDetailKey },
  ) => ({
    stateMentDetail,
    stateMentDetailKey: key ?? stateMentDetailKey,
  }),
  STATEMENT_CHANGE_PARA: { key: 'paraType', value: 'paraValue' },
  // Merged into the state by `createSlice`, so the other lists and the open statement stay as they
  // are.
  RESET_STATEMENT_ADD_CHANGE_SELECT: () => nothingToCombine,
  // Every field goes back to its start, `isShop` and `isShopKeeper` included.
  RESET_STATEMENT_DATA: () => initialState,
});
