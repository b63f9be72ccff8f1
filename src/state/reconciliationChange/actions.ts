import { ActionTypes } from '@/store/ActionTypes';
import { listCreators } from '@/store/listCreators';
import { recordLoader } from '@/store/recordLoader';
import type { RootState } from '@/store/rootReducer';
import type { AppThunk } from '@/store/types';
import type { ReconciliationChangeKind } from './lists';
import { ReconciliationChangeApi } from './ReconciliationChangeApi';
import { reconciliationChangeStore } from './reconciliationChangeStore';
import { rejects } from './reducer';

export {
  resetReconciliationChangeTab,
  updateReconciliationChangeParam,
  updateReconciliationChangeTabIndex,
} from './reconciliationChangeStore';

const kindOf = (tab: number): ReconciliationChangeKind => (tab === 0 ? 'mineChange' : 'allChange');

export const refreshReconciliationChangeList = (tab: number) =>
  reconciliationChangeStore.refresh(kindOf(tab));
export const loadReconciliationChangeList = (tab: number) => reconciliationChangeStore.load(kindOf(tab));

/** Clears the status that is being picked in the tab in sight. */
export const resetReconciliationChangeList = (): AppThunk => (dispatch, getState) => {
  const { resetMineChangeFilter, resetAllChangeFilter } = reconciliationChangeStore.creators;
  const { tabIndex } = getState().reconciliationChange;
  dispatch(tabIndex === 0 ? resetMineChangeFilter() : resetAllChangeFilter());
};

export const clearReconciliationChangeDetail = (id = '') => ({
  type: ActionTypes.RESET_RE_CHANGE_DETAIL,
  id,
});

export const getReconciliationChangeDetail = recordLoader({
  heldId: ({ reconciliationChange }) => reconciliationChange.recChangeDetailId,
  hold: clearReconciliationChangeDetail,
})(
  (id) => ReconciliationChangeApi.getReconciliationChangeDetail({ id }),
  (statements) => ({
    type: ActionTypes.UPDATE_RE_CHANGE_PARAM,
    paraKey: 'recChangeDetail',
    paraValue: statements ?? [],
  }),
);

const history = listCreators(({ reconciliationChange }: RootState) => reconciliationChange, rejects, {
  request: (_slice, settlementNo: string, changeId: string) => () =>
    ReconciliationChangeApi.getReconciliationChangeHistory({ page: 1, size: 10, settlementNo, changeId }),
});
export const refreshReconciliationChangeRejectReasonList = history.refresh;
export const clearReconciliationChangeRejectReasonList = () => ({
  type: ActionTypes.RESET_RE_CHANGE_REJECT_REASON_LIST,
});
