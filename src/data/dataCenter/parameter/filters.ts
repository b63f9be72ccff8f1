/** The deal statuses that the ledger can filter by. `status` is their code for `getParameterList`. */
export const parameterStatusData = [
  { label: '认购审核通过', status: 1 },
  { label: '草网签审核通过', status: 2 },
  { label: '成销审核通过', status: 3 },
  { label: '对账单审核通过', status: 6 },
  { label: '退单中', status: 4 },
  { label: '已退单', status: 5 },
];

/** The searchable fields. The code of each is its index. */
export const parameterTypeData = [
  '全部',
  '报备编号',
  '楼盘名称',
  '门店名称',
  '房间号',
  '认购编号',
  '外渠',
  '案场',
  '经理',
  '总监',
  '品牌',
].map((label, status) => ({ label, status }));
