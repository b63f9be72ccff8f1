import type { PartnerSpecialist } from '@/data/partner/company/types';

/** Converts a partner's specialist to a row of `ChannelSpecialist`. */
export const specialistOf = (partner: PartnerSpecialist | undefined) => ({
  id: partner?.outMangerId ?? '',
  name: partner?.outMangerName ?? '',
  phone: partner?.outMangerPhone ?? '',
  systemNum: partner?.outMangerUserCode ?? '',
});
