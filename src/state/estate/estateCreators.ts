/*
 * Supplies the actions of four estate lists that live in one slice. familyCreators builds them
 * from the family of lists, the slice's name and the setters, while requests adds what differs by
 * kind: the endpoint and the body. A request is made in two steps, first from the list's fields
 * and then from the paging. A second set of creators offers the same lists with other filters for
 * one of them.
 */
import { AppStorage } from '@/core/AppStorage';
import { HouseApi } from '@/state/house/HouseApi';
import { ActionTypes } from '@/store/ActionTypes';
import { familyCreators } from '@/store/familyCreators';
import { fieldSetter } from '@/store/fieldSetter';
import type { PageRequest } from '@/store/pagedList';
import { EstateApi } from './EstateApi';
import { statusFilter } from './EstateFilterData';
import { type EstateKind, estateLists } from './lists';
import type { EstateList } from './types';

/**
 * Takes the full field name with the kind in front, such as 'cooperativeEstatePriceStart', then
 * the value. The tests also pass a callback, which runs after the writes that follow in the same
 * run.
 */
export const estateChangePara = fieldSetter('ESTATE_LIST_CHANGE_PARA', ['paraType', 'paraValue']);

export const estateSwitchTab = (tabIndex: number) => ({ type: ActionTypes.ESTATE_SWITCH_TAB, tabIndex });
export const resetEstate = () => ({ type: ActionTypes.RESET_ESTATE_STATE });

/**
 * The first call binds the list's fields and the second adds the paging, so a filter changed in
 * between doesn't alter a request already prepared.
 */
type Request = (list: EstateList) => PageRequest<EstateList['ListData'][number]>;

/**
 * The defaults stand for no choice and apply to undefined alone: a missing Status is sent as 0,
 * but a Status of null would be sent as null.
 */
const requests: Record<EstateKind, Request> = {
  todoEstate:
    ({ SearchText, Status = 0 }) =>
    (paging) =>
      EstateApi.getEstateList({ type: 0, ...paging, regionOrName: SearchText, status: Status }),
  contractEstate:
    ({ SearchText, Status = 0, AuditStatus = 0 }) =>
    (paging) =>
      EstateApi.getEstateList({
        type: 1,
        ...paging,
        regionOrName: SearchText,
        status: Status,
        auditStatus: AuditStatus,
      }),
  // The prices have no default, so while unset they are undefined and vanish from a JSON body.
  // Rooms is sent as null instead.
  cooperativeEstate:
    ({ SearchText, Status = 0, PriceStart, PriceEnd, Rooms = null }) =>
    (paging) =>
      EstateApi.postHouseManageNewHouseList({
        ...paging,
        houseKeeperType: 0,
        operStatus: 0,
        priceEnd: PriceEnd,
        priceStart: PriceStart,
        regionOrName: SearchText,
        room: Rooms,
        status: Status,
      }),
  // Goes to HouseApi, which has its own field names. The remaining fields are gathered in list,
  // from which just TagKey and LevelKey are used. The attention, order and two area id filters are
  // always null here.
  newHouseEstate:
    ({ SearchText, OutSide, PriceStart = null, PriceEnd = null, Rooms = null, Status = null, ...list }) =>
    (paging) =>
      HouseApi.houseList({
        ...paging,
        showState: OutSide,
        searchText: SearchText,
        price_S: PriceStart,
        price_E: PriceEnd,
        room: Rooms,
        status: Status,
        tag: list.TagKey ?? null,
        newHouseLevelId: list.LevelKey ?? null,
        areaCode: AppStorage.get('cityData')?.areaCode,
        attentionType: null,
        orderBy: null,
        tradeAreaId: null,
        countryAreaId: null,
        permissionGroupEnum: 'HOUSE_COOPERATION',
      }),
};

/** The lists as estate management shows them. */
export const estateCreators = familyCreators({
  shows: ['estates'],
  family: estateLists,
  slice: 'estate',
  request: (list, kind) => requests[kind](list),
  change: estateChangePara,
  selectTab: estateSwitchTab,
  reset: resetEstate,
});

/** The same lists as tabs of one page, where the third is filtered by its status alone. */
export const estateTabCreators = {
  ...estateCreators,
  family: {
    ...estateLists,
    // Overrides one function in a copy, so estateLists itself stays as it was. 'cooperativeEstate'
    // gets statusFilter; for the other kinds the call goes on to estateLists.
    filtersOf: (kind: EstateKind) =>
      kind === 'cooperativeEstate' ? statusFilter : estateLists.filtersOf(kind),
  },
};
