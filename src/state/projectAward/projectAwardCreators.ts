/*
 * Asks the backend for the award lists and supplies the plain actions that change, switch and
 * reset them. The request step reads the filters of one list, builds the query from them and
 * returns a function of the paging, so pages fetched through that function share one set of
 * filters. The reducer of the slice handles the plain actions.
 */
import { AppStorage, currentCityCode } from '@/core/AppStorage';
import { ActionTypes } from '@/store/ActionTypes';
import { familyCreators } from '@/store/familyCreators';
import { fieldSetter } from '@/store/fieldSetter';
import { type ProjectAwardKind, type ProjectAwardList, projectAwardLists } from './lists';
import { ProjectAwardApi } from './ProjectAwardApi';

export const updateProjectAwardParam = fieldSetter('UPDATE_PROJECT_AWARD_PARAM');
export const resetProjectAwardTab = () => ({ type: ActionTypes.RESET_PROJECT_AWARD_TAB_PAGE_STATE });

const requests = {
  applicationAdd: ProjectAwardApi.getApplicationAddList,
  application: ProjectAwardApi.getApplicationList,
  applicationCheck: ProjectAwardApi.getApplicationCheckList,
};

/** The lists take one parameter: whether they are shown to those who decide. */
export const projectAwardCreators = familyCreators<ProjectAwardKind, ProjectAwardList, boolean | undefined>({
  shows: ['awards', 'orders'],
  family: projectAwardLists,
  slice: 'projectAward',
  request({ ListSearchText, ListStatus, ListType, ListUsedListDateRange: time }, kind, isCheck) {
    // Without picked days both ends are null. A single day D stands for the whole range: start D,
    // end D.
    const [applyTimeStart = null, applyTimeEnd = applyTimeStart] = time;
    // The fraction serves the choices on screen and is dropped for the backend, so 20.1 is sent as
    // 20. A null stays null.
    const status = ListStatus && Math.trunc(ListStatus);
    const query = {
      cityCode: currentCityCode(),
      agentId: AppStorage.get('userId'),
      isCheck,
      status,
      isStatus: status,
      applyTimeStart,
      applyTimeEnd,
      ...(kind !== 'applicationAdd' && { search: ListSearchText, refId: ListType, time }),
    };
    return (paging) => requests[kind]({ ...paging, ...query });
  },
  change: updateProjectAwardParam,
  selectTab: (tabIndex) => ({
    type: ActionTypes.UPDATE_PROJECT_AWARD_PARAM,
    paraKey: 'tabIndex',
    paraValue: tabIndex,
  }),
  reset: resetProjectAwardTab,
});
