/** A take-look that earns an award, with the application for it if there is one. */
export interface ProjectAwardApplication {
  id: string;
  takeLookId: string;
  newHouseName?: string | null;
  reportNum?: string | null;
  projectDes?: string | null;
  /** In yuan. */
  lookPrize?: number | string | null;
  applyTime?: string | null;
  /** 10 applied, 20 confirmed by the case site, 30 rejected, 40 passed by finance, 50 paid. */
  status?: number | null;
  isApply?: boolean | null;
  /** The time to apply has passed. The agent can clear the entry away. */
  isDel?: boolean | null;
  overdueTime?: string | null;
  /** The award can be paid out to its agent. */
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
  /** The photos that came with the take-look. */
  urlList?: string[] | null;
  /** The photos that the case site has added. */
  urlProjectList?: string[] | null;
  rejectCauseList?: { rejectCause?: string | null; createTime?: string | null }[] | null;
}
