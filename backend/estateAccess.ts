import { type AuthorityKey, roleMap } from '../src/utils/authority.ts';
import type { Account } from './accounts.ts';
import { ApiError, type Call, requireGrant } from './endpoint.ts';
import { holdersOf } from './grants.ts';
import type { Estate } from './records/estates.ts';
import type { Records } from './records.ts';
import { roleName } from './roles.ts';
import { dateTime } from './time.ts';

export type EstateOffice = Pick<Records, 'accounts' | 'cityCompanies'>;

export function findEstate({ records }: Pick<Call, 'records'>, id: string): Estate {
  const estate = records.estates.find((entry) => entry.id === id);
  if (!estate) throw new ApiError('楼盘不存在或已删除');
  return estate;
}

/** Adds a line to the estate's operation log. Texts in 【】 are highlighted there. */
export function logChange({ account }: Pick<Call, 'account'>, estate: Estate, text: string) {
  estate.log.unshift({
    id: `${estate.id}-log-${estate.log.length + 1}`,
    createTime: dateTime(Date.now()),
    userName: account.name,
    userRole: roleName(account.role),
    actionLogs: [text],
  });
}

const cityOf = ({ cityCompanies }: Pick<Records, 'cityCompanies'>, { cityCompanyId }: Account) =>
  cityCompanies.find(({ id }) => id === cityCompanyId)?.cityCode ?? '320500';

/** The user's city. Super managers choose one, which the app sends in a header. */
export function workingCity({ records, account, headers }: Call) {
  const own = cityOf(records, account);
  return account.role === roleMap.superManager ? String(headers.citycode ?? own) : own;
}

/** Returns the estate. Throws unless the user has the grant and works in the estate's city. */
export function managedEstate(call: Call, grant: AuthorityKey, id: string) {
  requireGrant(call, grant);
  const estate = findEstate(call, id);
  if (estate.cityCode !== workingCity(call)) throw new ApiError('该楼盘不在您当前的城市');
  return estate;
}

/** Accounts that have the grant in any of their roles and can work in the estate's city. */
export const whoManages = (records: EstateOffice, { cityCode }: Estate, grant: AuthorityKey) =>
  holdersOf(records, grant).filter(
    (account) => account.roles.includes(roleMap.superManager) || cityOf(records, account) === cityCode,
  );
