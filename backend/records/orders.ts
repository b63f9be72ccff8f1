import { randomUUID } from 'node:crypto';
import { isDeepStrictEqual } from 'node:util';
import type { Account } from '../accounts.ts';
import type { OrderStatus } from '../orderStatus.ts';
import { picture } from '../pictures.ts';
import { Random } from '../random.ts';
import { DAY, dateTime, startOfDay } from '../time.ts';
import type { Agency } from './agencies.ts';
import { CUSTOMERS, type Customer, isSamePerson, NEW_CUSTOMERS, OLDEST_ORDERS } from './customers.ts';
import { type Estate, type Post, postsOf } from './estates.ts';
import { type HomeReturn, noteReturn } from './homeReturns.ts';
import type { StoreCare } from './storeCare.ts';
import type { Store } from './stores.ts';

/** Data as of an order's creation. Later changes don't affect the order. */
interface Circumstances {
  /** Credited with the order. */
  agent: Account;
  agency: Agency;
  onSite: Post[];
}

/** Common fields of all orders, from the report to the sale. */
export interface Order extends Circumstances {
  id: string;
  status: OrderStatus;
  createdAt: string;
  /** When the status left "pending"; empty before. */
  checkedAt: string;
  /**
   * Who passed, rejected or invalidated the order; null while pending, and for draft contracts and sales made
   * at `/office`.
   */
  checkedBy: Account | null;
  /** Why the order was rejected; otherwise empty. */
  checkRemark: string;
}

export interface Report extends Order {
  number: string;
  estate: Estate;
  customer: Customer;
  /** The customer's data. Edits change them only until the report is audited. */
  buyer: Pick<Customer, 'name' | 'sex' | 'phones'>;
  /** Whether the report's agent has left, so that someone else handles it. */
  hasAgentLeft: boolean;
  store: Store;
  /** Who looked after the store for the outer channel when the report was made. */
  specialist: Account | null;
  /** Who looked after the store for the inner channel when the report was made. */
  operator: Account | null;
  expectedAt: string;
  remark: string;
}

export interface TakeLook extends Order {
  report: Report;
  visitedAt: string;
  photos: string[];
}

export interface Revisit extends Order {
  takeLook: TakeLook;
  visitedAt: string;
  photos: string[];
}

export interface Room {
  block: string;
  blockCell: string;
  floor: string;
  roomNumber: string;
}

const withoutZeros = (text: string) => text.replace(/^0+(?=.)/, '').toUpperCase();

/** A home's address in a uniform format: on floor "08", both "0802" and "2" become room "02" on floor "8". */
export function homeAt({ block, blockCell, floor, roomNumber }: Room): Room {
  const storey = withoutZeros(floor);
  const number = withoutZeros(roomNumber);
  const afterFloor = number.startsWith(storey) ? number.slice(storey.length) : '';
  return {
    block: withoutZeros(block),
    blockCell: withoutZeros(blockCell),
    floor: storey,
    roomNumber: afterFloor.length >= 2 ? afterFloor : number.replace(/^\d(?!\d)/, '0$&'),
  };
}

export const isSameHome = (one: Room, other: Room) => isDeepStrictEqual(homeAt(one), homeAt(other));

/** In yuan. */
export interface DealAmounts {
  /** What the customer pays for the home. */
  money: number;
  commission: number;
  companyIncome: number;
  dealPrize: number;
  /** What the developer has paid to the platform. */
  payment: number;
}

export interface SubscriptionChange {
  id: string;
  time: string;
  account: Account;
  texts: string[];
}

export interface Subscription extends Order, DealAmounts {
  takeLook: TakeLook;
  number: string;
  room: Room;
  buildingArea: number;
  subscribedAt: string;
  remark: string;
  commissionAgreement: string;
  agreementPhotos: string[];
  identityPhotos: string[];
  voucherPhotos: string[];
  /** Newest first. */
  changes: SubscriptionChange[];
  /** Newest first. */
  returns: HomeReturn[];
  /** Newest first. */
  notes: { id: string; time: string; account: Account; memo: string }[];
}

