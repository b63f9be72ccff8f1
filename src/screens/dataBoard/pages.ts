import { comingSoon } from '@/component/comingSoon';
import type { Pages } from '@/core/routes';
import type { ServerRecord } from '@/core/types';

declare module '@/core/routes' {
  interface RouteParams {
    DataBoard: undefined;
    DataBoardOrientation: { title: string; chartInfo: ServerRecord };
  }
}

export const dataBoardPages = {
  DataBoard: comingSoon('数据看板'),
  DataBoardOrientation: comingSoon('数据看板'),
} satisfies Pages;
