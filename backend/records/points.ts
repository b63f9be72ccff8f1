import { randomInt, randomUUID } from 'node:crypto';
import { roleMap } from '../../src/utils/authority.ts';
import type { Account } from '../accounts.ts';
import type { OrderStatus } from '../orderStatus.ts';
import type { IconName } from '../pictures/icons.ts';
import { picture } from '../pictures.ts';
import { DAY, dateTime, day } from '../time.ts';
import type { Order, OrderChain } from './orders.ts';

/** A product to exchange for points. */
export interface Product {
  id: string;
  name: string;
  imageUrl: string;
  /** In points. */
  price: number;
  stock: number;
  /** How many of this product each person can buy. */
  limit: number;
  remark: string;
}

interface UserAction {
  id: string;
  account: Account;
  time: string;
}

export interface Exchange extends UserAction {
  product: Product;
  price: number;
  cityCode: string;
  /** Shown in the store to collect the product. */
  code: string;
  /** Null until the product is handed over. */
  verification: { account: Account; time: string } | null;
}

export interface Withdrawal extends UserAction {
  cents: number;
  status: keyof typeof withdrawalStatus;
}

export const withdrawalStatus = { refused: 0, paid: 1, pending: 2 } as const;

/** The payment service account that receives a user's cash. */
export interface PayAccount {
  id: string;
  accountName: string;
  accountId: string;
  accountType: number;
}

/** Users' balances aren't stored, but computed from their actions and orders. */
export interface PointsActivity {
  /** When the activity began. Orders that passed earlier earn no points. */
  pointsStart: string;
  products: Product[];
  signIns: (UserAction & { point: number })[];
  exchanges: Exchange[];
  draws: (UserAction & { price: number; point: number })[];
  envelopes: (UserAction & { cents: number; point: number })[];
  withdrawals: Withdrawal[];
  /** By the user's id. */
  payAccounts: Map<string, PayAccount>;
  /** User names in the payment service, by consent code. Used codes are removed. */
  consents: Map<string, string>;
  banned: Set<Account>;
}

export const orderPoints = { report: 5, takeLook: 10, subscription: 50 };
export const envelope = { cents: 888, point: 88 };
/** Points by number of consecutive sign-in days. The last value applies to all later days. */
export const signInPoints = [5, 5, 5, 10, 10, 10, 30];
export const wheel = { price: 10, prizes: [5, 50, 10, 100, 20, 66, 15, 200] };

export const userAction = (account: Account, time = Date.now()): UserAction => ({
  id: randomUUID(),
  account,
  time: dateTime(time),
});

const productTexts: [name: string, icon: IconName, price: number, stock: number, limit: number][] = [
  ['便携折叠雨伞', 'Umbrella', 60, 36, 2],
  ['316不锈钢保温杯', 'CupSoda', 120, 18, 2],
  ['50元超市购物卡', 'CreditCard', 200, 50, 3],
  ['无线蓝牙耳机', 'Headphones', 680, 6, 1],
  ['足金转运珠（约1克）', 'Gem', 3000, 2, 1],
  ['看房专用激光测距仪', 'Ruler', 90, 0, 1],
];

const createProducts = (): Product[] =>
  productTexts.map(([name, icon, price, stock, limit], index) => ({
    id: `product-${index + 1}`,
    name,
    imageUrl: picture('gift', icon, index),
    price,
    stock,
    limit,
    remark: `1. 兑换成功后，请凭兑换码到所属门店领取${name}。\n2. 每人限兑${limit}件，兑换后积分不予退还。\n3. 商品颜色与款式以实物为准。`,
  }));

export const exchangeCode = (taken: Exchange[]): string => {
  const code = String(randomInt(10_000_000, 100_000_000));
  return taken.some((exchange) => exchange.code === code) ? exchangeCode(taken) : code;
};

