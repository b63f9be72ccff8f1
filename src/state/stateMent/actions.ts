/*
 * Drives the statement pages: the main list, the rejections, the statements to combine, and one
 * open detail. The lists read their filters from the slice and return a function of the paging
 * that calls the API. The detail is claimed under a key first and filled when the answer comes.
 * Single submissions, such as a status change, are wrapped at the end.
 */
import { ActionTypes } from '@/store/ActionTypes';
import { fieldSetter } from '@/store/fieldSetter';
import { listCreators } from '@/store/listCreators';
import { recordLoader } from '@/store/recordLoader';
import type { RootState } from '@/store/rootReducer';
import type { AppThunk } from '@/store/types';
import { combinables, rejects, type StateMentState, stateMents } from './reducer';
import { StateMentApi, type StateMentDetailQuery } from './StateMentApi';
import { askedCodes } from './StateMentStatusData';
import { submission } from './submission';

const slice = ({ stateMent }: RootState) => stateMent;

export const stateMentChangePara = fieldSetter('STATEMENT_CHANGE_PARA', ['paraType', 'paraValue']);
export const updateStateMentSearch = (keyword: string) => ({
  type: ActionTypes.UPDATE_STATEMENT_SEARCH,
  keyword,
});
export const stateMentIsShopKeeper = (isShopKeeper: boolean) => ({
  type: ActionTypes.STATEMENT_IS_SHOP_KEEPER,
  isShopKeeper,
});
export const resetStateMentData = () => ({ type: ActionTypes.RESET_STATEMENT_DATA });

const list = listCreators(slice, stateMents, {
  request({ UsedListDateRange, keyword, refIndexKeys, statusIndex, isShop }) {
    // With one day D both ends are D. Without days both take the default text, so neither is
    // undefined.
    const [from = '', to = from] = UsedListDateRange;
    const query = {
      settlementStatus: askedCodes(statusIndex, isShop),
      startCreateTime: from,
      endCreateTime: to,
      search: keyword,
      refId: String(refIndexKeys),
    };
    return (paging) => StateMentApi.getKnotCommissionList({ ...paging, ...query }, isShop);
  },
  // The array is copied, so the status filter in force and the one being picked don't share one
  // object.
  filterInForce: ({ statusIndex }) => ({ statusIndexKeys: [...statusIndex] }),
});

/** The list page says which statements it shows, and starts at the top. All others refresh whatever it shows. */
export const refreshStateMentList =
  (isShop?: boolean): AppThunk<Promise<void>> =>
  (dispatch) => {
    // Tested against undefined and not for truth, because false is a real choice: it asks for
    // developers' statements.
    if (isShop === undefined) return dispatch(list.reload());
    // This has to come before the restart, as the request reads isShop from the slice to choose
    // both the status codes and the endpoint.
    dispatch(stateMentChangePara('isShop', isShop));
    return dispatch(list.restart());
  };
export const loadStateMentList = list.load;
export const resetStateMentSubscribeFilter = list.resetFilter;
export const proofStateMentFilterIndex = list.proofFilterIndex;

/**
 * The number of the settlement isn't kept in the slice here, so the caller passes it when
 * refreshing and when loading more.
 */
const rejectList = listCreators(slice, rejects, {
  request: (_slice, settlementNo: string) => (paging) =>
    StateMentApi.getRejectStateMent({ ...paging, settlementNo }),
});
export const refreshStateMentRejectReasonList = rejectList.reload;
export const loadStateMentRejectReasonList = rejectList.load;

/**
 * The search word is read before the paging is known, so pages fetched through the returned
 * function use the same word.
 */
const selectList = listCreators(slice, combinables, {
  request:
    ({ addChangeSelectListSearchText: search }) =>
    (paging) =>
      StateMentApi.findPageList({ ...paging, search }),
});
export const refreshStateMentSelectAddList = selectList.restart;
export const reloadStateMentSelectAddList = selectList.reload;
export const loadStateMentSelectAddList = selectList.load;
export const cleartStateMentSelectAddList = () => ({ type: ActionTypes.RESET_STATEMENT_ADD_CHANGE_SELECT });

/**
 * Serves claiming, filling and clearing alike. A null answer becomes an empty object, and the key
 * is left undefined when an answer comes in, since the place was claimed before.
 */
const detailIs = (stateMentDetail: StateMentState['stateMentDetail'] | null, key?: string) => ({
  type: ActionTypes.STATEMENT_DETAIL_GET_SUCCESS,
  stateMentDetail: stateMentDetail ?? {},
  key,
});

/** Developers' and stores' statements share a place, which is kept for the query that fills it, as JSON text. */
export const updateStateMentDetailInfo = recordLoader({
  heldId: ({ stateMent }) => stateMent.stateMentDetailKey,
  // Empties the place while claiming it, so the former statement is gone before the new answer
  // arrives.
  hold: (key) => detailIs({}, key),
})(
  (key) => StateMentApi.getSellDetail(JSON.parse(key) as StateMentDetailQuery),
  (detail) => detailIs(detail),
);
export const clearStateMentDetail = () => detailIs({}, '');

/**
 * The five calls below can be handed over bare, since the functions of StateMentApi don't use
 * this.
 */
export const updateSettlementStatus = submission(StateMentApi.updateSettlementStatus);
export const updateSettlementInvalid = submission(StateMentApi.updateSettlementInvalid);
export const getCompannyDetail = submission(StateMentApi.getCompanyInfoByStoreId);
export const saveCompanyDetail = submission(StateMentApi.editCompanyById);
export const savePhoneRecord = submission(StateMentApi.savePhoneRecord);
