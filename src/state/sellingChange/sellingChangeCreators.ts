/*
 * Turns the filters in force of a selling change list into its paged query, and supplies the
 * actions that set a field, pick a tab or reset the slice. The three kinds share one endpoint and
 * are told apart by a number.
 */
import { ActionTypes } from '@/store/ActionTypes';
import { familyCreators } from '@/store/familyCreators';
import { fieldSetter } from '@/store/fieldSetter';
import {
  type SellingChangeKind,
  type SellingChangeList,
  sellingChangeKinds,
  sellingChangeLists,
} from './lists';
import { SellingChangeApi } from './SellingChangeApi';

export const updateSellingChangeParam = fieldSetter('UPDATE_SELLING_CHANGE_PARAM');
export const updateSellingChangeTabIndex = (tabIndex: number) => ({
  type: ActionTypes.UPDATE_SELLING_CHANGE_LIST_TAB_INDEX,
  tabIndex,
});
export const resetSellingChangeTab = () => ({ type: ActionTypes.RESET_SELLING_CHANGE_TAB_PAGE_STATE });

/** The lists take one parameter: whether they are shown to those who audit. */
export const sellingChangeCreators = familyCreators<SellingChangeKind, SellingChangeList, boolean>({
  shows: ['orders', 'statements'],
  family: sellingChangeLists,
  slice: 'sellingChange',
  request({ ListSearchText, ListType, UsedListDateRange: time }, kind, isCheck) {
    // Without days both ends are null; one day D is sent as start D and end D.
    const [startTime = null, endTime = startTime] = time;
    // The type comes from the order of the kinds: commissionCut is at place 1 and is asked for as
    // type 2.
    const query = {
      searchText: ListSearchText,
      status: ListType,
      startTime,
      endTime,
      time,
      isCheck,
      type: sellingChangeKinds.indexOf(kind) + 1,
    };
    return (paging) => SellingChangeApi.getSellingChangeList({ ...paging, ...query });
  },
  change: updateSellingChangeParam,
  selectTab: updateSellingChangeTabIndex,
  reset: resetSellingChangeTab,
});
