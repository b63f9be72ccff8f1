/** A viewing that earns an award, with its application if there is one. */
export interface ProjectAwardApplication {
  id: string;
  takeLookId: string;
  newHouseName?: string | null;
  reportNum?: string | null;
  projectDes?: string | null;
  /** In yuan. */
  lookPrize?: number | string | null;
  applyTime?: string | null;
  /** 10 applied, 20 confirmed by on-site staff, 30 rejected, 40 passed by finance, 50 paid. */
  status?: number | null;
  isApply?: boolean | null;
  /** Whether the agent can delete the entry. Possible once the period for applying is over. */
  isDel?: boolean | null;
  overdueTime?: string | null;
  /** Whether the agent has bound a payment account, which the award needs. */
  isBindAlipay?: boolean | null;
}

export interface ProjectAwardDetail extends ProjectAwardApplication {
  newHouseId?: string;
  externalChannel?: string | null;
  paymentTime?: string | null;
  customerId?: string;
  customerName?: string | null;
  customerSex?: string | null;
  customerPhone?: string | null;
  lookUserName?: string | null;
  lookUserPhone?: string | null;
  brandName?: string | null;
  companyName?: string | null;
  storeName?: string | null;
  protectEndTime?: string | null;
  takeLookTime?: string | null;
  checkTime?: string | null;
  /** The photos of the signed viewing sheet. */
  urlList?: string[] | null;
  /** The photos added by on-site staff. */
  urlProjectList?: string[] | null;
  rejectCauseList?: { rejectCause?: string | null; createTime?: string | null }[] | null;
}
