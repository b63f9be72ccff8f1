/*
 * Registers accounts, recovers passwords and lets an account settle its type once. Phone codes
 * link the steps: `sendCode` stores a code under the phone, and `takeCode` must find it there
 * before an account is added or a password replaced. The routes wrapped in `open` take no account
 * from the call, while the choice of a role works on the caller's own account.
 */
import { createHash, createPrivateKey, createPublicKey, verify } from 'node:crypto';
import { readFileSync } from 'node:fs';
import { parseEnv } from 'node:util';
import { roleMap } from '../../src/utils/authority.ts';
import { createAccount, newPerson } from '../accounts.ts';
import { ApiError, type Call, type EndpointTable, open } from '../endpoint.ts';
import { grantsOf } from '../grants.ts';
import type { Records } from '../records.ts';
import { PLATFORM } from '../roles.ts';
import { endSessions } from './account.ts';

const SMS_CODE = '123456';

/** The role for each account type. */
const roleOfChoice: Record<string, string> = { [roleMap.registerRole]: roleMap.agent, [PLATFORM]: PLATFORM };

/**
 * Read while the module loads, so a missing `.env` file stops the import even if the environment
 * variable is set. The variable wins over the file when both exist.
 */
const settings = parseEnv(readFileSync(new URL('../../.env', import.meta.url), 'utf8'));

/** The public key for the app's signatures. */
const publicKey = createPublicKey(
  createPrivateKey({
    key: Buffer.from(
      process.env.EXPO_PUBLIC_SIGN_PRIVATE_KEY ?? settings.EXPO_PUBLIC_SIGN_PRIVATE_KEY ?? '',
      'base64',
    ),
    format: 'der',
    type: 'pkcs8',
  }),
);

function requireSignature({ body, headers }: Call) {
  // The signed message is the digest's hex text, 64 characters, and not its raw bytes; `verify`
  // then hashes that text once more. The client must sign the same JSON, with its keys in the same
  // order, followed directly by the `t` header.
  const digest = createHash('sha256')
    .update(`${JSON.stringify(body)}${headers.t}`)
    .digest('hex');
  const signature = Buffer.from(String(headers.sign), 'base64');
  if (!verify('sha256', Buffer.from(digest), publicKey, signature)) throw new ApiError('签名校验失败');
}

function sendCode({ records, body }: Call) {
  // Accepts eleven digits that start with 1.
  if (!/^1\d{10}$/.test(body.phone)) throw new ApiError('手机号格式不正确');
  // A new request replaces the phone's earlier code, as the map holds one entry per phone.
  records.smsCodes.set(body.phone, SMS_CODE);
}

/** Each code works once, only for the phone it was sent to. */
export function takeCode(records: Records, phone: string, code: string) {
  if (records.smsCodes.get(phone) !== code) throw new ApiError('验证码错误或已失效');
  // Reached after a match, so a mistyped code leaves the stored one usable for another try.
  records.smsCodes.delete(phone);
}

function requirePassword(password: unknown) {
  if (!/^[A-Za-z0-9]{8,16}$/.test(String(password))) throw new ApiError('密码格式不正确');
}

/** Registration and password recovery. */
export const registerEndpoints: EndpointTable = {
  'POST /login/getPhoneCode': open(sendCode),
  'POST /login/register/v108': open(({ records, body }) => {
    // Type 2 registers a platform account, which logs in with a chosen account name. Other types
    // log in with their phone number.
    const isPlatform = body.registerType === 2;
    const login = isPlatform ? body.account : body.phone;
    if (!login || !body.name) throw new ApiError('注册信息不完整');
    requirePassword(body.password);
    // Compares both names of each existing account with both new ones, so a chosen account name
    // can't equal someone else's phone number either.
    const isTaken = records.accounts.some((other) =>
      [other.login, other.phone].some((name) => name === login || name === body.phone),
    );
    if (isTaken) throw new ApiError('该账号已注册');
    // A platform account needs a known company. Other accounts may do without, and are linked to
    // one if the id matches.
    const company = records.cityCompanies.find(({ id }) => id === body.cityCompanyId);
    if (isPlatform && !company) throw new ApiError('请先绑定平台公司');
    // Uses up the code after the other checks, so that a form refused for its password or company
    // can be sent again with the same code.
    takeCode(records, body.phone, body.code);
    const { name, phone, password } = body;
    // A platform account starts without the right to log in. An agent gets it at once, together
    // with a certification in status 1 that still has a store to bind.
    records.accounts.push(
      createAccount({
        login,
        name,
        phone,
        password,
        personal: {
          ...newPerson,
          birthday: body.birthday ?? '',
          certificateNumber: body.certificateNumber ?? '',
        },
        role: isPlatform ? PLATFORM : roleMap.agent,
        ...(company && { cityCompanyId: company.id }),
        hasLoginRight: !isPlatform,
        ...(!isPlatform && { certification: { id: `certification-${phone}`, status: 1, toBindStore: true } }),
      }),
    );
  }),
  'POST /login/findPassword/getPhoneCode': open((call) => {
    // Comes before the lookup, so a request with a bad signature gets the same answer whether or
    // not the phone is registered.
    requireSignature(call);
    if (!call.records.accounts.some(({ phone }) => phone === call.body.phone))
      throw new ApiError('该手机号未注册');
    sendCode(call);
  }),
  'POST /login/findPassword': open(({ records, body }) => {
    requirePassword(body.freshPassword);
    const account = records.accounts.find(({ phone }) => phone === body.phone);
    if (!account) throw new ApiError('该手机号未注册');
    // Follows the password and account checks, so their errors don't cost the user the code.
    takeCode(records, body.phone, body.code);
    account.password = body.freshPassword;
    endSessions(records, account);
  }),
  'POST /user/account/choose/user/role': ({ account, body }) => {
    // `mustChooseType` is cleared below, which makes the choice final: a second request ends here.
    if (body.userId !== account.userId || !account.mustChooseType) throw new ApiError('账号类型不可更改');
    const role = roleOfChoice[body.roleCode];
    if (!role) throw new ApiError('请选择账号类型');
    account.role = role;
    account.roles = [role];
    account.mustChooseType = false;
    // The grants are worked out from the account, so its new role must be in place first.
    account.grants = grantsOf(account);
  },
};
