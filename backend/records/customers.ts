import { randomUUID } from 'node:crypto';
import { roleMap } from '../../src/utils/authority.ts';
import type { Account } from '../accounts.ts';
import { Random } from '../random.ts';
import { regions } from '../regions.ts';
import { DAY, dateTime, startOfDay } from '../time.ts';
import type { Store } from './stores.ts';

/** What an agent knows about a customer and a second contact person. Most texts are chosen from lists. */
export interface CustomerProfile {
  customerAge: string;
  marriageInfo: string;
  /** Whether the customer may buy a home: 0 no, 1 yes, 2 unknown. */
  buyAptitude: number | '';
  customerHouseInfo: string;
  loanRecord: string;
  /** The second contact's name. `customerSex` and `customerTel` are this contact's, too. */
  remark2: string;
  customerSex: string | null;
  customerTel: string;
  remark: string;
}

type Amount = string | number;
type Code = number | null;

/** The home that a customer wants. Budgets in 万. A `Code` is an option's position in the form, from 1. */
export interface Demand {
  cityId: string;
  cityCode: string;
  cityName: string;
  firstPayBudgetFrom: Amount;
  firstPayBudgetTo: Amount;
  totalBudgetFrom: Amount;
  totalBudgetTo: Amount;
  squareFrom: Amount;
  squareTo: Amount;
  roomsFrom: Amount;
  roomsTo: Amount;
  houseCheckoutType: Code;
  propertyType: Code;
  propertyPurpose: Code;
  paymentMode: Code;
  decoration: string;
  face: string;
  floor: string;
  tradeId: string;
  tradeInfo: string;
  wantBuilding: string;
  estateId: string;
}

export interface FollowNote {
  id: string;
  time: string;
  userName: string;
  memo: string;
}

export interface Customer {
  id: string;
  name: string;
  sex: string;
  /** The main number first. */
  phones: string[];
  /** Whether the phone numbers are shown unmasked. */
  hasOpenPhones: boolean;
  /** One to three stars. */
  wishes: number;
  profile: CustomerProfile;
  demandId: string;
  demand: Demand;
  /** Null while the customer is in the store's pool. */
  agent: Account | null;
  store: Store;
  /** Newest first. */
  notes: FollowNote[];
  /** Resale and rental deals. */
  otherDeals: ('trade' | 'rent')[];
  /** Why the customer was marked as invalid; null for valid customers. */
  invalidation: { type: number; reason: string; time: string } | null;
  createdAt: string;
}

/** Compares only the main numbers, because a couple may share other numbers. */
export const isSamePerson = (one: Pick<Customer, 'phones'>, other: Pick<Customer, 'phones'>) =>
  one.phones.length > 0 && one.phones[0] === other.phones[0];

export const emptyProfile: CustomerProfile = {
  customerAge: '',
  marriageInfo: '',
  buyAptitude: '',
  customerHouseInfo: '',
  loanRecord: '',
  remark2: '',
  customerSex: null,
  customerTel: '',
  remark: '',
};

export const emptyDemand: Demand = {
  cityId: '',
  cityCode: '',
  cityName: '',
  firstPayBudgetFrom: '',
  firstPayBudgetTo: '',
  totalBudgetFrom: '',
  totalBudgetTo: '',
  squareFrom: '',
  squareTo: '',
  roomsFrom: '',
  roomsTo: '',
  houseCheckoutType: null,
  propertyType: null,
  propertyPurpose: null,
  paymentMode: null,
  decoration: '',
  face: '',
  floor: '',
  tradeId: '',
  tradeInfo: '',
  wantBuilding: '',
  estateId: '',
};

type Given = Pick<Customer, 'name' | 'sex' | 'phones' | 'wishes' | 'agent' | 'store'> & Partial<Customer>;

export const createCustomer = (given: Given): Customer => ({
  id: randomUUID(),
  hasOpenPhones: false,
  profile: emptyProfile,
  demandId: randomUUID(),
  demand: emptyDemand,
  notes: [],
  otherDeals: [],
  invalidation: null,
  createdAt: dateTime(Date.now()),
  ...given,
});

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

const memos = [
  '电话沟通，客户周末有空，想先看样板间。',
  '客户对得房率比较在意，已发户型图。',
  '老人同住，希望低楼层，近医院。',
  '首付预算可以再加20万，贷款资质没有问题。',
  '客户出差，下周三以后再联系。',
];

const ages = ['21-30岁', '31-40岁', '41-50岁', '51岁以上'];
const families = ['未婚,无子女', '已婚,子女年幼未上学', '已婚,子女义务教育阶段', '已婚,子女已工作'];

/** Customers who have an agent. */
export const CUSTOMERS = 60;
/** How many of the `CUSTOMERS` are new. Most of these have no orders yet. */
export const NEW_CUSTOMERS = 8;
const POOL_CUSTOMERS = 16;
export const OLDEST_ORDERS = 60;

const nameOf = (index: number) =>
  `${surnames[index % surnames.length]}${givenNames[index % givenNames.length]}`;

