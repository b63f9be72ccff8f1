/** The parts of an estate's information that can be reported as wrong. The backend's codes count from 1. */
export const estateParts = [
  '楼盘基础信息',
  '佣金政策',
  '楼盘相册',
  '户型介绍',
  '楼盘介绍',
  '楼盘动态',
  '楼盘卖点',
  '周边配套',
  '客户规则',
  '激励政策',
  '角色信息',
];
