/*
 * Declares the params of this folder's routes and maps each route to the module that holds its
 * page. Both lists use the same names, so a new page needs an entry in each.
 */
import type { Pages } from '@/core/routes';

/**
 * Merges into the existing `RouteParams` interface. This works because the import above makes the
 * file a module; without it, the block would declare a new module instead.
 */
declare module '@/core/routes' {
  interface RouteParams {
    Setting: undefined;
    ChangePassword: undefined;
    AboutUs: undefined;
    PersonalEdit: undefined;
    /** `avatarType`: 1 square photo (1:1), 2 upright photo (3:4) */
    PersonalAvatar: {
      imgUrl: string;
      avatarType: number;
      getImageCallback?: (url: string, id: string, type: number) => void;
    };
    /**
     * `undefined` in the union lets the page open without params, so the page must supply its own
     * defaults.
     */
    Privacy: undefined | { title?: string; url?: string };
    Contract: undefined;
    Feedback: undefined | { roleName?: string };
    QualificationDetail:
      | undefined
      | { photoId?: string; userId?: string; name?: string; isHttpImg?: boolean };
    ChangeCompanyList: undefined;
    CancelWarning: undefined;
    CancelWarningMore: { isPass?: boolean; message?: string[] };
    CancelWarningSubmit: { cellPhone: string };
  }
}

/**
 * `import()` loads a page's module on demand. `satisfies` checks the map but keeps its exact keys.
 */
export const minePages = {
  Setting: () => import('./Setting'),
  ChangePassword: () => import('./ChangePassword'),
  AboutUs: () => import('./AboutUs'),
  PersonalEdit: () => import('./PersonalEdit'),
  PersonalAvatar: () => import('./PersonalAvatar'),
  Privacy: () => import('./Privacy'),
  Contract: () => import('./Contract'),
  Feedback: () => import('./Feedback'),
  QualificationDetail: () => import('./QualificationDetail'),
  ChangeCompanyList: () => import('./ChangeCompanyList'),
  CancelWarning: () => import('./CancelWarning'),
  CancelWarningMore: () => import('./CancelWarningMore'),
  CancelWarningSubmit: () => import('./CancelWarningSubmit'),
} satisfies Pages;