/** A draft contract or a sale. */
export interface Signing extends Order {
  subscription: Subscription;
  /** Whether the bonus for the deal (成交奖) needs an invoice. */
  isInvoiced: boolean;
  contracts: { type: 1 | 2; contractNo: string; signTime: string; fileList: string[] }[];
  papers: string[];
}

export interface OrderChain {
  reports: Report[];
  takeLooks: TakeLook[];
  revisits: Revisit[];
  subscriptions: Subscription[];
  draftSignings: Signing[];
  sales: Signing[];
}

export const buyerOf = ({ name, sex, phones }: Customer): Report['buyer'] => ({
  name,
  sex,
  phones: [...phones],
});

/** Whether two reports have the same buyer, even if the customer's number has changed since. */
export const isSameBuyer = (one: Report, other: Report) =>
  one.customer === other.customer || isSamePerson(one.buyer, other.buyer);

export const presentAt = (estate: Estate, agent: Account): Circumstances => ({
  agent,
  agency: estate.agency,
  onSite: postsOf(estate),
});

export const newOrder = ({ agent, agency, onSite }: Circumstances): Order => ({
  id: randomUUID(),
  status: 'pending',
  createdAt: dateTime(Date.now()),
  checkedAt: '',
  checkedBy: null,
  checkRemark: '',
  agent,
  agency,
  onSite,
});

/** Such as "BB202405010007". The counter doesn't restart each day. */
export const orderNumber = (initials: string, createdAt: string, count: number) =>
  `${initials}${createdAt.slice(0, 10).replaceAll('-', '')}${String(count).padStart(4, '0')}`;

/** The last step taken: 1 report, 2 viewing, 3 revisit, 4 subscription, 5 draft contract, 6 sale. */
type Depth = 1 | 2 | 3 | 4 | 5 | 6;

interface Plan {
  customer: Customer;
  estate: Estate;
  depth: Depth;
  /**
   * The last order's status. The earlier orders have passed. But if the sale is withdrawn, the subscription
   * is withdrawn, too.
   */
  status: OrderStatus;
  /** How many days ago the customer's last step (`depth`) was taken. */
  daysAgo: number;
}

const depths: Depth[] = [6, 5, 4, 3, 2, 1, 2, 1, 4, 1, 2, 6, 1, 3, 2, 1, 5, 1, 2, 4];
const firstStatuses: OrderStatus[] = [
  'passed',
  'pending',
  'passed',
  'rejected',
  'passed',
  'passed',
  'invalid',
];
const dealStatuses: OrderStatus[] = [...firstStatuses, 'withdrawing', 'withdrawn'];

const REPORTS = 150;

/** Number of estates with many sales, for settlements. */
const BEST_SELLERS = 10;
const SALES_EACH = 6;

interface Surroundings {
  now: number;
  estates: Estate[];
  accounts: Account[];
  customers: Customer[];
  storeCare: Map<string, StoreCare>;
}

