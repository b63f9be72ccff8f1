/** The options for customers' demands in forms. The backend's codes are their positions, counted from 1. */
export const demandTexts = {
  propertyTypes: [
    '普通住宅',
    '别墅',
    '其他',
    '酒店式公寓',
    '写字楼',
    '底商',
    '车库',
    '工业厂房',
    '平房',
    '商业办公类',
  ],
  purposes: ['刚需', '改善', '教育', '婚房', '投资', '连环单', '不限', '其他'],
  paymentModes: ['全款', '公积金贷款', '商业贷款', '组合贷款', '不限'],
  roomTypes: ['不限', '期房', '现房'],
};
