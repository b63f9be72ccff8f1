/*
 * Loads the statements of one change and its rejections into the slice. The detail is claimed for
 * an id and then filled through the generic field action, with an empty array standing in for a
 * null answer.
 */
import { ActionTypes } from '@/store/ActionTypes';
import { listCreators } from '@/store/listCreators';
import { recordLoader } from '@/store/recordLoader';
import type { RootState } from '@/store/rootReducer';
import { ReconciliationChangeApi } from './ReconciliationChangeApi';
import { rejects } from './reducer';

/**
 * With an id this claims the place for that change, emptying what was there before.
 */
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
  // The paging is not taken: page 1 is asked for on any call, so a later page would repeat the
  // same rows.
  request: (_slice, settlementNo: string, changeId: string) => () =>
    ReconciliationChangeApi.getReconciliationChangeHistory({ page: 1, size: 10, settlementNo, changeId }),
});
export const refreshReconciliationChangeRejectReasonList = history.reload;
export const clearReconciliationChangeRejectReasonList = () => ({
  type: ActionTypes.RESET_RE_CHANGE_REJECT_REASON_LIST,
});
