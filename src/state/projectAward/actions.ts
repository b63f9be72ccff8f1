import { ActionTypes } from '@/store/ActionTypes';
import { recordLoader } from '@/store/recordLoader';
import { ProjectAwardApi } from './ProjectAwardApi';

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
