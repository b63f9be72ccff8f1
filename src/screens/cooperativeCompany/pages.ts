/*
 * Maps the names of the agency pages to functions that import them, and declares the params that
 * each page takes. The declaration merges into the shared RouteParams, so navigation to these
 * pages is typed.
 */
import type { Pages } from '@/core/routes';
import type { AgencyDetail } from '@/data/cooperativeCompany/types';

declare module '@/core/routes' {
  interface RouteParams {
    CooperativeCompany: undefined;
    /**
     * The agency can be read only after testing isEdit, and editing can't be opened without one.
     */
    CooperativeCompanyAdd: { isEdit: false } | { isEdit: true; agency: AgencyDetail };
    /** `status`: the status text in the tapped row */
    CooperativeCompanyDetail: { id: string; status?: string };
    /**
     * Both are null for an estate without an agency. The page also copes with an id that comes
     * without currentCoop.
     */
    CooperativeCompanyChange: {
      newHouseId: string;
      currentCoopId: string | null;
      currentCoop: { coopCompanyId: string; coopCompanyName: string } | null;
    };
  }
}

/**
 * `satisfies` checks the entries but keeps the exact page names in the type.
 */
export const cooperativeCompanyPages = {
  CooperativeCompany: () => import('./CooperativeCompany'),
  CooperativeCompanyAdd: () => import('./CooperativeCompanyAdd'),
  CooperativeCompanyDetail: () => import('./CooperativeCompanyDetail'),
  CooperativeCompanyChange: () => import('./CooperativeCompanyChange'),
} satisfies Pages;
