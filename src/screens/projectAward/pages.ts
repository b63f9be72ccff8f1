import type { Pages } from '@/core/routes';

declare module '@/core/routes' {
  interface RouteParams {
    /** `isApplied`: opens the tab of the agent's applications */
    ProjectAwardTabList: undefined | { isCheck?: boolean; isApplied?: boolean };
    ProjectAwardDetail: {
      takeLookId: string;
      /** the status in the list row that opens the page */
      status?: number | null;
      /** opened from: 0 awards to apply for, 1 the agent's applications, 2 applications to audit */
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
