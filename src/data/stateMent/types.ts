import type { CombinationLine, CombinationPreview, ShopAmounts, StateMentLine } from '@/data/stateMent/sales';
import type { Amount } from '@/utils/amounts';
import type { SettlementAuditFlow } from '@/utils/statusFlow';

export interface HouseAuditFlow {
  operatorAuditPass?: boolean | null;
  financeAuditInvoicePass?: boolean | null;
  financeAuditEnterPass?: boolean | null;
}

/** A developer's statement in a list. */
export interface StateMentRecord {
  settlementId?: string;
  settlementNo?: string;
  reportNo?: string;
  houseName?: string;
  address?: string;
  cooperativeCompanyName?: string;
  developersSettleType?: number;
  settlementCommission?: Amount;
  status?: number;
  rejectReason?: string;
  settlementAuditFlow?: HouseAuditFlow | null;
}

/** A store's statement in a list. */
export interface CombinationOrder {
  combinationId?: string;
  combinationNo?: string;
  /** 2 if it combines several statements. */
  orderType?: number;
  storeName?: string;
  houseName?: string;
  settlementWay?: number;
  settlementAuditFlow?: SettlementAuditFlow | null;
  totalCommission?: Amount;
  status?: number;
}

export interface HouseStateMentDetail {
  settlementId: string;
  settlementNo?: string;
  settlementStatus?: number;
  settlementAuditFlow?: HouseAuditFlow | null;
  rejectCount?: number;
  rejectReason?: string;
  rejectTime?: string;
  houseId?: string;
  houseName?: string;
  houseAddress?: string;
  totalCommission?: Amount;
  /** When the statement was booked. */
  reconciliationTime?: string;
  settlementPhone?: string;
  /** Whether the user is one of the statement's contacts. If so, the call button is hidden. */
  currentUserOrder?: boolean;
  cooperativeCompanyId?: string;
  developersSettleType?: number;
  settlementWay?: number;
  list?: StateMentLine[] | null;
}

export interface ShopStateMentDetail
  extends Partial<ShopAmounts>,
    Omit<CombinationPreview, keyof ShopAmounts> {
  combinationId: string;
  combinationNo?: string;
  orderType?: number;
  reportNo?: string;
  settlementNo?: string;
  settlementAuditFlow?: SettlementAuditFlow | null;
  /** Whether the internal auditors can withdraw their confirmation. */
  isWithdrawn?: boolean;
  /** Whether the store owner must check the company's data before confirming the statement. */
  shopIsFirstConfirm?: boolean;
  storeId?: string;
  houseId?: string;
  customId?: string;
  customName?: string;
  customPhone?: string;
  company?: {
    companyName?: string;
    storeName?: string;
    agreementImgList?: string[] | null;
    contractStartTime?: string;
    contractEndTime?: string;
  } | null;
  details: CombinationLine[];
}

export interface StateMentReject {
  createTime?: string;
  message?: string;
}