function createDemand(index: number, budget: number): Demand {
  const random = new Random(500 + index);
  const districts = regions['320500'] ?? [];
  const district = districts[index % districts.length];
  const areas = district?.children.slice(0, 1 + (index % 3)) ?? [];
  const rooms = random.whole(1, 4);
  const square = random.whole(7, 13) * 10;
  return {
    cityId: '苏州',
    cityCode: '320500',
    cityName: '苏州市',
    firstPayBudgetFrom: budget,
    firstPayBudgetTo: budget + 50,
    totalBudgetFrom: budget * 3,
    totalBudgetTo: budget * 3 + 120,
    squareFrom: square,
    squareTo: square + 40,
    roomsFrom: rooms,
    roomsTo: rooms + (index % 3),
    houseCheckoutType: random.whole(1, 3),
    propertyType: random.pick([1, 1, 1, 2, 4]),
    propertyPurpose: random.whole(1, 8),
    paymentMode: random.whole(1, 5),
    decoration: random.pick(['精装', '毛坯', '精装,简装']),
    face: random.pick(['南', '南北', '南,东南']),
    floor: random.pick(['中楼层', '高楼层', '不要一楼,不要顶层']),
    tradeId: areas.map(({ value }) => value).join(','),
    tradeInfo: areas.map(({ label }) => label).join(','),
    wantBuilding: '',
    estateId: '',
  };
}

const createProfile = (index: number): CustomerProfile => ({
  customerAge: ages[index % ages.length] ?? '',
  marriageInfo: families[index % families.length] ?? '',
  buyAptitude: index % 3,
  customerHouseInfo: ['本地无房,无', '本地一套,仅自用', '本地一套以上,有出售'][index % 3] ?? '',
  loanRecord: ['无贷款', '本市有', '其他城市有'][index % 3] ?? '',
  remark2: index % 4 === 0 ? nameOf(index + 5) : '',
  customerSex: index % 4 === 0 ? '女' : null,
  customerTel: index % 4 === 0 ? `1370001${String(index + 1).padStart(4, '0')}` : '',
  remark: index % 5 === 0 ? '朋友介绍，重视学区' : '',
});

function createNotes(index: number, agent: Account, newest: number): FollowNote[] {
  const count = index === 0 ? 23 : index % 5;
  return Array.from({ length: count }, (_, position) => ({
    id: `note-${index + 1}-${count - position}`,
    time: dateTime(newest - position * 1.4 * DAY),
    userName: agent.name,
    memo: memos[(index + position) % memos.length] ?? '',
  }));
}

interface Surroundings {
  now: number;
  stores: Store[];
  accounts: Account[];
}

/** The last customers are in the pools of the first two stores. */
export function createCustomers({ now, stores, accounts }: Surroundings): Customer[] {
  const random = new Random(7);
  const agents = accounts.filter(
    ({ role, storeId }) => role === roleMap.agent && stores.some(({ id }) => id === storeId),
  );
  return Array.from({ length: CUSTOMERS + POOL_CUSTOMERS }, (_, index) => {
    const isPooled = index >= CUSTOMERS;
    const isNew = !isPooled && index >= CUSTOMERS - NEW_CUSTOMERS;
    const tail = String(index + 1).padStart(4, '0');
    const sex = random.pick(['男', '女']);
    // Most customers have one number, some have two or three, one has none.
    const count = index === 24 ? 0 : index === 9 ? 3 : index % 9 === 0 ? 2 : 1;
    const phones = [`1360000${tail}`, `1350000${tail}`, `1340000${tail}`].slice(0, count);
    const wishes = random.whole(1, 3);
    // The account `agent` gets the first six customers, every fifth one, and its share of the rest.
    const agent = agents[index < 6 || index % 5 === 4 ? 0 : index % agents.length] as Account;
    const store = isPooled ? stores[index % 2] : stores.find(({ id }) => id === agent.storeId);
    const createdAt = isNew
      ? random.between(startOfDay(now), now) - Math.floor((CUSTOMERS - 1 - index) / 3) * DAY
      : now - (OLDEST_ORDERS + index) * DAY;
    return createCustomer({
      id: `customer-${index + 1}`,
      name: nameOf(index),
      sex,
      phones,
      hasOpenPhones: index % 7 === 3,
      wishes,
      profile: createProfile(index),
      demandId: `demand-${index + 1}`,
      demand: createDemand(index, random.whole(3, 20) * 10),
      agent: isPooled ? null : agent,
      store: store as Store,
      notes: isNew ? [] : createNotes(index, agent, now - (1 + (index % 12)) * DAY),
      otherDeals: index % 13 === 2 ? ['trade'] : index % 13 === 5 ? ['rent'] : [],
      createdAt: dateTime(createdAt),
    });
  });
}

/** Adds customers until the agent has `count`, to try the app with many. */
export function fillCustomers(
  { customers, stores, accounts }: Omit<Surroundings, 'now'> & { customers: Customer[] },
  count: number,
  login = 'agent',
) {
  const agent = accounts.find((account) => account.login === login);
  const store = stores.find(({ id }) => id === agent?.storeId);
  if (!agent || !store) throw new Error(`${login} belongs to no store`);
  const missing = count - customers.filter((customer) => customer.agent === agent).length;
  for (let index = 0; index < missing; index++) {
    const number = index + 1000;
    customers.push(
      createCustomer({
        name: `${nameOf(number)}${index + 1}`,
        sex: index % 2 ? '男' : '女',
        phones: [`133${String(number).padStart(8, '0')}`],
        wishes: 1 + (index % 3),
        demand: createDemand(number, 30 + (index % 18) * 10),
        agent,
        store,
        createdAt: dateTime(Date.now() - (400 + index) * 3_600_000 * 8),
      }),
    );
  }
}
