/*
 * Keeps the change lists, the statements of one open change and the rejections in one slice. The
 * lists and the rejections bring their own handlers, which are spread in beside the resets. Those
 * resets differ in reach: one covers the whole slice, the others just the detail or the
 * rejections.
 */
import { createSlice } from '@/store/createSlice';
import { sliceList } from '@/store/sliceList';
import type { FamilyState } from '@/store/storedFamily';
import { RefreshState } from '@/utils/RefreshState';
import {
  type ReconciliationChangeKind,
  type ReconciliationChangeList,
  reconciliationChangeLists,
} from './lists';
import type { ReconciliationChangeRejectRecord, ReconciliationChangeStatement } from './types';

type ReconciliationChangeState = FamilyState<ReconciliationChangeKind, ReconciliationChangeList> & {
  tabIndex: number;
  /** Whose statements these are, or will be. */
  recChangeDetailId: string;
  recChangeDetail: ReconciliationChangeStatement[];
  rejectListPage: number;
  rejectListData: ReconciliationChangeRejectRecord[];
  rejectListLoading: RefreshState;
};

/**
 * Shared by the initial state and the reset of the rejections, so both start from the same values.
 */
const noRejects = { rejectListPage: 1, rejectListData: [], rejectListLoading: RefreshState.Idle };

const initialState: ReconciliationChangeState = {
  ...reconciliationChangeLists.initialState,
  ...noRejects,
  tabIndex: 0,
  recChangeDetailId: '',
  recChangeDetail: [],
};

export const rejects = sliceList<ReconciliationChangeState, ReconciliationChangeRejectRecord>({
  type: 'RE_CHANGE_REJECT_LIST',
  // Time and reason make the key together, so two rejections with equal time and reason get the
  // same key.
  keyOf: ({ createTime, auditReason }) => `${createTime} ${auditReason}`,
  fields: { page: 'rejectListPage', rows: 'rejectListData', loading: 'rejectListLoading' },
  // The backend answers with all rejections at once.
  size: Number.POSITIVE_INFINITY,
});

export const reconciliationChangeReducer = createSlice(initialState, {
  ...reconciliationChangeLists.handlers,
  ...rejects.handlers,
  UPDATE_RE_CHANGE_PARAM: { key: 'paraKey', value: 'paraValue' },
  UPDATE_RE_CHANGE_LIST_TAB_INDEX: ['tabIndex'],
  // This takes the open detail and the rejections back to the start too, not just the tabs.
  RESET_RE_CHANGE_TAB_PAGE_STATE: () => initialState,
  RESET_RE_CHANGE_DETAIL: ({ id = '' }: { id?: string }) => ({ recChangeDetailId: id, recChangeDetail: [] }),
  RESET_RE_CHANGE_REJECT_REASON_LIST: () => noRejects,
});
