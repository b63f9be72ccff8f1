/** The property types of estates. The backend's codes count from 1. */
export const houseKinds = [
  '住宅',
  '别墅',
  '写字楼',
  '商铺',
  '商住',
  '底商',
  '商业办公楼',
  '酒店式公寓',
  '车库',
  '工业厂房',
  '平房',
];
