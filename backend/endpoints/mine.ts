/*
 * Covers the user's own pages: menu, profile, password, closing the account, feedback and
 * switching company. Handlers that change the profile, password or account run their checks first
 * and write last, so a request refused by a check leaves the account as it was. Closing the
 * account uses the same cancellation result that the info route shows beforehand, and switching
 * company accepts only the choice value that the company list hands out.
 */
import { isNewPassword } from '../../src/data/mine/password.ts';
import { followerOf } from '../access.ts';
import { closeAccount, lossesOf } from '../departures.ts';
import { ApiError, type Call, type EndpointTable, requireGrant } from '../endpoint.ts';
import { picture } from '../pictures.ts';
import { feedbackTypes } from '../records/feedback.ts';
import { dateTime } from '../time.ts';
import { endSessions, requireOwn } from './account.ts';
import { takeCode } from './register.ts';

const ORANGE = 'FF6010';

const menu = [
  { icon: picture('icon', 'BookUser', ORANGE), title: '通讯录', url: 'ContactList' },
  { icon: picture('icon', 'MessageSquareText', ORANGE), title: '意见反馈', url: 'Feedback' },
  { icon: picture('icon', 'Settings', ORANGE), title: '设置中心', url: 'Setting' },
];

/**
 * Only these personal fields are copied from a request, so other keys in the body are ignored.
 */
const PERSONAL_FIELDS = [
  'birthday',
  'certificateNumber',
  'photoId',
  'photoUrl',
  'onePhotoId',
  'onePhotoUrl',
] as const;

/** What prevents closing the account, and what the user should know first. */
function cancellation({ records, account }: Call) {
  // Only pending reports block closing. With two of them, `isPass` is false and the message starts
  // with a line naming 2. The texts from lossesOf are added in either case but don't block.
  const count = records.reports.filter(
    (report) => report.status === 'pending' && followerOf(report) === account,
  ).length;
  return {
    isPass: count === 0,
    message: [
      ...(count ? [`您有${count}个报备单待审核，请等待审核完成`] : []),
      ...lossesOf(records, account),
    ],
  };
}

/** The user's own profile, menu and account. */
export const mineEndpoints: EndpointTable = {
  'GET /my/getMenu': () => menu,

  'POST /my/getUserInfo': ({ account, body }) => {
    requireOwn(account, body.id);
    return {
      ...account.personal,
      id: account.personId,
      name: account.name,
      userCode: account.login.toUpperCase(),
      itCode: account.login,
      cellPhone: account.phone,
      storeId: account.storeId,
    };
  },
  'POST /my/saveUserInfo': ({ records, account, body }) => {
    requireOwn(account, body.id);
    if (!body.name?.trim()) throw new ApiError('请输入姓名');
    if (!/^1\d{10}$/.test(body.cellPhone)) throw new ApiError('请输入正确手机号码');
    // The new number is also compared with login names, so it can't equal another account's login.
    // Skipping the own account lets users save without changing their number.
    const isTaken = records.accounts.some(
      (other) => other !== account && [other.phone, other.login].includes(body.cellPhone),
    );
    if (isTaken) throw new ApiError('该手机号已被其他账号使用');
    account.name = body.name;
    account.phone = body.cellPhone;
    // A field missing from the body is overwritten with undefined, so the app has to send all of
    // them, even unchanged ones.
    for (const field of PERSONAL_FIELDS) account.personal[field] = body[field];
  },

  'POST /my/changePassword': ({ records, account, body }) => {
    const { oldPassword, newPassword, confirmPassword } = body;
    if (oldPassword !== account.password) throw new ApiError('旧密码错误');
    // The new password must be repeated correctly, differ from the old one and pass isNewPassword.
    // All three failures give the same message.
    if (newPassword !== confirmPassword || newPassword === oldPassword || !isNewPassword(newPassword))
      throw new ApiError('新密码不符合要求');
    account.password = newPassword;
    endSessions(records, account);
  },

  'POST /login/account/cancel/info': (call) => {
    if (call.body.userId !== call.account.userId) throw new ApiError('只能注销本人账号');
    return cancellation(call);
  },
  'POST /login/account/cancel': (call) => {
    const { records, account, body } = call;
    if (body.userId !== account.userId || body.phone !== account.phone)
      throw new ApiError('只能注销本人账号');
    // Checked again here because a report may have become pending since the app asked for the
    // info.
    if (!cancellation(call).isPass) throw new ApiError('您还有未处理完的事项，暂时无法注销');
    // The code comes after the other checks, so a request they refuse doesn't use it, and before
    // closeAccount, so an error here leaves the account open.
    takeCode(records, body.phone, body.code);
    closeAccount(records, account);
    endSessions(records, account);
  },

  'GET /my/feedback/type': () => feedbackTypes,
  'POST /my/feedback': ({ records, account, body }) => {
    const { typeList, description, pictureList } = body;
    // A type and a description are required, but pictures are optional.
    if (!typeList?.length || !description) throw new ApiError('反馈内容不完整');
    records.feedback.unshift({ account, time: dateTime(Date.now()), typeList, description, pictureList });
  },

  'POST /user/current/company': ({ records, body }) =>
    records.cityCompanies
      .filter(({ cityCode }) => cityCode === body.cityCode)
      .map(({ id, name }) => ({ cityCompanyId: id, cityCompanyName: name, chooseId: `choice-${id}` })),
  'POST /user/change/company': (call) => {
    requireGrant(call, 'mineCompanyList');
    const { records, account, body } = call;
    const company = records.cityCompanies.find(({ id }) => id === body.cityCompanyId);
    // For a company with id 7, `chooseId` must be "choice-7", as built by the company list route
    // above. The id alone isn't enough.
    if (!company || body.chooseId !== `choice-${company.id}`) throw new ApiError('该公司不存在或已停用');
    account.cityCompanyId = company.id;
  },
};
