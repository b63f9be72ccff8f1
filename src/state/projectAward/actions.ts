import { ActionTypes } from '@/store/ActionTypes';
import { recordLoader } from '@/store/recordLoader';
import type { AppThunk } from '@/store/types';
import { projectAwardKinds, projectAwardLists } from './lists';
import { ProjectAwardApi } from './ProjectAwardApi';
import { projectAwardStore } from './projectAwardStore';

export { resetProjectAwardTab, updateProjectAwardParam } from './projectAwardStore';

const noList = async () => undefined;

export function refreshProjectAwardList(tab: number, isCheck?: boolean): AppThunk<Promise<void>> {
  const kind = projectAwardKinds[tab];
  return kind ? projectAwardStore.refresh(kind, isCheck) : noList;
}

export function loadProjectAwardList(tab: number): AppThunk<Promise<void>> {
  const kind = projectAwardKinds[tab];
  return kind ? projectAwardStore.load(kind) : noList;
}

/** Clears what is being picked in the filter of a tab. */
export const resetProjectAwardList =
  (tab: number): AppThunk =>
  (dispatch) => {
    const kind = projectAwardKinds[tab];
    if (kind) dispatch({ type: projectAwardLists.lists[kind].typeOf('RESET_FILTER') });
  };

export const clearProjectAwardDetail = (key = '') => ({
  type: ActionTypes.RESET_PROJECT_AWARD_DETAIL,
  key,
});

const detailRequests = [
  ProjectAwardApi.getApplicationAddDetail,
  ProjectAwardApi.getApplicationDetail,
  ProjectAwardApi.getApplicationCheckDetail,
];

/** The place of the detail is kept for the query that fills it, as JSON text. */
export const getProjectAwardDetail = recordLoader({
  heldId: ({ projectAward }) => projectAward.projectAwardDetailKey,
  hold: clearProjectAwardDetail,
})(
  (key) => {
    const query = JSON.parse(key);
    const request = detailRequests[query.tabIndex] ?? ProjectAwardApi.getApplicationCheckDetail;
    return request(query);
  },
  (detail) => ({
    type: ActionTypes.UPDATE_PROJECT_AWARD_PARAM,
    paraKey: 'projectAwardDetail',
    paraValue: detail ?? {},
  }),
);
