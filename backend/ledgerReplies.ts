/*
 * Turns a subscription into the flat objects of the deal ledger: a row of display values, and a
 * detail that adds people, audit times and amounts. The detail is merged from stage facts, the row
 * and the amounts in that order, so a later part replaces an equal key of an earlier one. The
 * reader's account affects nothing but the amounts. The deal's state, its draft and its sale are
 * looked up in the records on each call.
 */
import { sumOf } from '../src/state/stateMent/amounts.ts';
import type { Account } from './accounts.ts';
import { roomText } from './orderReplies.ts';
import { draftOf, saleOf } from './orderRules.ts';
import type { Order, Subscription } from './records/orders.ts';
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
 * Drops people whose `hasLeft` is set. A role without a group, or with departed people alone,
 * gives an empty array rather than undefined.
 */
const staffOf = ({ takeLook }: Subscription, role: string) =>
  takeLook.report.estate.staff
    .filter((group) => group.role === role)
    .flatMap(({ people }) => people)
    .filter(({ hasLeft }) => !hasLeft)
    .map(({ account }) => account.name);

/** Who looks after a deal, on the side of the stores and on that of the estate. */
export const dealPeople = (subscription: Subscription) => ({
  External: subscription.takeLook.report.specialist?.name ?? '',
  CourtIds: staffOf(subscription, 'A240'),
  ManagerIds: staffOf(subscription, 'A231'),
  DirectorIds: staffOf(subscription, 'A232'),
});

/** A deal in the ledger, and in its table. */
export function ledgerRow(records: Records, subscription: Subscription) {
  const { report } = subscription.takeLook;
  // A deal for which `dealStateOf` gives no state gets an empty status text.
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
    cooperative: report.estate.agency.name,
    customerName: report.customer.name,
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
function amountsOf(records: Records, subscription: Subscription, { grants }: Account) {
  // The two grants are nested. Without this one the reply has no amount keys, even if the reader
  // holds the second; with this one alone it has the commission and the prize.
  if (!grants.has('dataCenterParameterShowPriceInfo')) return {};
  const { commission, companyIncome, dealPrize, money } = subscription;
  const shown = { dealCommissionTotal: commission, dealPrize };
  if (!grants.has('dataCenterParameterShowTotalPrice')) return shown;
  // Lines are matched by object identity, so `subscription` must be the object held in the
  // records, not a copy. Two settled lines with commissions of 300 and 200 hand [300, 200] to
  // `sumOf`; a deal that isn't settled yet hands it an empty list.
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

export function ledgerDetail(records: Records, subscription: Subscription, reader: Account) {
  const { takeLook } = subscription;
  // The keys become prefixes of the reply's field names: `sign` gives `signTime` and
  // `signCourtIds`. A stage that hasn't been reached is undefined here; it still gets its time
  // key, as an empty string, but no people.
  const stages: Record<string, Order | undefined> = {
    report: takeLook.report,
    look: takeLook,
    subscribe: subscription,
    sign: draftOf(records, subscription),
    sell: saleOf(records, subscription),
  };
  // Worked out once because every stage that exists repeats the same people.
  const people = Object.entries(dealPeople(subscription));
  return {
    ...Object.fromEntries(
      Object.entries(stages).flatMap(([stage, order]) => [
        // The time at the top of the page has the name that this one would have.
        [stage === 'subscribe' ? 'checkTime' : `${stage}Time`, order?.checkedAt ?? ''],
        ...(order ? people.map(([suffix, names]) => [`${stage}${suffix}`, names]) : []),
      ]),
    ),
    ...ledgerRow(records, subscription),
    ...amountsOf(records, subscription, reader),
  };
}
