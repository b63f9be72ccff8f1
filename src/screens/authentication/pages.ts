/*
 * Declares which parameters the authentication pages take and how their code is loaded. The
 * parameters are merged into the app-wide `RouteParams`, so `useParams` can be typed by page name.
 * The dynamic imports put off loading a page until its loader is called.
 */
import type { Pages } from '@/core/routes';
import type { ModalType, PersonDetail } from '@/core/types';
import type { ScanData } from '@/data/login/types';

declare module '@/core/routes' {
  interface RouteParams {
    LoadingApp: { ModalType: ModalType; personDetail: PersonDetail };
    AutonymAuth: { personDetail: PersonDetail };
    /** `direction`: "up" for the identity card's portrait side, otherwise its emblem side */
    TakePhoto: { callBack?: (photo: { data: string; direction: string }) => void; direction?: string };
    StoreAuth: undefined | { personDetail?: PersonDetail };
    /**
     * The scan is passed on whole; the page takes `storeId` out of its `parm`.
     */
    StoreInformation: { scanData: ScanData };
    CompanyAuth: undefined;
  }
}

export const authenticationPages = {
  LoadingApp: { load: () => import('./LoadingApp'), noSwipeBack: true },
  AutonymAuth: { load: () => import('./AutonymAuth'), noSwipeBack: true },
  TakePhoto: { load: () => import('./TakePhoto'), noSwipeBack: true },
  StoreAuth: { load: () => import('./StoreAuth'), noSwipeBack: true },
  StoreInformation: { load: () => import('./StoreInformation'), noSwipeBack: true },
  // Needs no options, so the bare loader takes the place of an object with `load`.
  CompanyAuth: () => import('./CompanyAuth'),
} satisfies Pages;
