/*
 * Prepares the check whether an order still is what the user saw. Each function hands
 * `ifUnchanged` the shown values, a function that loads the order again, and a table that marks
 * with true the fields to compare. Reports, viewings and subscriptions share the table `parties`
 * and add their own fields; revisits have a table of their own.
 */
import type { ComparedFields } from '@/core/comparedFields';
import { ifUnchanged } from '@/core/ifUnchanged';
import { EstateOperationApi } from './EstateOperationApi';
import { revisitsOf } from './revisits';
import type {
  OperationListItem,
  OrderDetail,
  ReportDetail,
  SubscribeDetail,
  TakeLookAgainRecord,
  TakeLookInfo,
} from './types';

// The audit status isn't compared: the backend itself refuses what the status forbids.

/** The order's estate, customer and agent. */
const parties: ComparedFields<OrderDetail> = {
  newHouseId: true,
  customId: true,
  customName: true,
  customPhoneAll: true,
  userName: true,
  storeName: true,
  customSex: false,
  userPhone: false,
  brandName: false,
  companyName: false,
  estateName: false,
  estateAddress: false,
  cooperativeCompanyName: false,
  contactList: false,
  reportNum: false,
  status: false,
  statusString: false,
  checkTime: false,
  checkRemark: false,
};

export const ifReportUnchanged = (id: string, shown: Partial<ReportDetail>) =>
  ifUnchanged({
    shown,
    // The annotation widens the reply to a partial record, the same type as `shown`, which may
    // lack fields.
    load: (): Promise<Partial<ReportDetail>> => EstateOperationApi.reportDetail(id),
    comparedFields: {
      ...parties,
      expectArriveTime: true,
      remark: true,
      id: false,
      createTime: false,
      takeLookId: false,
      takeLookTime: false,
      takeLookStatus: false,
      isOverTime: false,
      protectEndTime: false,
      isTakeLook: false,
      canInputTakeLook: false,
      ableTakeLook: false,
    },
  });

/**
 * The expected arrival time counts for a report but not here, where the actual viewing time and
 * the uploaded files are compared.
 */
export const ifTakeLookUnchanged = (id: string, shown: Partial<TakeLookInfo>) =>
  ifUnchanged({
    shown,
    load: (): Promise<Partial<TakeLookInfo>> => EstateOperationApi.getTakeLookDetail(id),
    comparedFields: {
      ...parties,
      takeLookTime: true,
      urlList: true,
      takeLookId: false,
      reportId: false,
      reportCreateTime: false,
      expectArriveTime: false,
      isOverTime: false,
      protectEndTime: false,
      newHouseSubscribeListVOS: false,
      subscribeStatus: false,
      isSubscribe: false,
      canInputSubscribe: false,
      ableEditor: false,
    },
  });

/** The fields that only revisits have, plus `takeLookTime`. */
type Revisit = Omit<TakeLookAgainRecord, Exclude<keyof OperationListItem, 'takeLookTime'>>;

/**
 * `takeLookId` is the id of the viewing; the revisit itself is identified by `shown.id`.
 */
export const ifRevisitUnchanged = (takeLookId: string, shown: TakeLookAgainRecord) =>
  ifUnchanged<Revisit>({
    shown,
    load: async () => {
      const revisits = await revisitsOf(takeLookId);
      // A missing list is returned as it is, so `find` never runs on it. A loaded list without the
      // shown revisit gives null, and so does an empty one, since an empty array is truthy.
      return revisits && (revisits.find(({ id }) => id === shown.id) ?? null);
    },
    comparedFields: {
      takeLookTime: true,
      fileList: true,
      editFlag: false,
      accessCheck: false,
      checkTime: false,
    },
  });

/**
 * Deals are loaded from another endpoint, whose statuses come from a different set. One table
 * still serves both, because `parties` leaves the status out of the comparison.
 */
export const ifSubscriptionUnchanged = (id: string, isDeal: boolean, shown: Partial<SubscribeDetail>) =>
  ifUnchanged({
    shown,
    load: (): Promise<Partial<SubscribeDetail>> =>
      (isDeal ? EstateOperationApi.agentDetail : EstateOperationApi.subscribeDetail)(id),
    comparedFields: {
      ...parties,
      block: true,
      blockCell: true,
      floor: true,
      roomNumber: true,
      buildingArea: true,
      subscribeTime: true,
      money: true,
      payment: true,
      commission: true,
      companyIncome: true,
      dealPrize: true,
      commissionAgreement: true,
      remark: true,
      subscribeArray: true,
      customIdArray: true,
      paymentVoucherArray: true,
      id: false,
      subscribeNum: false,
      takeLookId: false,
      reportId: false,
      reportTime: false,
      customPhone: false,
      roomInfo: false,
      isSign: false,
      signId: false,
      canEditSubscribe: false,
    },
  });
