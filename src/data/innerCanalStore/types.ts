export interface InnerCanalOperator {
  operateUserId?: string;
  operateUserName?: string;
  operateUserPhone?: string;
  operateUserCode?: string;
}

/** A store as the inner channel looks after it. The list tells less than the detail. */
export interface InnerCanalStoreRecord extends InnerCanalOperator {
  storeId: string;
  storeName?: string;
  brandName?: string;
  storeRegionName?: string;
  storeDistrictName?: string;
  storeAddress?: string;
  storeUserCount?: number;
  /** Whether it has opened and closed, in words; "已" says that it has. */
  openDesc?: string;
  closeDesc?: string;
  managerName?: string;
  managerPhone?: string;
  latestFollowUpMessage?: string;
  latestFollowUpDate?: string;
  latestFollowUpUserName?: string;
}

export interface StoreFollowUp {
  id: string;
  followUpDate?: string;
  userName?: string;
  message?: string;
}
