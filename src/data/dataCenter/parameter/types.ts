/*
 * Describes a deal of the ledger, first as a short row and then as a detailed record that extends
 * it with fields generated for each stage of the deal.
 */
import type { Amount } from '@/utils/amounts';

/** A deal in the ledger. */
export interface ParameterLedgerRow {
  id: string;
  subscribeId: string;
  type: string | number;
  subscribeTime?: string;
  status?: string;
  reportNo?: string;
  subscribeNo?: string;
  newHouseName?: string;
  storeName?: string;
}

export type LedgerStage = 'report' | 'look' | 'subscribe' | 'sign' | 'sell';

/**
 * The mapped types build keys from the stage names, such as `signTime`, `signExternal` and
 * `signCourtIds`. `subscribe` is left out of the times because `subscribeTime` already comes from
 * the row. A new stage in `LedgerStage` adds five optional keys here.
 */
export type ParameterDetailRecord = ParameterLedgerRow & {
  newHouseRegion?: string;
  cooperative?: string;
  customerName?: string;
  buildingName?: string;
  houseNo?: string;
  square?: string | number;
  companyName?: string;
  storeRegion?: string;
  externalChannel?: string;
  agentName?: string;
  /** When the subscription was audited. */
  checkTime?: string;
  checkTotal?: Amount;
  commissionTotal?: Amount;
  gmvTotal?: Amount;
  dealCommissionTotal?: Amount;
  companyTotal?: Amount;
  dealPrize?: Amount;
} & { [Field in `${Exclude<LedgerStage, 'subscribe'>}Time`]?: string } & {
  [Field in `${LedgerStage}External`]?: string;
} & { [Field in `${LedgerStage}${'Court' | 'Manager' | 'Director'}Ids`]?: string[] | null };

/** A row of the ledger's wide table, keyed by column. */
export type LedgerTableRow = Record<string, string | number | null | undefined>;
