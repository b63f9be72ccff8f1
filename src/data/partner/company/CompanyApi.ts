/*
 * Gives each backend request about companies and stores a typed function: the caller passes ids, a
 * form or a query, and the path and result type are fixed here. Requests that change data carry
 * `changes: 'partners'`, the key that partnerLists names in `reloadOn`. Form submissions also say
 * through `identifiedBy` which record they are about, while reviews and assignments name the
 * aspect and the id field in `sets`. The object holds no state of its own.
 */
import { ApiPaths } from '@/core/ApiPaths';
import { get, postTo, put } from '@/core/api';
import type { Paging } from '@/core/lists/pagedList';
import type { PageResult } from '@/core/types';
import type { ChannelSpecialistItem, StoreDetail } from '@/data/partner/store/types';
import type {
  CompanyDetail,
  CompanyListItem,
  ExecutiveItem,
  InvoicingRecord,
  Province,
  RejectRecord,
  SpecialistChangeLogEntry,
} from './types';

/**
 * Company lists send just these fields. Store lists add a `companyId`, which their type requires
 * even if no company was chosen.
 */
interface ListQuery extends Paging {
  keyword: string;
  /** An audit status; null for all. */
  status: number | null;
}

/**
 * Shared by the company and store reviews, each of which adds its own id field. The codes are
 * those of `auditStatus`; its 0 (pending) is no decision, so it has no place here.
 */
interface Review {
  reason: string;
  /** 1 passes, -1 rejects. */
  status: number;
}

type OfCompany = { companyId: string };
type OfStore = { storeId: string };

/**
 * `id` can be a number or a string, so a strict comparison with an id held as text can fail: 7 !==
 * '7'.
 */
interface Named {
  id: string | number;
  name: string;
}

/** A company or a store as it is submitted. */
interface PartnerForm {
  /**
   * Declares only what `identifiedBy` reads from a submission. `id` may be null or absent, as a
   * record that is being created has none.
   */
  param: { id?: string | null; name?: string };
}

/**
 * Edits are identified by id because the name may be the very thing that was edited.
 */
const partnerId = ({ param }: PartnerForm) => param.id;

