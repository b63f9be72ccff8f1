/*
 * Gathers the calls for settlement statements of developers and of stores. For the list and the
 * detail, `isShop` picks the endpoint and decides whether the viewer's grants are sent along.
 * Calls that alter statements declare `changes: 'statements'`, one of the names in the statement
 * lists' `reloadOn`; editing a company's invoice data declares 'partners' instead. `findRow` pages
 * through `getSellList` and `findPageList` to reload a single row.
 */
import { ApiPaths } from '@/core/ApiPaths';
import { get, post, postTo } from '@/core/api';
import { granted } from '@/core/grants';
import type { Paging } from '@/core/lists/pagedList';
import type { PageResult } from '@/core/types';
import type { CombinableStateMent, InvoiceCompany, SellOrder } from '@/data/stateMent/sales';
import type { Amount } from '@/utils/amounts';
import type {
  CombinationOrder,
  HouseStateMentDetail,
  ShopStateMentDetail,
  StateMentRecord,
  StateMentReject,
} from './types';

export interface StateMentListQuery extends Paging {
  /** Codes joined by commas. */
  settlementStatus: string;
  /**
   * The list sends '' for both bounds when no days are chosen, not null as for sale changes.
   */
  startCreateTime: string;
  endCreateTime: string;
  search: string;
  /**
   * The chosen channel as text: 102 becomes '102', and no choice stays ''.
   */
  refId: string;
}

/**
 * `isShop` tells the two variants apart, and leaving it out means a developer's statement. That
 * one also needs `reportNo`, because a statement may have several reports.
 */
export type StateMentDetailQuery =
  { id: string; reportNo: string; isShop?: false } | { combinationId: string; isShop: true };

export interface AddSettlementParam {
  cooperativeCompanyId?: string;
  developersSettleType?: number;
  houseId?: string;
  /**
   * The sales to settle. `sellId` is the one required field, as `addSettlement` identifies the new
   * statements by it.
   */
  list: {
    reportNo?: string;
    sellId: string;
    currentCommission?: Amount;
    currentCompanyCommission?: Amount;
    currentDealPrize?: Amount;
    totalCommission?: Amount;
  }[];
  settlementNo?: string | null;
  settlementWay?: number;
  totalCommission?: Amount;
  /** All fields above once more, as JSON text. */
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

interface ShopConfirmation {
  message: string;
  operateType?: number;
  orderType?: number;
  reportNo?: string;
  /**
   * Names the statement for `stepOf`, as `settlementId` does in `HouseAudit`.
   */
  combinationId: string;
  combinationNo?: string;
  settlementStatus?: number;
}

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

/** The grants that determine what the user sees of stores' statements. */
const viewer = () => ({
  isShop: Number(granted('stateMentReportDimension')),
  isMatCommission: Number(granted('stateMentShopListMatCommission')),
});

/**
 * Shared by the list, both kinds of detail and `findPageList`, so a field name added here applies
 * to all of them.
 */
const codes = ['status', 'settlementStatus', 'settlementWay', 'orderType', 'businessCustomSource', 'refId'];

export const StateMentApi = {
  // `viewer()` runs inside the call, so the grants are read for each store request rather than
  // once when the module loads.
  getKnotCommissionList: (query: StateMentListQuery, isShop = false) =>
    post<PageResult<StateMentRecord | CombinationOrder>>(
      isShop ? ApiPaths.GET_STATEMENT_LIST : ApiPaths.GET_STATEMENT_KNOT_COMMISSION_LIST,
      isShop ? { ...query, ...viewer() } : query,
      { codes },
    ),
  // For stores, `viewer()` is spread after the query and replaces its `isShop: true` with the
  // number from the grant. The boolean picks the endpoint, but the backend receives the grant's
  // value. Swapping the two spreads would send true regardless of the grant. The result is a
  // union, so callers who know the variant narrow it themselves.
  getSellDetail: (query: StateMentDetailQuery): Promise<HouseStateMentDetail | ShopStateMentDetail> =>
    query.isShop
      ? post<ShopStateMentDetail>(ApiPaths.GET_STATEMENT_DETAIL, { ...query, ...viewer() }, { codes })
      : get<HouseStateMentDetail>(ApiPaths.GET_STATEMENT_SELL_DETAIL, query, { codes }),
  getSellList: postTo<Paging & { search: string; houseId?: string }, PageResult<SellOrder>>(
    ApiPaths.GET_STATEMENT_SELL_LIST,
  ),
  addSettlement: postTo<{ param: AddSettlementParam[] }>(ApiPaths.GET_STATEMENT_ADD_SETTLEMENT, {
    changes: 'statements',
    creates: '对账单',
    // Flattens the sales of all statements in the request: one with sales A and B and another with
    // C give [A, B, C].
    identifiedBy: ({ param }) => param.flatMap(({ list }) => list.map(({ sellId }) => sellId)),
  }),
  updateSettlementStatus: postTo<HouseAudit>(ApiPaths.GET_STATEMENT_UPDATE_STATUS, {
    changes: 'statements',
    stepOf: 'settlementId',
  }),
  // Goes out as a GET, yet declares `changes` and `stepOf` like the posted steps, since it alters
  // the statement too.
  updateSettlementInvalid: (params: { id: string }) =>
    get<unknown>(ApiPaths.GET_STATEMENT_INVALID, params, { changes: 'statements', stepOf: 'id' }),
  getRejectStateMent: postTo<Paging & { settlementNo: string }, PageResult<StateMentReject>>(
    ApiPaths.GET_STATEMENT_REJECT_LIST,
  ),
  // The result can be null, so check it before using its `companyId` for `editCompanyById`.
  getCompanyInfoByStoreId: (params: { storeId: string }) =>
    get<InvoiceCompany | null>(ApiPaths.GET_STATEMENT_COMPANNY_DETAIL, params),
  editCompanyById: postTo<Record<'companyId' | 'invoiceHead' | 'taxpayersNo', string>>(
    ApiPaths.GET_STATEMENT_COMPANNY_SAVE,
    { changes: 'partners', sets: { invoice: 'companyId' } },
  ),
  savePhoneRecord: postTo<PhoneRecord>(ApiPaths.GET_STATEMENT_SAVEPHONNERECORD),
  findPageList: postTo<Paging & { search: string }, PageResult<CombinableStateMent>>(
    ApiPaths.GET_STATEMENT_ADD_SELECT_LIST,
    { codes },
  ),
  combinationSave: postTo<CombinableStateMent[]>(ApiPaths.GET_STATEMENT_ADD_SELECT_LIST_SAVE, {
    changes: 'statements',
    creates: '组合结佣单',
    // The request body is the bare array of picked statements, so their ids are read straight from
    // it.
    identifiedBy: (picked) => picked.map(({ combinationId }) => combinationId),
  }),
  combinationRevocation: postTo<{ combinationId: string }>(ApiPaths.GET_STATEMENT_ADD_SELECT_LIST_CANCEL, {
    changes: 'statements',
    sets: { combination: 'combinationId' },
  }),
  updateSettlementStatusSecondVersion: postTo<ShopConfirmation>(ApiPaths.GET_STATEMENT_UPDATE_STATUS_V2, {
    changes: 'statements',
    stepOf: 'combinationId',
  }),
  withdrawSettlementSecondVersion: postTo<{ id: string }>(ApiPaths.GET_STATEMENT_WITHDRAW_V2, {
    changes: 'statements',
    stepOf: 'id',
  }),
};
