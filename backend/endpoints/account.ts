/*
 * Logs users in and out and answers what they may know about their own account. A login finds the
 * account, compares the deciphered password, and stores a token in `records.sessions`, which maps
 * tokens to account objects. That map is the shared state: logout deletes a single token, while
 * `endSessions` deletes those of one account.
 */
import { randomUUID } from 'node:crypto';
import forge from 'node-forge';
import type { UserData } from '../../src/data/mine/MineApi.ts';
import type { Account } from '../accounts.ts';
import { ApiError, type EndpointTable, open } from '../endpoint.ts';
import { enums } from '../enums.ts';
import type { Records } from '../records.ts';

const NO_LOGIN_RIGHT = -29001;

/** Decrypts a password and removes the login time, which the app adds after a dash. */
function decipher(text: string) {
  const cipher = forge.cipher.createDecipher('DES-ECB', process.env.LOGIN_KEY ?? 'localkey');
  cipher.start({ iv: '' });
  cipher.update(forge.util.createBuffer(forge.util.decode64(text)));
  if (!cipher.finish()) throw new ApiError('账号或密码错误');
  const plain = forge.util.decodeUtf8(cipher.output.getBytes());
  // Cuts at the last dash, so a password may contain dashes itself: "a-b-1700" becomes "a-b".
  return plain.slice(0, plain.lastIndexOf('-'));
}

export function startSession(records: Records, account: Account) {
  // With `reusesTokens`, the token depends only on user and role, so a repeated login replaces the
  // same entry. Otherwise each login adds a session of its own.
  const token = records.reusesTokens ? `${account.userId}-${account.role}` : randomUUID();
  records.sessions.set(token, account);
  return token;
}

/** Logs the account out on all devices. */
export function endSessions(records: Records, account: Account) {
  // Owners are compared by object identity, so sessions must hold the same object as
  // `records.accounts`.
  for (const [token, owner] of records.sessions) if (owner === account) records.sessions.delete(token);
  records.pushDevices.delete(account.userId);
}

/** Throws unless `id` is the user's `userId` or `personId`. */
export function requireOwn({ userId, personId }: Account, id: unknown) {
  // Only the incoming id is lowercased, so stored ids must be in lower case to match. A missing id
  // becomes "undefined" and is refused.
  if (![userId, personId].includes(String(id).toLowerCase())) throw new ApiError('只能查看或修改本人资料');
}

/**
 * `personal` is spread first so that the account's own fields win over equally named ones.
 */
const detailsOf = (account: Account): UserData => ({
  ...account.personal,
  id: account.personId,
  cellPhone: account.phone,
  name: account.name,
  userCode: account.login.toUpperCase(),
  storeId: account.storeId,
});

export const accountEndpoints: EndpointTable = {
  'POST /login/password/v108': open(({ records, body }) => {
    const account = records.accounts.find(({ login, phone }) => [login, phone].includes(body.account));
    // An unknown account and a wrong password give the same message, so the reply doesn't reveal
    // which accounts exist.
    if (!account || decipher(body.password) !== account.password) throw new ApiError('账号或密码错误');
    // Comes after the password check, so the missing right is disclosed only to someone who knows
    // the password.
    if (!account.hasLoginRight) throw new ApiError('账号暂无登录权限', NO_LOGIN_RIGHT);
    // `certification` is false only if the status is 2 and no store remains to be bound. Status 2
    // with `toBindStore` still gives true, as does status 3.
    return {
      token: startSession(records, account),
      role: account.role,
      userId: account.userId,
      region: 'suzhou',
      certification: account.certification.status !== 2 || account.certification.toBindStore,
      chooseRole: account.mustChooseType,
      details: detailsOf(account),
    };
  }),
  'POST /login/loginOut': ({ records, account, token }) => {
    records.sessions.delete(token);
    records.pushDevices.delete(account.userId);
  },
  'GET /login/getUserCity': ({ records, account }) => {
    const company = records.cityCompanies.find(({ id }) => id === account.cityCompanyId);
    return (
      company && { cityCompanyId: company.id, cityCompanyName: company.name, cityCode: company.cityCode }
    );
  },
  'POST /login/authority': ({ account, body }) =>
    Object.fromEntries(body.resource.map((key: string) => [key, (account.grants as Set<string>).has(key)])),
  'GET /login/getEnums': () => enums,
  'POST /login/getCertificationDetail': ({ account, body }) => {
    requireOwn(account, body.userId);
    return account.certification;
  },
};
