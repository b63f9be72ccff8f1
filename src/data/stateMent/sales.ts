import type { Amount } from '@/utils/amounts';

interface SaleFacts {
  houseId: string;
  houseName: string;
  houseAddress: string;
  reportNo: string;
  subscribeNum: string;
  customName: string;
  cooperativeCompanyId: string;
  cooperativeCompanyName: string;
  roomInfo: string;
  commission: Amount;
  gmv: Amount;
  /** `balance…`: what is left to settle. */
  balanceCommission: Amount;
  balanceCompanyCommission: Amount;
  balanceDealPrize: Amount;
}

/** How much of a sale one statement settles. */
export interface CurrentAmounts {
  currentCommission: Amount;
  currentCompanyCommission: Amount;
  currentDealPrize: Amount;
}

/** A sale that a statement can settle, or a line of the statement being edited. */
export type SellOrder = { sellId: string } & Partial<
  SaleFacts &
    CurrentAmounts & {
      /** Several numbers are joined by commas. */
      customPhone: string;
      agentName: string;
      agentPhone: string;
      storeName: string;
      sellTime: string;
      areaInfo: number | string;
      settlementWay: number;
      developersSettleType: number;
      /** The number of the statement being edited; null or undefined when creating one. */
      settlementNo: string | null;
      currentSettlementPrice: Amount;
      businessCustomResource: number;
    }
>;

/** A sale on a developer's statement. */
export type StateMentLine = { sellId: string } & Partial<
  SaleFacts &
    CurrentAmounts & {
      sellTime: string;
      area: number | string;
      developersSettleType: number;
      totalCommission: Amount;
      businessCustomResource: number;
      currentStoreCommission: Amount;
      accountCommission: Amount;
    }
>;

/** The amounts of a store's statement, or of one sale on it. */
export interface ShopAmounts {
  totalCommission: Amount;
  commission: Amount;
  companyCommission: Amount;
  currentDealPrize: Amount;
  /** The amount that the store invoices. */
  amountPrice: Amount;
}

/** A sale on a store's statement. */
export type CombinationLine = Partial<
  SaleFacts &
    ShopAmounts & {
      combinationNo: string;
      customPhone: string;
      agentName: string;
      agentPhone: string;
      storeName: string;
      subscribeTime: string;
      sellCheckTime: string;
      roomArea: number | string;
      /** 100 inner channel, 102 outer channel. */
      refId: number;
      currentCommission: Amount;
      reconciliationTime: string;
      settlementPhone: string;
      currentUserOrder: boolean;
      businessCustomSource: number;
      qyCommission: Amount;
      flowPoolCommission: Amount;
      accountCommission: Amount;
      currentStoreCommission: Amount;
    }
>;

/** A store's statement that can be combined with others. */
export type CombinableStateMent = CombinationLine & {
  combinationId: string;
  storeId?: string;
  settlementWay?: number;
  settlementWayDesc?: string;
};

/** Several statements of a store, combined into one that isn't saved yet. */
export interface CombinationPreview extends ShopAmounts {
  storeName?: string;
  settlementWay?: number;
  details: CombinationLine[];
}

/** The invoice data of a store's company. */
export type InvoiceCompany = Partial<
  Record<
    | 'companyId'
    | 'companyName'
    | 'invoiceHead'
    | 'taxpayersNo'
    | 'bankName'
    | 'bankAccount'
    | 'provinceName'
    | 'cityName',
    string | null
  >
>;
