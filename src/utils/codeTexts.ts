import { codeTable } from './codeTable';
import { checkIsEmptyString } from './format';
import { houseKinds } from './houseKinds';

const noData = '暂无数据';

// Estates, buildings and house types

export const returnhousekeeperType = codeTable('number', [noData, ...houseKinds], noData);

export const returnsaleStatus = codeTable('number', ['在售', '待售', '售罄'], '暂无');

export const returnBuildstatus = codeTable('number', ['不限', '即将开盘', '排卡中', '在售', '售罄'], noData);

const buildingForm = codeTable('numericValue', ['平房', '塔楼', '塔板结合', '板楼', '高层', '洋房'], noData);

export const returnbuildingType = (code: unknown): string =>
  checkIsEmptyString(code) ? noData : buildingForm(code);

export const returnpropertyFixedYear = codeTable('numericValue', ['待定', '40年', '50年', '70年'], '请选择');

export const returndeveloperCheck = codeTable('numericValue', ['暂无', '是', '否'], noData);

export const showRoomName = codeTable(
  'number',
  ['户型图', '卧室', '客厅', '厨房', '卫生间', '花园', '阳台', '餐厅', '衣帽间', '储藏室'],
  '其他',
);

// Customer demands

export const returnPropertyType = codeTable(
  'number',
  [
    '暂无',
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
  noData,
);

export const returnPropertyPurpose = codeTable(
  'number',
  ['暂无', '刚需', '改善', '教育', '婚房', '投资', '连环单', '不限', '其他'],
  noData,
);

export const returnPaymentMode = codeTable(
  'number',
  ['暂无', '全款', '公积金贷款', '商业贷款', '组合贷款', '不限'],
  noData,
);

export const returnRoomType = codeTable('number', ['暂无', '不限', '期房', '现房'], noData);
