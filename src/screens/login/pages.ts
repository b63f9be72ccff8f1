import type { Pages } from '@/core/routes';

declare module '@/core/routes' {
  interface RouteParams {
    /** `accountType`: 1 agent (default), 2 platform */
    Register: undefined | { accountType?: number };
    FindPassword: { loginName: string };
    /** `isRegister`: true before a registration (default), false after a login (with `userData`) */
    ChooseAccountType:
      | undefined
      | { isRegister?: boolean; userData?: { userId: string }; navigation?: unknown };
    ChooseRole: undefined;
  }
}

export const loginPages = {
  Register: () => import('./Register'),
  FindPassword: () => import('./FindPassword'),
  ChooseAccountType: () => import('./ChooseAccountType'),
  ChooseRole: () => import('./ChooseRole'),
} satisfies Pages;
