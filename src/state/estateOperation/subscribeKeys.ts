/** What is noted about a subscription, beside its papers. */
export const subscribeKeys = [
  'block',
  'blockCell',
  'floor',
  'roomNumber',
  'buildingArea',
  'subscribeTime',
  'money',
  'payment',
  'commission',
  'companyIncome',
  'dealPrize',
  'commissionAgreement',
  'remark',
] as const;
