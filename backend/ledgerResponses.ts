/*
 * Builds the ledger's row and detail for one subscription. The row is shared: the detail spreads
 * it over the facts of the five stages, then adds the amounts that the reader's grants allow.
 * Audit times and on-site staff are read from the order of each stage, the specialist from the
 * report. No result is stored, so each call reflects the records as they are.
 */
import type { ParameterDetailRecord } from '../src/data/dataCenter/parameter/types.ts';
import { sumOf } from '../src/utils/amounts.ts';
import { roleMap } from '../src/utils/authority.ts';
import type { Account } from './accounts.ts';
import { roomText } from './orderResponses.ts';
import { draftOf, saleOf } from './orderRules.ts';
import type { StaffRole } from './records/estates.ts';
import type { Order, Report, Subscription } from './records/orders.ts';
import type { Records } from './records.ts';
import { isSettled, worthOf } from './settlementRules.ts';
import { type DealState, dealStateOf } from './statistics.ts';

export const stateTexts: Record<DealState, string> = {
  subscribed: '认购审核通过',
  signed: '草网签审核通过',
  sold: '成销审核通过',
  settled: '对账单审核通过',
  withdrawing: '退单中',
  withdrawn: '已退单',
};

/**
 * Reads the people kept on the order itself, so two stages of one deal can name different staff.
 * Without a match the result is an empty array.
 */
export const namesOf = ({ onSite }: Order, wanted: StaffRole) =>
  onSite.filter(({ role }) => role === wanted).map(({ account }) => account.name);

/** A row of the ledger's list or table. */
export function ledgerRow(
  records: Records,
  subscription: Subscription,
): ParameterDetailRecord & { roomInfo: string } {
  // The facts about estate, buyer and store come from the report at the start of the chain; room,
  // area, agent and agency are those of the subscription.
  const { report } = subscription.takeLook;
  const state = dealStateOf(records, subscription);
  return {
    id: subscription.id,
    subscribeId: subscription.id,
    type: 1,
    subscribeTime: subscription.createdAt,
    status: state ? stateTexts[state] : '',
    reportNo: report.number,
    subscribeNo: subscription.number,
    newHouseName: report.estate.name,
    newHouseRegion: `${report.estate.district.label}-${report.estate.tradeArea.label}`,
    cooperative: subscription.agency.name,
    customerName: report.buyer.name,
    buildingName: `${subscription.room.block}幢${subscription.room.blockCell}单元${subscription.room.floor}层`,
    houseNo: subscription.room.roomNumber,
    roomInfo: roomText(subscription),
    square: `${subscription.buildingArea}m²`,
    companyName: report.store.company.name,
    storeName: report.store.name,
    storeRegion: `${report.store.district.label}-${report.store.tradeArea.label}`,
    externalChannel: report.specialist?.name ?? '',
    agentName: subscription.agent.name,
  };
}

/** The amounts that the reader may see. */
function amountsOf(
  records: Records,
  subscription: Subscription,
  { grants }: Account,
): Partial<ParameterDetailRecord> {
  // An empty object adds no keys when spread, so a reader without this grant gets a detail with
  // the amounts absent, not zero.
  if (!grants.has('dataCenterParameterShowPriceInfo')) return {};
  const { commission, companyIncome, dealPrize, money } = subscription;
  // This is the whole result for a reader who lacks the second grant. The same object is spread
  // into the full result below, so a field added here reaches both kinds of reader.
  const shown = { dealCommissionTotal: commission, dealPrize };
  if (!grants.has('dataCenterParameterShowTotalPrice')) return shown;
  // One subscription can have lines in several statements, so the lines of all settled ones are
  // flattened before filtering. The comparison is by identity and needs the subscription object
  // from the records.
  const settled = records.houseStatements
    .filter(isSettled)
    .flatMap(({ lines }) => lines)
    .filter(({ sale }) => sale.subscription === subscription);
  return {
    ...shown,
    checkTotal: worthOf(subscription),
    commissionTotal: sumOf(settled.map((line) => line.commission)),
    gmvTotal: money,
    companyTotal: companyIncome,
  };
}

/** When an order was audited, and who was responsible for its store and estate. */
const stageFacts = (stage: string, { specialist }: Report, order?: Order) => ({
  // Not `subscribeTime`: `ledgerRow` uses this name for when the subscription was made.
  [stage === 'subscribe' ? 'checkTime' : `${stage}Time`]: order?.checkedAt ?? '',
  ...(order && {
    [`${stage}External`]: specialist?.name ?? '',
    [`${stage}CourtIds`]: namesOf(order, roleMap.estateR),
    [`${stage}ManagerIds`]: namesOf(order, roleMap.estateS),
    [`${stage}DirectorIds`]: namesOf(order, roleMap.estateD),
  }),
});

/**
 * Every stage gets a time key, empty if there is no order or no audit time. A missing draft or
 * sale adds no people, since spreading undefined adds nothing: `stageFacts('sign', report,
 * undefined)` gives just `signTime: ''`. The row must stay after the stages, because its keys are
 * meant to win.
 */
export function ledgerDetail(records: Records, subscription: Subscription, reader: Account) {
  const { takeLook } = subscription;
  const { report } = takeLook;
  return {
    ...stageFacts('report', report, report),
    ...stageFacts('look', report, takeLook),
    ...stageFacts('subscribe', report, subscription),
    ...stageFacts('sign', report, draftOf(records, subscription)),
    ...stageFacts('sell', report, saleOf(records, subscription)),
    ...ledgerRow(records, subscription),
    ...amountsOf(records, subscription, reader),
  };
}