/** Companies and stores, with their specialists, owners and regions. */
export const CompanyApi = {
  getCompanyList: postTo<ListQuery, PageResult<CompanyListItem>>(ApiPaths.GET_COMPANY_LIST),
  getCompanyDetailInfo: postTo<OfCompany, CompanyDetail | null>(ApiPaths.GET_COMPANY_DETAIL),
  getCompanyInvoicingDetail: postTo<OfCompany, InvoicingRecord[]>(ApiPaths.GET_COMPANY_INVOICING_DETAIL, {
    isList: true,
  }),
  getSaveCompany: postTo<PartnerForm>(ApiPaths.GET_SAVE_COMPANY, {
    changes: 'partners',
    creates: '公司',
    // A new company has no id yet, so its name has to identify the submission.
    identifiedBy: ({ param }) => param.name,
  }),
  // A function of its own, as this request goes out with `put`, whereas `postTo` builds the POST
  // requests.
  getUpdateCompany: (body: PartnerForm) =>
    put(ApiPaths.GET_UPDATE_COMPANY, body, { changes: 'partners', identifiedBy: partnerId }),
  /** Rejects with the backend's message if another company has this name. */
  checkCompanyNameExists: postTo<{ companyId: string | null; companyName: string }>(
    ApiPaths.COMPANY_IS_EXIST,
  ),
  getReviewCompany: postTo<OfCompany & Review>(ApiPaths.GET_REVIEW_COMPANY, {
    changes: 'partners',
    sets: { companyAudit: 'companyId' },
  }),
  getRejectCompany: postTo<OfCompany & Paging, PageResult<RejectRecord>>(ApiPaths.GET_REXJECT_COMPANY),
  companyChangeOuterCanal: postTo<OfCompany & { userId: string }>(ApiPaths.CHANGE_COMPANY_EXTERNAL, {
    changes: 'partners',
    sets: { companySpecialist: 'companyId' },
  }),
  companyChangeOuterCanalMultiple: postTo<{ userId: string; companyIds: string[] }>(
    ApiPaths.CHANGE_COMPANY_LIST_EXTERNAL,
    { changes: 'partners', sets: { companySpecialist: 'companyIds' } },
  ),
  operateCompanyLog: postTo<OfCompany & Paging, PageResult<SpecialistChangeLogEntry>>(
    ApiPaths.POST_OPERATE_COMPANY_LOG,
  ),
  getCompanyExecutiveList: postTo<OfCompany & Paging & { name: string }, PageResult<ExecutiveItem>>(
    ApiPaths.GET_COMPANY_EXECUTIVE_LIST,
  ),
  companyBindExecutives: postTo<OfCompany & { userIds: string[] }>(ApiPaths.COMPANY_BIND_EXECUTIVE, {
    changes: 'partners',
    sets: { owner: 'companyId' },
  }),

  getStoreList: postTo<ListQuery & OfCompany, PageResult<CompanyListItem>>(ApiPaths.GET_STORE_LIST),
  getStoreDetail: postTo<OfStore, StoreDetail | null>(ApiPaths.POST_STORE_DETAIL),
  addStoreInfo: postTo<PartnerForm, StoreDetail | null>(ApiPaths.ADD_STORE_INFO, {
    changes: 'partners',
    creates: '门店',
    // storeBody leaves out the id of a new store, so the name identifies it here too.
    identifiedBy: ({ param }) => param.name,
  }),
  editStoreInfo: (body: PartnerForm) =>
    put<StoreDetail | null>(ApiPaths.EDIT_STORE_INFO, body, { changes: 'partners', identifiedBy: partnerId }),
  /** Rejects with the backend's message if another store has this name. */
  checkStoreNameExists: postTo<{ storeId: string | null; storeName: string }>(ApiPaths.STORE_IS_EXIST),
  reviewStoreInfo: postTo<OfStore & Review>(ApiPaths.POST_STORE_REVIEW, {
    changes: 'partners',
    sets: { storeAudit: 'storeId' },
  }),
  getRejectStore: postTo<OfStore & Paging, PageResult<RejectRecord>>(ApiPaths.GET_REXJECT_STORE),
  // Changes data although it is sent with `get`, so it needs `changes` and `sets` just like the
  // POST for several stores below. The ids travel as params, not as a body.
  updateExternalChannelList: (params: OfStore & { userId: string }) =>
    get(ApiPaths.UPDATE_CHANNELSPECIALIST, params, {
      changes: 'partners',
      sets: { storeSpecialist: 'storeId' },
    }),
  updateExternalChannelListMultiple: postTo<{ userId: string; storeIds: string[] }>(
    ApiPaths.UPDATE_CHANNELSPECIALIST_MULTIPLE,
    { changes: 'partners', sets: { storeSpecialist: 'storeIds' } },
  ),
  operateStoreLog: postTo<OfStore & Paging, PageResult<SpecialistChangeLogEntry>>(
    ApiPaths.POST_OPERATE_STORE_LOG,
  ),

  getChannelSpecialist: postTo<
    Paging & { search: string; cityCode?: string },
    PageResult<ChannelSpecialistItem>
  >(ApiPaths.GET_CHANNELSPECIALIST),
  // The null fills the place of the params, as the options come third. Each entry's `cityCode` is
  // the key that getSubordinateList asks for.
  getOperateCity: () =>
    get<(Named & { cityCode: string })[]>(ApiPaths.GET_OPERATE_CITY, null, { isList: true }),
  /** The districts of a city, or its trade areas if it has no districts. */
  getSubordinateList: postTo<
    { cityCode: string },
    | { show: true; list: (Named & { areaCode: string })[] | null }
    | { show: false; list: Named[] | null }
    | null
  >(ApiPaths.GET_SUBORDINATE_CITY),
  getTradeAreaList: postTo<{ cityAreaCode: string }, Named[]>(ApiPaths.GET_TRADEAREA_LIST, { isList: true }),
  // Cities come nested in their province's `children`, which may be missing, so one request serves
  // both levels.
  getCityRegionProvinceCity: () => get<Province[]>(ApiPaths.GET_REGION_PROVINCE_CITY, null, { isList: true }),
};
