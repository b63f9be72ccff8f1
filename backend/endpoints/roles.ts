import { type EndpointTable, Refusal } from '../endpoint.ts';
import { grantsOf } from '../grants.ts';
import { startSession } from './account.ts';

interface RoleEntry {
  roleCode: string;
  roleName: string;
  /** Nobody can work in it yet. */
  isComing?: boolean;
}

const classes: Record<string, RoleEntry[]> = {
  平台管理: [
    { roleCode: 'A000', roleName: '超级管理员' },
    { roleCode: 'A001', roleName: '管理员' },
  ],
  楼盘运营: [
    { roleCode: 'A230', roleName: '楼盘运营' },
    { roleCode: 'A231', roleName: '楼盘运营主管' },
    { roleCode: 'A232', roleName: '楼盘运营总监', isComing: true },
  ],
  审核结算: [
    { roleCode: 'A270', roleName: '督导' },
    { roleCode: 'A261', roleName: '财务' },
    { roleCode: 'A260', roleName: '法务', isComing: true },
  ],
  渠道拓展: [
    { roleCode: 'A280', roleName: '外渠专员' },
    { roleCode: 'A282', roleName: '内渠专员' },
  ],
  合作门店: [
    { roleCode: 'A1101', roleName: '经纪人' },
    { roleCode: 'A1401', roleName: '店东' },
    { roleCode: 'A1602', roleName: '平台员工' },
  ],
};

export const roleName = (code: string) =>
  Object.values(classes)
    .flat()
    .find(({ roleCode }) => roleCode === code)?.roleName ?? '';

export const roleEndpoints: EndpointTable = {
  'GET /login/getRoleList': ({ account }) =>
    Object.fromEntries(
      Object.entries(classes)
        .map(([name, roles]) => [
          name,
          roles
            .filter(({ roleCode, isComing }) => isComing || account.roles.includes(roleCode))
            .map(({ roleCode, roleName, isComing = false }) => ({ roleCode, roleName, disbales: isComing })),
        ])
        .filter(([, roles]) => roles?.length),
    ),
  /** The old token ends with the old role. */
  'POST /login/changeRoles': ({ records, account, token, body }) => {
    if (!account.roles.includes(body.role)) throw new Refusal('您没有该角色');
    account.role = body.role;
    account.grants = grantsOf(account);
    records.sessions.delete(token);
    return { token: startSession(records, account) };
  },
};
