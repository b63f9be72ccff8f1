import { randomUUID } from 'node:crypto';
import { roleMap } from '../../src/utils/authority.ts';
import { type Account, createAccount } from '../accounts.ts';
import { DAY, dateTime } from '../time.ts';
import type { Store } from './stores.ts';

export interface StoreFollowUp {
  id: string;
  time: string;
  account: Account;
  message: string;
}

/** How the inner channel looks after a store. */
export interface StoreCare {
  operator: Account | null;
  isClosed: boolean;
  /** Newest first. */
  followUps: StoreFollowUp[];
}

export const isInnerOperator = ({ role }: Account) => role === roleMap.channelSpecialistD;

const names = `顾晨曦 陶思远 姜雅宁 汪明哲 严若溪 秦书恒 温子墨 孔令仪 白景行 石清越 龙奕辰 万佳怡
段承志 雷雨桐 侯文博 贺兰心 毛俊熙`
  .split(/\s+/)
  .filter(Boolean);

/** The inner channel's staff (内渠) who look after stores. They log in with their phone numbers. */
export const createInnerOperators = (): Account[] =>
  names.map((name, index) => {
    const phone = `13600000${String(index + 1).padStart(3, '0')}`;
    return createAccount({ login: phone, phone, name, role: roleMap.channelSpecialistD });
  });

const messages = [
  '已与店长沟通本周带看安排',
  '新人培训完成，下周开始独立报备',
  '门店反馈佣金结算较慢，已转交财务跟进',
  '陪同门店拜访案场，熟悉报备流程',
];

/**
 * Returns each store's operator and follow-up notes, by store id. The third store has no operator, the sixth
 * and eighth are closed.
 */
export function createStoreCare(stores: Store[], accounts: Account[], now: number) {
  const operators = accounts.filter(isInnerOperator);
  return new Map(
    stores.map((store, index): [string, StoreCare] => {
      const operator = index === 2 ? null : (operators[index % 5] ?? null);
      const count = index === 0 ? 18 : index % 3;
      return [
        store.id,
        {
          operator,
          isClosed: index === 5 || index === 7,
          followUps: Array.from({ length: operator ? count : 0 }, (_, place) => ({
            id: randomUUID(),
            time: dateTime(now - (place * 0.6 + index) * DAY - 600_000),
            account: operator as Account,
            message: messages[(place + index) % messages.length] as string,
          })),
        },
      ];
    }),
  );
}

/** Returns how the inner channel looks after a store. A new store has no operator yet. */
export function careOf({ storeCare }: { storeCare: Map<string, StoreCare> }, { id }: Store): StoreCare {
  const care = storeCare.get(id) ?? { operator: null, isClosed: false, followUps: [] };
  storeCare.set(id, care);
  return care;
}
