import { NavigationService } from '@/core/NavigationService';
import type { StoreOwner } from '@/data/partner/company/types';

export function ownerOf(owners: StoreOwner[] | null | undefined) {
  const owner = owners?.[0];
  return {
    userId: owner?.id,
    userName: owner?.name ?? '',
    userPhone: owner?.phone ?? '',
    userCode: owner?.userCode ?? '',
  };
}

/** Lets the user choose a company's store owner. The first of `owners` is the current one. */
export function openOwnerChoice(companyId: string, owners: StoreOwner[] | null | undefined) {
  NavigationService.goPage(
    {
      id: companyId,
      currentItem: ownerOf(owners),
      enterFromDetail: true,
    },
    'CompanyBindExecutives',
  );
}
