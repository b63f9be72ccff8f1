/** The texts that name the product. */
export const brand = {
  name: 'Zelvo新房',
  /** The label on every estate's card. */
  mark: 'DAdu',
  /** Who runs the service, as the agreements name them. */
  company: 'Zelvo新房平台运营方',
  /** At the foot of the page about the app. */
  notices: ['Zelvo新房 版权所有', '房源与佣金信息以平台最终公示为准'],
  slogan: '让买房卖房更高效',
};