function planChains({ estates, customers }: Surroundings): Plan[] {
  const openIn = (city: string) =>
    estates.filter(
      ({ cityCode, takesReports, unitPrice }) => cityCode === city && takesReports && unitPrice > 0,
    );
  const nearby = openIn('320500');
  const further = openIn('320200');
  const estateOf = (index: number) => {
    const choice = index % 10 === 9 ? further : nearby;
    return choice[(index * 7) % choice.length] as Estate;
  };
  const usual = Array.from({ length: REPORTS }, (_, index): Plan => {
    const depth = depths[index % depths.length] ?? 1;
    const statuses = depth < 4 ? firstStatuses : dealStatuses;
    return {
      customer: customers[index % (CUSTOMERS - NEW_CUSTOMERS)] as Customer,
      estate: estateOf(index),
      depth,
      status: index < 6 ? 'passed' : (statuses[index % statuses.length] ?? 'passed'),
      // Starts at 0 (today) and grows with `index`.
      daysAgo: Math.floor((Math.max(0, index - 12) / REPORTS) * (OLDEST_ORDERS - 15)),
    };
  });
  // The account `agent` has subscriptions, draft contracts and sales in every status.
  const own = customers.filter(({ agent }) => agent?.login === 'agent').slice(0, 6);
  const deals = ([4, 5, 6] as const).flatMap((depth) =>
    [...new Set(dealStatuses)].map((status, index): Plan => {
      const number = REPORTS + depth * 6 + index;
      return {
        customer: own[index] as Customer,
        estate: estateOf(number),
        depth,
        status,
        daysAgo: 32 + index,
      };
    }),
  );
  const pooled = customers.slice(CUSTOMERS, CUSTOMERS + 8).map(
    (customer, index): Plan => ({
      customer,
      estate: estateOf(index + 3),
      depth: depths[index] ?? 1,
      status: 'passed',
      daysAgo: 35 + index,
    }),
  );
  const ofOthers = customers.filter(({ agent }) => agent && agent.login !== 'agent');
  const [ownStore, otherStores] = [
    ofOthers.filter(({ store }) => store.id === 'store-1'),
    ofOthers.filter(({ store }) => store.id !== 'store-1'),
  ];
  const settled = Array.from({ length: BEST_SELLERS * SALES_EACH }, (_, index): Plan => {
    const buyers = index % 2 ? otherStores : ownStore;
    return {
      customer: buyers[Math.floor(index / 2) % buyers.length] as Customer,
      estate: nearby[Math.floor(index / SALES_EACH) * 3 + 1] as Estate,
      depth: 6,
      status: 'passed',
      daysAgo: 25 + (index % 18),
    };
  });
  return [...usual, ...deals, ...pooled, ...settled];
}

export function createOrders(surroundings: Surroundings): OrderChain {
  const chain: OrderChain = {
    reports: [],
    takeLooks: [],
    revisits: [],
    subscriptions: [],
    draftSignings: [],
    sales: [],
  };
  const random = new Random(11);
  for (const [index, plan] of planChains(surroundings).entries())
    addChain(chain, plan, index + 1, random, surroundings);
  return chain;
}

