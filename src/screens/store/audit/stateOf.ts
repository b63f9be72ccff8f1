import type { CompanyAuditStatus } from '@/data/company/types';

/** Returns the status text and its colour, both sent by the backend. */
export const stateOf = (status: CompanyAuditStatus | undefined) => ({
  text: status?.lable ?? '',
  color: status?.styleColor || '#3CB298',
});
