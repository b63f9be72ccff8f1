import type { Account } from '../accounts.ts';
import { Random } from '../random.ts';
import { DAY, dateTime, startOfDay } from '../time.ts';
import type { Estate } from './estates.ts';
import type { Store } from './stores.ts';

export interface Customer {
  id: string;
  name: string;
  sex: '男' | '女';
  phones: string[];
  /** One to three stars. */
  wishes: 1 | 2 | 3;
  /** Down payment, in 万. */
  budget: [from: number, to: number];
  agent: Account;
  createdAt: string;
}

export type OrderStatus = 'pending' | 'passed' | 'rejected' | 'invalid' | 'withdrawing' | 'withdrawn';

/** What the orders of every kind have. Each kind leads back to the order that it grew from. */
interface Order {
  id: string;
  status: OrderStatus;
  createdAt: string;
  checkedAt: string;
  /** Why it was rejected. */
  checkRemark: string;
}

export interface Report extends Order {
  number: string;
  estate: Estate;
  customer: Customer;
  agent: Account;
  store: Store;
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

/** Amounts are in yuan. */
export interface Subscription extends Order {
  takeLook: TakeLook;
  number: string;
  room: string;
  area: number;
  amount: number;
  commission: number;
}

/** A draft signing or a sale. */
export interface Signing extends Order {
  subscription: Subscription;
}

export interface OrderChain {
  reports: Report[];
  takeLooks: TakeLook[];
  revisits: Revisit[];
  subscriptions: Subscription[];
  draftSignings: Signing[];
  sales: Signing[];
}

const surnames = '赵钱孙李周吴郑王冯陈褚卫蒋沈韩杨';
const givenNames = [
  '伟',
  '秀英',
  '建华',
  '雨欣',
  '子涵',
  '丽娟',
  '志强',
  '晓燕',
  '浩然',
  '欣怡',
  '国栋',
  '佳怡',
  '俊',
];

const CUSTOMERS = 60;
/** The newest customers have no orders yet. */
const NEW_CUSTOMERS = 8;
const REPORTS = 150;
const DAYS = 60;

/** How far a chain has come: 1 for a report alone, up to 6 for a sale. */
const depths = [6, 5, 4, 3, 2, 1, 2, 1, 4, 1, 2, 6, 1, 3, 2, 1, 5, 1, 2, 4];
const lastStatuses: OrderStatus[] = [
  'passed',
  'pending',
  'passed',
  'rejected',
  'passed',
  'passed',
  'invalid',
];
const lastDealStatuses: OrderStatus[] = [...lastStatuses, 'withdrawing', 'withdrawn'];

interface Surroundings {
  now: number;
  estates: Estate[];
  stores: Store[];
  accounts: Account[];
}

export function createCustomers({ now, stores, accounts }: Surroundings): Customer[] {
  const random = new Random(7);
  const agents = accounts.filter(
    ({ role, storeId }) => role === 'A1101' && stores.some(({ id }) => id === storeId),
  );
  return Array.from({ length: CUSTOMERS }, (_, index) => {
    const isNew = index >= CUSTOMERS - NEW_CUSTOMERS;
    const budget = random.whole(3, 20) * 10;
    return {
      id: `customer-${index + 1}`,
      name: `${surnames[index % surnames.length]}${givenNames[index % givenNames.length]}`,
      sex: random.pick(['男', '女']),
      phones: [
        `1360000${String(index + 1).padStart(4, '0')}`,
        ...(index % 9 === 0 ? [`1350000${String(index + 1).padStart(4, '0')}`] : []),
      ],
      wishes: random.pick([1, 2, 3]),
      budget: [budget, budget + 50],
      // The first and the newest belong to the agent whose login is known.
      agent: agents[index < 6 || index % 5 === 4 ? 0 : index % agents.length] as Account,
      createdAt: dateTime(
        isNew
          ? momentToday(now, random) - Math.floor((CUSTOMERS - 1 - index) / 3) * DAY
          : now - (DAYS + index) * DAY,
      ),
    };
  });
}

/** Some time between midnight and now. */
const momentToday = (now: number, random: Random) => random.between(startOfDay(now), now);

export function createOrders({
  now,
  estates,
  stores,
  customers,
}: Surroundings & { customers: Customer[] }): OrderChain {
  const random = new Random(11);
  const chain: OrderChain = {
    reports: [],
    takeLooks: [],
    revisits: [],
    subscriptions: [],
    draftSignings: [],
    sales: [],
  };
  const open = estates.filter(
    ({ cityCode, takesReports, unitPrice }) => cityCode === '320500' && takesReports && unitPrice > 0,
  );

  for (let index = 0; index < REPORTS; index++) {
    const number = index + 1;
    const depth = depths[index % depths.length] ?? 1;
    const estate = open[(index * 7) % open.length] as Estate;
    const customer = customers[index % (CUSTOMERS - NEW_CUSTOMERS)] as Customer;
    const store = stores.find(({ id }) => id === customer.agent.storeId) as Store;

    // The newest chains have reached their last order today.
    const last =
      momentToday(now, random) - Math.floor((Math.max(0, index - 12) / REPORTS) * (DAYS - 15)) * DAY;
    const pace = random.whole(1, 3) * DAY;
    const timeOf = (position: number) => last - (depth - position) * pace;
    const statuses = depth < 4 ? lastStatuses : lastDealStatuses;
    const step = (position: number, kind: string) => {
      const time = timeOf(position);
      const status =
        position === depth && index >= 6 ? (statuses[index % statuses.length] ?? 'passed') : 'passed';
      return {
        id: `${kind}-${number}`,
        status,
        createdAt: dateTime(time),
        checkedAt: status === 'pending' ? '' : dateTime(Math.min(now, time + 3_600_000)),
        checkRemark: status === 'rejected' ? '资料不完整，请补充后重新提交' : '',
      };
    };
    const photos = [estate.survey.photos[0]?.url ?? ''].filter(Boolean);

    const reported = step(1, 'report');
    const report: Report = {
      ...reported,
      number: `BB${reported.createdAt.slice(0, 10).replaceAll('-', '')}${String(number).padStart(4, '0')}`,
      estate,
      customer,
      agent: customer.agent,
      store,
      expectedAt: dateTime(timeOf(1) + DAY),
      remark: index % 4 === 0 ? '客户对学区有要求，请案场提前准备资料' : '',
    };
    chain.reports.push(report);
    if (depth < 2) continue;

    const look = step(2, 'take-look');
    const takeLook: TakeLook = { ...look, report, visitedAt: look.createdAt, photos };
    chain.takeLooks.push(takeLook);
    if (depth < 3) continue;

    const again = step(3, 'revisit');
    chain.revisits.push({ ...again, takeLook, visitedAt: again.createdAt, photos });
    if (depth < 4) continue;

    const subscribed = step(4, 'subscription');
    const area = random.pick(estate.houseTypes).area;
    const amount = Math.round((area * estate.unitPrice) / 1000) * 1000;
    const subscription: Subscription = {
      ...subscribed,
      takeLook,
      number: `RG${subscribed.createdAt.slice(0, 10).replaceAll('-', '')}${String(number).padStart(4, '0')}`,
      room: `${random.whole(1, 9)}幢${random.whole(2, 18)}0${random.whole(1, 4)}室`,
      area,
      amount,
      commission: Math.round(amount * 0.018),
    };
    chain.subscriptions.push(subscription);
    if (depth >= 5) chain.draftSignings.push({ ...step(5, 'draft'), subscription });
    if (depth >= 6) chain.sales.push({ ...step(6, 'sale'), subscription });
  }
  return chain;
}
