/*
 * Gathers the requests for orders on estates, from reports and viewings to subscriptions and
 * sales, along with their follow-ups and the access to customers' phone numbers. Lists are posted
 * with a paged query, mostly through `orderList`, and single records are fetched through
 * `recordBy`. Requests that alter an order pass `changes: 'orders'` and name the body field that
 * identifies the order concerned. Most members are functions built once, when the module loads,
 * and take just the body or the id.
 */
import { ApiPaths } from '@/core/ApiPaths';
import { get, type ListOptions, post, postTo } from '@/core/api';
import type { Paging } from '@/core/lists/pagedList';
import type { PageResult } from '@/core/types';
import type { ReportEstate } from '@/data/estateOperation/types';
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

/** Filters without a choice are sent as empty values. */
export interface OperationListQuery extends Paging {
  searchText: string;
  /**
   * A list, so several statuses can be asked for at once; `TakeLookAgainQuery` takes a single one
   * or null.
   */
  status: number[];
  cooperativeCompanyId: string;
  createTimeStart: string | null;
  createTimeEnd: string | null;
}

export interface TakeLookAgainQuery extends Paging {
  searchText: string;
  status: number | null;
  takeLookAgainCount: number | null;
  cooperativeCompanyId: string;
  takeLookTimeStart: string | null;
  takeLookTimeEnd: string | null;
}

/**
 * One request can report a customer to several estates.
 */
interface NewReports {
  newHouseIdList: string[];
  customId: string;
  expectArriveTime: string;
  remark: string;
}

/**
 * Shared by the saving and the withdrawal of a viewing, so both can carry the time and the files.
 */
interface TakeLookPapers {
  takeLookTime?: string | null;
  fileList?: string[] | null;
}

/**
 * The literal type `true` keeps this body apart from that of `editTakeLook`, which demands
 * `false`; the compiler rejects a mix-up.
 */
type NewTakeLook = TakeLookPapers & {
  reportId: string;
  isValid: true;
  newHouseId?: string;
  customId?: string;
};

/** A subscription's new values, under names such as `changeMoney` for `money`. */
export type SubscribeChanges = { id: string } & Record<`change${string}`, unknown>;

/**
 * The endpoints name their id parameter differently, so the name is fixed first and the id is
 * given later. `recordBy('reportId', url)('7')` gets the URL with `{ reportId: '7' }`.
 */
const recordBy =
  <Answer>(idName: string, url: string, ...options: ListOptions<Answer>) =>
  (id: string) =>
    get<Answer>(url, { [idName]: id }, ...options);

/**
 * Shared by the order lists and the details of viewings, drafts and finished sales. The details of
 * reports and subscriptions are requested without it.
 */
const codes = ['status', 'subscribeStatus', 'takeLookAgain', 'type', 'invoice'];

/**
 * Serves the lists that have the same query and row type. Revisits need their own call, because
 * their query differs and can also ask for a single viewing.
 */
const orderList = (url: string) => postTo<OperationListQuery, PageResult<OperationListItem>>(url, { codes });

/**
 * In `sets`, the key is the kind of order and the value is the body field with its id. The field
 * must match the body type: `checkReport` has the report's id in `id`, but `invalidReport` has it
 * in `reportId`.
 */
