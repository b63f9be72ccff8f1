import type { PartnerSpecialist } from '@/data/company/types';

/** Who looks after a company or a store, as the choice of another one shows him. */
export const specialistOf = (partner: PartnerSpecialist | undefined) => ({
  id: partner?.outMangerId ?? '',
  name: partner?.outMangerName ?? '',
  phone: partner?.outMangerPhone ?? '',
  systemNum: partner?.outMangerUserCode ?? '',
});
