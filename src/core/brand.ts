export const brand = {
  name: 'Zelvo新房',
  /** The short name, as on estate cards. */
  mark: 'DAdu',
  /** The company that runs the service, as the agreements name it. */
  company: 'Zelvo新房平台运营方',
  /** Shown at the foot of the page "关于我们". */
  notices: ['Zelvo新房 版权所有', '房源与佣金信息以平台最终公示为准'],
  slogan: '让买房卖房更高效',
};
