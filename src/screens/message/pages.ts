import { comingSoon } from '@/component/comingSoon';
import type { Pages } from '@/core/routes';

declare module '@/core/routes' {
  interface RouteParams {
    MessageList: { title: string; typeId: string };
    MessageDetail: { title: string; id: string };
    MessageSearch: { typeId: string };
  }
}

export const messagePages = {
  MessageList: comingSoon('消息列表'),
  MessageDetail: comingSoon('消息详情'),
  MessageSearch: comingSoon('消息搜索'),
} satisfies Pages;
