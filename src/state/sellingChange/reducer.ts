/*
 * Holds the lists of selling changes, the sales to pick from and the open detail in one slice. The
 * detail is kept twice, as shown and as last answered, so that a new answer can be merged with the
 * user's edits. Claiming the detail for a key empties both copies, which keeps the edits of one
 * change out of the next.
 */
import { createSlice } from '@/store/createSlice';
import { sliceList } from '@/store/sliceList';
import type { FamilyState } from '@/store/storedFamily';
import { RefreshState } from '@/utils/RefreshState';
import { keepEdits } from './changeRules';
import { type SellingChangeKind, type SellingChangeList, sellingChangeLists } from './lists';
import type { SellingChangeRecord, SellingChangeSaleOrderRow } from './types';

type SellingChangeState = FamilyState<SellingChangeKind, SellingChangeList> & {
  tabIndex: number;
  addChangeSelectListSearchText: string;
  /** The word for which the sales were asked. */
  addChangeSelectListWordInForce: string;
  addChangeSelectListPage: number;
  addChangeSelectListData: SellingChangeSaleOrderRow[];
  addChangeSelectListLoading: RefreshState;
  /** For which change, or for which picked sales, the detail is kept. */
  sellingChangeDetailKey: string;
  /** One change; several while they are being added. */
  sellingChangeDetail: SellingChangeRecord | SellingChangeRecord[];
  /** The same without what the user has edited. */
  sellingChangeAsLoaded: SellingChangeRecord[];
};

/**
 * Used for the initial state and for the reset of the sales, so leaving the picker also drops its
 * search words.
 */
const nothingToChange = {
  addChangeSelectListSearchText: '',
  addChangeSelectListWordInForce: '',
  addChangeSelectListPage: 1,
  addChangeSelectListData: [],
  addChangeSelectListLoading: RefreshState.Idle,
};

const initialState: SellingChangeState = {
  ...sellingChangeLists.initialState,
  ...nothingToChange,
  tabIndex: 0,
  sellingChangeDetailKey: '',
  sellingChangeDetail: {},
  sellingChangeAsLoaded: [],
};

export const saleOrders = sliceList<SellingChangeState, SellingChangeSaleOrderRow>({
  type: 'SELLING_CHANGE_LIST_ADD_CHANGE_SELECT',
  keyOf: ({ id }) => id,
  fields: {
    page: 'addChangeSelectListPage',
    rows: 'addChangeSelectListData',
    loading: 'addChangeSelectListLoading',
  },
  search: { typed: 'addChangeSelectListSearchText', inForce: 'addChangeSelectListWordInForce' },
});

export const sellingChangeReducer = createSlice(initialState, {
  ...sellingChangeLists.handlers,
  ...saleOrders.handlers,
  UPDATE_SELLING_CHANGE_PARAM: { key: 'paraKey', value: 'paraValue' },
  UPDATE_SELLING_CHANGE_LIST_TAB_INDEX: ['tabIndex'],
  RESET_SELLING_CHANGE_TAB_PAGE_STATE: () => initialState,
  // Touches just the picker: the change lists and the open detail stay as they are.
  RESET_SELLING_CHANGE_ADD_CHANGE_SELECT: () => nothingToChange,
  SELLING_CHANGE_DETAIL_GET_SUCCESS(
    { detail }: { detail: SellingChangeState['sellingChangeDetail'] },
    { sellingChangeDetail, sellingChangeAsLoaded },
  ) {
    // One record and several are brought to the same form, so { id: '7' } becomes [{ id: '7' }]
    // and an array stays flat.
    const loaded = [detail].flat();
    // Compares the new answer, the previous one and what is shown. On the first answer after a
    // reset the previous one is [] and the shown one is [{}].
    const changes = keepEdits(loaded, sellingChangeAsLoaded, [sellingChangeDetail].flat());
    // The shape of the answer decides the shape stored. The second copy takes the answer before
    // the merge, otherwise edits would pass for loaded values next time.
    return {
      sellingChangeDetail: Array.isArray(detail) ? changes : (changes[0] ?? {}),
      sellingChangeAsLoaded: loaded,
    };
  },
  RESET_SELLING_CHANGE_DETAIL: ({ key = '' }: { key?: string }) => ({
    sellingChangeDetailKey: key,
    sellingChangeDetail: {},
    sellingChangeAsLoaded: [],
  }),
});