export const EstateOperationApi = {
  getReportList: orderList(ApiPaths.GET_ESTATE_REPORT_LIST),
  getTakeLookList: orderList(ApiPaths.GET_ESTATE_TAKE_LOOK_LIST),
  getSubscribeList: orderList(ApiPaths.GET_ESTATE_SUBSCRIBE_LIST),
  getDraftList: orderList(ApiPaths.GET_ESTATE_DRAFT_LIST),
  getFinishedSaleList: orderList(ApiPaths.GET_ESTATE_FINISHED_SALE_LIST),
  getAgentList: orderList(ApiPaths.GET_ESTATE_AGENT_LIST),
  /** The revisits of all viewings, or of one. */
  getTakeLookAgainList: postTo<
    TakeLookAgainQuery | (Paging & { takeLookId: string }),
    PageResult<TakeLookAgainRecord>
  >(ApiPaths.GET_ESTATE_TAKE_LOOK_AGAIN_LIST),

  reportDetail: recordBy<ReportDetail>('reportId', '/report/detail/v2'),
  getTakeLookDetail: recordBy<TakeLookInfo>('takeLookId', '/custom/takelook/detail/v3', { codes }),
  subscribeDetail: recordBy<SubscribeDetail>('id', '/subscribe/detail/v2'),
  /** Like `subscribeDetail`, but with a status from `dealStates`. */
  agentDetail: recordBy<SubscribeDetail>('id', '/subscribe/detail/agent'),
  getEstateDraftDetailInfo: recordBy<SignSaleDetail>('signId', ApiPaths.GET_ESTATEDRAFT_DETAIL, { codes }),
  getFinishedSaleDetailInfo: recordBy<SignSaleDetail>('sellId', ApiPaths.GET_ESTATESUBSCRIBE_DETAIL, {
    codes,
  }),

  /** The publicly visible estates that accept reports, in all cities. */
  getReportEstates: (query: Paging & { searchText: string }) =>
    post<PageResult<ReportEstate>>(ApiPaths.GET_NEW_HOUSE_LIST, { ...query, showState: 1 }),
  addReport: postTo<NewReports>(ApiPaths.ESTATE_ADD_REPORT, {
    changes: 'orders',
    creates: '报备单',
    // One field isn't enough here, because the same customer can be reported to other estates.
    // Customer "c1" with estates "a" and "b" gives ["c1", ["a", "b"]], which differs from ["c1",
    // ["a"]].
    identifiedBy: ({ customId, newHouseIdList }) => [customId, newHouseIdList],
  }),
  checkReport: postTo<OrderAuditRequest>(ApiPaths.ESTATE_CHECK_REPORT, {
    changes: 'orders',
    sets: { report: 'id' },
  }),
  invalidReport: postTo<{ reportId: string; isValid: false }>(ApiPaths.ESTATE_INVALID_REPORT, {
    changes: 'orders',
    sets: { report: 'reportId' },
  }),

  saveTakeLook: postTo<NewTakeLook>('/custom/takelook/save', {
    changes: 'orders',
    creates: '带看单',
    identifiedBy: 'reportId',
  }),
  checkTakeLook: postTo<OrderAuditRequest>('/custom/takelook/check', {
    changes: 'orders',
    sets: { takeLook: 'id' },
  }),
  /** Withdraws a viewing. */
  editTakeLook: postTo<TakeLookPapers & { takeLookId: string; isValid: false }>('/custom/takelook/edit', {
    changes: 'orders',
    sets: { takeLook: 'takeLookId' },
  }),

  submitTakeLookAgain: postTo<{ takeLookId: string; takeLookTime: string; images: string[] }>(
    '/custom/takeLookAgain/submitTakeLookAgain',
    { changes: 'orders', creates: '复访单', identifiedBy: 'takeLookId' },
  ),
  auditTakeLookAgain: postTo<OrderAuditRequest>(ApiPaths.POST_ESTATE_TAKE_LOOK_AGAIN_AUDIT, {
    changes: 'orders',
    sets: { revisit: 'id' },
  }),

  addSubscribeInfo: postTo<SubscribeRequest>('/subscribe/save', {
    changes: 'orders',
    creates: '认购单',
    identifiedBy: 'takeLookId',
  }),
  adoptSubscribe: postTo<SubscribeRequest>('/subscribe/checkSuccess', {
    changes: 'orders',
    sets: { subscription: 'id' },
  }),
  rejectSubscribe: postTo<OrderAuditRequest>('/subscribe/checkFail', {
    changes: 'orders',
    sets: { subscription: 'id' },
  }),
  // The id travels in the URL and the body is null, so `sets` can't name a body field and takes a
  // function that returns the id instead. Encoding keeps an id with reserved characters in one
  // piece: "a&b" becomes "a%26b".
  invalidSubscribe: (id: string) =>
    post<unknown>(`/subscribe/editInvalid?id=${encodeURIComponent(id)}`, null, {
      changes: 'orders',
      sets: { subscription: () => id },
    }),
  addSubscribeLog: postTo<SubscribeChanges>('/estateOperation/addSubscribeLog', {
    changes: 'orders',
    identifiedBy: 'id',
  }),
  getSubscribeLog: postTo<{ subscribeId: string }, SubscribeLogEntry[]>('/estateOperation/getSubscribeLog', {
    isList: true,
  }),

  projectSchedule: postTo<Paging & { reportId: string }, PageResult<ProjectScheduleEntry>>(
    '/operation/schedule',
    { codes: ['userState'] },
  ),
  followInfo: postTo<Paging & { sourceId: string; sourceType: 3 }, PageResult<FollowInfoEntry>>(
    '/operation/followInfo',
  ),
  addFollow: postTo<{ memo: string; sourceId: string; sourceType: 3 }>('/operation/addFollowInfo', {
    changes: 'orders',
    creates: '跟进',
    adds: true,
    identifiedBy: 'sourceId',
  }),

  getCustomerPhone: postTo<PhoneAccessQuery, string>('/estateOperation/record/customer/Phone'),
  getCustomerPhoneAll: postTo<PhoneAccessQuery, string>('/estateOperation/record/customer/phoneAll'),
  saveRecord: postTo<PhoneAccessQuery>(ApiPaths.POST_ESTATE_SAVE_RECORD),
};
