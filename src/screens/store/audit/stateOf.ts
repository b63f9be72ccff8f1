import type { CompanyAuditStatus } from '@/data/company/types';

/** The server names the status, and chooses its colour. */
export const stateOf = (status: CompanyAuditStatus | undefined) => ({
  text: status?.lable ?? '',
  color: status?.styleColor || '#3CB298',
});
