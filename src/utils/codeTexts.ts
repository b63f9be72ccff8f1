/*
 * Turns backend codes into display texts through codeTable, with lists in which a text's position
 * is its code. Inserting or reordering a text therefore changes what the later codes mean.
 */
import { codeTable } from './codeTable';
import { demandTexts } from './demandTexts';
import { checkIsEmptyString } from './format';
import { houseKinds } from './houseKinds';

const noData = '暂无数据';

// Estates, buildings and house types

export const returnhousekeeperType = codeTable('number', [noData, ...houseKinds], noData);

export const returnsaleStatus = codeTable('number', ['在售', '待售', '售罄'], '暂无');

export const returnBuildstatus = codeTable('number', ['不限', '即将开盘', '排卡中', '在售', '售罄'], noData);

const buildingForm = codeTable('numericValue', ['平房', '塔楼', '塔板结合', '板楼', '高层', '洋房'], noData);

/**
 * Number('') and Number(null) are 0, so without this check a missing code would read 平房.
 */
export const returnbuildingType = (code: unknown): string =>
  checkIsEmptyString(code) ? noData : buildingForm(code);

/**
 * null converts to 0 and reads 待定, while undefined becomes NaN and reads 请选择.
 */
export const returnpropertyFixedYear = codeTable('numericValue', ['待定', '40年', '50年', '70年'], '请选择');

export const returndeveloperCheck = codeTable('numericValue', ['暂无', '是', '否'], noData);

export const showRoomName = codeTable(
  'number',
  ['户型图', '卧室', '客厅', '厨房', '卫生间', '花园', '阳台', '餐厅', '衣帽间', '储藏室'],
  '其他',
);

// Customer demands

const demand = (texts: string[]) => codeTable('number', ['暂无', ...texts], noData);

/**
 * These lists count from 1, so `demand` puts 暂无 at position 0, and code 1 reads 普通住宅.
 */
export const returnPropertyType = demand(demandTexts.propertyTypes);
export const returnPropertyPurpose = demand(demandTexts.purposes);
export const returnPaymentMode = demand(demandTexts.paymentModes);
export const returnRoomType = demand(demandTexts.roomTypes);
