import { roleMap } from '../src/utils/authority.ts';

/** Role codes that the app never compares. */
export const FINANCE = 'A261';
export const PLATFORM = 'A1602';

export interface Role {
  roleCode: string;
  roleName: string;
  /** Whether the role is shown, but not available yet. */
  isComing?: boolean;
}

/** Roles by the group in which users choose them. */
export const roleClasses: Record<string, Role[]> = {
  平台管理: [
    { roleCode: roleMap.superManager, roleName: '超级管理员' },
    { roleCode: roleMap.manager, roleName: '管理员' },
  ],
  楼盘运营: [
    { roleCode: roleMap.houseOperator, roleName: '楼盘运营' },
    { roleCode: roleMap.estateS, roleName: '楼盘运营主管' },
    { roleCode: roleMap.estateD, roleName: '楼盘运营总监', isComing: true },
  ],
  审核结算: [
    { roleCode: roleMap.supervision, roleName: '督导' },
    { roleCode: FINANCE, roleName: '财务' },
    { roleCode: roleMap.legalAffairs, roleName: '法务', isComing: true },
  ],
  渠道拓展: [
    { roleCode: roleMap.channelSpecialist, roleName: '外渠专员' },
    { roleCode: roleMap.channelSpecialistD, roleName: '内渠专员' },
  ],
  合作门店: [
    { roleCode: roleMap.agent, roleName: '经纪人' },
    { roleCode: roleMap.shopKeeper, roleName: '店东' },
    { roleCode: PLATFORM, roleName: '平台员工' },
  ],
};

const names = new Map([
  ...Object.values(roleClasses)
    .flat()
    .map(({ roleCode, roleName }): [string, string] => [roleCode, roleName]),
  // The role of estates' on-site staff. Users can't choose it.
  [roleMap.estateR, '案场专员'],
]);

export const roleEntries = [...names].map(([key, value]) => ({ key, value }));

export const roleName = (code: string) => names.get(code) ?? '';
