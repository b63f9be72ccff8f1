/*
 * Creates the accounts of on-site staff in three role groups, with names picked by position, so
 * each run gives the same list.
 */
import { roleMap } from '../../src/utils/authority.ts';
import { type Account, createAccount } from '../accounts.ts';

const surnames = '顾 沈 陆 江 叶 苏 程 白 秦 夏 闻 温 莫 乔 祁 柳'.split(' ');
const givenNames = '知夏 子墨 若溪 明远 书白 清和 安然 思齐 景行 云舒 一诺'.split(' ');

/** How many on-site staff, estate managers and directors to create. */
const counts = { [roleMap.estateR]: 26, [roleMap.estateS]: 9, [roleMap.estateD]: 4 };

export const createSiteStaff = (): Account[] =>
  Object.entries(counts).flatMap(([role, count], kind) =>
    Array.from({ length: count }, (_, index) => {
      // The group digit and the padded position make each login unique and eleven digits long.
      const phone = `136000${kind + 1}${String(index + 1).padStart(4, '0')}`;
      const name = `${surnames[(index + kind * 5) % surnames.length]}${givenNames[(index * 3 + kind) % givenNames.length]}`;
      return createAccount({ login: phone, phone, name, role });
    }),
  );
