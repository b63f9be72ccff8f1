export interface Role {
  roleCode: string;
  roleName: string;
  /** Whether the role is shown, but not available yet. */
  isComing?: boolean;
}

/** Roles by the group in which users choose them. */
export const roleClasses: Record<string, Role[]> = {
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

const names = new Map([
  ...Object.values(roleClasses)
    .flat()
    .map(({ roleCode, roleName }): [string, string] => [roleCode, roleName]),
  // The role of estates' on-site staff. Users can't choose it.
  ['A240', '案场专员'],
]);

export const roleEntries = [...names].map(([key, value]) => ({ key, value }));

export const roleName = (code: string) => names.get(code) ?? '';
