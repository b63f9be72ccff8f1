export interface InnerCanalOperator {
  operateUserId?: string;
  operateUserName?: string;
  operateUserPhone?: string;
  operateUserCode?: string;
}

export interface InnerCanalStoreRecord extends InnerCanalOperator {
  storeId: string;
  storeName?: string;
  brandName?: string;
  storeRegionName?: string;
  storeDistrictName?: string;
  storeAddress?: string;
  storeUserCount?: number;
  /** `openDesc` is "已开业" or "未开业", `closeDesc` is "已闭店" or "未闭店". */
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
