import { comingSoon } from '@/component/comingSoon';
import type { Pages } from '@/core/routes';

declare module '@/core/routes' {
  interface RouteParams {
    CooperativeCompany: undefined;
    CooperativeCompanyAdd: { isEdit: boolean };
    CooperativeCompanyDetail: { id: string };
    CooperativeCompanyChange: {
      newHouseId: string;
      currentCoopId: string | null;
      currentCoop: { coopCompanyId: string; coopCompanyName: string } | null;
    };
  }
}

export const cooperativeCompanyPages = {
  CooperativeCompany: comingSoon('合作公司'),
  CooperativeCompanyAdd: comingSoon('公司信息'),
  CooperativeCompanyDetail: comingSoon('公司信息'),
  CooperativeCompanyChange: comingSoon('代理商'),
} satisfies Pages;