function addChain(
  chain: OrderChain,
  { customer, estate, depth, status: lastStatus, daysAgo }: Plan,
  number: number,
  random: Random,
  { now, accounts, storeCare }: Surroundings,
) {
  const auditor = accounts.find(({ login }) => login === 'auditor') ?? null;
  // For a customer without an agent, takes an agent of the customer's store.
  const agent = (customer.agent ??
    accounts.findLast(({ storeId }) => storeId === customer.store.id)) as Account;
  const last = random.between(startOfDay(now), now) - daysAgo * DAY;
  const pace = random.whole(1, 3) * DAY;
  const timeOf = (position: number) => last - (depth - position) * pace;
  const returned = lastStatus === 'withdrawing' || lastStatus === 'withdrawn' ? lastStatus : undefined;
  const step = (position: number, kind: string): Order => {
    const time = timeOf(position);
    const status = position === depth && !returned ? lastStatus : 'passed';
    const isChecked = status !== 'pending';
    return {
      ...presentAt(estate, agent),
      id: `${kind}-${number}`,
      status,
      createdAt: dateTime(time),
      checkedAt: isChecked ? dateTime(Math.min(now, time + (20 + ((number * 37) % 160)) * 60_000)) : '',
      checkedBy: isChecked ? (status === 'invalid' ? agent : auditor) : null,
      checkRemark: status === 'rejected' ? '资料不完整，请补充后重新提交' : '',
    };
  };
  const photos = [estate.survey.photos[0]?.url ?? ''].filter(Boolean);

  const reported = step(1, 'report');
  const report: Report = {
    ...reported,
    number: orderNumber('BB', reported.createdAt, number),
    estate,
    customer,
    buyer: buyerOf(customer),
    hasAgentLeft: !customer.agent,
    store: customer.store,
    specialist: customer.store.specialist,
    operator: storeCare.get(customer.store.id)?.operator ?? null,
    expectedAt: dateTime(timeOf(1) + DAY),
    remark: number % 4 === 1 ? '客户对学区有要求，请案场提前准备资料' : '',
  };
  chain.reports.push(report);
  if (depth < 2) return;

  const look = step(2, 'take-look');
  const takeLook: TakeLook = { ...look, report, visitedAt: look.createdAt, photos };
  chain.takeLooks.push(takeLook);
  if (depth < 3) return;

  const again = step(3, 'revisit');
  chain.revisits.push({ ...again, takeLook, visitedAt: again.createdAt, photos });
  if (depth < 4) return;

  const subscribed = step(4, 'subscription');
  const buildingArea = random.pick(estate.houseTypes).area;
  const money = Math.round((buildingArea * estate.unitPrice) / 1000) * 1000;
  const subscription: Subscription = {
    ...subscribed,
    takeLook,
    number: orderNumber('RG', subscribed.createdAt, number),
    room: {
      block: String(random.whole(1, 9)),
      blockCell: String(random.whole(1, 2)),
      floor: String(random.whole(2, 18)),
      roomNumber: `0${random.whole(1, 4)}`,
    },
    buildingArea,
    subscribedAt: subscribed.createdAt,
    money,
    commission: Math.round(money * 0.018),
    companyIncome: Math.round(money * 0.006),
    dealPrize: number % 3 === 0 ? 3000 : 0,
    payment: Math.round(money * 0.024),
    remark: number % 5 === 1 ? '客户要求保留原车位编号' : '',
    commissionAgreement: '',
    agreementPhotos: [picture('permit', number, 1)],
    identityPhotos: [picture('permit', number, 2)],
    voucherPhotos: photos,
    changes: [],
    returns: [],
    notes: [],
  };
  // Some subscriptions are a second attempt, after a rejected one.
  if (number % 20 === 1)
    chain.subscriptions.push({
      ...subscription,
      id: `${subscription.id}-first`,
      number: subscription.number.replace('RG', 'RGA'),
      status: 'rejected',
      checkedAt: subscribed.createdAt,
      checkedBy: auditor,
      checkRemark: '该房源已被认购',
      createdAt: takeLook.createdAt,
      changes: [],
      returns: [],
      notes: [],
    });
  chain.subscriptions.push(subscription);
  if (depth >= 5) chain.draftSignings.push(createSigning(step(5, 'draft'), subscription));
  if (depth >= 6) chain.sales.push(createSigning(step(6, 'sale'), subscription));
  if (returned) {
    const time = dateTime(Math.min(now, last + DAY));
    noteReturn(chain, subscription, { outcome: returned, account: auditor, time });
  }
}

const createSigning = (order: Order, subscription: Subscription): Signing => {
  const { takeLook, number } = subscription;
  const paper = (view: 1 | 2) => picture('permit', takeLook.report.estate.look, view);
  return {
    ...order,
    subscription,
    isInvoiced: subscription.dealPrize > 0,
    contracts: ([1, 2] as const).map((type) => ({
      type,
      contractNo: `${type === 1 ? 'CQ' : 'WQ'}${number.slice(2)}`,
      signTime: order.createdAt,
      fileList: [paper(type)],
    })),
    papers: [paper(1), paper(2)],
  };
};

/** An order made by the office, with the subscription's agent, agency and on-site staff. */
const officeOrder = (subscription: Subscription): Order => {
  const order = newOrder(subscription);
  return { ...order, status: 'passed', checkedAt: order.createdAt };
};

/** Adds a subscription's draft contract. Only the office does this; the app has no page for it. */
export function signSubscription({ draftSignings }: OrderChain, subscription: Subscription) {
  const signing = createSigning(officeOrder(subscription), subscription);
  draftSignings.push(signing);
  return signing;
}

export function sellSubscription({ sales }: OrderChain, subscription: Subscription) {
  const signing = createSigning(officeOrder(subscription), subscription);
  sales.push(signing);
  return signing;
}
