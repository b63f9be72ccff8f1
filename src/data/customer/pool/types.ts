/*
 * Describes the backend's replies about customers without an agent and about their deals. One item
 * type serves the lists of reports, viewings and subscriptions, while each of the three has its
 * own detail type built on `DealDetail`. The customer types extend the ordinary ones by the store.
 * Optional and nullable fields need a fallback wherever they are read.
 */
import type { CustomerDetailInfo, CustomerListItem } from '@/data/customer/types';

export interface DealSubscribeEntry {
  subscribeId: string;
  subscribeNo?: string | null;
  /** In yuan, like all amounts in this file. */
  money?: number | null;
  subscribeTime?: string | null;
  statusDec?: string | null;
}

/** A report, viewing or subscription in the list of a customer's deals. */
export interface CustomerDealListItem {
  id: string;
  /**
   * Unlike `id`, this and `takeLookId` may be absent, so check them before requesting a detail
   * with them.
   */
  reportId?: string;
  takeLookId?: string;
  status: number;
  isTakeLook?: boolean | null;
  estateName?: string | null;
  estateAddress?: string | null;
  storeName?: string | null;
  cooperativeCompanyName?: string | null;
  reportNum?: string | null;
  subscribeNo?: string | null;
  customName?: string | null;
  customPhone?: string | null;
  expectArriveTime?: string | null;
  takeLookTime?: string | null;
  subscribeTime?: string | null;
  draftTime?: string | null;
  finishedSaleTime?: string | null;
  commission?: number | null;
  money?: number | null;
  checkRemark?: string | null;
  /**
   * One item can carry several subscriptions. Null and absent are both possible besides an empty
   * list.
   */
  subscribeLists?: DealSubscribeEntry[] | null;
}

/**
 * One count for each of the three deal lists. A count may be absent, which is not the same as 0.
 */
export interface CustomerDealCounts {
  reportCount?: number;
  takeLookCount?: number;
  subCount?: number;
}

export interface DealContact {
  contactName?: string | null;
  contactPhone?: string | null;
}

/** Fields common to the details of reports, viewings and subscriptions. */
interface DealDetail {
  status: number;
  isOverTime?: boolean | null;
  reportNum?: string | null;
  estateName?: string | null;
  estateAddress?: string | null;
  cooperativeCompanyName?: string | null;
  customName?: string | null;
  customPhone?: string | null;
  customSex?: string | null;
  userName?: string | null;
  userPhone?: string | null;
  brandName?: string | null;
  companyName?: string | null;
  storeName?: string | null;
  contactList?: DealContact[] | null;
  checkTime?: string | null;
  checkRemark?: string | null;
}

/**
 * Has an `id`, whereas a viewing's detail has `reportId` and `takeLookId`, so code that handles
 * both can't rely on one common field.
 */
export interface DealReportDetail extends DealDetail {
  id: string;
  /** A code of `auditCodes`, as a number or numeric string. */
  takeLookStatus?: number | string | null;
  takeLookTime?: string | null;
  isTakeLook?: boolean | null;
  takeLookId?: string | null;
  createTime?: string | null;
  expectArriveTime?: string | null;
  remark?: string | null;
  protectEndTime?: string | null;
}

export interface DealTakeLookDetail extends DealDetail {
  /**
   * Separate from `status`. `CustomerPoolApi` names both as codes when it requests this detail.
   */
  subscribeStatus?: number | null;
  reportId?: string;
  takeLookId?: string;
  reportCreateTime?: string | null;
  expectArriveTime?: string | null;
  protectEndTime?: string | null;
  takeLookTime?: string | null;
  urlList?: string[] | null;
  subscribeLists?: DealSubscribeEntry[] | null;
}

/**
 * Carries no id, so a caller that needs it later must keep the one it made the request with.
 */
export interface DealSubscribeDetail extends DealDetail {
  reportTime?: string | null;
  subscribeNo?: string | null;
  roomInfo?: string | null;
  buildingArea?: number | null;
  commission?: number | null;
  companyIncome?: number | null;
  money?: number | null;
  dealPrize?: number | null;
  payment?: number | null;
  subscribeTime?: string | null;
  remark?: string | null;
  /** Photos of the subscription form. */
  subscribeArray?: string[] | null;
  /** Photos of the customer's papers. */
  customIdArray?: string[] | null;
  paymentVoucherArray?: string[] | null;
}

/** A store's customer who has no agent. */
export interface PoolCustomer extends CustomerListItem {
  /**
   * Required here but optional in `PoolCustomerDetail`, so code that starts from the detail must
   * handle its absence.
   */
  storeId: string;
  storeName?: string | null;
}

/**
 * Can be used wherever a `CustomerDetailInfo` is expected, as it only adds a field.
 */
export interface PoolCustomerDetail extends CustomerDetailInfo {
  storeId?: string;
}

export interface PoolAgentItem {
  id: string;
  /**
   * Assigning customers takes this value, not `id`.
   */
  agentId: string;
  agentName?: string | null;
  phone?: string | null;
  userCode?: string | null;
}
