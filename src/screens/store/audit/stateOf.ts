import type { CompanyAuditStatus } from '@/data/company/types';

/** Returns the backend's status text and its colour, green by default. */
export const stateOf = (status: CompanyAuditStatus | undefined) => ({
  text: status?.lable ?? '',
  color: status?.styleColor || '#3CB298',
});
