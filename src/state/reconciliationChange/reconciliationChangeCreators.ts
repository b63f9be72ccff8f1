/*
 * Turns the filters in force of a change list into its paged query, and supplies the actions that
 * set a field, pick a tab or reset the slice. Both kinds go to one endpoint and differ there by a
 * flag.
 */
import { ActionTypes } from '@/store/ActionTypes';
import { familyCreators } from '@/store/familyCreators';
import { fieldSetter } from '@/store/fieldSetter';
import { reconciliationChangeLists } from './lists';
import { ReconciliationChangeApi } from './ReconciliationChangeApi';

export const updateReconciliationChangeParam = fieldSetter('UPDATE_RE_CHANGE_PARAM');
export const updateReconciliationChangeTabIndex = (tabIndex: number) => ({
  type: ActionTypes.UPDATE_RE_CHANGE_LIST_TAB_INDEX,
  tabIndex,
});
export const resetReconciliationChangeTab = () => ({ type: ActionTypes.RESET_RE_CHANGE_TAB_PAGE_STATE });

export const reconciliationChangeCreators = familyCreators({
  shows: ['orders', 'statements'],
  family: reconciliationChangeLists,
  slice: 'reconciliationChange',
  request({ ListSearchText, ListType, UsedListDateRange: time }, kind) {
    // No days leave both ends undefined. One day D is sent as begin D and end D.
    const [from, to = from] = time;
    // Built once per request step, so the pages fetched through the returned function keep these
    // filters.
    const query = {
      searchInfo: ListSearchText,
      changeStatus: ListType,
      isMyChange: kind === 'mineChange',
      time,
      submitTimeBegin: from,
      submitTimeEnd: to,
    };
    return (paging) => ReconciliationChangeApi.getReconciliationChangeList({ ...paging, ...query });
  },
  change: updateReconciliationChangeParam,
  selectTab: updateReconciliationChangeTabIndex,
  reset: resetReconciliationChangeTab,
});
