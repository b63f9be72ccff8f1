import { NavigationService } from '@/core/NavigationService';
import type { StoreOwner } from '@/state/company/types';

/** Opens the choice of a company's store owner. The first of `owners` is the present one. */
export function openOwnerChoice(companyId: string, owners: StoreOwner[] | null | undefined) {
  const owner = owners?.[0];
  NavigationService.goPage(
    {
      id: companyId,
      currentItem: {
        userId: owner?.id,
        userName: owner?.name ?? '',
        userPhone: owner?.phone ?? '',
        userCode: owner?.userCode ?? '',
      },
      enterFromDetail: true,
    },
    'CompanyBindExecutives',
  );
}
