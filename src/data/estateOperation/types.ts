import type { Amount } from '@/utils/amounts';

type Text = string | null;

export interface CaseSiteContact {
  contactName?: Text;
  contactPhone?: Text;
}

/** A subscription in the record of its viewing. */
export interface NewHouseSubscribeVO {
  subscribeId: string;
  subscribeNum?: Text;
  /** In yuan, like all amounts in this file. */
  money?: number | null;
  subscribeTime?: Text;
  /** For the codes, see `dealSubscribeStatus`. Unlike in `subscribeCodes`, 1 is rejected and 2 passed. */
  subscribeStatus?: number | null;
}

/** A row of any of the order lists. The codes of `status` differ from list to list. */
export interface OperationListItem {
  id: string;
  reportId?: string;
  takeLookId?: string;
  subscribeId?: string;
  status?: number | null;
  estateName?: Text;
  estateAddress?: Text;
  newHouseId?: string;
  customId?: string;
  customName?: Text;
  customPhone?: Text;
  customPhoneAll?: Text;
  customSex?: Text;
  contactList?: CaseSiteContact[] | null;
  userName?: Text;
  userPhone?: Text;
  storeName?: Text;
  cooperativeCompanyName?: Text;
  reportNum?: Text;
  subscribeNum?: Text;
  createTime?: Text;
  expectArriveTime?: Text;
  takeLookTime?: Text;
  subscribeTime?: Text;
  draftTime?: Text;
  finishedSaleTime?: Text;
  commission?: number | null;
  money?: number | null;
  checkRemark?: Text;
  /** Whether a viewing can be recorded for the report. */
  isTakeLook?: boolean | null;
  canInputTakeLook?: boolean | null;
  /** Whether the report has a viewing. */
  ableTakeLook?: boolean | null;
  /** Only viewings have this field and those below. */
  newHouseSubscribeListVOS?: NewHouseSubscribeVO[] | null;
  isSubscribe?: boolean | null;
  canInputSubscribe?: boolean | null;
  /** `true` hides the viewing's subscriptions. */
  ableSubscribe?: boolean | null;
  /** 1 revisits can be recorded, 2 they can only be read, 3 neither. */
  takeLookAgain?: number | null;
  takeLookAgainCount?: number | null;
}

/** A revisit. Lists and pages get the same fields. */
export interface TakeLookAgainRecord extends OperationListItem {
  /** Photos of the revisit form. */
  fileList?: string[] | null;
  /** Whether the user can withdraw the revisit. */
  editFlag?: boolean | null;
  /** Whether the user can audit the revisit. */
  accessCheck?: boolean | null;
  checkTime?: Text;
}

export interface OrderAuditRequest {
  id: string;
  /** 1 pass, 2 reject, 3 withdraw (only revisits). */
  status: 1 | 2 | 3;
  checkRemark?: string;
}

/** Requests a customer's phone numbers, or notes that a report was copied. The backend logs both. */
export interface PhoneAccessQuery {
  channel?: number;
  sourceId?: string;
  /** 1 report, 2 viewing, 3 subscription */
  sourceType?: number;
  customId?: string;
  newHouseId?: string;
  /** The kind of page: 1 report, 2 viewing or revisit, 5 subscription, 16 award. A copied report sends 2. */
  occurPageType: number;
  /** What the user does: 1 see the customer's phone number, 2 copy the report, 3 call */
  operType?: number;
  reportNum?: Text;
  refId?: number;
}

/** What the details of reports, viewings and subscriptions have in common. */
export interface OrderDetail {
  status?: number | null;
  statusString?: Text;
  reportNum?: Text;
  estateName?: Text;
  estateAddress?: Text;
  cooperativeCompanyName?: Text;
  newHouseId?: string;
  customId?: string;
  customName?: Text;
  customSex?: Text;
  /** All numbers, joined by commas. */
  customPhoneAll?: Text;
  contactList?: CaseSiteContact[] | null;
  userName?: Text;
  userPhone?: Text;
  brandName?: Text;
  companyName?: Text;
  storeName?: Text;
  checkTime?: Text;
  checkRemark?: Text;
}

export interface ReportDetail extends OrderDetail {
  id: string;
  createTime?: Text;
  expectArriveTime?: Text;
  remark?: Text;
  /** A code of `auditCodes`, as a number or numeric string. */
  takeLookStatus?: number | string | null;
  takeLookTime?: Text;
  takeLookId?: Text;
  /** Whether the report no longer protects the customer from other agents' reports. */
  isOverTime?: boolean | null;
  protectEndTime?: string | number | null;
  isTakeLook?: boolean | null;
  canInputTakeLook?: boolean | null;
  ableTakeLook?: boolean | null;
}

