/*
 * Turns each backend operation on reports, viewings, revisits, subscriptions, draft signings and
 * sales into a typed function. The helpers `get` and `post` fix the path and the loading flag once
 * and return the function that callers use; getReportEstates and invalidSubscribe call httpRequest
 * themselves because their parameters are put together differently. No state is kept here: list
 * creators, record loaders and hooks call these functions and deal with the answers.
 */
import { ApiPaths } from '@/core/ApiPaths';
import { httpRequest } from '@/core/httpRequest';
import type { PageResult } from '@/core/types';
import type { ReportEstate } from '@/state/estateOperation/types';
import type { Paging } from '@/store/pagedList';
import type {
  FollowInfoEntry,
  OperationListItem,
  OrderAuditRequest,
  PhoneAccessQuery,
  ProjectScheduleEntry,
  ReportDetail,
  SignSaleDetail,
  SubscribeDetail,
  SubscribeLogEntry,
  SubscribeRequest,
  TakeLookAgainRecord,
  TakeLookInfo,
} from './types';

/** Everything is always sent; what isn't chosen is empty. */
export interface OperationListQuery extends Paging {
  searchText: string;
  /**
   * Several states may be asked for at once; an empty array stands for no choice.
   */
  status: number[];
  cooperativeCompanyId: string;
  createTimeStart: string | null;
  createTimeEnd: string | null;
}

/**
 * Unlike the other order lists, this one takes a single status or null, not an array, and its days
 * are those of the viewing, not of the creation.
 */
export interface TakeLookAgainQuery extends Paging {
  searchText: string;
  status: number | null;
  takeLookAgainCount: number | null;
  cooperativeCompanyId: string;
  takeLookTimeStart: string | null;
  takeLookTimeEnd: string | null;
}

interface NewReports {
  newHouseIdList: string[];
  customId: string;
  expectArriveTime: string;
  remark: string;
}

interface TakeLookPapers {
  takeLookTime?: string | null;
  fileList?: string[] | null;
}

/**
 * The literal type of isValid keeps saving and withdrawing apart at compile time: saveTakeLook
 * accepts only true, editTakeLook only false.
 */
type NewTakeLook = TakeLookPapers & {
  reportId: string;
  isValid: true;
  newHouseId?: string;
  customId?: string;
};

/** The subscription's id, and each changed field as `changeX`. */
export type SubscribeChanges = { id: string } & Record<`change${string}`, unknown>;

/**
 * The first call sets the path and the parameter's name, the second takes the id:
 * reportDetail('7') requests /report/detail/v2 with { reportId: '7' }. The optional second
 * argument overrides the loading flag for that one request, so don't hand such a function to a
 * callback that passes something else in second place, as map does with the index.
 */
const get =
  <Answer>(url: string, idName: string, showsLoading = false) =>
  (id: string, isShowLoading = showsLoading) =>
    httpRequest<Answer>({ url, method: 'GET', params: { [idName]: id }, isShowLoading });

/**
 * Works like `get`, but sends the whole body as it is given. Answer is unknown unless an entry
 * names it, so a caller can't read fields of a reply that nobody has described.
 */
const post =
  <Body extends object, Answer = unknown>(url: string, showsLoading = false) =>
  (params: Body, isShowLoading = showsLoading) =>
    httpRequest<Answer>({ url, method: 'POST', params, isShowLoading });

/**
 * The six lists built with this share query and row type and differ only in their path, which lets
 * requestOf pick one by name and call it with the same query.
 */
const orderList = (url: string) => post<OperationListQuery, PageResult<OperationListItem>>(url);

