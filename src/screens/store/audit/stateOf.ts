import type { CompanyAuditStatus } from '@/data/company/types';

/** The server sends the status text and its colour. */
export const stateOf = (status: CompanyAuditStatus | undefined) => ({
  text: status?.lable ?? '',
  color: status?.styleColor || '#3CB298',
});
