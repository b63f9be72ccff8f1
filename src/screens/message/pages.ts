/*
 * Declares the route parameters of three message pages and maps each name to a function that
 * imports its page when called.
 */
import type { Pages } from '@/core/routes';

declare module '@/core/routes' {
  interface RouteParams {
    MessageList: { title: string; typeId: string };
    MessageDetail: { title: string; id: string };
    MessageSearch: { typeId: string };
  }
}

export const messagePages = {
  MessageList: () => import('./MessageList'),
  MessageDetail: () => import('./MessageDetail'),
  MessageSearch: () => import('./MessageSearch'),
} satisfies Pages;
