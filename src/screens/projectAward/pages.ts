import type { Pages } from '@/core/routes';

declare module '@/core/routes' {
  interface RouteParams {
    /** `isApplied`: opens the tab of the agent's applications */
    ProjectAwardTabList: undefined | { isCheck?: boolean; isApplied?: boolean };
    /**
     * `status`: the status in the list row that opens the page; `tabIndex`: 0 not yet applied for, 1 applied
     * for, 2 for auditors
     */
    ProjectAwardDetail: {
      takeLookId: string;
      status?: number | null;
      tabIndex?: 0 | 1 | 2;
      isCheck?: boolean;
      tabText?: string;
    };
    ProjectTakeLookAwardList: { houseId?: string };
    /** `type`: 0 batch confirm, 1 batch audit */
    ProjectAwardBatchList: { type: number };
  }
}

export const projectAwardPages = {
  ProjectAwardTabList: () => import('./ProjectAwardTabList'),
  ProjectAwardDetail: () => import('./ProjectAwardDetail'),
  ProjectTakeLookAwardList: () => import('./ProjectTakeLookAwardList'),
  ProjectAwardBatchList: () => import('./ProjectAwardBatchList'),
} satisfies Pages;
