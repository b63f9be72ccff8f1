/*
 * Binds the statement calls to typed requests, for developers' statements and for those of stores.
 * The two sides differ in path, in params and for the detail even in method, so the list and the
 * detail choose between them by isShop. Requests for stores also carry two numbers taken from the
 * user's grants. The simpler calls are made by one helper that fixes method and path.
 */
import { ApiPaths } from '@/core/ApiPaths';
import { granted } from '@/core/grants';
import { httpRequest } from '@/core/httpRequest';
import type { CombinableStateMent, CompanyInfo, Money, SellOrder } from '@/core/settlement';
import type { PageResult } from '@/core/types';
import type { Paging } from '@/store/pagedList';
import type {
  CombinationOrder,
  HouseStateMentDetail,
  ShopStateMentDetail,
  StateMentRecord,
  StateMentReject,
} from './types';

/**
 * Both sides use this query; for stores the numbers of the viewer are added when it is sent.
 */
export interface StateMentListQuery extends Paging {
  /** Codes joined by commas. */
  settlementStatus: string;
  startCreateTime: string;
  endCreateTime: string;
  search: string;
  refId: string;
}

/**
 * isShop tells the two forms apart: true means a combination asked for by combinationId, absent or
 * false means a statement asked for by id and reportNo.
 */
export type StateMentDetailQuery =
  { id: string; reportNo: string; isShop?: false } | { combinationId: string; isShop: true };

/**
 * The list, a sellId in its entries and the JSON text are required; the remaining fields may be
 * left out.
 */
export interface AddSettlementParam {
  cooperativeCompanyId?: string;
  developersSettleType?: number;
  houseId?: string;
  list: {
    reportNo?: string;
    sellId: string;
    currentCommission?: Money;
    currentCompanyCommission?: Money;
    currentDealPrize?: Money;
    totalCommission?: Money;
  }[];
  settlementNo?: string | null;
  settlementWay?: number;
  totalCommission?: Money;
  /** The JSON text of all the others. */
  originalReqParameter: string;
}

interface HouseAudit {
  message: string;
  reportNo?: string;
  settlementId: string;
  settlementNo?: string;
  /** 4 passes, 2 rejects. */
  settlementStatus: 2 | 4;
  /** 1 for a rejection. */
  operateType?: 1;
}

/**
 * Names a combination where HouseAudit names a settlement, and here the status is optional.
 */
interface ShopConfirmation {
  message: string;
  operateType?: number;
  orderType?: number;
  reportNo?: string;
  combinationId: string;
  combinationNo?: string;
  settlementStatus?: number;
}

/**
 * The channel and the page type are literal types, so the compiler accepts no other numbers for
 * them.
 */
interface PhoneRecord {
  channel: 2;
  customId?: string;
  customName?: string;
  customPhone?: string;
  newHouseId?: string;
  occurPageType: 13;
  reportNum?: string;
  settlementNo: string;
}

/**
 * The method is given apart from the path because the names of the paths don't tell it:
 * getSellList posts to GET_STATEMENT_SELL_LIST.
 */
const request =
  <Params extends object, Answer = unknown>(method: 'GET' | 'POST', url: string) =>
  (params: Params, isShowLoading = false) =>
    httpRequest<Answer>({ url, method, params, isShowLoading });

/** From which side, and how far, the user sees what stores are paid. */
const viewer = () => ({
  isShop: Number(granted('stateMentReportDimension')),
  isMatCommission: Number(granted('stateMentShopListMatCommission')),
});

export const StateMentApi = {
  // The grants are read anew for each request for stores, so a change in them shows in the next
  // one. The flag is a separate argument, as the query itself has no field for the side.
  getKnotCommissionList: (query: StateMentListQuery, isShop = false) =>
    httpRequest<PageResult<StateMentRecord | CombinationOrder>>({
      url: isShop ? ApiPaths.GET_STATEMENT_LIST : ApiPaths.GET_STATEMENT_KNOT_COMMISSION_LIST,
      method: 'POST',
      params: isShop ? { ...query, ...viewer() } : query,
    }),
  // Testing isShop also narrows the query for the compiler. For a store the viewer is spread last,
  // so its numeric isShop replaces the true of the query; the other side sends its query unchanged
  // by GET.
  getSellDetail: (query: StateMentDetailQuery) =>
    httpRequest<HouseStateMentDetail | ShopStateMentDetail>(
      query.isShop
        ? { url: ApiPaths.GET_STATEMENT_DETAIL, method: 'POST', params: { ...query, ...viewer() } }
        : { url: ApiPaths.GET_STATEMENT_SELL_DETAIL, method: 'GET', params: query },
    ),
  getSellList: request<Paging & { search: string; houseId?: string }, PageResult<SellOrder>>(
    'POST',
    ApiPaths.GET_STATEMENT_SELL_LIST,
  ),
  addSettlement: request<{ param: AddSettlementParam[] }>('POST', ApiPaths.GET_STATEMENT_ADD_SETTLEMENT),
  updateSettlementStatus: request<HouseAudit>('POST', ApiPaths.GET_STATEMENT_UPDATE_STATUS),
  updateSettlementInvalid: request<{ id: string }>('GET', ApiPaths.GET_STATEMENT_INVALID),
  getRejectStateMent: request<Paging & { settlementNo: string }, PageResult<StateMentReject>>(
    'POST',
    ApiPaths.GET_STATEMENT_REJECT_LIST,
  ),
  getCompanyInfoByStoreId: request<{ storeId: string }, CompanyInfo | null>(
    'GET',
    ApiPaths.GET_STATEMENT_COMPANNY_DETAIL,
  ),
  editCompanyById: request<Record<'companyId' | 'invoiceHead' | 'taxpayersNo', string>>(
    'POST',
    ApiPaths.GET_STATEMENT_COMPANNY_SAVE,
  ),
  savePhoneRecord: request<PhoneRecord>('POST', ApiPaths.GET_STATEMENT_SAVEPHONNERECORD),
  findPageList: request<Paging & { search: string }, PageResult<CombinableStateMent>>(
    'POST',
    ApiPaths.GET_STATEMENT_ADD_SELECT_LIST,
  ),
  combinationSave: request<CombinableStateMent[]>('POST', ApiPaths.GET_STATEMENT_ADD_SELECT_LIST_SAVE),
  combinationRevocation: request<{ combinationId: string }>(
    'POST',
    ApiPaths.GET_STATEMENT_ADD_SELECT_LIST_CANCEL,
  ),
  updateSettlementStatusSecondVersion: request<ShopConfirmation>(
    'POST',
    ApiPaths.GET_STATEMENT_UPDATE_STATUS_V2,
  ),
  withdrawSettlementSecondVersion: request<{ id: string }>('POST', ApiPaths.GET_STATEMENT_WITHDRAW_V2),
};
