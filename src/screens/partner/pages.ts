import type { Pages } from '@/core/routes';
import type { CompanyDetail } from '@/data/partner/company/types';
import type { ChannelSpecialistItem, StoreDetail } from '@/data/partner/store/types';

declare module '@/core/routes' {
  interface RouteParams {
    StoreMain: undefined;
    /** `status`: the `statusId` in the list row that opens the page */
    CompanyDetail: { companyId: string; status?: number };
    /** `reasonType`: 1 company (default), 2 store */
    RejectReason: { reasonType?: number; companyId?: string; storeId?: string };
    /** `status`: the `statusId` in the list row that opens the page */
    StoreDetail: { storeId: string; status?: number };
    /** params only for resubmitting a rejected company */
    AddCompanyInfo: undefined | { companyId?: string; companyInfo?: CompanyDetail };
    AddCompanyRelevant: undefined;
    AddAccountInfo: undefined;
    /**
     * Changes the channel specialist of one store (`storeId`) or, with `enterFromList`, of several
     * (`storeIds`). With `enterFromCompany`, both params have ids of companies instead.
     */
    ChannelSpecialist: {
      selectedData?: Partial<ChannelSpecialistItem>;
      storeId?: string;
      storeIds?: string[];
      enterFromCompany?: boolean;
      enterFromList?: boolean;
      cityCode?: string;
      isShowLog?: boolean;
      /** called once the new specialist is set */
      channelCallBack?: () => void;
      /** called if the change is refused; resolves with the companies or stores that still exist */
      onApiError?: () => Promise<{ id: string }[]>;
    };
    /** `id`: the store, or with `enterFromCompany` the company */
    StoreChangeLog: { id: string; enterFromCompany?: boolean };
    StoreQRcode: { storeDetailData: StoreDetail };
    /** `isEditStore`: resubmits the rejected store in `storeDetailData` */
    AddStoreCompany: { companyId: string; storeDetailData?: StoreDetail; isEditStore?: boolean };
    AddStoreInfo: undefined | { company?: CompanyDetail['companyInfo'] };
    AddCompanyCertificates: undefined;
    AddStoreCertificates: undefined;
    /** `id`: the company; `currentItem`: its store owner, with empty fields if there is none */
    CompanyBindExecutives: {
      id: string;
      currentItem: { userId?: string; userName?: string; userPhone?: string; userCode?: string };
      enterFromDetail?: boolean;
    };
  }
}

export const partnerPages = {
  StoreMain: () => import('./lists/StoreMain'),
  CompanyDetail: () => import('./company/CompanyDetail'),
  RejectReason: () => import('./audit/RejectReason'),
  StoreDetail: () => import('./store/StoreDetail'),
  AddCompanyInfo: () => import('./wizard/company/AddCompanyInfo'),
  AddCompanyRelevant: () => import('./wizard/company/AddCompanyRelevant'),
  AddAccountInfo: () => import('./wizard/company/AddAccountInfo'),
  ChannelSpecialist: () => import('./people/ChannelSpecialist'),
  StoreChangeLog: () => import('./people/StoreChangeLog'),
  StoreQRcode: () => import('./store/StoreQRcode'),
  AddStoreCompany: () => import('./wizard/store/AddStoreCompany'),
  AddStoreInfo: () => import('./wizard/store/AddStoreInfo'),
  AddCompanyCertificates: () => import('./wizard/company/AddCompanyCertificates'),
  AddStoreCertificates: () => import('./wizard/store/AddStoreCertificates'),
  CompanyBindExecutives: () => import('./people/CompanyBindExecutives'),
} satisfies Pages;
