import type { Amount } from '@/utils/amounts';

/** The amounts of a sale that a selling change (成销变更) can alter, in form order. */
export const changedAmounts = [
  { key: 'payment', label: '供应商打款' },
  { key: 'commission', label: '成交佣金' },
  { key: 'companyIncome', label: '公司收入' },
  { key: 'dealPrize', label: '成交奖' },
] as const;

export type ChangedAmount = (typeof changedAmounts)[number]['key'];

/** Each amount after the change, the one before (`…From`), and their difference. */
type Amounts = Partial<Record<ChangedAmount | `${ChangedAmount}From` | `${ChangedAmount}Difference`, Amount>>;

interface SoldHome {
  sellId?: string;
  subscribeNum?: string;
  newHouseName?: string;
  signAmount?: Amount;
  cooperativeCompanyName?: string;
}

export interface SellingChangeRecord extends SoldHome, Amounts {
  /** Undefined until the change is saved. */
  id?: string;
  /** See `sellingChangeCodes`. */
  status?: number;
  /** 1: higher amounts, 2: lower amounts, 3: return of the home. */
  type?: number;
  tradingNum?: string;
  reportNum?: string;
  block?: string;
  blockCell?: string;
  floor?: string;
  roomNumber?: string;
  buildingArea?: number | string;
}

/** A sale that can be changed. */
export interface SellingChangeSaleOrderRow extends SoldHome {
  id: string;
  newHouseAddress?: string;
  customerName?: string;
  /** Several numbers are joined by commas. */
  customerPhone?: string;
  agentUserName?: string;
  agentUserPhone?: string;
  checkTime?: string;
  commission?: Amount;
  storeName?: string;
}
