/*
 * Wraps the backend's customer endpoints in typed calls for lists, details, follow-ups, edits and
 * phone numbers. Reads send just their parameters, except the detail, which also passes the names
 * of the `menu` fields that hold codes. Each write declares that it changes `customers`, and where
 * needed names the field, or a function, that gives the value identifying the record.
 */
import { ApiPaths } from '@/core/ApiPaths';
import { get, post } from '@/core/api';
import type { Paging } from '@/core/lists/pagedList';
import type { PageResult } from '@/core/types';
import type { ReportCustomerItem } from '@/data/estateOperation/types';
import type {
  CustomerDemand,
  CustomerDetailInfo,
  CustomerFollowRecord,
  CustomerListItem,
  CustomRecord,
} from './types';

export interface CustomerAddRequest {
  custom: CustomRecord;
  /** An empty object if the customer's demand isn't known yet. */
  customNewHouseDetail: CustomerDemand;
  /** `scene` and `sourceId`: the origin and id of the visitor who becomes this customer. */
  scene?: string | number;
  sourceId?: string;
}

export interface InvalidationRequest {
  reason: string;
  customerId: string;
  type: number;
}

/**
 * Trade areas are sent as an array here, whereas `CustomerDemand.tradeId` joins them with commas.
 */
interface HouseQuery extends Paging {
  houseName: string;
  cityAreaId: string;
  countryAreaId: string;
  tradeAreaIds: string[];
}

/** The codes in a customer's `menu`. */
export const menuCodes = ['baseInfoMenu', 'requiredMenu', 'privatePhoneMenu'];

export const CustomerApi = {
  getCustomList: (params: object) => post<PageResult<CustomerListItem>>('/customer/list', params),

  getCustomDetail: (customId: string) =>
    get<CustomerDetailInfo>(ApiPaths.GET_CUSTOMER_DETAIL, { customId }, { codes: menuCodes }),

  getCustomerFollowList: (params: Paging & { customId: string }) =>
    post<PageResult<CustomerFollowRecord>>(ApiPaths.GET_CUSTOMER_FOLLOW_LIST, params),

  // Adds a follow-up record; `getCustomerFollowList` reads them.
  getCustomerAddFollow: (params: { memo: string; customId: string }) =>
    post<unknown>(ApiPaths.GET_CUSTOMER_FOLLOW_ADD, params, {
      changes: 'customers',
      creates: '跟进',
      adds: true,
      identifiedBy: 'customId',
    }),

  // The customer's id is called `customerId` in this request but `customId` in the follow-up
  // calls, so `sets` has to name this spelling.
  setCustomerInvalid: (params: InvalidationRequest) =>
    post<unknown>(ApiPaths.GET_CUSTOMER_INVALID, params, {
      changes: 'customers',
      sets: { customer: 'customerId' },
    }),

  /** Resolves with the new customer's id. */
  submitCustomer: (request: CustomerAddRequest) =>
    post<string>(ApiPaths.GET_CUSTOMER_ADD, request, {
      changes: 'customers',
      creates: '客源',
      // A new customer has no id yet, so the main phone number identifies the request. Without any
      // number this is undefined.
      identifiedBy: ({ custom }: CustomerAddRequest) => custom.customerTels?.[0]?.tel,
    }),

  updateCustomerInfo: (record: CustomRecord) =>
    post<unknown>(ApiPaths.GET_CUSTOMER_BASEINFO, record, { changes: 'customers', identifiedBy: 'id' }),

  // Identified by `customerId`, because the `id` of a demand is the demand's own. In
  // `updateCustomerInfo`, `id` is the customer's.
  updateCustomerDemandInfo: (record: CustomerDemand) =>
    post<unknown>(ApiPaths.GET_CUSTOMER_DEMANDINFO, record, {
      changes: 'customers',
      identifiedBy: 'customerId',
    }),

  getCustomHouseList: (params: HouseQuery) =>
    post<PageResult<{ id: string; houseId: string; houseName: string }>>(
      ApiPaths.GET_CUSTOMER_CITYLIST,
      params,
    ),

  /** The full number behind a masked one. `index` 0 is the main number. */
  getCustomPrivateMobile: (customId: string, index: number) =>
    get<string>(ApiPaths.GET_CUSTOMER_PRIVATE, { customId, index }),

  getCustomStandbyPrivateMobile: (customId: string) =>
    get<string>(ApiPaths.GET_CUSTOMER_STANDBY_PRIVATE, { customId }),

  getAddReportCustomList: (params: Paging & { keyword: string; houseIdList: string[] }) =>
    post<PageResult<ReportCustomerItem>>('/custom/report/create/page', params),
};