export interface TakeLookInfo extends OrderDetail {
  takeLookId: string;
  reportId?: string;
  reportCreateTime?: Text;
  expectArriveTime?: Text;
  /** For the codes, see `dealSubscribeStatus`. Unlike in `subscribeCodes`, 1 is rejected and 2 passed. */
  subscribeStatus?: number | null;
  isOverTime?: boolean | null;
  protectEndTime?: Text;
  takeLookTime?: Text;
  urlList?: string[] | null;
  newHouseSubscribeListVOS?: NewHouseSubscribeVO[] | null;
  isSubscribe?: boolean | null;
  canInputSubscribe?: boolean | null;
  /** Whether the user can withdraw the viewing. */
  ableEditor?: boolean | null;
}

/** The home, its price and the papers, as the form edits them. */
export interface SubscribeForm {
  block?: Text;
  blockCell?: Text;
  floor?: Text;
  roomNumber?: Text;
  buildingArea?: Amount;
  subscribeTime?: Text;
  money?: Amount;
  payment?: Amount;
  commission?: Amount;
  companyIncome?: Amount;
  dealPrize?: Amount;
  remark?: Text;
  commissionAgreement?: Text;
  /** Photos of the signed subscription form. */
  subscribeArray?: string[] | null;
  customIdArray?: string[] | null;
  paymentVoucherArray?: string[] | null;
  subscribeNum?: Text;
}

export interface SubscribeDetail extends OrderDetail, SubscribeForm {
  id: string;
  takeLookId?: string;
  reportId?: string;
  reportTime?: Text;
  /** The customer's numbers that channel staff see. */
  customPhone?: Text;
  roomInfo?: Text;
  isSign?: boolean | null;
  signId?: Text;
  /** Whether the user can change the amounts. */
  canEditSubscribe?: boolean | null;
}

/** Sent to create a subscription, and to approve it. */
export interface SubscribeRequest
  extends Omit<SubscribeForm, 'subscribeArray' | 'customIdArray' | 'paymentVoucherArray' | 'subscribeNum'> {
  id: string;
  takeLookId: string;
  isValid: true;
  /** `type`: 0 subscription form, 1 customer's papers, 2 vouchers */
  attachmentList: { path: string; type: number }[];
}

export interface SubscribeLogEntry {
  id: string;
  createTime?: Text;
  createBy?: Text;
  changeLogList?: string[] | null;
}

/** A draft contract or a sale. */
export interface SignSaleDetail {
  status?: number | null;
  statusString?: Text;
  newHouseName?: Text;
  cooperativeCompanyName?: Text;
  roomInfo?: Text;
  area?: number | null;
  commission?: Amount;
  companyIncome?: Amount;
  signAmount?: Amount;
  dealPrize?: Amount;
  payment?: Amount;
  /** 1: the bonus `dealPrize` is invoiced. */
  invoice?: number | null;
  initialInfoArr?: SigningEntry[] | null;
  sellVO?: { fileList?: string[] | null } | null;
  isSell?: boolean | null;
  sellId?: Text;
  checkTime?: Text;
  checkRemark?: Text;
}

export interface SigningEntry {
  /** 1 草签, 2 网签 */
  type: number;
  contractNo?: Text;
  signTime?: Text;
  fileList?: string[] | null;
}

/** An event of a report, or of an order that followed from it. */
export interface ProjectScheduleEntry {
  id: string;
  occurTime: string;
  userId?: Text;
  userName?: Text;
  userRole?: Text;
  userPhone?: Text;
  /** 2 still employed, 3 has left */
  userState?: number | null;
  action?: Text;
  isRobot?: boolean | null;
  /** False if the event created an order that is invalid now. Shown as the tag "无效". */
  status?: boolean | null;
  subscribeNum?: Text;
}

export interface FollowInfoEntry {
  id: string;
  time: string;
  userId?: Text;
  userName?: Text;
  roleName?: Text;
  /** 2 still employed, 3 has left */
  status?: number | null;
  memo?: Text;
  cellPhone?: Text;
}

/** What an order screen shows; a missing flag counts as false. */
export interface OperationViewFlags {
  isCheck?: boolean;
  hasReportInfo?: boolean;
  hasCaseInfo?: boolean;
}

/** An estate in the report form's list. */
export interface ReportEstate {
  houseId: string;
  name?: string | null;
  address?: string | null;
  cooperativeCompanyName?: string | null;
  newHouseLevel?: string | null;
  newHouseLevelDesc?: string | null;
  isWarning?: boolean;
  warningDesc?: string | null;
}

/** A customer for the report form; `tel` may hold several numbers, joined by commas. */
export interface ReportCustomerItem {
  id: string;
  name: string;
  tel: string | null;
  sex: string;
}
