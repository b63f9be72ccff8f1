import type { PartnerSpecialist } from '@/data/company/types';

/** Returns a partner's specialist in the form that the page for choosing another one needs. */
export const specialistOf = (partner: PartnerSpecialist | undefined) => ({
  id: partner?.outMangerId ?? '',
  name: partner?.outMangerName ?? '',
  phone: partner?.outMangerPhone ?? '',
  systemNum: partner?.outMangerUserCode ?? '',
});
