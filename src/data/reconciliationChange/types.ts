import type { Amount } from '@/utils/amounts';

interface ChangeFacts {
  houseName?: string;
  houseAddress?: string;
  settlementNo?: string;
  /** 1 pending, 2 passed, 3 rejected, 4 invalid. */
  changeStatus?: number;
  changeTotalCommission?: Amount;
  /** Newest first. */
  changeRejectList?: { rejectReason?: string; rejectTime?: string }[] | null;
}

export interface ReconciliationChangeRow extends ChangeFacts {
  id: string;
}

export interface ReconciliationChangeLine {
  reportNo?: string;
  subscribeNum?: string;
  cooperativeCompanyName?: string;
  customName?: string;
  sellTime?: string;
  roomInfo?: string;
  area?: number | string;
  commission?: Amount;
  changeGmv?: Amount;
  changeCurrentCommission?: Amount;
  changeCurrentCompanyCommission?: Amount;
  changeDealPrize?: Amount;
}

/** One of a change's statements. Each repeats the status, reason and author of the change. */
export interface ReconciliationChangeStatement extends ChangeFacts {
  list?: ReconciliationChangeLine[] | null;
  changeReason?: string;
  submitTime?: string;
  submitBy?: string;
  submitCellPhone?: string;
  /** Addresses of pictures, joined by commas. */
  changeVoucher?: string | null;
}

export interface ReconciliationChangeRejectRecord {
  createTime?: string;
  auditReason?: string;
  settlementId?: string;
}
