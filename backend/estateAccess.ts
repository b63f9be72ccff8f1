import { roleMap } from '../src/utils/authority.ts';
import { type Call, Refusal } from './endpoint.ts';
import type { Estate } from './records/estates.ts';
import { roleName } from './roles.ts';
import { dateTime } from './time.ts';

export function findEstate({ records }: Pick<Call, 'records'>, id: string): Estate {
  const estate = records.estates.find((entry) => entry.id === id);
  if (!estate) throw new Refusal('楼盘不存在或已删除');
  return estate;
}

/** Adds a line to the estate's operation log. Texts in 【】 stand out there. */
export function logChange({ account }: Pick<Call, 'account'>, estate: Estate, text: string) {
  estate.log.unshift({
    id: `${estate.id}-log-${estate.log.length + 1}`,
    createTime: dateTime(Date.now()),
    userName: account.name,
    userRole: roleName(account.role),
    actionLogs: [text],
  });
}

/** The city in which the user works. Super managers choose one, which their app sends along. */
export function workingCity({ records, account, headers }: Call) {
  const own = records.cityCompanies.find(({ id }) => id === account.cityCompanyId)?.cityCode ?? '320500';
  return account.role === roleMap.superManager ? String(headers.citycode ?? own) : own;
}
