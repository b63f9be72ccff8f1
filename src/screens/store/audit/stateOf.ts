import type { CompanyAuditStatus } from '@/data/company/types';

/** Returns an audit status's text and colour. Without a colour from the backend, it is green. */
export const stateOf = (status: CompanyAuditStatus | undefined) => ({
  text: status?.lable ?? '',
  color: status?.styleColor || '#3CB298',
});