export const EstateOperationApi = {
  getReportList: orderList(ApiPaths.GET_ESTATE_REPORT_LIST),
  getTakeLookList: orderList(ApiPaths.GET_ESTATE_TAKE_LOOK_LIST),
  getSubscribeList: orderList(ApiPaths.GET_ESTATE_SUBSCRIBE_LIST),
  getDraftList: orderList(ApiPaths.GET_ESTATE_DRAFT_LIST),
  getFinishedSaleList: orderList(ApiPaths.GET_ESTATE_FINISHED_SALE_LIST),
  getAgentList: orderList(ApiPaths.GET_ESTATE_AGENT_LIST),
  /** The list of revisits, or all revisits of one viewing. */
  getTakeLookAgainList: post<
    TakeLookAgainQuery | (Paging & { takeLookId: string }),
    PageResult<TakeLookAgainRecord>
  >(ApiPaths.GET_ESTATE_TAKE_LOOK_AGAIN_LIST),

  reportDetail: get<ReportDetail>('/report/detail/v2', 'reportId'),
  getTakeLookDetail: get<TakeLookInfo>('/custom/takelook/detail/v3', 'takeLookId'),
  subscribeDetail: get<SubscribeDetail>('/subscribe/detail/v2', 'id'),
  /** The same subscription with the state of the whole deal. */
  agentDetail: get<SubscribeDetail>('/subscribe/detail/agent', 'id'),
  getEstateDraftDetailInfo: get<SignSaleDetail>(ApiPaths.GET_ESTATEDRAFT_DETAIL, 'signId'),
  getFinishedSaleDetailInfo: get<SignSaleDetail>(ApiPaths.GET_ESTATESUBSCRIBE_DETAIL, 'sellId'),

  /** The estates of every city, as far as they are shown to the public. */
  getReportEstates: (query: Paging & { searchText: string }) =>
    httpRequest<PageResult<ReportEstate>>({
      url: ApiPaths.GET_NEW_HOUSE_LIST,
      method: 'POST',
      params: { ...query, showState: 1 },
    }),
  addReport: post<NewReports>(ApiPaths.ESTATE_ADD_REPORT),
  checkReport: post<OrderAuditRequest>(ApiPaths.ESTATE_CHECK_REPORT, true),
  invalidReport: post<{ reportId: string; isValid: false }>(ApiPaths.ESTATE_INVALID_REPORT, true),

  saveTakeLook: post<NewTakeLook>('/custom/takelook/save', true),
  checkTakeLook: post<OrderAuditRequest>('/custom/takelook/check', true),
  /** Withdraws a viewing. */
  editTakeLook: post<TakeLookPapers & { takeLookId: string; isValid: false }>('/custom/takelook/edit', true),

  submitTakeLookAgain: post<{ takeLookId: string; takeLookTime: string; images: string[] }>(
    '/custom/takeLookAgain/submitTakeLookAgain',
    true,
  ),
  auditTakeLookAgain: post<OrderAuditRequest>(ApiPaths.POST_ESTATE_TAKE_LOOK_AGAIN_AUDIT),

  addSubscribeInfo: post<SubscribeRequest>('/subscribe/save'),
  adoptSubscribe: post<SubscribeRequest>('/subscribe/checkSuccess'),
  rejectSubscribe: post<OrderAuditRequest>('/subscribe/checkFail'),
  // The id travels in the query string although this is a POST, so it has to be encoded by hand:
  // 'a&b' becomes 'a%26b' and stays one parameter. There is no loading argument here.
  invalidSubscribe: (id: string) =>
    httpRequest<unknown>({
      url: `/subscribe/editInvalid?id=${encodeURIComponent(id)}`,
      method: 'POST',
    }),
  addSubscribeLog: post<SubscribeChanges>('/estateOperation/addSubscribeLog'),
  getSubscribeLog: post<{ subscribeId: string }, SubscribeLogEntry[]>('/estateOperation/getSubscribeLog'),

  projectSchedule: post<Paging & { reportId: string }, PageResult<ProjectScheduleEntry>>(
    '/operation/schedule',
  ),
  followInfo: post<Paging & { sourceId: string; sourceType: 3 }, PageResult<FollowInfoEntry>>(
    '/operation/followInfo',
  ),
  addFollow: post<{ memo: string; sourceId: string; sourceType: 3 }>('/operation/addFollowInfo', true),

  getCustomerPhone: post<PhoneAccessQuery, string>('/estateOperation/record/customer/Phone'),
  getCustomerPhoneAll: post<PhoneAccessQuery, string>('/estateOperation/record/customer/phoneAll'),
  saveRecord: post<PhoneAccessQuery>(ApiPaths.POST_ESTATE_SAVE_RECORD),
};
