/** The choices by which customers are filtered; `status` is what requests send. */
export const CustomerFilterData = {
  customerWishesData: {
    name: 'customerWishes',
    nameCN: '意愿等级',
    value: [
      { name: '三星', status: 3 },
      { name: '二星', status: 2 },
      { name: '一星', status: 1 },
    ],
  },
  customerTakeLookCountData: {
    name: 'customerTakeLookCount',
    nameCN: '带看次数',
    value: [
      { name: '0次', status: 0 },
      { name: '1次', status: 1 },
      { name: '2次', status: 2 },
      { name: '3次', status: 3 },
      { name: '4次', status: 4 },
      { name: '5次', status: 5 },
      { name: '5次以上', status: 6 },
    ],
  },
  requirementTypeData: {
    name: 'requirementType',
    nameCN: '需求类型',
    value: [
      { name: '二手住宅', status: 1 },
      { name: '租赁住宅', status: 2 },
      { name: '新房不限', status: 3 },
    ],
  },
  customerStatusData: {
    name: 'customerStatus',
    nameCN: '客源状态',
    value: [
      { name: '已成交客源', status: 1 },
      { name: '未成交客源', status: 0 },
    ],
  },
  customerTypeData: {
    name: 'customerType',
    nameCN: '客源类型',
    value: [
      { name: '全员联动', status: 101 },
      { name: '非全员联动', status: 100 },
    ],
  },
} as const;
