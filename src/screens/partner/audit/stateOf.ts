import type { CompanyAuditStatus } from '@/data/partner/company/types';

/** Returns an audit status's text and colour (green by default). */
export const stateOf = (status: CompanyAuditStatus | undefined) => ({
  text: status?.lable ?? '',
  color: status?.styleColor || '#3CB298',
});