export function createPointsActivity(accounts: Account[], now: number): PointsActivity {
  const products = createProducts();
  const agents = accounts.filter(({ role, storeId }) => role === roleMap.agent && storeId);
  const own = agents.filter(({ login }) => login === 'agent');
  const others = agents.filter(({ login }) => login !== 'agent');
  const shopkeeper = accounts.find(({ login }) => login === 'shopkeeper') as Account;
  const exchanges = [...others, ...others].map((account, index): Exchange => {
    const product = products[index % 3] as Product;
    const time = now - (index + 1) * DAY * 0.7;
    return {
      ...userAction(account, time),
      product,
      price: product.price,
      cityCode: '320500',
      code: String(62_840_173 + index * 1_093),
      verification: index % 3 ? null : { account: shopkeeper, time: dateTime(time + DAY / 3) },
    };
  });
  return {
    pointsStart: dateTime(now - 45 * DAY),
    products,
    exchanges,
    signIns: own.flatMap((account) =>
      [2, 1].map((daysAgo, index) => ({
        ...userAction(account, now - daysAgo * DAY),
        point: signInPoints[index] as number,
      })),
    ),
    draws: [],
    envelopes: others.map((account) => ({ ...userAction(account, now - 40 * DAY), cents: 2888, point: 500 })),
    withdrawals: others.slice(0, 2).map((account, index) => ({
      ...userAction(account, now - (index + 2) * DAY),
      cents: 1000,
      status: index ? 'pending' : 'paid',
    })),
    payAccounts: new Map(
      others.map(({ userId, name }, index) => [
        userId,
        {
          id: `pay-${index}`,
          accountName: `${name.slice(0, 1)}**`,
          accountId: `2088${index}`,
          accountType: 1,
        },
      ]),
    ),
    consents: new Map(),
    banned: new Set(),
  };
}

/**
 * Whether the person has already received the red envelope for new users (注册红包), even with an earlier
 * account of the same phone number or identity card.
 */
export const hasEnvelope = ({ envelopes }: PointsActivity, { phone, certification }: Account) =>
  envelopes.some(
    ({ account: other }) =>
      other.phone === phone ||
      (certification.identityNum && other.certification.identityNum === certification.identityNum),
  );

export interface PointsFlow {
  id: string;
  typeName: string;
  operateTime: string;
  point: number;
  isSpent?: boolean;
}

/** Withdrawn orders keep their points, which may be spent already. */
const EARNING: OrderStatus[] = ['passed', 'withdrawing', 'withdrawn'];

type Sources = PointsActivity & OrderChain;

/** All changes to a user's points, newest first. */
export function pointsFlow(records: Sources, account: Account): PointsFlow[] {
  const ownDeeds = <Done extends UserAction>(deeds: Done[]) =>
    deeds.filter((done) => done.account === account);
  const flow = (
    typeName: string,
    { id, time }: UserAction,
    point: number,
    isSpent?: boolean,
  ): PointsFlow => ({
    id: `${id}-${isSpent ? 'out' : 'in'}`,
    typeName,
    operateTime: time,
    point,
    isSpent,
  });
  const passed = (order: Order, agent: Account) =>
    agent === account && EARNING.includes(order.status) && order.checkedAt >= records.pointsStart;
  const earned = (typeName: string, order: Order, point: number) => ({
    id: order.id,
    typeName,
    operateTime: order.checkedAt,
    point,
  });
  return [
    ...ownDeeds(records.signIns).map((done) => flow('每日签到', done, done.point)),
    ...ownDeeds(records.envelopes).map((done) => flow('注册红包', done, done.point)),
    ...ownDeeds(records.exchanges).map((done) => flow('兑换商品', done, done.price, true)),
    ...ownDeeds(records.draws).flatMap((done) => [
      flow('大转盘中奖', done, done.point),
      flow('大转盘抽奖', done, done.price, true),
    ]),
    ...records.reports
      .filter((report) => passed(report, report.agent))
      .map((report) => earned('有效报备', report, orderPoints.report)),
    ...records.takeLooks
      .filter((look) => passed(look, look.agent))
      .map((look) => earned('有效带看', look, orderPoints.takeLook)),
    ...records.subscriptions
      .filter((subscription) => passed(subscription, subscription.agent))
      .map((subscription) => earned('有效认购', subscription, orderPoints.subscription)),
  ].sort((a, b) => b.operateTime.localeCompare(a.operateTime));
}

export const pointsOf = (records: Sources, account: Account) =>
  pointsFlow(records, account).reduce((sum, { point, isSpent }) => sum + (isSpent ? -point : point), 0);

/** The user's withdrawable cents. Refused withdrawals are refunded. */
export function centsOf({ envelopes, withdrawals }: PointsActivity, account: Account) {
  const sum = (deeds: { account: Account; cents: number }[]) =>
    deeds.reduce((total, done) => total + (done.account === account ? done.cents : 0), 0);
  return sum(envelopes) - sum(withdrawals.filter(({ status }) => status !== 'refused'));
}

/** Counts consecutive sign-in days up to today, or up to yesterday if today's is missing. */
export function signedDays({ signIns }: PointsActivity, account: Account, now = Date.now()) {
  const days = new Set(
    signIns.filter((done) => done.account === account).map(({ time }) => time.slice(0, 10)),
  );
  const isTodaySignIn = days.has(day(now));
  let count = 0;
  while (days.has(day(now - (count + (isTodaySignIn ? 0 : 1)) * DAY))) count += 1;
  return { isTodaySignIn, count };
}
